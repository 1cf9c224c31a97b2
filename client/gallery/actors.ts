/** Every figure of the map in every animation. `#villagers`, `#animals`, `#scouts`, `#celebrities`; `&scale=2` shows them larger. */
import { loadPictureIndex, pictureNames } from '../engine/assets';
import { label } from '../engine/label';
import { Node } from '../engine/node';
import { SkeletonData } from '../engine/skeletonData';
import { stage } from '../engine/stage';
import { BrowserResLoader } from '../framework/BrowserResLoader';
import { vlt } from '../framework/vlt';
import { AnimalType } from '../map/actors/AnimalDefines';
import { SpineAnimView } from '../map/actors/SpineAnimView';
import { ScoutStyleType } from '../map/actors/scouts';

vlt.res = new BrowserResLoader();
await loadPictureIndex();
await stage.open(document.body);
stage.app.renderer.background.color = '#A5D65C';

const [which = '', ...options] = location.hash.slice(1).split('&');
const scale = Number(options.join().split('=')[1] ?? 1);
const GROUPS: Record<string, string[]> = {
  villagers: ['front', 'side', 'back'].map((view) => `anim/npc/NPC_${view}/NPC_${view}`),
  animals: Object.values(AnimalType).map((kind) => `anim/animal/${kind}/Animal_${kind}`),
  scouts: Object.values(ScoutStyleType).map((style) => `anim/npc/${style}/${style}`),
  celebrities: [
    ...['Purple', 'gold_back', 'gold_front'].map((name) => `anim/celebrity_effect/${name}`),
    ...pictureNames().flatMap((path) => /^(anim\/celebrity\/(\w+))\/body_front$/.exec(path)?.slice(1).join('/') ?? []),
  ],
};

/** Any clothes that fit together. */
function dress(view: SpineAnimView, folder: string, i: number) {
  const heads = pictureNames().filter((path) => path.startsWith(`${folder}/head_`) && !path.includes('_side_'));
  const [, person = '', skin = '', suit = ''] =
    (heads[(i * 29) % heads.length] ?? '').split('/').at(-1)?.split('_') ?? [];
  view.setAppearance({
    head: `head_${person}_${skin}_${suit}`,
    head_side_left: `head_${person}_side_${skin}_${suit}`,
    head_side_right: `head_${person}_side_${skin}_${suit}`,
    body: pictureNames().includes(`${folder}/body_${person}_${suit}`)
      ? `body_${person}_${suit}`
      : `body_${person}_${skin}_${suit}`,
    hand_left: `hand_left_${person}_${skin}_${suit}`,
    hand_right: `hand_left_${person}_${skin}_${suit}`,
    foot_left: `foot_left_${suit}`,
    foot_right: `foot_left_${suit}`,
  });
}

const board = stage.root.addChild(new Node('board'));
const cell = { width: 96 * scale, height: 118 * scale };
const columns = Math.floor(stage.width / cell.width);
let count = 0;
for (const [name, paths] of Object.entries(GROUPS)) {
  if (which && which !== name) continue;
  for (const path of paths) {
    const data = await vlt.res.loadSpine(path);
    if (!(data instanceof SkeletonData)) continue;
    for (const action of data.motions.keys()) {
      const view = board.addChild(new SpineAnimView());
      view.setAtlas(data);
      if (name === 'villagers') dress(view, data.pictures, count);
      view.play(action, true);
      view.setScale(scale);
      view.posX = (count % columns) * cell.width + cell.width / 2 - stage.width / 2;
      view.posY = stage.height / 2 - Math.floor(count / columns) * cell.height - cell.height * 0.55;
      const words = board.addChild(label(action, { size: 13 }));
      words.posX = view.posX;
      words.posY = view.posY - 40 * scale;
      count++;
    }
  }
}
