/** What opens as a player goes on: with lands of his own in the present campaign, and with campaigns that he has cleared. */
import type { Edition } from './tables';

/** Own lands that it takes. */
export const LANDS = {
  game: { settings: 2, bag: 3, cardPacks: 3, requests: 4, events: 5, timeJumps: 5, celebrities: 6 },
  focus: { settings: 2, bag: 3, cardPacks: 3, requests: 2, events: 3, timeJumps: 2, celebrities: 6 },
} as const satisfies Record<Edition, Record<string, number>>;

/** Campaigns cleared alone that it takes. */
export const CLEARS = {
  industry: 2,
  populationBuff: 2,
  happinessBuff: 3,
  dismantling: 3,
  wonders: 3,
  leavingEarly: 3,
  production: 5,
} as const;

export type LandOpening = keyof (typeof LANDS)[Edition];

export const hasLandsFor = (what: LandOpening, lands: number, edition: Edition) => lands >= LANDS[edition][what];
export const hasClearsFor = (what: keyof typeof CLEARS, clears: number) => clears >= CLEARS[what];
