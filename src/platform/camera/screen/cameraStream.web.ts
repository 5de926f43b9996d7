/*
 * Opens one of the browser's cameras, tells what the screen needs to know about it, and sorts
 * failures into kinds of trouble.
 */
import type { Facing } from '../visit';
import type { Trouble } from './types';

interface CameraStream {
  stream: MediaStream;
  deviceId: string | undefined;
  isMirrored: boolean;
  hasOtherCamera: boolean;
}

const troubles: Record<string, Trouble> = {
  NotAllowedError: 'denied',
  SecurityError: 'denied',
  NotFoundError: 'missing',
  OverconstrainedError: 'missing',
};

/**
 * Names outside the table count as 'busy', or as 'missing' where the browser offers no
 * `mediaDevices`, as on insecure pages.
 */
export const troubleOf = (error: unknown): Trouble =>
  (error instanceof DOMException && troubles[error.name]) || (navigator.mediaDevices ? 'busy' : 'missing');

const ask = (constraints: MediaTrackConstraints) =>
  navigator.mediaDevices.getUserMedia({
    video: { width: { ideal: 1280 }, ...constraints },
  });

export const stop = (stream: MediaStream) => stream.getTracks().forEach((track) => track.stop());

/** `left` is the camera that the person turned away from. */
export async function openStream(facing: Facing, left?: string): Promise<CameraStream> {
  // `ideal` is a wish: a camera that doesn't tell its direction is still accepted.
  let stream = await ask({ facingMode: { ideal: facing === 'front' ? 'user' : 'environment' } });
  const settings = () => stream.getVideoTracks()[0]?.getSettings();
  // Listed after the first stream, since browsers hold back device ids until access is granted.
  const cameras = (await navigator.mediaDevices.enumerateDevices()).filter(({ kind }) => kind === 'videoinput');
  // A computer's cameras don't say which way they face, so turning simply takes another one.
  const other = cameras.find(({ deviceId }) => deviceId !== left);
  if (left && other && settings()?.deviceId === left) {
    // The first camera is let go beforehand, because some devices can't run two at once.
    stop(stream);
    stream = await ask({ deviceId: { exact: other.deviceId } });
  }
  // `settings` reads the stream anew, so these values fit a replaced one too. A camera without a
  // direction counts as mirrored.
  return {
    stream,
    deviceId: settings()?.deviceId,
    isMirrored: settings()?.facingMode !== 'environment',
    hasOtherCamera: cameras.length > 1,
  };
}
