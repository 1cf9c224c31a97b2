import { afterEach, beforeEach, expect, it } from 'vitest';
import { EventName } from '../core/EventName';
import { GameContext } from '../core/GameContext';
import { PageConfigData } from '../core/PageConfigData';
import { PageID } from '../core/PageID';
import { PageEvent, PageManager } from '../core/PageManager';
import { PageStageNodes } from '../core/PageStageNodes';
import { stage } from '../engine/stage';
import { BasePage } from '../framework/BasePage';
import { vlt } from '../framework/vlt';
import { FullPage } from './FullPage';

const { BagPage, BookPage, FocusPage, CampaignPage, MainUIPage, BottomMenuBar } = PageID;
const town = [MainUIPage, BottomMenuBar, CampaignPage];
const full = [BagPage, BookPage];

const opened: PageID[] = [];
const shown = () => vlt.ui.OpeningPages.toSorted((one, other) => one - other);
const settled = () => new Promise((next) => setTimeout(next));
async function open(id: PageID) {
  opened.length = 0;
  vlt.ui.openAny(id);
  await settled();
}

beforeEach(async () => {
  for (const old of stage.root.removeChildren()) old.destroy();
  vlt.ui = new PageManager(new PageStageNodes(), async (prefab) => {
    const id = PageID[prefab.split('/').at(-1) as keyof typeof PageID];
    return class extends (full.includes(id) ? FullPage : BasePage) {
      readonly pageId = id;
    };
  });
  vlt.ui.init(PageConfigData);
  for (const id of town) await open(id);
  vlt.event.on(PageEvent.PAGE_OPEN, (_name, id) => opened.push(id), 'test');
});
afterEach(() => vlt.event.offs('test'));

it('lies where the map was, and the back key brings the map and its interface back', async () => {
  vlt.ui.open(BagPage);
  expect(shown()).toEqual(town); // nothing is taken away before the page is loaded
  await settled();
  expect(shown()).toEqual([BagPage]);
  GameContext.handleBackEvent();
  expect(shown()).toEqual(town);
});

it('gives way to the next one without a glimpse of the map', async () => {
  await open(BagPage);
  await open(BookPage);
  expect([shown(), opened]).toEqual([[BookPage], [BookPage]]);
  GameContext.handleBackEvent();
  expect(shown()).toEqual(town);
  await open(BagPage);
  expect(shown()).toEqual([BagPage]);
});

it('brings no map back when people focus, or when the campaign is left', async () => {
  await open(BagPage);
  await open(FocusPage);
  expect([shown(), opened]).toEqual([[FocusPage], [FocusPage]]);
  vlt.ui.close(FocusPage);
  await open(BagPage);
  vlt.event.emit(EventName.CAMPAIGN_EXIT);
  expect([shown(), opened]).toEqual([[], [BagPage]]);
});

it('goes when the map is opened by others', async () => {
  await open(BagPage);
  await open(CampaignPage);
  expect([shown(), opened]).toEqual([[CampaignPage], [CampaignPage]]);
});
