/** The data folder while a server works with it: nobody else's, read through after a crash, copied each day. */
import { chmodSync, existsSync, mkdirSync } from 'node:fs';
import { join } from 'node:path';
import { isSound, tellDamage } from './daily-copies';
import { lockFolder } from './lock';

/** Gives what lets go of it again. */
export async function takeFolder(data: string, editions: readonly string[]) {
  mkdirSync(data, { recursive: true });
  chmodSync(data, 0o700); // push tokens and ids of bound accounts are nobody else's business
  const lock = await lockFolder(data);
  try {
    if (lock.isAfterCrash) await checkAll(data, editions); // perhaps it was a damaged file that ended the last server
  } catch (error) {
    lock.abandon();
    throw error;
  }
  return lock.release;
}

async function checkAll(data: string, editions: readonly string[]) {
  const folders = editions.map((edition) => join(data, edition)).filter((folder) => existsSync(folder));
  const check = async (folder: string) => {
    if (!(await isSound(folder))) throw tellDamage(folder);
  };
  await Promise.all(folders.map(check));
}
