import type { Container } from 'pixi.js';
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { CampaignCellState } from '../../rules/cell';
import { culture, dust } from '../../rules/items';
import { addCard, grant } from '../../server/grant';
import { BuildingModel } from '../campaign/BuildingModel';
import { CampaignManager } from '../campaign/CampaignManager';
import { EventName } from '../core/EventName';
import { GameContext } from '../core/GameContext';
import { PageID } from '../core/PageID';
import { advance } from '../engine/clock';
import { nodeAt, Root } from '../engine/node';
import { press } from '../engine/press';
import { worldPos } from '../engine/space';
import type { BasePage } from '../framework/BasePage';
import { i18n } from '../framework/LanguageData';
import { vlt } from '../framework/vlt';
import { TestClient } from '../testing/client';
import { BuildingController } from './BuildingController';
import { BuildingDetailPage } from './detail/BuildingDetailPage';
import { BatchDismantlePage } from './dismantle/BatchDismantlePage';
import { BuildingOperationView } from './operation/BuildingOperationView';

let client: TestClient;
let root: Root;
const { TinyTipsPage, CommonAlert, ClaimRewardViewLite } = PageID;

beforeEach(() => {
  vi.spyOn(i18n, 't').mockImplementation((key) => key);
  root = new Root();
});
afterEach(async () => {
  root.destroy();
  await client.stop();
});

async function begin(edition: 'game' | 'focus' = 'game') {
  const pages = [TinyTipsPage, CommonAlert, ClaimRewardViewLite];
  client = await TestClient.start({ edition, pages, features: { BuildingController } });
  await client.leaveFirstCampaign();
}

function show<Given extends unknown[], Page extends BasePage>(
  page: Page & { onEnter(...given: Given): void },
  ...given: Given
): Page {
  root.addChild(page);
  page.onEnter(...given);
  advance(0.3);
  return page;
}
async function tap(node: Container | null | undefined) {
  if (!node) throw new Error('nothing to tap');
  const { x, y } = worldPos(node);
  press(root, x, y);
  await client.answers();
  await new Promise((next) => setImmediate(next));
  advance(0.1);
}
const onBoard = (page: BasePage, name: string) => nodeAt(page, `root/board/btns/${name}`);
const said = () => Reflect.get(vlt.ui.getPage(TinyTipsPage) ?? {}, 'entered').at(-1)?.text;
const member = () => GameContext.getMember();

/** New cards of a quality in the bag. */
async function draw(quality: string, count = 1) {
  const before = Object.keys(member()?.building ?? {});
  await client.change((state) => {
    const house = [...state.tables.House.values()].find((row) => row.Quality === quality && row.MaxStarLevel === 5);
    for (let i = 0; i < count; i++) addCard(state, house?.HouseID ?? '');
  });
  await CampaignManager.refresh();
  await client.answers(); // a new kind of card has the collection counted
  const cards = Object.values(member()?.building ?? {}).filter(({ id }) => !before.includes(id));
  const [first, ...others] = cards.map((card) => new BuildingModel(card));
  if (!first) throw new Error('no card');
  return [first, ...others] as const;
}

