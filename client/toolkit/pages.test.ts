import type { Container } from 'pixi.js';
import { beforeEach, describe, expect, it, vi } from 'vitest';
import { culture, development, gems } from '../../rules/items';
import type { CommonAlertArgs } from '../core/Alerts';
import { ConfigManager } from '../core/ConfigManager';
import { PageConfigData } from '../core/PageConfigData';
import { PageID } from '../core/PageID';
import { PageManager } from '../core/PageManager';
import type { PageArgs, PageClass } from '../core/PageRegistry';
import { PageStageNodes } from '../core/PageStageNodes';
import { advance } from '../engine/clock';
import { nodeAt } from '../engine/node';
import { press } from '../engine/press';
import { worldPos } from '../engine/space';
import { stage } from '../engine/stage';
import { screen } from '../engine/touch';
import { BasePage } from '../framework/BasePage';
import { vlt } from '../framework/vlt';
import { ClaimRewardViewLite } from './ClaimRewardViewLite';
import { CommonAlert } from './CommonAlert';
import { EffectPage } from './effects/EffectPage';
import { getArrived } from './effects/flight';

class CurrencyBar extends BasePage {
  readonly pageId = PageID.CurrencyBar;
  readonly developmentIconSprite = this;
  getCurrencyView = () => ({ iconSprite: this, jump() {} });
}
const classes: Record<string, PageClass> = { CommonAlert, ClaimRewardViewLite, EffectPage, CurrencyBar };

const at = (path: string) => nodeAt(vlt.ui.PageRoot, path) ?? stage.root;
const tap = (node: Container) => press(stage.root, worldPos(node).x, worldPos(node).y);
const show = <Id extends PageID>(id: Id, args?: PageArgs<Id>) =>
  new Promise<void>((resolve) => vlt.ui.openAny(id, args, undefined, resolve));
async function open<Id extends PageID>(id: Id, args?: PageArgs<Id>) {
  await show(id, args);
  advance(0.5);
}

beforeEach(() => {
  for (const old of stage.root.removeChildren()) old.destroy();
  vlt.config = new ConfigManager();
  vlt.ui = new PageManager(new PageStageNodes(), async (prefab) => classes[prefab.split('/').at(-1) ?? '']);
  vlt.ui.init(PageConfigData);
});

describe('the alert', () => {
  const beside = () => press(stage.root, 0, 600);
  const title = () => {
    const { x, y } = worldPos(at('CommonAlert/root/board/ribbon'));
    press(stage.root, x, y + 30); // where it stands out from the board
  };
  const right = () => tap(at('CommonAlert/root/board/btns/rightBtn'));
  const left = () => tap(at('CommonAlert/root/board/btns/leftBtn'));
  const cross = () => tap(at('CommonAlert/root/board/btns/closeBtn'));
  const back = () => vlt.ui.getPage(PageID.CommonAlert)?.onClose();
  const words = { title: 'Sure?', leftBtnLabel: 'No', rightBtnLabel: 'Yes' };

  it.each<[what: string, act: () => void, alert: CommonAlertArgs, stays: boolean]>([
    ['an answer without a callback', right, {}, false],
    ['the other answer', left, {}, false],
    ['an answer whose callback decides', right, { onRightBtnClick() {} }, true],
    ['a tap beside it', beside, {}, false],
    ['a tap on its title', title, {}, true],
    ['a tap beside one that must be answered', beside, { blockNoClick: true }, true],
    ['the cross', cross, { onLeftBtnClick() {} }, false],
    ['the cross with a callback', cross, { oncloseBtnClick() {} }, true],
    ['the back key', back, {}, false],
    ['the back key where no way leads back', back, { noCloseBtn: true, blockNoClick: true }, true],
  ])('%s: stays open?', async (_what, act, alert, stays) => {
    await open(PageID.CommonAlert, { ...words, ...alert });
    act();
    expect(vlt.ui.isPageOpen(PageID.CommonAlert)).toBe(stays);
  });

  it('that has only just come is not put away by a tap that was meant for what lies below', async () => {
    await show(PageID.CommonAlert, words);
    beside();
    expect(vlt.ui.isPageOpen(PageID.CommonAlert)).toBe(true);
  });

  it('opened anew, knows only the newer question', async () => {
    const [first, second] = [vi.fn(), vi.fn()];
    await open(PageID.CommonAlert, { ...words, onRightBtnClick: first });
    await open(PageID.CommonAlert, { oneBtn: true, rightBtnLabel: 'OK', onRightBtnClick: second });
    right();
    expect([first, second].map(({ mock }) => mock.calls.length)).toEqual([0, 1]);
  });

  it.each([
    ['low on a phone', { width: 750, height: 1334 }, true],
    ['in the middle of a wide window', { width: 2134, height: 1334 }, false],
  ])('stands %s from the first time on, though it was made before', async (_where, size, isLow) => {
    const before = { ...screen };
    Object.assign(screen, size);
    await vlt.ui.preloadPages([PageID.CommonAlert], true);
    advance(0.1);
    await open(PageID.CommonAlert, words);
    Object.assign(screen, before);
    expect(worldPos(at('CommonAlert/root/board')).y < -100).toBe(isLow);
  });
});

