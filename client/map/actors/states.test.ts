import { expect, it } from 'vitest';
import { ActorState } from './ActorState';

const modules = import.meta.glob<Record<string, { prototype: object }>>('../../**/*AIController.ts', { eager: true });
const brains = Object.values(modules).flatMap((module) => Object.entries(module));

// The state machine finds them by their names: one that is misspelled would leave a figure in its state for ever.
it.each(brains)('%s names its handlers after states', (_, { prototype }) => {
  const handlers = Object.getOwnPropertyNames(prototype).filter((name) => /^on[A-Z]/.test(name));
  const strays = handlers.filter((name) => !(name.replace(/^on|Enter$/g, '') in ActorState));
  expect(strays.filter((name) => name !== 'onActorClick')).toEqual([]);
});
