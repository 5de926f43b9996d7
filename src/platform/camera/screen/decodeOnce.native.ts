import { ImageManipulator, type ImageRef } from 'expo-image-manipulator';
import { createQueue } from '../../queue';

/** A group's photo takes 32 MB once it is decoded: that happens once for all its parts, which are made one after the other. */
export function decodeOnce(uri: string) {
  const inOrder = createQueue();
  let users = 0;
  let photo: ImageRef | undefined;
  return async function use<Result>(work: (photo: ImageRef) => Promise<Result>): Promise<Result> {
    users += 1;
    try {
      return await inOrder(async () => work((photo ??= await ImageManipulator.manipulate(uri).renderAsync())));
    } finally {
      users -= 1;
      if (users === 0) {
        photo?.release();
        photo = undefined;
      }
    }
  };
}
