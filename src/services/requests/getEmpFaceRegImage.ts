import type { ImageSourcePropType } from 'react-native';
import { config } from '@/platform/config';
import { addressOf, PathText } from './address';

/** A stored face picture as a picture view loads it, or the fallback when there is none. Its bytes: `getFaceRegPic`. */
export const getEmpFaceRegImage = (
  path: string | null | undefined,
  authorization: string,
  fallback: ImageSourcePropType,
): ImageSourcePropType =>
  path
    ? {
        uri: addressOf(config.BASE_PLATFORM_URL)`/${new PathText(path)}`,
        method: 'GET',
        headers: { Authorization: authorization },
      }
    : fallback;
