import { existsSync, mkdirSync, readFileSync, writeFileSync } from 'node:fs';
import { dirname } from 'node:path';
import { promisify } from 'node:util';
import { brotliCompress, gzip } from 'node:zlib';

const packers = { '.br': promisify(brotliCompress), '.gz': promisify(gzip) };

/** A file for the app, and beside it as the server sends it. Browsers take the smaller one only over a safe line. */
export async function writePacked(file: string, content: string | Uint8Array) {
  const bytes = Buffer.from(content);
  const isThere = ['', ...Object.keys(packers)].every((ending) => existsSync(file + ending));
  if (isThere && readFileSync(file).equals(bytes)) return;
  mkdirSync(dirname(file), { recursive: true });
  writeFileSync(file, bytes);
  await Promise.all(
    Object.entries(packers).map(async ([ending, pack]) => writeFileSync(file + ending, await pack(bytes))),
  );
}

export const writeJson = (file: string, content: unknown) => writePacked(file, JSON.stringify(content));
