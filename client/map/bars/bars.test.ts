import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { EventName } from '../../core/EventName';
import { GameContext } from '../../core/GameContext';
import { advance, tick } from '../../engine/clock';
import { Root } from '../../engine/node';
import { vlt } from '../../framework/vlt';
import { TestMap } from '../../testing/map';
import { CampaignBuildingProgressBar } from './CampaignBuildingProgressBar';
import { CampaignLandProgressBar } from './CampaignLandProgressBar';
import { ResBubbleView } from './ResBubbleView';

let root: Root;
let collected = 0;

beforeEach(async () => {
  vi.useFakeTimers({ toFake: ['Date'] });
  const map = await TestMap.open();
  map.hide();
  root = new Root();
  collected = 0;
  vlt.event.on(EventName.CAMPAIGN_RESOURCES_COLLECT, () => collected++, 'test');
});
afterEach(() => {
  vlt.event.offs('test');
  root.destroy();
  vi.useRealTimers();
});

const sleep = (seconds: number) => vi.setSystemTime(Date.now() + seconds * 1000);
/** Frames go by, and the clock with them. */
function live(seconds: number) {
  const FRAME = 0.05;
  for (let left = seconds; left > 1e-9; left -= FRAME) {
    sleep(FRAME);
    tick(FRAME);
  }
}

/** A cycle of ten seconds that began so long ago. */
const rate = (seconds: number) => ({
  cellId: '1-1',
  valuePerTick: 5,
  interval: 10,
  checkTime: (GameContext.getCampaign()?.getNowTime() ?? 0) / 1000 - seconds,
});
const progressOf = (bar: CampaignBuildingProgressBar): number => Reflect.get(bar, 'bar').progress;

it('fills with the output and has something to collect each time', () => {
  const bar = root.addChild(new CampaignBuildingProgressBar());
  bar.initProgress(rate(25), '2');
  expect(progressOf(bar)).toBeCloseTo(0.5, 1);
  live(5.3);
  expect(collected).toBe(1);
  live(5);
  const later = rate(1);
  bar.initProgress(later, '2'); // a tick was over in between
  bar.initProgress(later, '2');
  expect(collected).toBe(2);
  sleep(34);
  live(0.2);
  expect([progressOf(bar), collected]).toEqual([expect.closeTo(0.5, 1), 2]); // the purse has what came meanwhile
});

it('tells what a tick has brought, also when bonuses have changed meanwhile', () => {
  const bar = root.addChild(new CampaignBuildingProgressBar());
  bar.initProgress(rate(5), '2');
  Object.assign(GameContext.getCampaign()?.oneself ?? {}, {
    developmentEarnRate: [{ ...rate(5), valuePerTick: 8, interval: 6 }],
  });
  vlt.event.emit(EventName.CAMPAIGN_DATA_REFRESH);
  const values: unknown[] = [];
  vlt.event.on(EventName.CAMPAIGN_RESOURCES_COLLECT, (_, { value }) => values.push(value), 'test');
  live(1.3);
  expect(values).toEqual([8]);
});

it('counts down by the clock, which goes on while no frames do', () => {
  const bar = root.addChild(new CampaignLandProgressBar());
  bar.initProgress(CampaignLandProgressBar.TYPE_RECLAIM, 600, 60, true);
  sleep(240);
  live(0.2);
  expect(bar.Progress).toBeCloseTo(0.5, 2);
  expect(Reflect.get(bar, 'timeLabel').string).toBe('00:04:59');
});

it('waits for a clock that is behind, and stands while the output is paused', () => {
  const bar = root.addChild(new CampaignBuildingProgressBar());
  bar.initProgress(rate(-3), '2');
  live(2.8);
  expect(progressOf(bar)).toBe(0);
  const started = rate(30);
  bar.initProgress({ ...started, attributeId: '1', pauseTime: started.checkTime + 4 }, '2');
  live(20);
  expect([progressOf(bar), collected]).toEqual([expect.closeTo(0.4), 0]);
});

it('fills ten times while time flies, and calls back once', () => {
  const bar = root.addChild(new CampaignBuildingProgressBar());
  let calls = 0;
  bar.playFastForwardEffect('1-1', '2', () => calls++);
  advance(5);
  expect([collected, calls]).toEqual([10, 1]);
});

it('shows how far a claim is, by itself or up to where time is', () => {
  const bar = root.addChild(new CampaignLandProgressBar());
  bar.initProgress(CampaignLandProgressBar.TYPE_RECLAIM, 2, 1.2);
  advance(0.7);
  expect(bar.Progress).toBeLessThan(1);
  advance(0.2);
  expect(bar.Progress).toBe(1);
  bar.initTime(CampaignLandProgressBar.TYPE_RECLAIM, 0, 100, 10);
  bar.initTime(CampaignLandProgressBar.TYPE_RECLAIM, 0, 100, 60, 2);
  advance(0.5);
  expect(bar.Progress).toBeGreaterThan(0.3);
  expect(bar.Progress).toBeLessThan(0.4);
  advance(3);
  expect(bar.Progress).toBeCloseTo(0.6, 1);
});

it('pops, and bobs again only if it is asked to', () => {
  const bubble = root.addChild(new ResBubbleView());
  bubble.showBubble();
  bubble.playCollectAction('+5');
  bubble.showBubble();
  advance(1.5);
  expect(bubble.getChildByLabel('bubble')?.opacity).toBe(255);
  bubble.playCollectAction('+5', true);
  advance(1.2);
  expect(bubble.isValid).toBe(true);
  advance(0.3);
  expect(bubble.isValid).toBe(false);
});
