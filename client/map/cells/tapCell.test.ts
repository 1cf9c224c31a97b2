/*
 * Each test taps a real cell of a small test map and compares the calls to vlt.ui.open with what
 * should open. That function does nothing here, so no page gets in the way of the next tap, and
 * texts are translated to their own keys, so tips can be compared by key. Cells are found by small
 * predicates on their model, which a table row combines as it needs.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { features } from '../../core/Features';
import { PageID } from '../../core/PageID';
import { i18n } from '../../framework/LanguageData';
import { vlt } from '../../framework/vlt';
import { TestMap } from '../../testing/map';
import type { CampaignGridCell } from './CampaignGridCell';

let map: TestMap;
/**
 * Turns each call into the page's name and the text it was given, such as 'TinyTipsPage' with
 * 'CampaignLand.tip.fog'. Pages opened without a text have undefined there.
 */
const opened = (): [string, unknown?][] =>
  vi.mocked(vlt.ui.open).mock.calls.map(([id, args]) => [PageID[id] ?? '', (args as { text?: string })?.text]);

beforeEach(async () => {
  map = await TestMap.open({ members: 2, radius: 8, lands: 4 });
  vi.spyOn(i18n, 't').mockImplementation((key) => key);
  vi.spyOn(vlt.ui, 'open').mockImplementation(() => {});
  // The function reads hasCard at each call, so a test can change it between two taps.
  Object.assign(features, { BuildingController: { hasAvailableBuildingCard: () => hasCard } });
});
afterEach(() => {
  map.root.destroy();
  vi.restoreAllMocks();
  // The features object outlives the test, so what was put into it has to be taken out again.
  Reflect.deleteProperty(features, 'BuildingController');
});
let hasCard = true;

type Test = (cell: CampaignGridCell) => boolean;
const own: Test = ({ model }) => model.belongSelf();
const others: Test = ({ model }) => Boolean(model.ownerId) && !model.belongSelf();
/**
 * Fogged cells are left out, because a tap on them gives the fog tip whatever their type.
 */
const kind =
  (...types: string[]): Test =>
  ({ model }) =>
    !model.fog && types.includes(model.cellConfig?.Type ?? '');
const built: Test = ({ model }) => model.hasBuilding;
const free: Test = ({ model }) => !model.ownerId && !model.building;
const empty: Test = ({ model }) => !model.building;

const land = kind('5', '6', '7');
it.each<[string, Test[], [string, string?]]>([
  ['fog', [({ model }) => model.fog && model.cellConfig?.Type !== '9'], ['TinyTipsPage', 'CampaignLand.tip.fog']],
  [
    'a wonder in the fog',
    [({ model }) => model.fog && model.cellConfig?.Type === '9'],
    ['TinyTipsPage', 'CampaignLand.tip.wonderFog'],
  ],
  ['free land', [land, free], ['CampaignReclaimView']],
  ['a building of one’s own', [land, own, built], ['BuildingOperationView']],
  ['that of a neighbour', [land, others, built], ['BuildingDetailPage']],
  ['the own camp', [kind('1'), own], ['CampaignHomePage']],
  ['another camp', [kind('1'), others], ['TinyTipsPage', 'Alder']],
  ['a mountain', [kind('2', '3', '4')], ['StickerTipPage']],
])('opens what fits %s', (_name, tests, page) => {
  const cell = [...map.page.cells].find((one) => tests.every((test) => test(one)));
  // A map without a fitting cell must fail the row, not pass it untested.
  if (!cell) throw new Error('no such cell');
  cell.onCellClick();
  expect(opened()).toEqual([[page[0], page[1]]]);
});

it('builds only with a card, and only on land of one’s own', () => {
  const find = (...tests: Test[]) =>
    [...map.page.cells].find((one) => [land, empty, ...tests].every((test) => test(one)));
  // If no empty land of one's own is found, a built cell is taken and its building removed below.
  const mine = find(own) ?? [...map.page.cells].find((one) => own(one) && built(one));
  if (!mine) throw new Error('no land');
  if (mine.model.building) map.town.remove(mine.model.id);
  mine.refreshView();
  mine.onCellClick();
  hasCard = false;
  mine.onCellClick();
  // Set back before the expectation, so that a failure there does not leave later tests without a
  // card.
  hasCard = true;
  expect(opened()).toEqual([
    ['CampaignConstructView', undefined],
    ['TinyTipsPage', 'Building.tip.bagEmpty'],
  ]);
});