describe('rewards', () => {
  const rewards = [culture(9), gems(300), gems(0.4)];

  const beside = () => press(stage.root, 0, 600);
  const back = () => vlt.ui.getPage(PageID.ClaimRewardViewLite)?.onClose();

  it.each([
    ['fly to the purse', beside, { rewards, showEffect: true }, true, 5],
    ['fly after the back key, too', back, { rewards, showEffect: true }, true, 5],
    ['do not fly while it is closed', beside, { rewards, showEffect: true }, false, 0],
    ['do not fly unless they should', beside, { rewards }, true, 0],
  ])('%s', async (_what, close, claimed, hasPurse, flying) => {
    if (hasPurse) await open(PageID.CurrencyBar);
    await open(PageID.EffectPage);
    await open(PageID.ClaimRewardViewLite, claimed);
    const layer = vlt.ui.getPage(PageID.EffectPage) ?? stage.root;
    const empty = layer.children.length;
    let flown = 0;
    layer.on('childAdded', () => flown++);
    close();
    expect(vlt.ui.isPageOpen(PageID.ClaimRewardViewLite)).toBe(false);
    for (let i = 0; i < 20; i++) {
      advance(0.1);
      await new Promise((done) => setTimeout(done)); // each waits for the one before it
    }
    expect([layer.children.length, flown]).toEqual([empty, flying]);
  });

  it('are not celebrated with what was left of an earlier feast', async () => {
    await open(PageID.ClaimRewardViewLite, { rewards, occasion: 'goal' });
    expect(at('ClaimRewardViewLite/feast').label).toBe('feast');
    beside();
    await open(PageID.ClaimRewardViewLite, { rewards });
    expect(nodeAt(vlt.ui.PageRoot, 'ClaimRewardViewLite/feast')).toBeNull();
  });

  it.each([
    ['gems are counted as they land', gems(302), () => {}],
    ['gems are counted even if nobody sees them land', gems(302), () => vlt.ui.destroy(PageID.EffectPage)],
    ['so is development', development(302), () => {}],
  ])('%s', async (_what, reward, meanwhile) => {
    await open(PageID.CurrencyBar);
    await open(PageID.EffectPage);
    await open(PageID.ClaimRewardViewLite, { rewards: [reward], showEffect: true });
    beside();
    const counted = new Set([getArrived(reward, 302)]);
    meanwhile();
    for (let i = 0; i < 60; i++) {
      advance(0.025);
      await new Promise((done) => setTimeout(done));
      counted.add(getArrived(reward, 302));
    }
    expect([...counted]).toEqual([0, 62, 122, 182, 242, 302]);
  });
});
