import { config } from '@/platform/config';
import { session } from '@/session';
import { addressOf, PathText, send } from '../requests';
import { faceTransaction } from './fetchPicture';

export interface LoadedPicture {
  uri: string;
}

function toDataAddress(bytes: ArrayBuffer): string {
  const step = 8192; // a call takes only so many arguments
  let text = '';
  for (let start = 0; start < bytes.byteLength; start += step) {
    text += String.fromCharCode(...new Uint8Array(bytes.slice(start, start + step)));
  }
  return `data:image/jpeg;base64,${btoa(text)}`;
}

/**
 * A team member's registered face from the platform service, which wants the token alone. Fetched here because a
 * browser's picture view sends no headers. Screens show it with `useEmpFaceRegImage`; `getFaceRegPic` asks the
 * attendance service.
 */
export async function getEmpFaceRegImage(path: string): Promise<LoadedPicture> {
  const { data } = await send<ArrayBuffer>({
    transaction: faceTransaction,
    url: addressOf(config.BASE_PLATFORM_URL)`/${new PathText(path)}`,
    headers: { Authorization: session.tokens()?.access_token ?? '' },
    responseType: 'arraybuffer',
  });
  return { uri: toDataAddress(data) };
}
