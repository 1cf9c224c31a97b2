import { Box, type BoxStyle, row } from '../../engine/box';
import { Label, type LabelStyle, type Look, label } from '../../engine/label';
import { Panel, type PictureStyle, picture } from '../../engine/picture';
import { colours, middle } from './shapes';

/** A picture by name: a plain word is one of the icons. */
export const sign = (name: string, size = 56, style: PictureStyle = {}) =>
  picture(name.includes('/') || !name ? name : `icon/${name}`, { width: size, height: size, ...style });

/** Something new waits here. */
export const alertDot = (style: PictureStyle = {}) =>
  picture('ui/alert', { width: 32, height: 32, right: -4, top: -4, ...style });

export const chevron = (turn = 0) => {
  const mark = picture('ui/chevron', { width: 28, height: 28 });
  mark.angle = turn;
  return mark;
};

/** A row of stars, the first of them lit. */
export class StarListView extends Box {
  constructor(
    private readonly size = 30,
    style: BoxStyle = {},
  ) {
    super({ flexDirection: 'row', alignItems: 'center', ...style });
  }

  showStar(lit: number, total: number): this {
    for (const child of this.removeChildren()) child.destroy();
    for (let i = 0; i < total; i++) this.addChild(sign(i < lit ? 'ui/star' : 'ui/star-off', this.size));
    return this;
  }
}

/** A short word or number on a small dark plate. */
export class Plate extends Box {
  readonly words: Label;

  constructor(
    words: string | number = '',
    { look = 'title', colour, ...style }: BoxStyle & { look?: Look; colour?: string } = {},
  ) {
    const label = new Label(words, { size: 'note', look });
    super(
      {
        flexDirection: 'row',
        minWidth: 44,
        height: 38,
        paddingHorizontal: 10,
        flexShrink: 0,
        ...middle,
        back: 'ui/flat-16',
        backTint: colour ?? colours.glass,
        ...style,
      },
      label,
    );
    this.words = label;
  }

  set string(words: string | number) {
    this.words.string = String(words);
  }
}
export const plate = (...args: ConstructorParameters<typeof Plate>) => new Plate(...args);

export type BarColour = 'green' | 'blue' | 'gold' | 'red' | 'purple' | 'grey';
const BAR_EDGE = 4;
const BAR_LEAST = 24;

/** A bar that fills from the left; words may stand on it. */
export class VTProgressBar extends Box {
  readonly words: Label;
  private readonly filling: Panel;
  private share = 0;

  constructor({ colour = 'green', part = 0, ...style }: BoxStyle & { colour?: BarColour; part?: number } = {}) {
    const words = label('', { size: 'note', look: 'title', name: 'value' });
    super({ flexDirection: 'row', height: 30, ...middle, back: 'ui/bar', ...style });
    this.filling = new Panel(`ui/bar-${colour}`);
    this.addChild(this.filling, words);
    this.words = words;
    this.progress = part;
  }

  get progress() {
    return this.share;
  }

  set progress(share: number) {
    this.share = Math.min(1, Math.max(0, Number.isFinite(share) ? share : 0));
    this.fill();
  }

  set colour(colour: BarColour) {
    this.filling.path = `ui/bar-${colour}`;
  }

  protected override onResize() {
    this.fill();
  }

  private fill() {
    const room = this.boxWidth - 2 * BAR_EDGE;
    const width = Math.max(BAR_LEAST, room * this.share);
    this.filling.visible = this.share > 0 && room > 0;
    this.filling.resize(width, this.boxHeight - 2 * BAR_EDGE);
    this.filling.posX = (width - room) / 2;
  }
}

/** Goods with their sign, for lists and prices. */
export const amount = (icon: string, words: string | number, style: LabelStyle = {}) =>
  row({ gap: 6, flexShrink: 0 }, sign(icon, 44), label(words, { flexShrink: 0, ...style }));
