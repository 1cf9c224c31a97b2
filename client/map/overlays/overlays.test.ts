/*
 * Checks how the view of resources waiting on a cell shows them, gives them and lets go of them.
 * Each test hands a cell model to the view, changes the record as a server's answer would and
 * moves the engine's clock by hand with `advance`. What the view puts on the map lands in `layer`,
 * where `icons` counts it.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { CampaignCellModel } from '../../campaign/CampaignCellModel';
import { CampaignManager } from '../../campaign/CampaignManager';
import { EventName } from '../../core/EventName';
import { advance } from '../../engine/clock';
import { Node, Root } from '../../engine/node';
import { vlt } from '../../framework/vlt';
import { loadTables } from '../../testing/tables';
import { ResIcon } from '../../toolkit/effects/ResIcon';
import { ResBubbleView } from '../bars/ResBubbleView';
import { CampaignCacheResView } from './CampaignCacheResView';

let root: Root;
let layer: Node;
beforeEach(() => {
  loadTables();
  root = new Root();
  layer = root.addChild(new Node());
  vi.spyOn(CampaignManager, 'addToLayer').mockImplementation((node) => {
    if (node) layer.addChild(node);
  });
});
afterEach(() => {
  vi.restoreAllMocks();
  root.destroy();
});

/**
 * Looks two levels down, since the icons sit inside the nodes given to the layer.
 */
const icons = () => layer.children.flatMap(({ children }) => children).filter((one) => one instanceof ResIcon).length;

it('shows what waits on a cell, never more than fits, until it is collected', () => {
  const cell = new CampaignCellModel({
    id: '2-2',
    ground: '',
    cell: '',
    cacheDevelopment: 40,
    cacheMaterial: { 1002: 8 },
  });
  const view = root.addChild(new CampaignCacheResView());
  view.initView(cell, { x: 0, y: 0 });
  const atFirst = icons();
  expect(atFirst).toBeGreaterThanOrEqual(6); // one tick of a cell without a card, and five of the material
  // 39 steps of half a second raise the store from 40 to 79, far more than the 20 icons expected
  // below.
  for (let i = 1; i < 40; i++) {
    cell.cacheDevelopment += 1;
    advance(0.5);
  }
  advance(1); // the last have faded
  expect(icons()).toBe(20);

  const flown = vi.fn();
  vlt.event.on(EventName.CAMPAIGN_RESOURCES_FLY_AWAY, (_, { nodes }) => flown(nodes.length), 'test');
  // The record is emptied before the view collects, so the icons that fly are those already on
  // show.
  Object.assign(cell, { cacheDevelopment: 0, cacheMaterial: {} });
  view.collectResources();
  advance(0.5);
  expect(flown).toHaveBeenCalledWith(15);
  expect(icons()).toBe(15); // those are in the hands of the layer over the map now
  vlt.event.offs('test');
  view.destroy();
  // The view's nodes hang in the layer and not under the view, so destroying it must clear them
  // there too.
  expect(layer.children).toHaveLength(0);
});

it('gives at once, and shows again what the server refused', () => {
  const cell = new CampaignCellModel({ id: '2-2', ground: '', cell: '', cacheDevelopment: 3, cacheMaterial: {} });
  const view = root.addChild(new CampaignCacheResView());
  view.initView(cell, { x: 100, y: 0 });
  const bubble = { x: 120, y: 250 };
  expect(view.isBubbleAt(bubble)).toBe(true);
  view.ask();
  advance(2);
  expect([view.isGiving, view.isBubbleAt(bubble)]).toEqual([true, true]);
  const before = icons();
  // The record still says 3, so this answer counts as a refusal and the icons come back.
  view.hear();
  advance(0.1);
  expect([icons() > before, view.isBubbleAt(bubble)]).toEqual([true, true]);
  // Spied on the prototype, since the test has no hold of the bubble itself.
  const told = vi.spyOn(ResBubbleView.prototype, 'playCollectAction');
  cell.cacheDevelopment = 7;
  view.ask();
  // Told at the tap, before an answer and without the clock moving.
  expect(told).toHaveBeenCalledWith('+7');
  cell.cacheDevelopment = 0;
  view.hear();
  advance(2);
  expect(view.isBubbleAt(bubble)).toBe(false);
});

it('lets go of what was collected, also when the answer to the tap was lost', () => {
  const cell = new CampaignCellModel({ id: '2-2', ground: '', cell: '', cacheDevelopment: 3, cacheMaterial: {} });
  const view = root.addChild(new CampaignCacheResView());
  view.initView(cell, { x: 0, y: 0 });
  const flown = vi.fn();
  vlt.event.on(EventName.CAMPAIGN_RESOURCES_FLY_AWAY, flown, 'test');
  // Neither `ask` nor `hear` is called: the emptied record alone must set the icons flying, and
  // just once.
  cell.cacheDevelopment = 0;
  advance(1);
  expect(flown).toHaveBeenCalledOnce();
  vlt.event.offs('test');
});
