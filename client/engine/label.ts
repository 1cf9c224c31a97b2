import { Text, TextStyle } from 'pixi.js';
import { MeasureMode } from 'yoga-layout';
import { Flex, type FlexStyle } from './flex';
import { type Fit, face, fitted, forgetWidths, widthOf, written } from './measure';

/** What letters look like: their colour and the colour of their edge. On paper light ones close up: there the inks. */
export const looks = {
  brown: { fill: '#643d3d', edge: undefined },
  title: { fill: '#FEF1E3', edge: '#302C3E' },
  green: { fill: '#BBF778', edge: '#2C514F' },
  gold: { fill: '#FACF4D', edge: '#79381E' },
  red: { fill: '#FF9064', edge: '#8C0404' },
  grey: { fill: '#B8B8B8', edge: '#66616E' },
  greenInk: { fill: '#1A6E42', edge: undefined },
  goldInk: { fill: '#A8480A', edge: undefined },
  redInk: { fill: '#B3141C', edge: undefined },
} as const;
export type Look = keyof typeof looks;

const inks = new Map<string, string>([
  [looks.green.edge, looks.greenInk.fill],
  [looks.gold.edge, looks.goldInk.fill],
  ['#7D3822', looks.goldInk.fill],
  [looks.red.edge, looks.redInk.fill],
]);
/** Texts and goods bring light colours with an edge, made for dark ground: the colour that says the same on paper. */
export const inkOf = (edge: string) => inks.get(edge.toUpperCase()) ?? edge;

export const sizes = { title: 44, text: 30, note: 24 };
export const least = { title: 30, text: 24, note: 22 };
export type TextSize = keyof typeof sizes | number;

/** Of the letters' size. */
export const LINE = 1.2;
export const EDGE = 0.2;

export interface LabelStyle extends FlexStyle {
  size?: TextSize;
  look?: Look;
  /** In place of the look's own colours. */
  colour?: string;
  edge?: string;
  /** Large words want a thinner one. */
  edgeWidth?: number;
  align?: 'left' | 'center' | 'right';
  /** How many lines it may take before it shrinks and is cut. */
  lines?: number;
  name?: string;
}

const styles = new Map<string, TextStyle>();
/** All that is written now, and will be written again in another face. */
export const living = new Set<{ refresh(): void }>();

export interface Writing {
  size: number;
  fill: string;
  edge?: string;
  edgeWidth?: number;
  align?: 'left' | 'center' | 'right';
}

export function styleFor({ size, fill, edge, edgeWidth = size * EDGE, align = 'left' }: Writing) {
  const key = [size, fill, edge, edgeWidth, align, face.family, face.weight].join();
  let style = styles.get(key);
  if (!style) {
    style = new TextStyle({
      fontFamily: face.family,
      fontWeight: face.weight as TextStyle['fontWeight'],
      fontSize: size,
      lineHeight: size * LINE,
      fill,
      align,
      padding: 2,
      ...(edge && { stroke: { color: edge, width: edgeWidth, join: 'round' } }),
    });
    styles.set(key, style);
  }
  return style;
}

interface Written extends Fit {
  width: number;
}

const widest = ({ lines, size }: Fit) => Math.max(0, ...lines.map((line) => widthOf(line, size)));

/** Of a label that no layout has written yet. */
const unwritten = new TextStyle();

/** Live words in a box: they wrap if they may, then shrink to the next size, and only then are cut. */
export class Label extends Text {
  private words = '';
  /** How it is written where nothing is in its way, and how in less room: layouts ask for it again and again. */
  private whole?: Written;
  private squeezed?: Written & { room: number };
  private looking: Required<Pick<LabelStyle, 'size' | 'align' | 'lines'>> &
    Pick<LabelStyle, 'look' | 'colour' | 'edge' | 'edgeWidth'>;

  constructor(
    words: string | number = '',
    { size, look, colour, edge, edgeWidth, align, lines, name, ...style }: LabelStyle = {},
  ) {
    super({ text: '', label: name ?? '', anchor: 0.5, style: unwritten });
    this.looking = { size: size ?? 'text', align: align ?? 'left', lines: lines ?? 1, look, colour, edge, edgeWidth };
    this.flex = new Flex(this, { flexShrink: 1, ...style });
    this.flex.yoga.setMeasureFunc((room, mode) => {
      const { width, lines, size } = this.fit(mode === MeasureMode.Undefined ? Number.POSITIVE_INFINITY : room);
      return { width: Math.ceil(width), height: this.words ? Math.ceil(lines.length * size * LINE) : 0 };
    });
    living.add(this);
    this.string = String(words);
  }

  get string() {
    return this.words;
  }

  set string(words: string) {
    if (this.words === words) return;
    this.words = words;
    this.refresh();
  }

  /** Another look, colour or size. */
  restyle(change: Pick<LabelStyle, 'size' | 'look' | 'colour' | 'edge' | 'align' | 'lines'>) {
    Object.assign(this.looking, change);
    this.refresh();
  }

  override resize(width: number) {
    this.write(this.fit(width), width);
  }

  /** Measures and writes again, as after a change of the face. */
  refresh() {
    this.whole = undefined;
    this.squeezed = undefined;
    const width = this.flex?.width;
    if (width) this.write(this.fit(width), width); // else the first layout writes it
    this.flex?.remeasure();
  }

  override destroy(options?: Parameters<Text['destroy']>[0]) {
    living.delete(this);
    this.flex?.free();
    super.destroy(options);
  }

  private rim(size: number) {
    return this.edgeColour ? (this.looking.edgeWidth ?? size * EDGE) : 0;
  }

  private get edgeColour() {
    return this.looking.edge ?? (this.looking.colour ? undefined : looks[this.looking.look ?? 'brown'].edge);
  }

  private fit(room: number): Written {
    this.whole ??= this.fitInto(Number.POSITIVE_INFINITY);
    if (room >= this.whole.width) return this.whole;
    const { squeezed } = this;
    if (squeezed && room <= squeezed.room && room >= Math.min(squeezed.width, squeezed.room)) return squeezed;
    this.squeezed = { ...this.fitInto(room), room };
    return this.squeezed;
  }

  private fitInto(room: number): Written {
    const { size, lines: most, align } = this.looking;
    const full = typeof size === 'number' ? size : sizes[size];
    const smallest = typeof size === 'number' ? size * 0.75 : least[size];
    const rim = this.rim(full);
    const fit = fitted(this.words, full, smallest, room - rim, most, align === 'center');
    return { ...fit, width: widest(fit) + rim };
  }

  private write(fit: Fit, width: number) {
    const { lines, size } = fit;
    const { look, colour, edgeWidth, align } = this.looking;
    const fill = colour ?? looks[look ?? 'brown'].fill;
    const style = styleFor({ size, fill, edge: this.edgeColour, edgeWidth, align });
    if (style !== this.style) this.style = style;
    this.text = written(lines.join('\n'));
    const isAside = align !== 'center' && Number.isFinite(width) && this.flex?.width;
    const spare = isAside && this.words ? Math.max(0, width - this.bounds.width) / 2 : 0;
    this.pivot.x = align === 'left' ? spare : -spare; // an anchor would multiply what the picture is rounded up by
  }
}

export const label = (words: string | number = '', style: LabelStyle = {}) => new Label(words, style);

/** All texts are written in another face from now on. */
export function writeIn(family: string, weight: string) {
  if (face.family === family && face.weight === weight) return;
  Object.assign(face, { family, weight });
  forgetWidths();
  for (const one of living) one.refresh();
}
