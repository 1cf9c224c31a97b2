import { type BarStyle, ProgressBar } from '../../engine/bar';
import { Box, type BoxStyle, box, row } from '../../engine/box';
import { Label, type LabelStyle, type Look, label } from '../../engine/label';
import { Panel, type Picture, type PictureStyle, picture } from '../../engine/picture';
import { colours, middle } from './shapes';

/** A picture by name: a plain word is one of the icons. */
export const sign = (name: string, size = 56, style: PictureStyle = {}) =>
  picture(name.includes('/') || !name ? name : `icon/${name}`, { width: size, height: size, ...style });

/** Something new waits here. */
export const alertDot = (style: PictureStyle = {}) =>
  picture('ui/alert', { width: 32, height: 32, right: -4, top: -4, ...style });

const aroundIt = { left: -8, top: -8, right: -8, bottom: -8 };
export const chosenFrame = () => new Panel('ui/chosen', aroundIt);
/** The one way to look chosen. It lies over the thing. */
export function chosenMark(corner: 'top' | 'bottom' = 'bottom') {
  const frame = new Panel('ui/chosen', { left: 0, top: 0, right: 0, bottom: 0 });
  const mark = box(aroundIt, frame, sign('check', 56, { right: -6, [corner]: -6 }));
  mark.eventMode = 'none'; // taps belong to the thing
  return mark;
}

export const chevron = (turn = 0) => {
  const mark = picture('ui/chevron', { width: 28, height: 28 });
  mark.angle = turn;
  return mark;
};

/** A row of stars, the first of them lit. */
export class StarListView extends Box {
  private readonly signs: Picture[] = [];

  constructor(
    private readonly size = 30,
    style: BoxStyle = {},
  ) {
    super({ flexDirection: 'row', alignItems: 'center', ...style });
  }

  showStar(lit: number, most: number): this {
    const total = Math.max(lit, most); // a card keeps stars that are sold no more
    while (this.signs.length > total) this.signs.pop()?.destroy();
    while (this.signs.length < total) this.signs.push(this.addChild(sign('', this.size)));
    for (const [i, star] of this.signs.entries()) star.path = i < lit ? 'ui/star' : 'ui/star-off';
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

/** A bar that fills from the left; words may stand on it. */
export class VTProgressBar extends ProgressBar {
  readonly words = label('', { size: 'note', look: 'title', name: 'value' });

  constructor({ colour = 'green', ...style }: BarStyle & { colour?: BarColour } = {}) {
    super({ flexDirection: 'row', ...middle, filling: `ui/bar-${colour}`, ...style });
    this.addChild(this.words);
  }

  set colour(colour: BarColour) {
    this.setFilling(`ui/bar-${colour}`);
  }
}

/** Goods with their sign, for lists and prices. */
export const amount = (icon: string, words: string | number, style: LabelStyle = {}) =>
  row({ gap: 6, flexShrink: 0 }, sign(icon, 44), label(words, { flexShrink: 0, ...style }));

/** The dark plate on a button, for what its work costs or how long it takes. */
export const onButton = {
  flexDirection: 'row',
  alignItems: 'center',
  height: 54,
  flexShrink: 0,
  paddingLeft: 8,
  paddingRight: 18,
  gap: 6,
  back: 'ui/flat-28',
  backTint: colours.glass,
  backOpacity: 0.5,
} satisfies BoxStyle;
