import type { Reply } from './path';

/** Why a request was refused, by the error code that the client has a text for. Whatever the request did is dropped. */
export class Refusal extends Error {
  constructor(
    readonly code: number,
    readonly data?: Reply,
  ) {
    super(`Refused with code ${code}.`);
  }
}

export function fail(code: number, data?: Reply): never {
  throw new Refusal(code, data);
}
