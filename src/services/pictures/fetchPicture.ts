import { addressOf, PathText, send } from '../requests';

export const faceTransaction = 'Emp face registration image';

/** The bytes of a picture that a service keeps under that path. */
export async function fetchPicture(base: string, path: string, transaction: string): Promise<ArrayBuffer> {
  const { data } = await send<ArrayBuffer>({
    transaction,
    url: addressOf(base)`/${new PathText(path)}`,
    hasClient: true,
    responseType: 'arraybuffer',
  });
  return data;
}
