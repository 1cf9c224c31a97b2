/** The whole app but for its picture. Frames go by, and fingers touch, when the device says so: see `device.ts`. */
import '../../client/engine/headless';
import { updateRenderGroupTransforms } from 'pixi.js';
import { UserContext } from '../../client/core/UserContext';
import { assetHost } from '../../client/engine/assets';
import { tick } from '../../client/engine/clock';
import { settleLayouts } from '../../client/engine/flex';
import { Skeleton } from '../../client/engine/skeleton';
import { stage } from '../../client/engine/stage';
import { changeVisibility } from '../../client/engine/visibility';
import { recordOf, runOn } from '../../client/testing/record';
import type { IQuestBaseGroup } from '../../rules/campaign';
import { isFields } from '../../server/differences';
import { openEyes, type Place } from '../sight';

Reflect.set(Skeleton.prototype, 'pose', () => {}); // nobody sees the limbs of all those figures
assetHost.isHeadless = false; // all but pictures and sounds is there
stage.open = async () => {
  stage.scene.addChild(stage.root);
  stage.scene.enableRenderGroup();
};

/** At a place of the window. */
function touch({ x, y }: Place, way: 'down' | 'up') {
  const { width, height, fingers, scene } = stage;
  settleLayouts();
  updateRenderGroupTransforms(scene.renderGroup, true); // places are else as old as the last drawing
  const scale = width / innerWidth;
  fingers[way](1, x * scale - width / 2, height / 2 - y * scale);
}

/** Where the player and his campaign are otherwise than in the server's records: "campaign.map.3-4.fog". */
function findDifferences(records: string): string[] {
  const { member, campaign } = JSON.parse(records);
  const model = UserContext.current?.campaign;
  if (!model) return ['nobody is logged in'];
  const known = recordOf(model, Object.keys(campaign));
  for (const one of [known, campaign]) runOn(one);
  const quest = Object.fromEntries(
    Object.entries<IQuestBaseGroup>(campaign.quest).map(([id, one]) => [id, one.quests]),
  );
  const truth = { member, campaign: { ...campaign, quest, wonder: undefined } };
  return compare(JSON.parse(JSON.stringify({ member: UserContext.current?.member, campaign: known })), truth);
}

function compare(known: unknown, truth: unknown, path = ''): string[] {
  if (!isFields(known) || !isFields(truth)) {
    const texts = [known, truth].map((one) => JSON.stringify(one));
    return texts[0] === texts[1] ? [] : [`${path}: ${texts.join(' instead of ')}`];
  }
  const keys = new Set([...Object.keys(known), ...Object.keys(truth)]);
  return [...keys].flatMap((key) => compare(known[key], truth[key], path ? `${path}.${key}` : key));
}

openEyes();
const strings = { tick, touch, changeVisibility, findDifferences };
/** By which the device moves it. */
export type Strings = typeof strings;
Object.assign(globalThis, { strings });
await import('../../client/main');
