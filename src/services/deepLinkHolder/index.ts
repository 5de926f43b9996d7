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

  /** Whoever sees the flag finds the link. */
  loadDeeplinkData(event: DeepLinkEvent, dispatch: AppDispatch) {
    // A link's values can be personal.
    log('setting deeplink data', Object.keys(event.params));
    this.deeplinkData = event;
    dispatch(setDeeplinkTriggeredState({ isDeeplinkTriggered: true }));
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
