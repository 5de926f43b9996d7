import type { ComponentType } from 'react';
import type { Unsubscribe } from '../types';

export type AppState = 'active' | 'background' | 'inactive';

export interface AppControl {
  /** Registers the root component and, in a browser, mounts it. */
  register(name: string, root: ComponentType): void;
  hideSplashPicture(): void;
  /** Says that the person's first screen is there: what it does without may begin. */
  tellFirstScreen(): void;
  /** Closes the app, so that it starts anew the next time. A browser shows a closing page with a link to do so. */
  exit(): void;
  /** Loads the app's code afresh. */
  restart(): void;
  state(): AppState;
  onStateChange(listener: (state: AppState) => void): Unsubscribe;
  /** The system's back key (Escape in a browser). The newest listener is asked first; true means it was handled. */
  onBackPress(listener: () => boolean): Unsubscribe;
}
