import type { CaptureEvent } from '@/platform/camera/types';

const FULL_FACE = 'fullFace';

/** Pictures of one face share the end of their file names. */
const faceOf = (path: string) => path.split('/').at(-1)?.split('_').at(-1);

/** Takes the whole picture out of a camera's answer, and each face that comes a second time. */
export function filterEvent(event: CaptureEvent): { filteredEvent: CaptureEvent; fullFace: string } {
  const faces = new Set<string | undefined>();
  const kept = Object.entries(event).filter(([key, path]) => {
    if (key === FULL_FACE || faces.has(faceOf(path))) return false;
    faces.add(faceOf(path));
    return true;
  });
  return { filteredEvent: Object.fromEntries(kept), fullFace: event[FULL_FACE] ?? '' };
}
