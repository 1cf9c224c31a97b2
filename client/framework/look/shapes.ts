import type { FlexStyle } from '../../engine/flex';

/** The grammar of all screens: one margin, one gap, one size for the finger. */
export const MARGIN = 34;
export const GAP = 16;
export const TOUCH = 88;
/** On long phones what hangs on top is so much lower, the foot so much higher. The app sets it at its start. */
export const notch = { top: 0, foot: 0 };

/** The width of a phone. In wider windows pages keep to it, in the middle. */
export const PHONE = 750;

export const colours = {
  cream: '#FFF1DA',
  sunk: '#F3DDBB',
  raised: '#FFF9EC',
  sand: '#E9C796',
  wood: '#C98553',
  glass: '#3B2B45',
  ink: '#643d3d',
  rate: '#5C6787',
  dark: '#2B1E3F',
  green: '#7ACB3F',
} as const;

/** Names in the pictures of the five qualities, "1" to "5". */
export const ranks = ['white', 'green', 'blue', 'purple', 'gold'] as const;
export type Rank = (typeof ranks)[number];
export const rankOf = (quality: string | number): Rank => ranks[Number(quality) - 1] ?? 'white';
/** Dark enough for cream letters. */
export const rankColours: Record<Rank, string> = {
  white: '#A08F86',
  green: '#5B9F3F',
  blue: '#3F83BF',
  purple: '#7F57B3',
  gold: '#C58A2A',
};
/** Behind pictures. */
export const palerRankColours: Record<Rank, string> = {
  white: '#F4EDE2',
  green: '#C7E8A6',
  blue: '#AED8F2',
  purple: '#DABEF1',
  gold: '#FDE29B',
};

/** As much room as each neighbour that says the same. */
export const equal = { flexGrow: 1, flexBasis: 0, flexShrink: 1 } satisfies FlexStyle;
/** Whatever the others leave. */
export const rest = { flexGrow: 1, flexShrink: 1, flexBasis: 0 } satisfies FlexStyle;
export const middle = { alignItems: 'center', justifyContent: 'center' } satisfies FlexStyle;
