import { Graphics } from 'pixi.js';
import { column } from '../box';
import { tick } from '../clock';
import { RecyclingList } from '../list';
import { Node } from '../node';
import { stage } from '../stage';
import { type Bench, ratio } from './bench';
import { CARD, Card } from './cards';

const PAGE = { width: 682, height: 1000 };
const COLUMNS = 4;
const GAP = 14;
const VISIBLE = Math.ceil(PAGE.height / (CARD.height + GAP)) * COLUMNS;

function openList(count: number) {
  const list = new RecyclingList<Card>(
    { cellHeight: CARD.height, columns: COLUMNS, gap: GAP },
    () => new Card(),
    (card, index) => card.show(index),
  );
  const page = column(PAGE, list);
  stage.root.addChild(page);
  void list.total(count);
  return { page, list };
}

/** What is in view at first, in the same window, without a list. */
function openByHand() {
  const { width, height } = PAGE;
  const page = stage.root.addChild(new Node());
  page.mask = page.addChild(new Graphics().rect(-width / 2, -height / 2, width, height).fill('#ffffff'));
  const content = page.addChild(new Node());
  content.isRenderGroup = true;
  for (let i = 0; i < VISIBLE; i++) {
    const card = content.addChild(new Card());
    card.setStyle(CARD);
    card.show(i);
    card.posX = ((i % COLUMNS) - 1.5) * (CARD.width + GAP);
    card.posY = (height - CARD.height) / 2 - Math.floor(i / COLUMNS) * (CARD.height + GAP);
  }
  return page;
}

function drawnOnce(page: Node) {
  tick(1 / 60);
  stage.draw();
  page.destroy();
}

/** Opening a page of 200 cards, against placing those in view by hand. */
export const list: Bench = {
  name: 'list',
  goal: { atMost: 1.3 },
  run: () =>
    ratio(
      () => drawnOnce(openList(200).page),
      () => drawnOnce(openByHand()),
      100,
    ),
};

/** Ten thousand rows pass by: how many more rows of cells there ever are than fit the view. */
export const rows: Bench = {
  name: 'rows',
  goal: { atMost: 2 },
  async run() {
    const { page, list } = openList(10_000 * COLUMNS);
    tick(0);
    let most = 0;
    for (let offset = 0; offset < list.reach; offset += 1234.5) {
      list.scrollTo(offset);
      most = Math.max(most, list.mover.children.filter((child) => child instanceof Card).length);
    }
    page.destroy();
    return most / COLUMNS - Math.floor(PAGE.height / (CARD.height + GAP));
  },
};
