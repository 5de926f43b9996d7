import { useEffect, useSyncExternalStore } from 'react';
import type { ImageSourcePropType } from 'react-native';
import { warn } from '@/platform/warn';
import { session } from '@/session';
import { getEmpFaceRegImage, type LoadedPicture } from './getEmpFaceRegImage';

/** More than the lists of two screens show, and little enough for a cheap phone's memory. */
const mostKept = 200;

/** By path, oldest first: a picture, the question that is under way, or null after a failure. */
const faces = new Map<string, LoadedPicture | symbol | null>();
const listeners = new Set<() => void>();

const subscribe = (listener: () => void) => {
  listeners.add(listener);
  return () => void listeners.delete(listener);
};
const tellAll = () => listeners.forEach((listener) => listener());
const keep = (path: string, face: LoadedPicture | symbol | null) => {
  faces.set(path, face);
  tellAll();
};

session.listen({
  onEnded() {
    faces.clear();
    tellAll();
  },
});

async function load(path: string): Promise<void> {
  if (faces.get(path) || !session.tokens()) return;
  const question = Symbol(path);
  keep(path, question);
  const face = await getEmpFaceRegImage(path).catch((error: Error) => {
    warn('A face could not be loaded', error);
    return null;
  });
  if (faces.get(path) !== question) return;
  if (faces.size > mostKept) faces.delete([...faces.keys()][0]);
  keep(path, face);
}

/** A registered face for a picture view; the stand-in without a path, until the face is there, and after a failure. */
export function useEmpFaceRegImage(path: string | null | undefined, standIn: ImageSourcePropType): ImageSourcePropType {
  const face = useSyncExternalStore(subscribe, () => faces.get(path ?? ''));
  const isUnknown = face === undefined;
  useEffect(() => {
    if (path) void load(path);
  }, [path, isUnknown]);
  return face && typeof face === 'object' ? face : standIn;
}

/** Whoever has registered a new face keeps its path: the next look at it fetches it afresh. */
export function forgetEmpFaceRegImage(path: string): void {
  faces.delete(path);
  tellAll();
}
