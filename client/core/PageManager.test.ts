import { beforeEach, describe, expect, it, vi } from 'vitest';
import { vlt } from '../framework/vlt';
import { pageClass, TestStage } from '../testing/pages';
import { PageConfigData } from './PageConfigData';
import { PageID } from './PageID';
import { PageLayer } from './PageLayer';
import { PageEvent, PageManager } from './PageManager';

const { BagPage, BookPage, CampaignPage, CommonAlert, FilterOptionView, MainUIPage, SettingPage } = PageID;
const { ShopPage, PassPage, MilestonePage, MilestoneDetailView, TradePage, WonderPage } = PageID;

let stage: TestStage;
let ui: PageManager<unknown>;
const events: [string, PageID][] = [];
/** Pages whose module is missing. */
const missing = new Set<PageID>();

const loaded = () => new Promise((done) => setTimeout(done));
async function open(...ids: PageID[]) {
  for (const id of ids) ui.openAny(id);
  await loaded();
}

beforeEach(() => {
  missing.clear();
  events.length = 0;
  stage = new TestStage();
  ui = new PageManager<unknown>(stage, async (prefab) => {
    const [id] = [...PageConfigData].find(([, config]) => config.prefab === prefab) ?? [];
    return id && !missing.has(id) ? pageClass(id) : undefined;
  });
  ui.init(PageConfigData);
  vlt.event.offs('test');
  const hear = (name: string, id: PageID) => events.push([name, id]);
  vlt.event.on(PageEvent.PAGE_OPEN, hear, 'test');
  vlt.event.on(PageEvent.PAGE_CLOSE, hear, 'test');
});

describe('stacking', () => {
  it('puts a page on top of its layer and below the higher ones', async () => {
    await open(MainUIPage, CommonAlert, CampaignPage, SettingPage, BagPage);
    expect(stage.names).toEqual(['CampaignPage', 'BagPage', 'MainUIPage', 'SettingPage', 'CommonAlert']);
    await open(CampaignPage);
    expect(stage.names.slice(0, 2)).toEqual(['BagPage', 'CampaignPage']);
    expect(ui.OpeningPages).toEqual([MainUIPage, CommonAlert, CampaignPage, SettingPage, BagPage]);
    expect(ui.getTopPage(new Set([CommonAlert]))?.pageId).toBe(SettingPage);
  });

  it('moves a page to the layer of this one showing', async () => {
    await open(CommonAlert, FilterOptionView);
    ui.openAny(CommonAlert, 'error', PageLayer.ERROR);
    expect(stage.names).toEqual(['FilterOptionView', 'CommonAlert']);
    expect(ui.getPage(CommonAlert)).toMatchObject({ entered: [undefined, 'error'] });
    ui.openAny(FilterOptionView);
    expect(stage.names).toEqual(['FilterOptionView', 'CommonAlert']);
    ui.openAny(CommonAlert);
    ui.openAny(FilterOptionView);
    expect(stage.names).toEqual(['CommonAlert', 'FilterOptionView']);
  });

  it('draws again what lies open, the lower pages, too', async () => {
    await open(CampaignPage, MilestonePage, MilestoneDetailView);
    ui.drawAgain(new Set([CampaignPage]));
    const timesDrawn = (id: PageID) => Reflect.get(ui.getPage(id) ?? {}, 'entered').length;
    expect([CampaignPage, MilestonePage, MilestoneDetailView].map(timesDrawn)).toEqual([1, 2, 2]);
  });
});

