/** Events: every one or two hours somebody comes by with an offer that stays for a while. */
import { type Amount, amounts, core, dust, gems, material, tradeCoins } from './amounts';
import { table } from './table';

/** Stories that several offers share, by text id; each has a picture. All others are named after their row. */
const TRADERS = '1';
const HUNTERS = '2';
const FESTIVAL = '3';
const SHIPWRECK = '4';
const PLAYERS = '5';
const NEIGHBOUR = '6';
const QUIET_DAY = '101';

/** Prey, wood, stone, fibre, ore. */
const RAW = ['1001', '1002', '1003', '1004', '1005'] as const;
const [GAME, WOOD, STONE, FIBRE, ORE] = RAW;

interface Offer {
  gives: readonly Amount[];
  /** Text ids, where they are not the row's own. One of them is drawn. */
  names?: readonly string[];
  descs?: readonly string[];
  /** Culture level from which on somebody like that comes by: a known town has greater guests. */
  from?: number;
}
const told = (story: string, ...gives: Amount[]): Offer => ({ gives, names: [story], descs: [story] });
const offer = (from: number, ...gives: Amount[]): Offer => ({ gives, from });

/** Choose one. Traders offer this or that, hunters bring game and what lay on their way. */
const choices = [
  ...RAW.map((raw) => told(TRADERS, gems(3), dust(30), material(raw, 15))),
  ...RAW.map((raw) => told(HUNTERS, dust(30), material(GAME, 15), raw === GAME ? gems(3) : material(raw, 15))),
];

/** Everything, for watching a video: a show in the village, or the festival's feast. */
const shows = [
  told(PLAYERS, gems(5), dust(40)),
  offer(0, gems(7)),
  offer(0, dust(70)),
  offer(0, gems(4), dust(20), material(WOOD, 15)),
  offer(2, dust(60), material(ORE, 25)),
  offer(3, gems(8), dust(30)),
  offer(5, dust(60), material(GAME, 40)),
  offer(7, gems(10), dust(80)),
  ...RAW.map((raw) => told(FESTIVAL, gems(5), material(raw, 20))),
  ...RAW.map((raw) => told(FESTIVAL, dust(40), material(raw, 20))),
];

/** One of three chests; the draw shuffles them. */
const chests = [
  told(SHIPWRECK, gems(1), gems(2), gems(5)),
  offer(0, gems(3), dust(30), material(WOOD, 20)),
  offer(0, gems(4), gems(2), dust(20)),
  offer(2, gems(7), dust(10), material(STONE, 25)),
  offer(0, gems(8), gems(1), dust(5)),
  offer(3, gems(5), dust(30), material(ORE, 25)),
  offer(3, tradeCoins(200), dust(40), material(FIBRE, 30)),
  offer(4, gems(3), dust(80), material(GAME, 25)),
  offer(5, gems(6), dust(60), material(WOOD, 40)),
  offer(6, gems(9), dust(20), tradeCoins(400)),
  offer(8, gems(12), dust(100), core('13001', 5)),
  ...RAW.map((raw) => told(SHIPWRECK, dust(10), gems(2), material(raw, 25))),
  ...RAW.map((raw) => told(SHIPWRECK, material(raw, 5), dust(20), gems(4))),
];

/** A present, from next door or from a quiet day. */
const presents = [[gems(2)], [dust(20)], RAW.map((raw) => material(raw, 3))].map(
  (gives, i): Offer => ({ gives, names: [NEIGHBOUR, QUIET_DAY], descs: [NEIGHBOUR, String(Number(QUIET_DAY) + i)] }),
);

/** `share`: how often this kind turns up beside the others; `icon`: the picture of those with a story of their own. */
function kind(type: string, share: number, icon: string, offers: readonly Offer[]) {
  return offers.map(({ gives, from = 0, ...texts }, i) => {
    const id = `${type}${String(i + 1).padStart(2, '0')}`;
    const { names = [id], descs = [id] } = texts;
    return {
      EventID: id,
      Type: type,
      IconName: `Icon_EventType_0${texts.names?.[0] ?? icon}-2x`,
      Weight: Math.round((share * 100) / offers.length),
      CivilizationLevel: from,
      LoopTimesLimit: 6,
      ...amounts('Reward', ...gives),
      Name: names,
      Desc: descs,
    };
  });
}

const events = [
  ...kind('1', 40, TRADERS, choices),
  ...kind('2', 20, PLAYERS, shows),
  ...kind('3', 25, SHIPWRECK, chests),
  ...kind('4', 15, NEIGHBOUR, presents),
];
export const tables = [table('Event', 'EventID', events)];
