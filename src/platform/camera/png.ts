/*
 * Turns a PNG file into a flat array of pixel values, line after line from the top. `chunksOf`
 * splits the file, and `readPng` takes the header and the packed data from the chunks, unpacks the
 * data and undoes each line's filter. Values are restored in order, since the filters build on
 * those already restored.
 */
import { unzlibSync } from 'fflate';

interface Pixels {
  values: Uint8Array;
  /** Values of each pixel. */
  channels: number;
}

/**
 * Keyed by the header's colour type. Palettes, type 3, have no entry, so `readPng` refuses them.
 */
const channelsOfType: Record<number, number> = { 0: 1, 2: 3, 4: 2, 6: 4 };

function* chunksOf(file: Uint8Array) {
  const view = new DataView(file.buffer, file.byteOffset, file.byteLength);
  // Skips the 8 bytes of the signature. Around its data, a chunk has 12 bytes for length, name and
  // checksum: one with 13 bytes at 8 is followed by the next at 33.
  for (let at = 8; at < file.length; at += view.getUint32(at) + 12) {
    const start = at + 8;
    yield { name: String.fromCharCode(...file.subarray(at + 4, start)), data: file.subarray(start, start + view.getUint32(at)) };
  }
}

/** Of its neighbours to the left, above and above left, the one that is nearest to their sum. */
function nearest(left: number, above: number, corner: number): number {
  // With left 10, above 20 and corner 12 the distances are 8, 2 and 6, so above is chosen. On a
  // tie the format wants left first, then above.
  const [toLeft, toAbove, toCorner] = [above - corner, left - corner, left + above - 2 * corner].map(Math.abs);
  if (toLeft! <= toAbove! && toLeft! <= toCorner!) return left;
  return toAbove! <= toCorner! ? above : corner;
}

/** What a line's filter has taken from each value. */
const filters: ((left: number, above: number, corner: number) => number)[] = [
  () => 0,
  (left) => left,
  (_, above) => above,
  (left, above) => (left + above) >> 1,
  nearest,
];

/** Reads a picture of 8 bits a value, as phones write it. */
export function readPng(file: Uint8Array): Pixels {
  const chunks = [...chunksOf(file)];
  const head = chunks.find(({ name }) => name === 'IHDR')!.data;
  const [width, channels] = [(head[2]! << 8) | head[3]!, channelsOfType[head[9]!]];
  if (head[8] !== 8 || !channels) throw new Error('A picture of this kind can’t be read');
  // The chunks hold one packed stream, cut at arbitrary places, so they are joined before
  // unpacking.
  const packed = chunks.filter(({ name }) => name === 'IDAT').flatMap(({ data }) => [...data]);
  const lines = unzlibSync(Uint8Array.from(packed));
  const length = width * channels;
  // Each line starts with a byte that names its filter: 4 pixels of 3 values take 13 bytes and
  // give 12 values.
  const values = new Uint8Array((lines.length / (length + 1)) * length);
  for (let index = 0; index < values.length; index++) {
    const [line, place] = [Math.floor(index / length), index % length];
    // Left means the same channel one pixel before, not the previous byte. Neighbours outside the
    // picture count as 0.
    const valueAt = (isLeft: boolean, isAbove: boolean) =>
      (isLeft && place < channels) || (isAbove && !line) ? 0 : values[index - (isLeft ? channels : 0) - (isAbove ? length : 0)]!;
    const filter = filters[lines[line * (length + 1)]!]!;
    // The array keeps only the low 8 bits, as the filters require: 200 + 100 becomes 44.
    values[index] = lines[line * (length + 1) + 1 + place]! + filter(valueAt(true, false), valueAt(false, true), valueAt(true, true));
  }
  return { values, channels };
}
