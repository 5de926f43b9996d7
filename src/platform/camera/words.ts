/*
 * Joins the platform's camera words with the caller's texts, which win where both have a key.
 */
import { platformWords, type PlatformWords } from '../words';
import type { CameraTexts } from './types';

export type CameraWords = PlatformWords['camera'] & CameraTexts;

export const cameraWords = (texts: CameraTexts): CameraWords => ({ ...platformWords().camera, ...texts });
