import { Box } from '../../engine/box';
import { Label } from '../../engine/label';
import { Node } from '../../engine/node';
import { onTap, touchArea } from '../../engine/touch';
import { stopTweens, tween } from '../../engine/tween';
import { colours } from '../../framework/look/shapes';
import { Plate } from '../../framework/look/signs';
import { RecordController } from '../RecordController';
import type { LinePoint } from './linePoints';
import { smoothGraphics } from './smooth';

const HIGH = 220;
const FOOT = 52;
/** From the middle of the view. */
const TOP = (HIGH + FOOT) / 2;
const BOTTOM = TOP - HIGH;
const PLATE = 32;
const SECONDS = 0.5;
/** Letters between a week's columns, and below a year's. */
const SMALL = 22;
/** More columns than a week has want smaller letters. */
const MANY = 7;
/** "時間": beside its number it is wider than a year's columns. */
const WIDE_UNIT = /\p{Lo}{2}$/u;
/** "1시간20분" has no blank where it could be folded. */
const MINUTES = /(?<=\p{Lo})\d/u;
/** "12月", "Th12": a year's columns have room for the number alone. */
const NUMBERED = /^\D*(\d+)\D*$/;

const looks = {
  plain: { line: 10, bead: 11, hole: 6, lineColour: '#F1DDBD', beadColour: colours.wood },
  selected: { line: 14, bead: 15, hole: 8, lineColour: '#C9E6A2', beadColour: '#5B9E3A' },
};

/** A point with its day and its value. It stands in the middle of its column. */
class RecordLineChartItemView extends Node {
  /** What is drawn now, on its way from where it stood. */
  ratio = 0;
  /** As a share of the chart's width. */
  place = 1;
  from = { place: 1, ratio: 0 };
  private readonly day = this.addChild(new Label('', { size: 'note', align: 'center' }));
  private readonly value = this.addChild(
    new Plate('', { height: 'auto', minHeight: PLATE, minWidth: 0, paddingHorizontal: 4 }),
  );

  constructor(public point: LinePoint) {
    super('point');
    onTap(this, () => this.onItemClick());
    this.value.words.restyle({ align: 'center' });
    this.value.flex?.onResize(() => this.placeValue());
  }
  /** Set by the chart. */
  onItemClick = () => {};

  get isSelected() {
    return this.point.dates.includes(RecordController.selectDate);
  }
  get look() {
    return this.isSelected ? looks.selected : looks.plain;
  }
  get dotY() {
    const margin = this.look.bead;
    return BOTTOM + margin + (HIGH - 2 * margin) * this.ratio;
  }

  refreshView(width: number, isSmall: boolean) {
    const { subText, dataValue } = this.point;
    touchArea(this, width, HIGH + FOOT);
    const isFolded = subText.includes('-'); // the two dates of a week stand one below the other
    this.day.string = isFolded ? subText.replace('-', '-\n') : subText.replace(NUMBERED, '$1');
    this.day.restyle({ size: isFolded || isSmall ? SMALL : 'note', lines: isFolded ? 2 : 1 });
    this.day.flex?.set({ width });
    this.day.posY = BOTTOM - FOOT / 2;
    const value = dataValue.replace(isSmall ? WIDE_UNIT : MINUTES, '\n$&');
    this.value.string = value;
    this.value.words.restyle({ look: this.isSelected ? 'title' : 'brown', size: SMALL, lines: 2 });
    this.value.words.flex?.set({ maxWidth: width - (isSmall ? 4 : 16) });
    this.value.setBackTint(this.isSelected ? '#4E7F3C' : colours.raised);
  }

  /** Above its dot, or below where the column ends. */
  placeValue() {
    const { dotY } = this;
    const half = this.value.boxHeight / 2;
    const offset = this.look.bead + 4 + half;
    this.value.posY = dotY + (dotY + offset + half > TOP ? -offset : offset);
  }
}

/** Minutes of focus as a thread through the columns of a period. A tap lights another column. */
export class RecordLineChartView extends Box {
  private readonly drawing = this.addChild(smoothGraphics());
  private readonly items: RecordLineChartItemView[] = [];
  private readonly way = { share: 1 };

  constructor() {
    super({ height: HIGH + FOOT, flexShrink: 0, marginHorizontal: -12 }); // a year's columns need all the room
  }

  /** Points glide from where they stood; new ones come from the right. */
  updateView(points: readonly LinePoint[]) {
    while (this.items.length > points.length) this.items.pop()?.destroy();
    for (const [i, point] of points.entries()) {
      const item = this.items[i] ?? this.addItem(point);
      item.point = point;
      item.from = { place: item.place, ratio: item.ratio };
    }
    this.refresh();
    stopTweens(this.way);
    this.way.share = 0;
    const onUpdate = () => this.place();
    tween(this.way).to(SECONDS, { share: 1 }, { easing: 'cubicOut', onUpdate }).start();
    this.place();
  }

  protected override onResize() {
    if (!this.items) return; // the box is still being made
    this.refresh();
    this.place();
  }
  protected override onDestroy() {
    stopTweens(this.way);
  }

  private addItem(point: LinePoint) {
    const item = this.addChild(new RecordLineChartItemView(point));
    item.onItemClick = () => this.onLineChartItemClick(item.point);
    this.items.push(item);
    return item;
  }

  private onLineChartItemClick({ dates }: LinePoint) {
    RecordController.selectDate = dates.at(-1) ?? '';
    this.refresh();
    this.place();
  }

  private refresh() {
    const { items } = this;
    for (const item of items) item.refreshView(this.boxWidth / items.length, items.length > MANY);
  }

  private place() {
    const { items, boxWidth: width, way } = this;
    for (const [i, item] of items.entries()) {
      item.place = item.from.place + ((i + 0.5) / items.length - item.from.place) * way.share;
      item.posX = (item.place - 0.5) * width;
      item.ratio = item.from.ratio + (item.point.ratio - item.from.ratio) * way.share;
      item.placeValue();
    }
    this.draw();
  }

  private draw() {
    const { drawing, items } = this;
    drawing.clear();
    for (const { posX, look } of items) {
      drawing.roundRect(posX - look.line / 2, -TOP, look.line, HIGH, look.line / 2).fill(look.lineColour);
    }
    for (const [i, { posX, dotY }] of items.entries()) i ? drawing.lineTo(posX, -dotY) : drawing.moveTo(posX, -dotY);
    if (items.length > 1) drawing.stroke({ width: 6, color: colours.wood, join: 'round', cap: 'round' });
    for (const { posX, dotY, look } of items) {
      drawing.circle(posX, -dotY, look.bead).fill(look.beadColour);
      drawing.circle(posX, -dotY, look.hole).fill(colours.raised);
    }
    drawing.updateCacheTexture();
  }
}
