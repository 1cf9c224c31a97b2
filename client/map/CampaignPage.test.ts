import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { CampaignCellState } from '../../rules/cell';
import { seededRandom } from '../../rules/random';
import { EventName } from '../core/EventName';
import { features } from '../core/Features';
import { PageID } from '../core/PageID';
import { pretend } from '../core/quietFeatures';
import { drag, pinch, press } from '../engine/press';
import { vlt } from '../framework/vlt';
import { inside } from '../testing/inside';
import { isFleeting, outline, TestMap } from '../testing/map';
import { SpineAnimView } from './actors/SpineAnimView';
import { CampaignMapLayer } from './CampaignMapLayer';

let map: TestMap;
const { RAW, CLAIMED, IN_CLAIM, BUILT } = CampaignCellState;

afterEach(() => {
  map.root.destroy();
  vlt.event.offs('test');
  Reflect.deleteProperty(features, 'TutorialController');
});

const land = (state: CampaignCellState) => {
  const found = [...map.page.cells].find(({ model }) => !model.fog && model.state === state && model.isOperateCell());
  if (!found) throw new Error(`no such land`);
  return found;
};
const names = () => map.stage.names;

/** Hears what the guide would. */
function follow() {
  const heard: boolean[] = [];
  pretend({
    TutorialController: {
      playingTutorial: false,
      isTutorialQuestComplete: false,
      needCheckWaitingClaimAnim: true,
      needCheckWaitingBuildAnim: true,
      needCheckResourcesCollect: false,
      needCheckStartBuildCameraAdjust: false,
    },
  });
  for (const name of [EventName.TUTORIAL_LAND_CLAIM_ANIM_UPDATE, EventName.TUTORIAL_BUILDING_ANIM_UPDATE]) {
    vlt.event.on(name, (_name, isPlaying) => heard.push(isPlaying), 'test');
  }
  return heard;
}

describe('fingers', () => {
  beforeEach(async () => {
    map = await TestMap.open({}, PageID.CampaignReclaimView, PageID.TinyTipsPage);
    await map.play(0.1);
  });

  it('tap the cell whose middle is nearest, unless they drag', async () => {
    const cell = land(RAW);
    map.page.camera.display(1, cell.GroundPosition, 1);
    await map.play(0.1);
    drag(map.root, { x: 10, y: 100 }, { x: 31, y: 100 });
    expect(names()).toEqual([]);
    expect(map.page.camera.getCameraPosition().x).toBeLessThan(cell.GroundPosition.x);
    press(map.root, -60, 80);
    expect(names()).toEqual(['CampaignReclaimView']);
  });

  it('reach the land that the guide points at through whoever stands there, and everybody elsewhere', async () => {
    const cell = land(RAW);
    map.page.camera.display(1, cell.GroundPosition, 1);
    const tapped = vi.fn();
    const figure = new SpineAnimView();
    figure.setClickListener(tapped);
    map.page.addToLayer(figure, CampaignMapLayer.Content);
    const stand = (x: number) => {
      figure.posX = cell.GroundPosition.x + x;
      figure.posY = cell.GroundPosition.y;
      const at = map.page.camera.toScreen({ x: figure.posX, y: figure.posY });
      press(map.root, at.x, at.y);
    };
    await map.play(0.1);
    map.page.pointAt(cell);
    stand(0);
    expect([names(), tapped.mock.calls.length]).toEqual([['CampaignReclaimView'], 0]);
    stand(300);
    expect(tapped).toHaveBeenCalledTimes(1);
    map.page.pointAt();
    stand(0);
    expect(tapped).toHaveBeenCalledTimes(2);
    map.page.pointAt(cell);
    map.page.onExit(); // the guide ends after the map has gone, and can't take its hand back
    stand(0);
    expect(tapped).toHaveBeenCalledTimes(3);
  });

  it('zoom by one step a frame when two of them part, and tap nothing', async () => {
    const { camera } = map.page;
    const zoom = camera.zoomRatio;
    const at = { x: 120, y: -200 };
    const point = camera.toMap(at);
    pinch(map.root, at, [200, 203, 204, 208, 240, 200]);
    expect(camera.zoomRatio).toBeCloseTo(zoom + 0.05);
    expect(camera.toMap(at)).toEqual({ x: expect.closeTo(point.x), y: expect.closeTo(point.y) });
    expect([names(), camera.zooming]).toEqual([[], false]);
  });

  it('hear that the sea is the end of the world', async () => {
    map.page.camera.display(1, { x: 0, y: 9000 }, 1);
    await map.play(0.1);
    press(map.root, 0, 0);
    expect(names()).toEqual(['TinyTipsPage']);
  });
});

