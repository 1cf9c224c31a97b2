/** What goes wrong around the server is told in one sentence that says what to do. */
export class Misfortune extends Error {}

type Trouble = Error & { code?: string | number; port?: number; address?: string; path?: string };

function explain({ code, port, address, path }: Trouble) {
  switch (code) {
    case 'EADDRINUSE':
      return `Port ${port} is taken, perhaps by another Quillmoor server: choose another with QUILLMOOR_PORT (the focus edition has the next one).`;
    case 'EADDRNOTAVAIL':
    case 'ENOTFOUND':
      return `This machine has no address ${address ?? 'of that name'}: correct QUILLMOOR_HOST (0.0.0.0 stands for all that it has).`;
    case 'EACCES':
    case 'EPERM':
    case 'EROFS':
      return port
        ? `Port ${port} needs more rights: choose one from 1024 on with QUILLMOOR_PORT.`
        : `${path} cannot be written: give this user the right to, or name another folder in QUILLMOOR_DATA.`;
    case 'ENOSPC':
      return 'The disk is full: make room, then start again. Whatever was answered is stored.';
  }
}

/** The error in one sentence, if it is one that the owner can do something about. */
export function tell(error: unknown) {
  if (error instanceof Misfortune) return error.message;
  return error instanceof Error ? explain(error) : undefined;
}

/** Ends the server. An error that nobody foresaw is told whole. */
export function endBy(error: unknown): never {
  console.error(tell(error) ?? error);
  process.exit(1);
}
