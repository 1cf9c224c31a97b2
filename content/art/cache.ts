import { createHash } from 'node:crypto';

/** A short name that changes with the content. */
export const digest = (content: string | Uint8Array) => createHash('sha1').update(content).digest('hex').slice(0, 20);
