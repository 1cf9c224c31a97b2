import { Container, Graphics, Text } from 'pixi.js';
import { MeasureMode } from 'yoga-layout';
import { findPicture, pictureSize } from './assets';
import { Flex } from './flex';
import { EDGE, inkOf, type LabelStyle, LINE, least, living, looks, sizes, styleFor } from './label';
import { type Line, linesOf, type Segment } from './lines';
import { parseMarkup, type Run } from './markup';
import { SOFT, written } from './measure';
import { Node } from './node';
import { Picture } from './picture';
import { localPos } from './space';
import { DRAG, onTouch, type Touch } from './touch';

/** From the middle of a line down to where letters of different sizes stand, as part of their size. */
const FOOT = 0.34;
const FINGER = 30;

interface Link {
  click: string;
  param: string;
  x: number;
  y: number;
  width: number;
  height: number;
}

/**
 * Live words with coloured, outlined and underlined parts, pictures and links. They wrap, and shrink when they may
 * not take as many lines. The tags stand in `markup.ts`.
 */
export class RichText extends Node {
  /** Hears a tap on a link: its name and its parameter. */
  onLink?: (click: string, param: string) => void;

  private words = '';
  private runs: Run[] = [];
  private readonly pieces = new Container();
  private readonly texts: Text[] = [];
  private readonly underlines = new Graphics();
  private links: Link[] = [];
  private hearsTaps = false;
  private style: Pick<LabelStyle, 'size' | 'look' | 'colour' | 'edge' | 'align' | 'lines'>;

  constructor(
    words: string | number = '',
    { size, look, colour, edge, align, lines, name, ...style }: LabelStyle = {},
  ) {
    super(name);
    this.style = { size, look, colour, edge, align, lines };
    this.addChild(this.pieces, this.underlines); // the outline of the letters would cover the lines
    this.flex = new Flex(this, { flexShrink: 1, ...style });
    this.flex.yoga.setMeasureFunc((room, mode) => {
      const lines = this.fitted(mode === MeasureMode.Undefined ? Number.POSITIVE_INFINITY : room);
      return { width: Math.ceil(widest(lines) + this.rim), height: this.words ? Math.ceil(heightOf(lines)) : 0 };
    });
    living.add(this);
    this.string = String(words);
  }

  get string() {
    return this.words;
  }

  set string(words: string) {
    if (words === this.words) return;
    this.words = words;
    this.refresh();
  }

  /** Another size, look or alignment of all that no tag changes. */
  restyle(change: Pick<LabelStyle, 'size' | 'look' | 'colour' | 'edge' | 'align' | 'lines'>) {
    Object.assign(this.style, change);
    this.refresh();
  }

  refresh() {
    const isOnPaper = !this.edge;
    const words = this.words.replaceAll(SOFT, ''); // running text has room for whole words
    this.runs = parseMarkup(words).flatMap((run) => this.withPicture(isOnPaper ? inked(run) : run));
    this.write(this.flex?.width || Number.POSITIVE_INFINITY);
    this.flex?.remeasure();
  }

  override resize(width: number) {
    this.write(width);
  }

  containsPoint({ x, y }: { x: number; y: number }) {
    const { width = 0, height = 0 } = this.flex ?? {};
    return Math.abs(x) <= width / 2 && Math.abs(y) <= height / 2;
  }

  protected override onDestroy() {
    living.delete(this);
  }

  private get size() {
    const { size = 'text' } = this.style;
    return typeof size === 'number' ? size : sizes[size];
  }

  private get rim() {
    return this.size * EDGE;
  }

  /** A picture that does not exist adds nothing. */
  private withPicture(run: Run): Run[] {
    if (!run.picture) return [run];
    const src = findPicture(run.picture.src);
    const own = src && pictureSize(src);
    if (!own) return [];
    const share = Math.min(1, this.size / sizes.text); // texts give what suits that size
    const height = run.picture.height * share || this.size * LINE;
    const width = run.picture.width * share || (own.width * height) / own.height;
    const [x, y] = run.picture.offset;
    return [{ ...run, picture: { ...run.picture, src, width, height, offset: [x * share, y * share] } }];
  }

  private fitted(width: number) {
    const { size = 'text', lines: most = Number.POSITIVE_INFINITY } = this.style;
    const smallest = typeof size === 'number' ? size * 0.75 : least[size];
    const isCentred = this.style.align === 'center';
    let lines = linesOf(this.runs, this.size, width - this.rim, isCentred);
    for (let s = this.size - 1; s >= smallest && lines.length > most; s--) {
      lines = linesOf(this.runs, s, width - this.rim, isCentred);
    }
    return lines;
  }

