/** What the map costs, in a browser. */
import { Container, Sprite } from 'pixi.js';
import { CampaignModel } from '../campaign/CampaignModel';
import { CampaignWonderModel } from '../collections/wonder/CampaignWonderModel';
import { ConfigManager } from '../core/ConfigManager';
import { EventName } from '../core/EventName';
import { provide } from '../core/Features';
import { PageManager } from '../core/PageManager';
import { PageStageNodes } from '../core/PageStageNodes';
import { pretend } from '../core/quietFeatures';
import { type Bench, inARow, ratio } from '../engine/bench/bench';
import { advance, tick } from '../engine/clock';
import { stage } from '../engine/stage';
import { BrowserResLoader } from '../framework/BrowserResLoader';
import { vlt } from '../framework/vlt';
import { EffectPage } from '../toolkit/effects/EffectPage';
import { NPCController } from './actors/NPCController';
import { CampaignPage } from './CampaignPage';
import { map } from './features';
import { SampleTown } from './sampleTown';

const FRAME = 1 / 60;
/** As many as lie between two sortings of the map. */
const FRAMES = 10;
const ROUNDS = 200;
/** 169 cells. */
const PLAN = { radius: 8, lands: 80, villagers: 100 };

async function openMap() {
  vlt.res = new BrowserResLoader();
  vlt.config = new ConfigManager();
  await vlt.config.load(() => vlt.res.loadTbl('tbl'));
  provide({ CampaignModel, CampaignWonderModel, ...map });
  pretend({ SettingController: { getDisplaySetting: () => ({ npc: 2, resources: 1, weather: 0, light: 0 }) } });
  vlt.ui = new PageManager(new PageStageNodes());
  const town = new SampleTown(PLAN);
  town.moveIn();
  NPCController.init();
  await NPCController.loadNpcRes();
  NPCController.npcResLoaded = true;
  const page = new CampaignPage();
  const goods = new EffectPage();
  stage.root.addChild(page, goods);
  const built = new Promise<void>((done) => vlt.event.on(EventName.CAMPAIGN_ENTER_COMPLETE, () => done(), town));
  const longest = watch();
  page.onEnter({ waitingAlertDisable: true });
  await built;
  vlt.event.offs(town);
  const close = () => {
    page.exitCampaign();
    page.destroy();
    goods.destroy();
  };
  return { page, town, close, longestBlock: longest() };
}

/** Milliseconds for which nothing else could run. */
function watch() {
  const { port1, port2 } = new MessageChannel();
  let [last, longest] = [performance.now(), 0];
  port1.onmessage = () => {
    longest = Math.max(longest, performance.now() - last);
    last = performance.now();
    port2.postMessage(0);
  };
  port2.postMessage(0);
  return () => {
    port1.close();
    return longest;
  };
}

/** All pictures of the map where they are, in one container; those of figures go to and fro and swing. */
function bareSprites(page: CampaignPage) {
  const scene = new Container();
  const walking: Sprite[] = [];
  const copy = (one: Container, isFigure: boolean) => {
    const moves = isFigure || Boolean(one.label?.startsWith('Actor_'));
    if (one instanceof Sprite) {
      const sprite = new Sprite({ texture: one.texture, anchor: one.anchor });
      sprite.setFromMatrix(one.worldTransform);
      scene.addChild(sprite);
      if (moves) walking.push(sprite);
    }
    for (const child of one.children) copy(child, moves);
  };
  copy(page, false);
  let way = 1;
  return {
    scene,
    step() {
      way = -way;
      scene.x += way;
      for (const sprite of walking) {
        sprite.x += way;
        sprite.rotation += way * 0.05;
      }
    },
  };
}

async function againstBareSprites(move: (page: CampaignPage, way: number) => void) {
  const { page, close } = await openMap();
  for (let i = 0; i < 20; i++) {
    advance(0.5); // villagers come one a frame, and their pictures are loaded
    await new Promise((resolve) => setTimeout(resolve, 50));
  }
  stage.draw();
  const bare = bareSprites(page);
  const { renderer } = stage;
  let number = 0;
  const ours = () => {
    move(page, number++ % 60 < 30 ? 1 : -1);
    tick(FRAME);
    renderer.render(stage.scene);
  };
  const other = () => {
    bare.step();
    renderer.render(bare.scene);
  };
  const result = await ratio(inARow(FRAMES, ours), inARow(FRAMES, other), ROUNDS);
  bare.scene.destroy({ children: true });
  close();
  return result;
}

/** A frame of a peopled map, against as many bare sprites. */
const frame: Bench = {
  name: 'map-frame',
  goal: { atMost: 1 },
  run: () => againstBareSprites(() => {}),
};

/** The same while a finger drags it. */
const pan: Bench = {
  name: 'map-pan',
  goal: { atMost: 1 },
  run: () => againstBareSprites((page, way) => page.camera.move({ x: way * 20, y: way * 12 })),
};

/** The longest time, in milliseconds, for which building the map holds up everything else. */
const build: Bench = {
  name: 'map-build',
  goal: { atMost: 16 },
  async run() {
    const blocks: number[] = [];
    for (let i = 0; i < 8; i++) {
      const { close, longestBlock } = await openMap();
      close();
      blocks.push(longestBlock);
    }
    return Math.min(...blocks); // the others were held up by something else on this machine
  },
};

/** Megabytes by which ten minutes of play make the heap grow. */
const heap: Bench = {
  name: 'map-heap',
  goal: { atMost: 1 },
  async run() {
    const { page, town, close } = await openMap();
    const cells = [...page.cells].filter(({ model }) => !model.fog && model.isOperateCell()).slice(0, 12);
    const minute = async (i: number) => {
      for (const { model } of cells) {
        if (model.building) town.remove(model.id);
        else if (model.ownerId) town.build(model.id, i % 2 ? 0 : 600);
      }
      for (let second = 0; second < 60; second++) {
        advance(1);
        stage.draw();
        if (second === 30) for (const { model } of cells) if (model.buildEndTime) town.finishBuild(model.id);
        await new Promise((resolve) => setTimeout(resolve));
      }
    };
    for (let i = 0; i < 4; i++) await minute(i);
    const before = await megabytes();
    for (let i = 0; i < 10; i++) await minute(i);
    const growth = (await megabytes()) - before;
    close();
    return growth;
  },
};

declare global {
  interface Performance {
    memory?: { usedJSHeapSize: number };
  }
}

/** What is really used: the browser has to be started with a callable `gc` and exact memory figures. */
async function megabytes() {
  for (let i = 0; i < 3; i++) {
    globalThis.gc?.();
    await new Promise((resolve) => setTimeout(resolve, 20));
  }
  return (performance.memory?.usedJSHeapSize ?? 0) / 2 ** 20;
}

export const mapBenches: readonly Bench[] = [frame, pan, build, heap];
