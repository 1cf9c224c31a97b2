import type { Reason } from '../rules/refusals';
import type { Reply } from './path';

/** Why a request was refused. Whatever the request did is dropped. */
export class Refusal extends Error {
  constructor(
    readonly reason: Reason,
    readonly data?: Reply,
  ) {
    super(`Refused: ${reason}.`);
  }
}

export function fail(reason: Reason, data?: Reply): never {
  throw new Refusal(reason, data);
}
