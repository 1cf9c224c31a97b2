/** What a path of the server is made of: what it takes, and what it does. */
import Type, { type Static, type TObject, type TProperties } from 'typebox';
import { Compile } from 'typebox/compile';
import type { IConsumable, ITradeExploreResult } from '../rules/campaign';
import { fail } from './refusal';
import type { State } from './state';

/** Holds a digit, as no member of `Object.prototype` does: `__proto__` is no id. */
export const Id = Type.String({ pattern: '^[0-9A-Za-z-]*[0-9][0-9A-Za-z-]*$', maxLength: 40 });
export const Flag = Type.Boolean();
/** A whole number from 0; `Count` from 1. */
export const Index = Type.Integer({ minimum: 0, maximum: 1_000_000 });
export const Count = Type.Integer({ minimum: 1, maximum: 1_000_000 });

/**
 * What a deed's answer says beside the changed member and campaign, which it holds by itself. When it gets lost, it is
 * told again under the request's name ("lost-answers.ts").
 */
export interface Gains {
  rewards?: IConsumable[];
  extraRewards?: IConsumable[];
  exploreResult?: ITradeExploreResult;
  /** The client has missed something: it is told everything again. */
  resend?: boolean;
}

export interface Path {
  /** Checks a body and gives what is then done with the caller's state. */
  read(body: unknown): (state: State) => object | undefined;
  isDeed?: boolean;
}
type Run<Body extends TProperties, Answer> = (state: State, body: Static<TObject<Body>>) => Answer | undefined;

/**
 * `run` changes the state in place. It may not wait for anything: that is what keeps the requests of a campaign in turn.
 */
export const post = <Body extends TProperties>(body: Body, run: Run<Body, Gains>) => ({
  ...ask(body, run),
  isDeed: true,
});

/**
 * Its answer is not kept: for questions, and for what answers with a secret, such as a login with its token. When the
 * answer gets lost, it happens again, so it may give nothing that is worth anything.
 */
export function ask<Body extends TProperties, Answer extends object>(body: Body, run: Run<Body, Answer>) {
  const compile = () => Compile(Type.Object(body, { additionalProperties: false }));
  let checker: ReturnType<typeof compile> | undefined; // compiled at its first use, or a hundred paths delay the start
  return {
    /** What comes may be anything: the type tells the app what to send. */
    read(value: Static<TObject<Body>>) {
      checker ??= compile();
      if (!checker.Check(value)) fail('invalidRequest');
      return (state: State) => run(state, value);
    },
  };
}
