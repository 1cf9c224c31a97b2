import { beforeEach, expect, it } from 'vitest';
import { box } from '../engine/box';
import { doubleTap, fingersOn, press } from '../engine/press';
import { stage } from '../engine/stage';
import { onTap } from '../engine/touch';
import { BasePage } from '../framework/BasePage';
import { vlt } from '../framework/vlt';
import { PageConfigData } from './PageConfigData';
import { PageID } from './PageID';
import { PageManager } from './PageManager';
import { PageStageNodes } from './PageStageNodes';

const { BagPage, CampaignRelocatePage, MainUIPage, CampaignEventView } = PageID;
const taps: string[] = [];

/** One button in the middle of nothing. */
class Plain extends BasePage {
  override readonly pageId: PageID = BagPage;
  protected override readonly board = box({ width: 200, height: 200 });

  constructor() {
    super({ justifyContent: 'center', alignItems: 'center' });
  }
  protected override onLoad() {
    super.onLoad();
    onTap(this.board, () => this.tapped());
  }
  tapped() {
    taps.push(PageID[this.pageId]);
    if (this.pageId === CampaignEventView) this.closePage();
  }
}

beforeEach(async () => {
  taps.length = 0;
  for (const old of stage.root.removeChildren()) old.destroy();
  vlt.ui = new PageManager(new PageStageNodes(), async (prefab) => {
    const id = PageID[prefab.split('/').at(-1) as keyof typeof PageID];
    return id === BagPage || id === CampaignEventView
      ? class extends Plain {
          override readonly pageId = id;
        }
      : class extends BasePage {
          readonly pageId = id;
        };
  });
  vlt.ui.init(PageConfigData);
  await vlt.ui.preloadPages([BagPage, CampaignRelocatePage, MainUIPage, CampaignEventView], true);
});

it('a page that draws nothing keeps all touches from what it covers; a bar lets them through', () => {
  vlt.ui.open(BagPage);
  vlt.ui.open(MainUIPage);
  press(stage.root, 0, 0);
  expect(taps).toEqual(['BagPage']);
  vlt.ui.openAny(CampaignRelocatePage);
  press(stage.root, 0, 0);
  expect(taps).toEqual(['BagPage']);
  vlt.ui.close(CampaignRelocatePage);
  press(stage.root, 0, 0);
  expect(taps).toEqual(['BagPage', 'BagPage']);
});

it('a bar that comes in between keeps no quick tap from what lies beside it, a page does', () => {
  vlt.ui.open(BagPage);
  const fingers = fingersOn(stage.root);
  const tap = () => {
    fingers.down(1, 0, 0);
    fingers.up(1, 0, 0);
    return taps.length;
  };
  tap();
  vlt.ui.open(MainUIPage);
  expect(tap()).toBe(2);
  vlt.ui.openAny(CampaignRelocatePage);
  vlt.ui.close(CampaignRelocatePage);
  expect(tap()).toBe(2);
});

it('a hurried second tap leaves the next popup unread', () => {
  for (const news of ['goal', 'age']) vlt.ui.openOrderly(CampaignEventView, { iconPath: '', title: news, desc: '' });
  doubleTap(stage.root, 0, 0);
  expect(taps).toHaveLength(1);
  expect(vlt.ui.isPageOpen(CampaignEventView)).toBe(true);
});
