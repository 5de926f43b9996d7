import { writeFile } from 'node:fs/promises';
import sharp from 'sharp';
import { portrait } from './portrait';

/**
 * At the 30 frames a second that Chromium plays: open for a second, then the lids go down, stay and come up. A busy
 * machine looks at a frame or two in a second, and still sees both.
 */
const lids = [...Array<number>(29).fill(0), 0.5, ...Array<number>(29).fill(1), 0.5];

/**
 * Writes a film of one person, or of three, who blink every two seconds, for Chromium's `--use-file-for-fake-video-capture`; the
 * path must end in ".mjpeg".
 */
export async function writeFaceVideo(path: string, people: 1 | 3 = 1): Promise<void> {
  const drawn = new Map<number, Buffer>();
  for (const lid of new Set(lids)) {
    const picture = Buffer.from(portrait(lid, people));
    drawn.set(lid, await sharp(picture).jpeg({ quality: 85 }).toBuffer());
  }
  await writeFile(path, Buffer.concat(lids.map((lid) => drawn.get(lid)!)));
}
