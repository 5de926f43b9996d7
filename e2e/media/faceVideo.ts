import { writeFile } from 'node:fs/promises';
import sharp from 'sharp';
import { portrait, type Place } from './portrait';

const width = 480;
const height = 640;

const scenes = {
  /** Blinks every two seconds. */
  one: [{ x: 100, y: 120, scale: 1.4 }],
  two: [
    { x: 20, y: 200, scale: 1 },
    { x: 250, y: 170, scale: 1.05 },
  ],
  far: [{ x: 215, y: 290, scale: 0.25 }],
  nobody: [],
} satisfies Record<string, Place[]>;

export type Scene = keyof typeof scenes;

/**
 * At the 30 frames a second that Chromium plays: open for a second, then the lids go down, stay and come up. A busy
 * machine looks at a frame or two in a second, and still sees both.
 */
const lids = [...Array<number>(29).fill(0), 0.5, ...Array<number>(29).fill(1), 0.5];

/** Writes a film for Chromium's `--use-file-for-fake-video-capture`; the path must end in ".mjpeg". */
export async function writeFaceVideo(path: string, scene: Scene): Promise<void> {
  const drawn = new Map<number, Buffer>();
  for (const lid of new Set(lids)) {
    const picture = Buffer.from(portrait(width, height, scenes[scene], lid));
    drawn.set(lid, await sharp(picture).jpeg({ quality: 85 }).toBuffer());
  }
  await writeFile(path, Buffer.concat(lids.map((lid) => drawn.get(lid)!)));
}