describe('closing', () => {
  it('keeps the last five, and the persistent ones for good', async () => {
    const six = [BagPage, BookPage, ShopPage, PassPage, MilestonePage, TradePage];
    await open(CampaignPage, ...six);
    const first = ui.getPage(BagPage);
    ui.close(CampaignPage);
    for (const id of six) ui.close(id);
    expect(stage.destroyed).toEqual([first]);
    expect(ui.getPage(BagPage)).toBeUndefined();
    expect(ui.getPage(CampaignPage)).toBeDefined();
    ui.destroy(CampaignPage);
    expect(ui.getPage(CampaignPage)).toBeUndefined();
  });

  it('counts a page closed twice once in the cache', async () => {
    await open(BagPage, BookPage, ShopPage, PassPage, MilestonePage);
    for (const id of [BagPage, BookPage, ShopPage, PassPage, MilestonePage]) ui.close(id);
    await open(BagPage);
    ui.close(BagPage);
    expect(stage.destroyed).toEqual([]);
  });

  it('does nothing to a page that is not shown', async () => {
    await open(BagPage);
    ui.close(BagPage);
    events.length = 0;
    ui.close(BagPage);
    ui.close(BookPage);
    ui.destroy(WonderPage);
    expect(events).toEqual([]);
  });

  it('waits for an animated exit, which counts once and for its own showing only', async () => {
    await open(BagPage);
    const page = ui.getPage(BagPage);
    const ends: (() => void)[] = [];
    if (page) page.onExit = (_, done) => done && ends.push(done);
    ui.animClose(BagPage);
    expect(ui.isPageOpen(BagPage)).toBe(true);
    await open(BagPage);
    ends[0]?.();
    expect(ui.isPageOpen(BagPage)).toBe(true);
    ui.animClose(BagPage);
    ends[1]?.();
    ends[1]?.();
    expect(events.filter(([name]) => name === PageEvent.PAGE_CLOSE)).toEqual([[PageEvent.PAGE_CLOSE, BagPage]]);
  });
});

it('gives a page what it takes, and the compiler lets nothing else through', async () => {
  // @ts-expect-error It is about one milestone.
  ui.open(MilestoneDetailView);
  // @ts-expect-error Ids are texts.
  ui.open(MilestoneDetailView, 104);
  // @ts-expect-error It takes nothing.
  ui.open(PassPage, '104');
  // @ts-expect-error One of them needs something.
  for (const id of [PassPage, MilestoneDetailView] as const) ui.open(id);
  // @ts-expect-error There is no such page.
  ui.open(ShopPage);
  ui.open(MilestoneDetailView, '104');
  await loaded();
  expect(ui.getPage(MilestoneDetailView)).toMatchObject({ entered: ['104'] });
});

describe('loading', () => {
  it('joins two openings of a page that still loads', async () => {
    const opened = vi.fn();
    ui.openAny(BagPage, 1, undefined, opened);
    ui.openAny(BagPage, 2, undefined, opened);
    expect(ui.isPageOpen(BagPage)).toBe(false);
    await loaded();
    expect(ui.getPage(BagPage)).toMatchObject({ entered: [2] });
    expect(opened).toHaveBeenCalledTimes(2);
  });

  it('shows nothing for a missing page, and tells the opener that the attempt is over', async () => {
    missing.add(BagPage);
    const opened = vi.fn();
    ui.openAny(BagPage, undefined, undefined, opened);
    await loaded();
    expect(opened).toHaveBeenCalledOnce();
    expect(events).toEqual([]);
    expect(await ui.preloadPages([BookPage, BagPage], true)).toBe(false);
  });

  it('keeps a page that fails on entering, so that it can be closed', async () => {
    vi.spyOn(console, 'error').mockImplementationOnce(() => {});
    await open(BagPage);
    const page = ui.getPage(BagPage);
    if (page) {
      page.onEnter = () => {
        throw new Error('broken page');
      };
    }
    ui.openAny(BagPage);
    ui.close(BagPage);
    expect(stage.names).toEqual([]);
  });
});

describe('the orderly queue', () => {
  it('shows one after another in the same page', async () => {
    for (const args of ['a', 'b', 'c']) ui.openOrderly(MilestoneDetailView, args);
    await loaded();
    for (let i = 0; i < 3; i++) ui.close(MilestoneDetailView);
    expect(ui.getPage(MilestoneDetailView)).toMatchObject({ entered: ['a', 'b', 'c'] });
    expect(ui.isPageOpen(MilestoneDetailView)).toBe(false);
  });

  it('waits while paused, and passes over a page that cannot be loaded', async () => {
    missing.add(BagPage);
    ui.pauseOrderlyQueue();
    ui.openOrderly(BagPage);
    ui.openOrderly(BookPage);
    await loaded();
    expect(stage.names).toEqual([]);
    ui.resumeOrderlyQueue();
    await loaded();
    expect(stage.names).toEqual(['BookPage']);
  });
});
