/*
 * Turns a photo file into a Sight. Faces are looked for at once, while the test for darkness and
 * the writing of parts wait until they are asked for and then share one decodeOnce of the file.
 * The module remembers the latest file and removes it at the next lookAt, so a Sight should be
 * done with by then.
 */
import FaceDetection from '@react-native-ml-kit/face-detection';
import { ImageManipulator, type ImageRef, SaveFormat } from 'expo-image-manipulator';
import { toBytes } from '../../base64';
import { files } from '../../files';
import { warn } from '../../warn';
import { usualOpening } from '../blink';
import { isAllDark, spots } from '../darkness';
import type { Face } from '../framing';
import { type Area, areaFilling, fitInto, type Size } from '../geometry';
import { readPng } from '../png';
import { decodeOnce } from './decodeOnce.native';
import type { Sight } from './types';

interface Photo extends Size {
  uri: string;
  takenAt: number;
}

/** The finder tells how likely an eye is open, which serves as its width. */
const openingOf = (left = 1, right = 1) => Math.max(left, right) * usualOpening;

/**
 * An empty list means that no face was found, undefined that the search itself failed. Callers
 * treat the two differently.
 */
async function findFaces(uri: string): Promise<Face[] | undefined> {
  try {
    const faces = await FaceDetection.detect(uri, { performanceMode: 'accurate', classificationMode: 'all' });
    // Probabilities of 0.2 and 0.9 give 0.9 * usualOpening: the wider eye counts, and a missing
    // value counts as 1.
    return faces.map(({ frame: { left, top, width, height }, leftEyeOpenProbability, rightEyeOpenProbability }) => ({
      x: left, y: top, width, height,
      eyeOpening: openingOf(leftEyeOpenProbability, rightEyeOpenProbability),
    }));
  } catch (error) {
    warn('Faces cannot be looked for', error);
    return undefined;
  }
}

async function writePart(photo: ImageRef, part: Area, longestSide: number, path: string) {
  const drawn = await ImageManipulator.manipulate(photo)
    .crop({ originX: part.x, originY: part.y, width: part.width, height: part.height })
    .resize(fitInto(part, longestSide))
    .renderAsync();
  const { uri: passing, base64 } = await drawn.saveAsync({ format: SaveFormat.JPEG, compress: 0.88, base64: true });
  drawn.release();
  // On a full phone the library's own file is cut short without an error.
  await files.remove(passing);
  // A failed write rejects here and so reaches whoever asked for the part.
  await files.writeBase64(path, base64!);
}

async function isDark(photo: ImageRef) {
  // With both sides given, the proportions aren't kept: the whole photo is squeezed into spots by
  // spots pixels.
  const small = await ImageManipulator.manipulate(photo).resize({ width: spots, height: spots }).renderAsync();
  const { uri: passing, base64 = '' } = await small.saveAsync({ format: SaveFormat.PNG, base64: true });
  small.release();
  await files.remove(passing);
  const { values, channels } = readPng(toBytes(base64));
  return isAllDark(values, channels);
}

/**
 * A failed measurement counts as not dark, so it doesn't cost the person the picture.
 */
function carryOn(error: Error) {
  warn('The light of a picture cannot be measured', error);
  return false;
}

let previous: string | undefined;

export async function lookAt({ uri, takenAt, width, height }: Photo, view: Size): Promise<Sight> {
  // The camera leaves its photos in the cache; the latest is needed until its parts are written.
  if (previous) await files.remove(previous);
  // Set before the search for faces, so that the next call removes this file whatever comes of
  // this one.
  previous = uri;
  const decoded = decodeOnce(uri);
  return {
    takenAt,
    width,
    height,
    faces: await findFaces(uri),
    inSight: areaFilling({ width, height }, view),
    isDark: () => decoded(isDark).catch(carryOn),
    write: (part, longestSide, path) => decoded((photo) => writePart(photo, part, longestSide, path)),
  };
}