describe('a card on its page', () => {
  it('rises level by level and star by star', async () => {
    await begin();
    await client.change((state) => grant(state, [culture(1e5), dust(100)]));
    const [building] = await draw('1');
    const page = show(new BuildingDetailPage(), { building, fromBag: true });
    const quickly = [tap(onBoard(page, 'levelBtn')), tap(onBoard(page, 'levelBtn'))];
    await Promise.all(quickly);
    expect(building?.level).toBe(3);
    await tap(onBoard(page, 'optionBtn')); // five levels
    await tap(onBoard(page, 'optionBtn')); // all
    await tap(onBoard(page, 'levelBtn'));
    expect(building?.level).toBe(15);
    await tap(onBoard(page, 'levelBtn'));
    expect(said()).toBe('Building.tip.levelMax');

    await tap(page.propertyView.starBtn);
    expect(page.isPropertyView()).toBe(false);
    await tap(onBoard(page, 'starBtn'));
    expect(building?.star).toBe(1);
    await tap(onBoard(page, 'starBtn')); // 60 dust are left, 70 are asked for
    expect([building?.star, said()]).toEqual([1, 'Currency.name.4 60/70']);
    await tap(onBoard(page, 'backBtn'));
    await tap(onBoard(page, 'levelBtn'));
    expect(building?.level).toBe(25);
    expect(member()?.building).toEqual((await client.truth()).member.building);
  }, 30_000);

  it('rises one level for whoever sees nothing happen and taps once more', async () => {
    await begin();
    const [building] = await draw('1');
    const button = onBoard(show(new BuildingDetailPage(), { building, fromBag: true }), 'levelBtn');
    const first = tap(button);
    const now = performance.now();
    vi.spyOn(performance, 'now').mockReturnValue(now + 1000);
    await Promise.all([first, tap(button)]);
    expect(building.level).toBe(2);
  });

  it('takes its last star for copies of itself that are free', async () => {
    await begin();
    const [building, locked, ...others] = await draw('5', 4);
    if (!building) throw new Error('no card');
    await client.change(({ member }) => {
      member.currency['3'] = { gained: 1e5, lost: 0 };
      Object.assign(member.building[building.id ?? ''] ?? {}, { star: 4 });
      Object.assign(member.building[locked?.id ?? ''] ?? {}, { locked: true });
    });
    await CampaignManager.refresh();
    BuildingController.refreshBuildingModel(building);
    expect(BuildingController.canBuildingStarUp(building)).toBe(true);

    const page = show(new BuildingDetailPage(), { building, fromBag: true });
    await tap(page.propertyView.starBtn);
    const cells = [...page.evolutionView.list.cells.values()];
    expect(cells).toHaveLength(3);
    await tap(cells[2]); // those that cannot be used come last
    expect(said()).toBe('Building.tip.locked');
    await tap(cells[0]);
    await tap(onBoard(page, 'starBtn'));
    expect(building.star).toBe(4);
    await tap(cells[1]);
    await tap(onBoard(page, 'starBtn'));
    expect([building.star, said(), page.isPropertyView()]).toEqual([5, 'Building.tip.starLevelMax', true]);
    expect(others.map(({ id = '' }) => member()?.building[id])).toEqual([undefined, undefined]);
    expect(BuildingController.canBuildingStarUp(building)).toBe(false);
  }, 30_000);

  it('offers no more levels than the player can pay', async () => {
    await begin();
    await client.change(({ member, own }) => {
      member.currency['3'] = { gained: 1e5, lost: 0 };
      own.development = { gained: 45, lost: 0 };
    });
    await CampaignManager.refresh();
    const [building] = await draw('1');
    vlt.storage.set('BuildingUpgradeOption', '3');
    const page = show(new BuildingDetailPage(), { building, fromBag: true });
    await tap(onBoard(page, 'levelBtn')); // 10 and 35
    expect(building?.level).toBe(3);
    await tap(onBoard(page, 'levelBtn'));
    expect(said()).toBe('CampaignRes.tip.notEnough.development');
  }, 30_000);
});

it('many cards are dismantled at once, but never those in use', async () => {
  await begin();
  const [white, locked] = await draw('1', 2);
  await BuildingController.setLockBuilding(locked?.id ?? '', true);
  const page = show(new BatchDismantlePage());
  await tap(Reflect.get(page, 'allBtn'));
  await tap(Reflect.get(page, 'dismantleBtn'));
  const [question] = Reflect.get(vlt.ui.getPage(CommonAlert) ?? {}, 'entered');
  question.onRightBtnClick();
  await client.answers();
  const left = Object.values(member()?.building ?? {});
  expect(left.every((card) => card.locked || card.cellId || Number(new BuildingModel(card).quality) > 2)).toBe(true);
  expect(left.some(({ id }) => id === white?.id)).toBe(false);
  expect(left.some(({ id }) => id === locked?.id)).toBe(true);
  expect(client.stage.names).toContain('ClaimRewardViewLite');
}, 30_000);

