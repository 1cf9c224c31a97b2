import { expect, it } from 'vitest';
import { readTables } from '../content/tables/read';
import type { IConsumable, IQuantity } from './campaign';
import { core, dust, focusCoins, gems, piece, reputation, tradeCoins } from './items';
import { getUseful } from './useful';

const tables = readTables();
const all = (value: number): IQuantity => ({ gained: value, lost: 0 });
const wonders = Object.fromEntries([...tables.Wonder.keys()].map((id) => [id, { claimed: true }]));
const celebrities = Object.fromEntries(
  [...tables.GreatPerson.values()].map((row) => [row.GreatPersonID, { level: row.MaxLevel }]),
);
const friends = Object.fromEntries(
  [...tables.Faction.values()].map(({ FactionID: id, DiplomaticFavor }) => [
    id,
    { id, favor: DiplomaticFavor.at(-1) ?? 0, favorLevel: DiplomaticFavor.length },
  ]),
);
const newcomer = { book: { 1: {}, 2: {}, 3: {} }, faction: {}, currency: { 2: all(30_000) }, wonderPiece: {} };
const veteran = { ...newcomer, book: { 1: wonders, 2: celebrities, 3: {} }, faction: friends };

it.each<[what: string, IConsumable[], IConsumable[]]>([
  ['plans of wonders', [gems(20), piece('70001', 4), piece('70002', 8), piece('70003', 9)], [gems(25)]],
  ['reputation', [dust(30), reputation(5)], [dust(30), core('13001', 1)]],
  ['trade coins', [tradeCoins(1900)], [gems(2)]],
])('%s that nobody needs any more come as something else', (_what, rewards, instead) => {
  expect(getUseful(rewards, veteran, { tables, edition: 'game' })).toEqual(instead);
  expect(getUseful(rewards, newcomer, { tables, edition: 'game' })).toEqual(rewards);
});

it('plans that the last wonder asks for are still of use, and others are not', () => {
  const { 11: _last, ...others } = wonders;
  const owner = { ...veteran, book: { ...veteran.book, 1: others }, wonderPiece: { 70002: all(5) } };
  const rewards = ['70001', '70002', '70003'].map((id) => piece(id, 1));
  const { UnlockItemID = [] } = tables.Wonder.get('11') ?? {};
  const given = getUseful(rewards, owner, { tables, edition: 'game' });
  expect(given.filter(({ id }) => id > '7').map(({ id }) => id)).toEqual([...UnlockItemID].sort());
  expect(given).toContainEqual(gems(1));
});

it('where people focus, coins take the place of reputation from the first day on', () => {
  expect(getUseful([reputation(20)], newcomer, { tables, edition: 'focus' })).toEqual([focusCoins(40)]);
});