it('plays a claim and a building and then shows what a fresh map would', async () => {
  map = await TestMap.open();
  const heard = follow();
  const { model } = land(RAW);
  map.town.claim(model.id, 0);
  expect(map.cell(model.id).AnimPlaying).toBe(true);
  await map.play(1.1);
  expect([map.cell(model.id).AnimPlaying, model.state]).toEqual([false, CLAIMED]);
  map.town.build(model.id, 0);
  await map.play(1.1);
  expect([map.cell(model.id).AnimPlaying, model.state]).toEqual([false, BUILT]);
  expect(heard).toEqual([true, false, true, false]);
});

it('replays a claim from its bar on, and a tap shows the end at once', async () => {
  map = await TestMap.open({}, PageID.CampaignConstructView);
  const cell = land(RAW);
  map.town.claim(cell.model.id, 600);
  expect([cell.model.state, cell.hasPrepareAnim()]).toEqual([IN_CLAIM, true]);
  map.town.finishClaim(cell.model.id);
  await map.play(1);
  expect([cell.isReplaying, cell.hasPrepareAnim()]).toEqual([true, true]);
  await map.play(1.4);
  expect([cell.isReplaying, cell.hasPrepareAnim()]).toEqual([false, false]);

  map.town.build(cell.model.id, 600);
  map.town.finishBuild(cell.model.id);
  await map.play(0.5);
  expect(cell.isReplaying).toBe(true);
  cell.stopReplay();
  expect([cell.isReplaying, cell.hasPrepareAnim(), cell.Content.path]).toEqual([
    false,
    false,
    expect.stringContaining('texture/building/'),
  ]);
});

it('draws the borders of land that came by itself as a fresh map does', async () => {
  map = await TestMap.open({ members: 2 });
  const borders = () =>
    [...map.page.cells].map((cell) => {
      const { visible, context } = inside(cell, 'border.flat');
      return visible && context;
    });
  const { model } = land(RAW);
  const before = borders();
  model.ownerId = map.town.self;
  vlt.event.emit(EventName.CAMPAIGN_CELL_PROCESS_CHANGED, model.id);
  const replayed = borders();
  await map.buildAnew();
  expect(replayed.every((border, i) => border === borders()[i])).toBe(true);
  expect(replayed.every((border, i) => border === before[i])).toBe(false);
});

it('holds a replay while something lies over the map', async () => {
  map = await TestMap.open({}, PageID.SettingPage);
  const cell = land(RAW);
  map.town.claim(cell.model.id, 600);
  map.town.finishClaim(cell.model.id);
  await map.play(0.5);
  vlt.ui.open(PageID.SettingPage);
  await map.play(9);
  expect([cell.isReplaying, cell.hasPrepareAnim()]).toEqual([true, true]);
  vlt.ui.close(PageID.SettingPage);
  await map.play(1);
  expect(cell.isReplaying).toBe(true);
  await map.play(1);
  expect([cell.isReplaying, cell.hasPrepareAnim()]).toEqual([false, false]);
});

it('plays what came to its end under an open board', async () => {
  map = await TestMap.open();
  const cell = land(RAW);
  map.town.claim(cell.model.id, 600);
  cell.setOperationViewVisible(true);
  vlt.event.on(EventName.CAMPAIGN_CELL_OPERATION_CLOSE, () => cell.setOperationViewVisible(false), 'test');
  map.town.finishClaim(cell.model.id);
  expect([cell.isReplaying, cell.hasPrepareAnim()]).toEqual([true, true]);
  await map.play(2.4);
  expect([cell.isReplaying, cell.hasPrepareAnim()]).toEqual([false, false]);
});

