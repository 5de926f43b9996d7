import FaceDetection from '@react-native-ml-kit/face-detection';
import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';
import { files } from '../../files';
import type { Face } from '../framing';
import { type Area, areaInSight, fitInto, type Size } from '../geometry';
import type { Sight } from './types';

interface Photo extends Size {
  uri: string;
  takenAt: number;
}

async function findFaces(uri: string): Promise<Face[] | undefined> {
  try {
    const faces = await FaceDetection.detect(uri, { performanceMode: 'accurate' });
    return faces.map(({ frame: { left, top, width, height } }) => ({ x: left, y: top, width, height }));
  } catch (error) {
    console.warn('Faces cannot be looked for', error);
    return undefined;
  }
}

async function writePart(uri: string, part: Area, longestSide: number, path: string) {
  const drawn = await ImageManipulator.manipulate(uri)
    .crop({ originX: part.x, originY: part.y, width: part.width, height: part.height })
    .resize(fitInto(part, longestSide))
    .renderAsync();
  const passing = await drawn.saveAsync({ format: SaveFormat.JPEG, compress: 0.88 });
  await files.copyFrom(passing.uri, path);
  await files.remove(passing.uri);
}

let previous: string | undefined;

export async function lookAt({ uri, takenAt, width, height }: Photo, view: Size): Promise<Sight> {
  // The camera leaves its photos in the cache; the latest is needed until its parts are written.
  if (previous) await files.remove(previous);
  previous = uri;
  return {
    takenAt,
    width,
    height,
    faces: await findFaces(uri),
    inSight: areaInSight({ width, height }, view),
    write: (part, longestSide, path) => writePart(uri, part, longestSide, path),
  };
}