  private write(room: number) {
    const lines = this.fitted(room);
    const width = Number.isFinite(room) ? room : widest(lines);
    const spare = this.texts.splice(0);
    this.links = [];
    this.underlines.clear();
    for (const child of [...this.pieces.children]) if (child instanceof Picture) child.destroy();
    let y = heightOf(lines) / 2;
    for (const line of lines) {
      y -= line.height / 2;
      const free = width - line.width;
      const { align = 'left' } = this.style;
      const x = -width / 2 + (align === 'center' ? free / 2 : align === 'right' ? free - this.rim / 2 : this.rim / 2);
      for (const segment of line.segments) this.put(segment, x + segment.x, y, line, spare);
      y -= line.height / 2;
    }
    for (const text of spare) text.destroy();
  }

  private put(segment: Segment, x: number, middle: number, line: Line, spare: Text[]) {
    const { run, width, size } = segment;
    if (run.picture) this.putPicture(run.picture, x, middle, line.height);
    else {
      const largest = Math.max(...line.segments.map((one) => one.size));
      const y = middle - (largest - size) * FOOT;
      this.texts.push(this.textFor(segment, spare));
      Object.assign(this.texts.at(-1) ?? {}, { posX: x + width / 2, posY: y });
      if (run.isUnderlined) this.underline(segment, x, y);
    }
    const { click, param = '' } = run;
    if (click) this.link({ click, param, x, y: middle - line.height / 2, width, height: line.height });
  }

  private textFor({ text, run, size }: Segment, spare: Text[]) {
    const piece = spare.pop() ?? this.pieces.addChild(new Text({ anchor: 0.5 }));
    const edge = run.edge ?? this.edge;
    const edgeWidth = (size * EDGE * (run.edgeWidth ?? 2)) / 2;
    piece.style = styleFor({ size, fill: this.fill(run), edge, edgeWidth });
    piece.text = written(text);
    return piece;
  }

  private fill({ colour }: Run) {
    return colour ?? this.style.colour ?? looks[this.style.look ?? 'brown'].fill;
  }

  private get edge() {
    return this.style.edge ?? (this.style.colour ? undefined : looks[this.style.look ?? 'brown'].edge);
  }

  private putPicture(
    { src, width, height, offset, align }: NonNullable<Run['picture']>,
    x: number,
    middle: number,
    line: number,
  ) {
    const free = (line - height) / 2;
    const piece = this.pieces.addChild(new Picture(src, { width, height }));
    piece.posX = x + width / 2 + offset[0];
    piece.flex?.changed(); // its box is its own
    piece.posY = middle + (align === 'top' ? free : align === 'center' ? 0 : -free) + offset[1];
  }

  private underline({ run, width, size }: Segment, x: number, y: number) {
    const thick = Math.max(2, size / 14);
    const top = -y + size * 0.5;
    const edge = run.edge ?? this.edge;
    const rim = edge ? thick : 0;
    if (edge) this.underlines.rect(x - rim, top - rim, width + 2 * rim, thick + 2 * rim).fill(edge);
    this.underlines.rect(x, top, width, thick).fill(this.fill(run));
  }

  private link(link: Link) {
    if (!this.hearsTaps) onTouch(this, { end: (touch) => this.tapLink(touch), cancel() {} });
    this.hearsTaps = true;
    this.links.push(link);
  }

  private tapLink(touch: Touch) {
    const { x, y } = localPos(this, touch);
    const found = this.links.find(
      (one) =>
        x > one.x - FINGER &&
        x < one.x + one.width + FINGER &&
        y > one.y - FINGER / 2 &&
        y < one.y + one.height + FINGER / 2,
    );
    if (!found || touch.travel > DRAG || !touch.isOver(this)) return;
    touch.stop();
    this.onLink?.(found.click, found.param);
  }
}

const inked = ({ edge, ...run }: Run): Run => (edge && run.colour ? { ...run, colour: inkOf(edge) } : { ...run, edge });

const heightOf = (lines: readonly Line[]) => lines.reduce((sum, { height }) => sum + height, 0);
const widest = (lines: readonly Line[]) => Math.max(0, ...lines.map(({ width }) => width));

export const richText = (words: string | number = '', style: LabelStyle = {}) => new RichText(words, style);
