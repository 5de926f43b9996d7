import { useEffect, useRef } from 'react';
import { cameraModule, type CaptureEvent } from '@/platform/camera';
import { keyValueStore } from '@/platform/storage';
import type { Unsubscribe } from '@/platform/types';
import { keyTransitionForNativeCameraText } from '@/services/offline';
import { beginLocating } from './place';

const tapGuard = 1000;
const openedBefore = 'firstCapture';

type Listener = (event: CaptureEvent) => void;

const listeners: Listener[] = [];
let stopHearing: Unsubscribe | undefined;
let lastTap = -tapGuard;

/** The captures go to whoever asked last; when that one leaves, to the one before. */
export function takeCaptures(listener: Listener): Unsubscribe {
  listeners.push(listener);
  stopHearing ??= cameraModule.addListener('EventReminder', (event) => {
    if (event) listeners.at(-1)?.(event);
  });
  return () => {
    const position = listeners.lastIndexOf(listener);
    if (position >= 0) listeners.splice(position, 1);
  };
}

/** Gives the screen every capture while it's the one mounted last. */
export function useCapture(listener: Listener): void {
  const latest = useRef(listener);
  useEffect(() => {
    latest.current = listener;
  });
  useEffect(() => takeCaptures((event) => latest.current(event)), []);
}

interface CameraTask {
  shiftId: string;
  siteId: string;
  isMarkingOthers: boolean;
  isFirstCapture?: boolean;
}

/** Settles when the camera gives the screen back. A second tap within a second does nothing. */
export async function openCamera({ shiftId, siteId, isMarkingOthers, isFirstCapture = false }: CameraTask): Promise<void> {
  if (performance.now() - lastTap < tapGuard) return;
  lastTap = performance.now();
  beginLocating(siteId);
  const texts = keyTransitionForNativeCameraText();
  await new Promise<void>((resolve) =>
    cameraModule.navigateToNativeCamera(shiftId, siteId, isMarkingOthers, isFirstCapture, texts, () => resolve()),
  );
}

/** Whether the camera was never opened from a marking screen; from now on it was. A full phone opens it all the same. */
export async function takeFirstCapture(): Promise<boolean> {
  try {
    if ((await keyValueStore.getItem(openedBefore)) !== null) return false;
    await keyValueStore.setItem(openedBefore, 'true');
  } catch (error) {
    console.warn('The first capture could not be noted', (error as Error).message);
  }
  return true;
}
