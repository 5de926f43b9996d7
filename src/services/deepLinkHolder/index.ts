import type { DeepLinkEvent } from '@/platform/deepLinks/types';
import type { AppDispatch } from '@/store';
import { setDeeplinkTriggeredState } from '../user/flags';

const log = (...message: unknown[]) => console.log('DEEPLINK_LOG', ...message);

/** Keeps the last opened link until the home web app has taken it. */
export class DeeplinkManager {
  private static instance?: DeeplinkManager;
  private deeplinkData: DeepLinkEvent | null = null;

  private constructor() {
    log('deeplink manager created');
  }

  static getInstance() {
    return (DeeplinkManager.instance ??= new DeeplinkManager());
  }

  /** The link is kept before the flag is set, since screens that see the flag look for the link. */
  loadDeeplinkData(event: DeepLinkEvent, dispatch: AppDispatch) {
    // A link's values can be personal.
    log('setting deeplink data', Object.keys(event.params));
    const isFirst = !this.deeplinkData;
    this.deeplinkData = event;
    if (isFirst) return this.raise(dispatch);
    // The flag of an earlier link may still be set. Screens notice only a change, so it is cleared first.
    dispatch(setDeeplinkTriggeredState({ isDeeplinkTriggered: false }));
    setTimeout(() => this.raise(dispatch));
  }

  private raise(dispatch: AppDispatch) {
    if (this.deeplinkData) dispatch(setDeeplinkTriggeredState({ isDeeplinkTriggered: true }));
  }

  getDeeplinkData() {
    log('getting deeplink data');
    return this.deeplinkData;
  }

  resetData(dispatch: AppDispatch) {
    log('resetting deeplink data');
    this.deeplinkData = null;
    dispatch(setDeeplinkTriggeredState({ isDeeplinkTriggered: false }));
  }
}
