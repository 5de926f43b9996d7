import { mkdir, rename } from 'node:fs/promises';
import path from 'node:path';
import { writeFaceVideo } from './faceVideo';

/** What the browser's camera sees: one person, who blinks. */
export const cameraFilm = path.join(__dirname, '../../.cache/media/oneFace.mjpeg');

/** Draws the film before the journeys begin. Another run may be playing the old one: it's replaced, not written over. */
export default async function drawFilm() {
  await mkdir(path.dirname(cameraFilm), { recursive: true });
  const draft = cameraFilm.replace('.mjpeg', `-${process.pid}.mjpeg`);
  await writeFaceVideo(draft);
  await rename(draft, cameraFilm);
}
