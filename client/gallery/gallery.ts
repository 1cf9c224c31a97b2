// The developers' reference: every piece of the interface with its name. `#texts` and so on choose the group.
import { loadPictureIndex } from '../engine/assets';
import { column } from '../engine/box';
import { label } from '../engine/label';
import { Node } from '../engine/node';
import { ScrollView } from '../engine/scroll';
import { stage } from '../engine/stage';
import { button } from '../framework/look/buttons';
import { fullPage } from '../framework/look/frames';
import { colours } from '../framework/look/shapes';
import { buttons } from './groups/buttons';
import { effects } from './groups/effects';
import { fields } from './groups/fields';
import { figures } from './groups/figures';
import { goods } from './groups/goods';
import { lists } from './groups/lists';
import { motion } from './groups/motion';
import { pictures } from './groups/pictures';
import { popups } from './groups/popups';
import { texts } from './groups/texts';
import { widgets } from './groups/widgets';
import { enterAsPlayer } from './player';

const groups = { buttons, fields, goods, widgets, texts, lists, popups, motion, figures, effects, pictures };
type GroupName = keyof typeof groups;
const names = Object.keys(groups) as GroupName[];

function show() {
  const wanted = names.find((name) => location.hash === `#${name}`) ?? 'buttons';
  const at = names.indexOf(wanted);
  const link = (way: number) => {
    const name = names[(at + way + names.length) % names.length] ?? wanted;
    return button(name, 'sand', { flexGrow: 1, flexBasis: 0 }).addClickListener(() => {
      location.hash = name;
    });
  };
  for (const old of desk.removeChildren()) old.destroy();
  const board = fullPage(
    { title: wanted, foot: [link(-1), link(1)] },
    new ScrollView({ gap: 20, paddingBottom: 30, fade: colours.cream }, groups[wanted]()),
  );
  desk.addChild(column({ width: stage.width, height: stage.height }, board));
}

await loadPictureIndex();
await stage.open(document.body);
await enterAsPlayer(new URLSearchParams(location.search).get('language') ?? 'en');
const desk = stage.root.addChildAt(new Node('desk'), 0);
if (!names.length) stage.root.addChild(label('nothing here'));
addEventListener('hashchange', show);
show();