describe('whatever comes in between', () => {
  it.each([0, 0.3, 0.9])(
    'hidden after %s s, the guide hears each end once and nothing is left over',
    async (seconds) => {
      map = await TestMap.open();
      const heard = follow();
      const first = land(RAW);
      map.town.claim(first.model.id, 0);
      await map.play(seconds);
      map.hide();
      expect(heard).toEqual([true, false]);
      map.town.build(first.model.id, 0); // nobody looks
      map.show();
      await map.play(2);
      expect(heard).toEqual([true, false]);
      expect(first.hasPrepareAnim()).toBe(false);
      expect(first.Content.path).toContain('texture/building/');
    },
  );

  it('is seen on land whose fog was lifting then', async () => {
    map = await TestMap.open({ lands: 1, radius: 6 });
    const hidden = [...map.page.cells].filter(({ model }) => model.fog && model.isOperateCell());
    map.town.claim(land(RAW).model.id, 0);
    const found = hidden.find(({ model }) => !model.fog);
    map.town.claim(found?.model.id ?? '', 600);
    await map.play(1);
    expect(found?.hasPrepareAnim()).toBe(true);
  });

  it('is torn down in the middle of everything', async () => {
    map = await TestMap.open();
    const [a, b] = [land(RAW), land(CLAIMED)];
    map.town.claim(a.model.id, 0);
    map.town.build(b.model.id, 0);
    void b.processStateChange();
    await map.play(0.4);
    vlt.event.emit(EventName.CAMPAIGN_EXIT);
    map.page.destroy();
    map.town.claim(a.model.id, 0);
    await map.play(3);
    vlt.event.emit(EventName.CAMPAIGN_CELL_RECLAIM, a.model.id);
  });

  it('knows nothing of cells that are gone', async () => {
    map = await TestMap.open();
    const E = EventName;
    for (const name of [
      E.CAMPAIGN_CELL_RECLAIM,
      E.CAMPAIGN_CELL_CONSTRUCT,
      E.CAMPAIGN_CELL_DESTROY,
      E.CAMPAIGN_CELL_UPDATE,
      E.CAMPAIGN_CELL_FOG_CLEAR,
      E.CAMPAIGN_CELL_BUILD_COMPLETE,
      E.CAMPAIGN_CELL_PROCESS_CHANGED,
      E.CAMPAIGN_CELL_PREVIEW_FOCUS,
      E.CAMPAIGN_CELL_PREVIEW_EXIT,
      E.CAMPAIGN_BUILDING_UPGRADE,
    ])
      vlt.event.emit(name, '99-1');
    vlt.event.emit(E.CAMPAIGN_CELL_FOCUS, { id: '99-1', showOperation: true });
    await map.play(0.5);
  });

  it.each([1, 2, 3, 4])('ends as a fresh map begins (%s)', async (seed) => {
    const random = seededRandom(`map ${seed}`);
    map = await TestMap.open({ seed, lands: 1, radius: 6 });
    for (let i = 0; i < 30; i++) {
      const cells = [...map.page.cells].filter(({ model }) => !model.fog && model.isOperateCell());
      const { model } = cells[Math.floor(random() * cells.length)] ?? land(RAW);
      const { town } = map;
      const soon = random() < 0.5 ? 0 : 600;
      if (model.state === RAW) town.claim(model.id, soon);
      else if (model.state === IN_CLAIM) town.finishClaim(model.id);
      else if (model.state === CLAIMED) town.build(model.id, soon);
      else if (model.state === BUILT) town.remove(model.id);
      else town.finishBuild(model.id);
      if (random() < 0.1) {
        map.hide();
        map.show();
      }
      if (random() < 0.2) map.cell(model.id).stopReplay();
      await map.play(random() * 1.5);
    }
    await map.play(6);
    const lived = picture();
    await map.buildAnew();
    await map.play(0.5);
    expect(lived).toEqual(picture());
  });
});

/** All layers but for what walks on them. */
function picture() {
  const layers = [CampaignMapLayer.Base, CampaignMapLayer.Border, CampaignMapLayer.Content, CampaignMapLayer.UI];
  return layers.map((layer) =>
    map.page
      .getLayerNode(layer)
      .children.filter((node) => !isFleeting(node))
      .map((node) => JSON.stringify(outline(node)))
      .sort(),
  );
}
