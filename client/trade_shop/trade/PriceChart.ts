import { Graphics } from 'pixi.js';
import { Box } from '../../engine/box';
import { Label, type Look } from '../../engine/label';
import { Node } from '../../engine/node';
import { colours } from '../../framework/look/shapes';

export interface PriceRange {
  usual: number;
  /** Factors of the usual price. */
  range: readonly number[];
}

const HIGH = 220;
const ROOM = 62;
const dots: Readonly<Record<string, string>> = { '1': colours.green, '0': '#FFF9EC', '-1': '#F4735A' };
const looks: Readonly<Record<string, Look>> = { '1': 'greenInk', '0': 'brown', '-1': 'redInk' };

/** From -1 at the lowest price that there can be to 1 at the highest; 0 is the usual one. */
export function getPriceHeight(price: number, { usual, range: [low = 0.5, high = 1.5] }: PriceRange) {
  const end = Math.trunc(usual * (price > usual ? high : low));
  return price === usual ? 0 : (price - usual) / Math.abs(end - usual);
}

/** The last prices of a good around its usual one; today's stands at the end. */
export class PriceChart extends Box {
  private readonly curve = this.addChild(new Graphics());
  private readonly words = this.addChild(new Node('words')); // placed by hand
  private labels: Label[] = [];
  private prices: readonly number[] = [];
  private about: PriceRange = { usual: 1, range: [] };

  constructor() {
    super({ height: HIGH, flexShrink: 0, back: 'ui/inset' });
  }

  show(prices: readonly number[], about: PriceRange) {
    this.prices = prices;
    this.about = about;
    for (const old of this.labels) old.destroy();
    this.labels = prices.map((price) => {
      const side = String(Math.sign(price - about.usual));
      return this.words.addChild(new Label(String(Math.trunc(price)), { size: 'text', look: looks[side] }));
    });
    this.draw();
  }

  protected override onResize() {
    this.draw();
  }

  private draw() {
    const { curve, prices, about, boxWidth: width } = this;
    curve.clear();
    if (!width || !prices.length) return;
    const step = width / prices.length;
    const points = prices.map((price, i) => ({
      x: (i + 0.5) * step - width / 2,
      y: -Math.max(-1, Math.min(1, getPriceHeight(price, about))) * (HIGH / 2 - ROOM), // effects of the town go further
      side: Math.sign(price - about.usual),
    }));
    for (let x = -width / 2 + 24; x < width / 2 - 24; x += 18) curve.circle(x, 0, 2.5);
    curve.fill('#D9BC93');
    for (const [i, { x, y }] of points.entries()) i ? curve.lineTo(x, y) : curve.moveTo(x, y);
    curve.stroke({ width: 8, color: colours.wood, join: 'round', cap: 'round' });
    for (const [i, { x, y, side }] of points.entries()) {
      curve.circle(x, y + 3, 16).fill('#A9694F');
      curve.circle(x, y, 16).fill('#FFF9EC');
      curve.circle(x, y, 11).fill(dots[side] ?? '');
      const words = this.labels[i];
      if (words) Object.assign(words, { posX: x, posY: -y + (side < 0 ? -40 : 40) });
    }
  }
}
