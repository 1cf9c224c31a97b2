/** Events: every one or two hours somebody comes by with an offer that stays for a while. */
import { type Amount, amounts, dust, focusAmounts, gems, material } from './amounts';
import { table } from './table';

/** The stories, by text id. */
const TRADERS = '1';
const HUNTERS = '2';
const FESTIVAL = '3';
const SHIPWRECK = '4';
const PLAYERS = '5';
const NEIGHBOUR = '6';

/** Game, wood, stone, fibre, ore. */
const RAW = ['1001', '1002', '1003', '1004', '1005'];
const GAME = '1001';

interface Offer {
  story: string;
  gives: readonly Amount[];
}

/** Choose one. Traders offer this or that, hunters bring game and what lay on their way. */
const choices: Offer[] = [
  ...RAW.map((raw) => ({ story: TRADERS, gives: [gems(3), dust(30), material(raw, 15)] })),
  ...RAW.map((raw) => ({
    story: HUNTERS,
    gives: [dust(30), material(GAME, 15), raw === GAME ? gems(3) : material(raw, 15)],
  })),
];

/** Everything, for watching a video: the players' show, or the festival's feast. */
const shows: Offer[] = [
  ...Array.from({ length: 8 }, () => ({ story: PLAYERS, gives: [gems(5), dust(40)] })),
  ...RAW.map((raw) => ({ story: FESTIVAL, gives: [gems(5), material(raw, 20)] })),
  ...RAW.map((raw) => ({ story: FESTIVAL, gives: [dust(40), material(raw, 20)] })),
];

/** One of three chests from the sea; the draw shuffles them. */
const chests: Offer[] = [
  ...Array.from({ length: 11 }, () => ({ story: SHIPWRECK, gives: [gems(1), gems(2), gems(5)] })),
  ...RAW.map((raw) => ({ story: SHIPWRECK, gives: [dust(10), gems(2), material(raw, 25)] })),
  ...RAW.map((raw) => ({ story: SHIPWRECK, gives: [material(raw, 5), dust(20), gems(4)] })),
];

/** A present. */
const presents: Offer[] = [
  { story: NEIGHBOUR, gives: [gems(2)] },
  { story: NEIGHBOUR, gives: [dust(20)] },
  { story: NEIGHBOUR, gives: RAW.map((raw) => material(raw, 3)) },
];

/** `share`: how often this kind turns up beside the others. */
function kind(type: string, share: number, offers: readonly Offer[]) {
  return offers.map(({ story, gives }, i) => ({
    EventID: `${type}${String(i + 1).padStart(2, '0')}`,
    Type: type,
    IconName: `Icon_EventType_0${story}-2x`,
    Weight: Math.round((share * 100) / offers.length),
    CivilizationLevel: 0,
    LoopTimesLimit: 6,
    ...amounts('Reward', ...gives),
    ...focusAmounts(...gives),
    Name: [story],
    Desc: [story],
  }));
}

const events = [
  ...kind('1', 40, choices),
  ...kind('2', 20, shows),
  ...kind('3', 25, chests),
  ...kind('4', 15, presents),
];
export const tables = [table('Event', 'EventID', events)];
