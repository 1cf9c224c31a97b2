import type { Container } from 'pixi.js';
import Yoga, {
  Align,
  Direction,
  Edge,
  ExperimentalFeature,
  FlexDirection,
  Gutter,
  Justify,
  PositionType,
  Wrap,
  type Node as YogaNode,
} from 'yoga-layout';
import { everyFrame, guarded } from './clock';

type Length = number | `${number}%`;
type Edges<Name extends string> = {
  [Side in `${Name}${'' | 'Horizontal' | 'Vertical' | 'Left' | 'Right' | 'Top' | 'Bottom'}`]?: Length;
};

/** The names of flex layout, in design pixels. Whoever has left, top, right or bottom stands free of the flow. */
export interface FlexStyle extends Edges<'padding'>, Edges<'margin'> {
  flexDirection?: 'row' | 'column' | 'row-reverse' | 'column-reverse';
  alignItems?: 'flex-start' | 'center' | 'flex-end' | 'stretch' | 'baseline';
  alignSelf?: 'auto' | 'flex-start' | 'center' | 'flex-end' | 'stretch';
  alignContent?: 'flex-start' | 'center' | 'flex-end' | 'stretch' | 'space-between';
  justifyContent?: 'flex-start' | 'center' | 'flex-end' | 'space-between' | 'space-around' | 'space-evenly';
  flexWrap?: 'wrap' | 'no-wrap';
  flexGrow?: number;
  flexShrink?: number;
  flexBasis?: Length;
  width?: Length | 'auto';
  height?: Length | 'auto';
  minWidth?: Length;
  minHeight?: Length;
  maxWidth?: Length;
  maxHeight?: Length;
  aspectRatio?: number;
  gap?: number;
  left?: Length;
  top?: Length;
  right?: Length;
  bottom?: Length;
}

const named = {
  flexDirection: FlexDirection,
  alignItems: Align,
  alignSelf: Align,
  alignContent: Align,
  justifyContent: Justify,
  flexWrap: Wrap,
};
const lengths = [
  'flexGrow',
  'flexShrink',
  'flexBasis',
  'width',
  'height',
  'minWidth',
  'minHeight',
  'maxWidth',
  'maxHeight',
  'aspectRatio',
];

const capital = (words: string) =>
  words.replace(/(^|-)(\w)/g, (_, _dash: string, letter: string) => letter.toUpperCase());

/** "flex-start" for FlexStart, and so on. */
const wordsOf = (values: object) =>
  new Map(Object.entries(values).map(([name, value]) => [name.replace(/(?!^)([A-Z])/g, '-$1').toLowerCase(), value]));

type Setter = (node: YogaNode, value: unknown) => void;
const setters = new Map<string, Setter>();

export function applyStyle(node: YogaNode, style: FlexStyle) {
  for (const name in style) {
    const value = style[name as keyof FlexStyle];
    if (value === undefined) continue;
    const set = setters.get(name) ?? setterOf(name);
    setters.set(name, set);
    set(node, value);
  }
}

/** Found once for each name: pages set thousands of styles. */
function setterOf(name: string): Setter {
  // The layout library names its setters after the styles, which no type of its own tells.
  const setter = (of: string) => {
    const method = `set${capital(of)}`;
    return (node: YogaNode, ...values: unknown[]) =>
      (node as unknown as Record<string, (...values: unknown[]) => void>)[method]?.(...values);
  };
  const around = /^(padding|margin)(\w*)$/.exec(name);
  if (around) {
    const set = setter(around[1] ?? '');
    const edge = Edge[(around[2] || 'All') as keyof typeof Edge];
    return (node, value) => set(node, edge, value);
  }
  if (name === 'left' || name === 'top' || name === 'right' || name === 'bottom') {
    const set = setter('position');
    const edge = Edge[capital(name) as keyof typeof Edge];
    return (node, value) => {
      node.setPositionType(PositionType.Absolute);
      set(node, edge, value);
    };
  }
  const set = setter(name);
  if (name === 'gap') return (node, value) => set(node, Gutter.All, value);
  if (lengths.includes(name)) return set;
  if (!(name in named)) return () => {};
  const values = wordsOf(named[name as keyof typeof named]);
  return (node, value) => set(node, values.get(String(value)));
}