describe('the board over a cell', () => {
  const { PRE_CLAIM, IN_CLAIM, PRE_BUILD, IN_BUILD, BUILT } = CampaignCellState;
  function cellOf(state: CampaignCellState, building: BuildingModel | null = null) {
    const land = Object.values(client.campaign.map).find((one) => one.isOperateCell() && !one.fog);
    const model = Object.create(land ?? null, {
      state: { value: state },
      belongSelf: { value: () => true },
      building: { value: building },
    });
    const place = { x: 0, y: 0 };
    const ignore = () => {};
    const bars = { setBuildingProgressbarVisible: ignore, setOperationViewVisible: ignore };
    return { model, GroundPosition: place, GridPosition: place, showLight: ignore, clearLight: ignore, ...bars };
  }
  const all = ['recoverBtn', 'flipBtn', 'detailBtn', 'cancelBtn', 'skipBtn'];

  it('stays when it is tapped itself, and goes when the map is', async () => {
    await begin();
    const view = show(new BuildingOperationView(), cellOf(PRE_CLAIM));
    const close = vi.spyOn(view, 'closePage').mockImplementation(() => {});
    await tap(Reflect.get(view, 'sign'));
    expect(close).not.toHaveBeenCalled();
    press(root, 300, -600);
    expect(close).toHaveBeenCalledOnce();
    view.onExit();
  }, 30_000);

  it('lets a tap on another house count for that one, and one on its own land only close it', async () => {
    await begin();
    const [building] = await draw('1');
    const own = { ...cellOf(BUILT, building), onCellClick: vi.fn() };
    const other = { ...cellOf(BUILT, building), onCellClick: vi.fn() };
    const page = vi.spyOn(CampaignManager, 'Page', 'get');
    const view = show(new BuildingOperationView(), own);
    vi.spyOn(view, 'closePage').mockImplementation(() => {});
    for (const cell of [own, other]) {
      page.mockReturnValue({ cellUnder: () => cell } as never);
      press(root, 300, -600);
    }
    expect([own, other].map(({ onCellClick }) => onCellClick.mock.calls.length)).toEqual([0, 1]);
    page.mockRestore();
    view.onExit();
  }, 30_000);

  it.each([
    ['game', 0, [['skipBtn'], ['cancelBtn'], ['cancelBtn', 'skipBtn'], ['detailBtn']]],
    ['game', 1, [['skipBtn'], ['cancelBtn'], ['cancelBtn', 'skipBtn'], ['recoverBtn', 'flipBtn', 'detailBtn']]],
    ['focus', 0, [[], ['cancelBtn'], [], ['detailBtn']]],
    ['focus', 1, [[], ['cancelBtn'], ['cancelBtn'], ['recoverBtn', 'flipBtn', 'detailBtn']]],
  ] as const)(
    'offers what is possible: %s edition, %i campaigns cleared',
    async (edition, clears, expected) => {
      await begin(edition);
      const known = member();
      if (known) known.campaignClearTimes = clears;
      const [building] = await draw('1');
      const view = show(new BuildingOperationView(), cellOf(IN_CLAIM));
      const offered = [IN_CLAIM, PRE_BUILD, IN_BUILD, BUILT].map((state) => {
        view.onEnter(cellOf(state, state >= PRE_BUILD ? building : null));
        return all.filter((name) => nodeAt(view, `board/btns/${name}`)?.active);
      });
      expect(offered).toEqual(expected);
      view.onEnter(cellOf(PRE_CLAIM));
      expect(nodeAt(view, 'board/btns/cancelBtn')?.active).toBe(clears > 0);
      view.onExit();
    },
    30_000,
  );
});

it('a card that another device has used up leaves the open bag when it cannot be locked', async () => {
  await begin();
  const [building] = await draw('1');
  await client.change(({ member }) => {
    delete member.building[building.id ?? ''];
  });
  const page = show(new BuildingDetailPage(), { building, fromBag: true });
  const known: boolean[] = [];
  const listener = {};
  vlt.event.on(
    EventName.BAG_BUILDING_CHANGED,
    () => known.push((building.id ?? '') in (member()?.building ?? {})),
    listener,
  );
  await tap(Reflect.get(page.propertyView, 'lockBtn'));
  vlt.event.offs(listener);
  expect(known).toEqual([false]);
}, 30_000);
