/*
 * Opens the camera for a facing and reports through the watcher that it is live or what went
 * wrong. A change of facing stops the old stream and opens another, and `device` carries the last
 * camera's id over to that next opening.
 */
import { type RefObject, useEffect, useRef, useState } from 'react';
import type { Facing } from '../visit';
import { openStream, stop, troubleOf } from './cameraStream.web';
import type { ViewfinderProps } from './types';

type Watcher = Pick<ViewfinderProps, 'onLive' | 'onTrouble'>;

/** Plays the camera in the video element and switches it off on leaving. */
export function useStream(facing: Facing, watcher: RefObject<Watcher>) {
  const video = useRef<HTMLVideoElement>(null);
  const device = useRef<string>(undefined);
  const [isMirrored, setIsMirrored] = useState(facing === 'front');

  useEffect(() => {
    let isLeft = false;
    let stream: MediaStream | undefined;

    async function open(left?: string) {
      const camera = await openStream(facing, left);
      stream = camera.stream;
      // If the person left while the camera was opening, the cleanup had no stream to stop yet, so
      // it is stopped here.
      if (isLeft || !video.current) return stop(stream);
      device.current = camera.deviceId;
      // Comes when the camera is lost, for example unplugged. Stopping a track from code doesn't
      // fire it, so leaving opens nothing anew.
      stream.getVideoTracks()[0]?.addEventListener('ended', () => begin());
      setIsMirrored(camera.isMirrored);
      video.current.srcObject = stream;
      await video.current.play();
      if (!isLeft) watcher.current.onLive(camera.hasOtherCamera);
    }

    const begin = (left?: string) =>
      open(left).catch((error) => {
        if (!isLeft) watcher.current.onTrouble(troubleOf(error));
      });
    void begin(device.current);
    return () => {
      isLeft = true;
      if (stream) stop(stream);
    };
  }, [facing, watcher]);

  return { video, isMirrored };
}
