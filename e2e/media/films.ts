import { mkdir, rename } from 'node:fs/promises';
import path from 'node:path';
import { writeFaceVideo } from './faceVideo';

const film = (name: string) => path.join(__dirname, `../../.cache/media/${name}.mjpeg`);

/** What the browser's camera sees: one person, who blinks. */
export const cameraFilm = film('oneFace');
/** Three people side by side, for who marks others. */
export const groupFilm = film('threeFaces');

/** Draws a film. Another run may be playing the old one: it's replaced, not written over. */
async function draw(target: string, people: 1 | 3) {
  const draft = target.replace('.mjpeg', `-${process.pid}.mjpeg`);
  await writeFaceVideo(draft, people);
  await rename(draft, target);
}

export async function drawFilms() {
  await mkdir(path.dirname(cameraFilm), { recursive: true });
  await Promise.all([draw(cameraFilm, 1), draw(groupFilm, 3)]);
}
