import type { Container } from 'pixi.js';
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { compile } from '../../content/tables/compile';
import { CurrencyType, development, gems, ItemType } from '../../rules/items';
import { ConfigManager } from '../core/ConfigManager';
import { EventName } from '../core/EventName';
import { MemberModel } from '../core/MemberModel';
import { PageID } from '../core/PageID';
import { UserContext } from '../core/UserContext';
import { advance } from '../engine/clock';
import { Root } from '../engine/node';
import { press } from '../engine/press';
import { worldPos } from '../engine/space';
import { vlt } from '../framework/vlt';
import { useTestPages } from '../testing/pages';
import { CountdownText } from './CountdownText';
import { FilterMenuView } from './filter/FilterMenuView';
import { FilterOptionView } from './filter/FilterOptionView';
import { FilterType } from './filter/options';
import { CommonItemView, type CommonItemViewModel } from './items/CommonItemView';
import { CurrencyButton } from './items/CurrencyButton';
import { TabView } from './TabView';

const NOW = Date.parse('2027-01-01T12:00:00Z');
let root: Root;
const tap = (node: Container) => press(root, worldPos(node).x, worldPos(node).y);

beforeEach(async () => {
  vi.useFakeTimers({ now: NOW });
  root = new Root();
  vlt.config = new ConfigManager();
  vlt.config.add(compile({ name: 'Gacha', id: 'CardPackID', rows: [{ CardPackID: '1', IconName: 'pack' }] }));
  await useTestPages();
});
afterEach(() => {
  root.destroy();
  vi.useRealTimers();
});

describe('tabs', () => {
  it('change on a tap unless the owner refuses', () => {
    const chosen = vi.fn();
    const tabs = new TabView({ width: 600 }).addClickListener(chosen).addClickCheck((index) => index !== 1);
    root.addChild(tabs);
    tabs.init([{ text: 'One' }, { text: 'Two', inactive: true }, { text: 'Three' }]);
    for (const tab of [0, 1, 2, 2]) tap(tabs.views[tab] ?? root);
    tabs.reset(2);
    expect(chosen.mock.calls).toEqual([[0], [2], [2]]);

    tabs.init([{ text: 'One' }, { text: 'Two' }], 1); // refused: nothing is chosen
    expect([tabs.getCurrentIndex(), tabs.getTabCount()]).toEqual([-1, 2]);
  });
});

describe('a countdown', () => {
  /** Lets the clocks of the frames and of the day go on together. */
  function pass(seconds: number) {
    for (let i = 0; i < seconds; i++) {
      vi.setSystemTime(Date.now() + 1000);
      advance(1);
    }
  }
  const now = () => Math.floor(Date.now() / 1000);

  it('tells each moment once, and may be set again from there', () => {
    const text = root.addChild(new CountdownText());
    const told: string[] = [];
    const begin = () => {
      text.clearEvent();
      text.addEvent(2, () => told.push('soon'));
      text.addEndEvent(() => {
        told.push('end');
        if (told.length < 4) begin();
      });
      text.refreshTimer(now() + 3);
    };
    begin();
    expect(text.timeLabel.string).toBe('00:00:03');
    pass(2);
    expect(told).toEqual(['soon']);
    pass(10);
    expect(told).toEqual(['soon', 'end', 'soon', 'end']);
    expect(text.timeLabel.string).toBe('00:00:00');
  });

  it('is silent once words stand in its place, or while it is hidden', () => {
    const text = root.addChild(new CountdownText());
    const ended = vi.fn();
    text.addEndEvent(ended);
    text.refreshTimer(now() + 2);
    text.active = false;
    pass(5);
    expect(ended).not.toHaveBeenCalled();
    text.active = true;
    text.refreshTimer(now() + 2);
    text.setText('Done');
    pass(5);
    expect([ended.mock.calls.length, text.timeLabel.string]).toEqual([0, 'Done']);
  });
});

describe('goods', () => {
  it('can be paid as soon as there are enough', () => {
    const member = new MemberModel({ currency: { [CurrencyType.Gem]: { gained: 100, lost: 0 } } });
    const own = (gained: number) => Object.assign(member.currency[CurrencyType.Gem] ?? {}, { gained });
    UserContext.current = Object.assign(Object.create(UserContext.prototype), { member });
    const buy = root.addChild(new CurrencyButton('Buy'));
    const badge = new Root();
    buy.setBadge(badge);
    buy.init([gems(80), development(0)]);
    expect([buy.IsActive, badge.active]).toEqual([true, true]);
    buy.setDisable(true);
    expect([buy.IsActive, buy.IsDisable, badge.active]).toEqual([true, true, false]);
    buy.setDisable(false);

    own(50);
    vlt.event.emit(EventName.CURRENCY_CHANGE);
    expect([buy.IsActive, badge.active]).toEqual([false, false]);
    expect(buy.getCurrency()).toMatchObject({ ...gems(80), afford: false });

    buy.active = false;
    own(100);
    buy.active = true; // it was deaf, and looks again
    expect(buy.IsActive).toBe(true);
  });

  it.each<[words: string, vm: Partial<CommonItemViewModel>]>([
    ['1234', {}],
    ['1.2K', { type: ItemType.CampaignRes }],
    ['3/20', { count: '3/20' }],
    ['', { count: ' ' }],
    ['1234', { count: '' }],
    ['', { type: ItemType.CardPack }],
  ])('write "%s" for %o', (words, vm) => {
    const cell = new CommonItemView();
    cell.initItemView({ ...gems(1234.7), ...vm });
    expect(cell.valueLabel.string).toBe(words);
  });
});

it('a menu tells what is picked, and its owner filters with it', () => {
  const picked = vi.fn();
  vlt.event.on(EventName.FILTER_SELECT_CHANGED, picked);
  const options = ['0', '1', '2'].map((id) => ({ id, name: id }));
  const menu = new FilterMenuView(FilterType.Quality).init(options, 'gone');
  expect(menu.SelectId).toBe('0');
  expect(new FilterMenuView(FilterType.DismantleQuality).initCustomView(options, 'gone').SelectId).toBe('gone');
  const page = root.addChild(new FilterOptionView());
  const args = { type: menu.type, selectId: '0', vms: options, worldPos: { x: 0, y: 0 }, width: 200 };
  page.onEnter(args);
  tap(page.getOptionView('0') ?? root);
  tap(page.getOptionView('2') ?? root);
  expect(picked.mock.calls.map(([, selection]) => selection)).toEqual([{ type: FilterType.Quality, selectId: '2' }]);
  vlt.event.off(EventName.FILTER_SELECT_CHANGED, picked);

  expect(menu.isOptionValid('1')).toBe(true);
  menu.updateView('2');
  expect([menu.isOptionValid('1'), menu.isOptionValid(['1', '2'])]).toEqual([false, true]);
  expect(vlt.ui.isPageOpen(PageID.FilterOptionView)).toBe(false);
});
