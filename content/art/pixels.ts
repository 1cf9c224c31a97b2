// Pictures as raw colours in a file: four numbers for place and size, then the compressed dots.
import { deflateSync, inflateSync } from 'node:zlib';

/** A part of a picture: where it stands in the whole, its size, and four bytes for each dot. */
export interface Pixels {
  left: number;
  top: number;
  w: number;
  h: number;
  data: Uint8Array;
}

const HEAD = 8;

export function packed({ left, top, w, h, data }: Pixels): Buffer {
  const head = Buffer.alloc(HEAD);
  [left, top, w, h].forEach((value, i) => {
    head.writeUInt16LE(value, i * 2);
  });
  return Buffer.concat([head, deflateSync(data, { level: 1 })]);
}

/** Place and size alone; cheap, since the dots stay compressed. */
export const placeOf = (file: Buffer) => ({
  left: file.readUInt16LE(0),
  top: file.readUInt16LE(2),
  w: file.readUInt16LE(4),
  h: file.readUInt16LE(6),
});
export const unpacked = (file: Buffer): Pixels => ({ ...placeOf(file), data: inflateSync(file.subarray(HEAD)) });
