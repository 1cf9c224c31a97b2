import type { Reason } from '../rules/refusals';

/** Why a request was refused. Whatever the request did is dropped. */
export class Refusal extends Error {
  constructor(
    readonly reason: Reason,
    readonly data?: object,
  ) {
    super(`Refused: ${reason}.`);
  }
}

export function fail(reason: Reason, data?: object): never {
  throw new Refusal(reason, data);
}
