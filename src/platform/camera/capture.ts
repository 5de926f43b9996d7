import { files } from '../files';
import { type Area, type Size, withMargin } from './geometry';
import type { CaptureEvent } from './types';

/** One moment of the camera, kept until its parts are written. */
export interface Picture extends Size {
  takenAt: number;
  /** Writes a part of it as a JPEG, made smaller where a side is longer than allowed. */
  write(part: Area, longestSide: number, path: string): Promise<void>;
}

export interface Capture {
  takenAt: number;
  facePaths: readonly string[];
  fullPath: string;
}

const longestFaceSide = 720;
const longestFullSide = 1280;

/** What follows the last "_" of the file's name has to differ for each face: readers tell faces apart by it. */
const pathOf = (takenAt: number, part: string | number) => files.documentPath(`capture-${takenAt}_${part}.jpg`);

/** When a stored picture was taken, by its file's name; NaN for files of other kinds. */
export const takenAtOf = (fileName: string): number => Number(/^capture-(\d+)_/.exec(fileName)?.[1] ?? NaN);

/** Either every picture is on the device afterwards or none is. */
export async function storeCapture(picture: Picture, faces: readonly Area[]): Promise<Capture> {
  const { takenAt } = picture;
  const facePaths = faces.map((_, index) => pathOf(takenAt, index + 1));
  const fullPath = pathOf(takenAt, 'full');
  const whole = { x: 0, y: 0, width: picture.width, height: picture.height };
  const written = await Promise.allSettled([
    picture.write(whole, longestFullSide, fullPath),
    ...faces.map((face, index) => picture.write(withMargin(face, picture), longestFaceSide, facePaths[index]!)),
  ]);
  const failure = written.find((result) => result.status === 'rejected');
  if (failure) {
    await discardCapture({ facePaths, fullPath });
    throw failure.reason;
  }
  return { takenAt, facePaths, fullPath };
}

export async function discardCapture({ facePaths, fullPath }: Pick<Capture, 'facePaths' | 'fullPath'>) {
  await Promise.allSettled([fullPath, ...facePaths].map((path) => files.remove(path)));
}

/** Each face has a time of its own, a millisecond apart, as the time is part of its key. */
export const toCaptureEvent = (
  { takenAt, facePaths, fullPath }: Capture,
  shiftId: string,
  siteId: string,
  isMarkingOthers: boolean,
): CaptureEvent => ({
  ...Object.fromEntries(
    facePaths.map((path, index) => [[takenAt + index, shiftId, siteId, isMarkingOthers].join('*'), path]),
  ),
  fullFace: fullPath,
});
