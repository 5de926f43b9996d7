import type { ReactNode } from 'react';
import type { Unsubscribe } from '../types';

/** Texts that the camera shows, translated by its caller. */
export interface CameraTexts {
  blink_your_eyes: string;
  camera_access_is_denied: string;
  please_provide_camera_access_from_iPhone_settings: string;
  cancel: string;
  settings: string;
}

/**
 * For each face, "{milliseconds}*{shift id}*{site id}*{true when marking others}" and the path of its JPEG,
 * plus "fullFace" and the path of the whole picture.
 */
export type CaptureEvent = Record<string, string>;

export interface FaceRegistrationEvent {
  empFace: string;
  fullFace: string;
}

export interface CameraEvents {
  EventReminder: CaptureEvent;
  FaceRegistration: FaceRegistrationEvent;
}

/** The camera stays open until its listeners have handled an event. */
export type CameraListener<Name extends keyof CameraEvents> = (event: CameraEvents[Name]) => void | Promise<void>;

export interface CameraModule {
  /** Opens the attendance camera. The callback always comes, also when nothing was captured. */
  navigateToNativeCamera(
    shiftId: string,
    siteId: string,
    isMarkingOthers: boolean,
    isFirstCapture: boolean,
    texts: CameraTexts,
    callback: (message?: string) => void,
  ): void;
  /** Fetches what finds several faces in a picture: later there may be no network. */
  prepareForOthers(): Promise<void>;
  faceRegisterCamera(isRegisterOthersFace: boolean, callback: (message?: string) => void, texts: CameraTexts): void;
  addListener<Name extends keyof CameraEvents>(name: Name, listener: CameraListener<Name>): Unsubscribe;
  removeAllListeners(name: keyof CameraEvents): void;
}

/** What lies over the whole app while the camera is open. */
export interface CoverProps {
  label: string;
  /** The person wants to leave: by key, gesture or button of the system. */
  onDismiss(): void;
  children: ReactNode;
}
