/*
 * Copies the current picture of a video onto a canvas and makes a Sight of that copy. copyFrame
 * fixes the pixels and the time, and toSight adds the faces and the part in view. The canvas isn't
 * copied again, so drawing on it later changes what its Sight measures and writes.
 */
import { isAllDark, spots } from '../darkness';
import type { Face } from '../framing';
import { type Area, areaInSight, fitInto, type Size } from '../geometry';
import { files } from '../../files';
import type { Sight } from './types';

const quality = 0.88;

export interface Frame {
  frame: HTMLCanvasElement;
  takenAt: number;
}

async function writePart(frame: HTMLCanvasElement, part: Area, longestSide: number, path: string) {
  const { width, height } = fitInto(part, longestSide);
  const canvas = document.createElement('canvas');
  canvas.width = width;
  canvas.height = height;
  canvas.getContext('2d')!.drawImage(frame, part.x, part.y, part.width, part.height, 0, 0, width, height);
  // A data URL has its base64 text after the comma. A canvas without any area gives just "data:,",
  // which leaves an empty text and so ends in the error below.
  const [, base64] = canvas.toDataURL('image/jpeg', quality).split(',');
  if (!base64) throw new Error('The picture could not be drawn');
  await files.writeBase64(path, base64);
}

async function isDark(frame: HTMLCanvasElement) {
  const copy = document.createElement('canvas');
  copy.width = copy.height = spots;
  const context = copy.getContext('2d')!;
  context.drawImage(frame, 0, 0, spots, spots);
  // Canvas pixels come as red, green, blue and alpha, hence 4 values for each.
  return isAllDark(context.getImageData(0, 0, spots, spots).data, 4);
}

export const toSight = (
  { frame, takenAt }: Frame,
  faces: readonly Face[] | undefined,
  view: Size,
): Sight => ({
  takenAt,
  width: frame.width,
  height: frame.height,
  faces,
  inSight: areaInSight(frame, view),
  isDark: () => isDark(frame),
  write: (part, longestSide, path) => writePart(frame, part, longestSide, path),
});

export function copyFrame(video: HTMLVideoElement, frame = document.createElement('canvas')): Frame {
  // Setting the size also clears a canvas that is used again.
  frame.width = video.videoWidth;
  frame.height = video.videoHeight;
  frame.getContext('2d')!.drawImage(video, 0, 0);
  return { frame, takenAt: Date.now() };
}
