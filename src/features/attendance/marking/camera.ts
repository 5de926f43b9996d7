import { cameraModule, type CaptureEvent } from '@/platform/camera';
import { createObservable } from '@/platform/observable';
import { keyValueStore } from '@/platform/storage';
import { warn } from '@/platform/warn';
import { keyTransitionForNativeCameraText } from '@/services/offline';
import { locate } from './place';

const tapGuard = 1000;
const openedBefore = 'firstCapture';

let lastTap = -tapGuard;

/** Meanwhile the screen below stays as it is. */
export const isCameraOpen = createObservable(false);

/** Whether the camera was never opened from a marking screen; from now on it was. A full phone opens it all the same. */
async function takeFirstCapture(): Promise<boolean> {
  try {
    if ((await keyValueStore.getItem(openedBefore)) !== null) return false;
    await keyValueStore.setItem(openedBefore, 'true');
  } catch (error) {
    warn('The first capture could not be noted', error);
  }
  return true;
}

interface CameraTask {
  shiftId: string;
  siteId: string;
  isMarkingOthers: boolean;
  /** Settles once the picture is safe: until then the camera keeps the screen. */
  onCapture(event: CaptureEvent): Promise<void>;
}

/** Settles when the camera gives the screen back. A second tap within a second does nothing. */
export async function openCamera({ shiftId, siteId, isMarkingOthers, onCapture }: CameraTask): Promise<void> {
  if (isCameraOpen.get() || performance.now() - lastTap < tapGuard) return;
  lastTap = performance.now();
  isCameraOpen.set(true);
  void locate(siteId);
  const isFirstCapture = await takeFirstCapture();
  const texts = keyTransitionForNativeCameraText();
  const stopHearing = cameraModule.addListener('EventReminder', (event) => event && onCapture(event));
  try {
    await new Promise<void>((resolve) =>
      cameraModule.navigateToNativeCamera(shiftId, siteId, isMarkingOthers, isFirstCapture, texts, () => resolve()),
    );
  } finally {
    stopHearing();
    isCameraOpen.set(false);
  }
}
