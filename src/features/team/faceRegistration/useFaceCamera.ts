import { useEffect, useRef } from 'react';
import { cameraModule, type FaceRegistrationEvent } from '@/platform/camera';
import { files } from '@/platform/files';
import type { Unsubscribe } from '@/platform/types';
import { keyTransitionForNativeCameraText } from '@/services/offline';

type Taker = (picture: FaceRegistrationEvent) => Promise<unknown>;

const tapGuard = 1000;

/** The page that has opened the camera last. It can be open in two tabs, for one's own face and for a member's. */
let taker: Taker | undefined;
let stopHearing: Unsubscribe | undefined;

/** Gives the picture to the page that has asked for it, then deletes its files. */
async function deliver(picture: FaceRegistrationEvent) {
  if (!picture.empFace) return;
  try {
    await taker?.(picture);
  } finally {
    const removals = await Promise.allSettled([picture.empFace, picture.fullFace].map(files.remove));
    if (removals.some(({ status }) => status === 'rejected')) console.warn('A face picture could not be deleted');
  }
}

/**
 * Opens the camera that registers a face. It tells whether it did, as a second press does nothing. A picture that
 * arrives after the page was left is dropped.
 */
export function useFaceCamera(isRegisterOthersFace: boolean) {
  const isOpeningCamera = useRef(false);
  const lastOpened = useRef(-tapGuard);
  const own = useRef<Taker>(undefined);
  useEffect(
    () => () => {
      if (taker === own.current) taker = undefined;
    },
    [],
  );

  return (onPicture: Taker): boolean => {
    if (isOpeningCamera.current || performance.now() - lastOpened.current < tapGuard) return false;
    lastOpened.current = performance.now();
    stopHearing ??= cameraModule.addListener('FaceRegistration', (picture) => void deliver(picture));
    taker = own.current = onPicture;
    isOpeningCamera.current = true;
    const close = () => {
      isOpeningCamera.current = false;
    };
    cameraModule.faceRegisterCamera(isRegisterOthersFace, close, keyTransitionForNativeCameraText());
    return true;
  };
}