/** Else a share of the room, once worked out without knowing the room, would never be worked out again. */
const config = Yoga.Config.create();
config.setExperimentalFeatureEnabled(ExperimentalFeature.WebFlexBasis, true);

interface Size {
  width: number;
  height: number;
}

const waiting = new Set<Flex>();

/** Places an object by flex rules. Its origin is the middle of its box. */
export class Flex {
  readonly yoga = Yoga.Node.create(config);
  width = 0;
  height = 0;
  private x = 0;
  private y = 0;
  private inner: Flex[] = [];
  private isFree = false;
  private listeners?: Set<() => void>;

  constructor(
    private readonly owner: Container,
    style: FlexStyle,
  ) {
    applyStyle(this.yoga, style);
  }

  set(style: FlexStyle) {
    if (this.isFree) return;
    applyStyle(this.yoga, style);
    this.changed();
  }

  /** After a change of words, style, visibility or children. */
  changed() {
    if (this.isFree) return;
    const above = this.owner.parent?.flex;
    if (above) above.changed();
    else waiting.add(this);
  }

  /** A measured thing, such as a text, takes another room now. */
  remeasure() {
    if (this.isFree) return;
    this.yoga.markDirty();
    this.changed();
  }

  /** Hears when the layout gives another size. Returns how to end it. */
  onResize(listener: () => void) {
    this.listeners ??= new Set();
    this.listeners.add(listener);
    return () => {
      this.listeners?.delete(listener);
    };
  }

  layOut() {
    if (this.isFree || this.owner.parent?.flex) return; // the one above it lays it out
    this.link();
    this.yoga.calculateLayout(undefined, undefined, Direction.LTR);
    this.place(this.yoga.getComputedLayout(), this.x, this.y);
  }

  private link() {
    if (!this.owner.children.length && !this.inner.length) return;
    const inner = this.owner.children.flatMap(({ flex, visible }) => (flex && visible ? flex : []));
    if (inner.length !== this.inner.length || inner.some((one, i) => one !== this.inner[i])) {
      while (this.yoga.getChildCount()) this.yoga.removeChild(this.yoga.getChild(0));
      inner.forEach(({ yoga }, i) => {
        yoga.getParent()?.removeChild(yoga);
        this.yoga.insertChild(yoga, i);
      });
      this.inner = inner;
    }
    for (const one of inner) one.link();
  }

  private place({ width, height }: Size, x: number, y: number) {
    this.owner.x += x - this.x; // by difference: a running tween keeps its distance
    this.owner.y += y - this.y;
    this.x = x;
    this.y = y;
    if (width !== this.width || height !== this.height) {
      this.width = width;
      this.height = height;
      this.resized();
    }
    if (!this.yoga.hasNewLayout()) return;
    this.yoga.markLayoutSeen();
    for (const one of this.inner) {
      const box = one.yoga.getComputedLayout();
      one.place(box, box.left + (box.width - width) / 2, box.top + (box.height - height) / 2);
    }
  }

  private resized() {
    this.owner.resize?.(this.width, this.height);
    for (const listener of this.listeners ?? []) guarded(listener);
  }

  /** For good: the owner calls it at his own end. To listen for that would cost each of thousands more than this. */
  free() {
    if (this.isFree) return;
    this.isFree = true;
    waiting.delete(this);
    this.yoga.getParent()?.removeChild(this.yoga); // only this tells the parent of the free room
    this.yoga.free();
  }
}

/** Once a frame, before drawing; or at once, for those who must know where something stands. */
export function settleLayouts() {
  for (const flex of waiting) {
    waiting.delete(flex);
    flex.layOut();
  }
}
everyFrame('layout', settleLayouts);
