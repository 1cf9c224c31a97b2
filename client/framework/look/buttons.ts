import { type BoxStyle, row } from '../../engine/box';
import { type Label, type LabelStyle, label } from '../../engine/label';
import { type Picture, picture } from '../../engine/picture';
import { BaseButton } from '../BaseButton';
import { LocalizedLabel } from '../LocalizedLabel';
import { middle, TOUCH } from './shapes';
import { alertDot, sign } from './signs';

/** So much lower than other rows, a way back that stands alone sits on the rim. */
const ON_RIM = -60;

/** On a broad shelf the next step would else be as wide as the screen. */
const MAIN = 690;

/** Green goes on, blue is another choice, gold rewards, red stops or takes away, sand leads back, grey: not now. */
export type ButtonKind = 'green' | 'blue' | 'gold' | 'red' | 'grey' | 'sand';

/** A key of the texts, such as "BagPage.title"; anything else stands as it is. */
const isKey = (words: string) => /^[A-Z]\w*\.[\w.]+$/.test(words);
export const wordsOf = (words: string, style?: LabelStyle): Label =>
  isKey(words) ? new LocalizedLabel(words, style) : label(words, style);

export interface ButtonStyle extends BoxStyle {
  icon?: string;
  size?: LabelStyle['size'];
  lines?: number;
  small?: boolean;
}

/** A button with words; it can look disabled and still tell why it does nothing. */
export class ActionButton extends BaseButton {
  readonly words: Label;
  readonly sign?: Picture;
  private readonly dot = alertDot();

  constructor(
    words = '',
    private kind: ButtonKind = 'green',
    { icon, size = 'text', small = false, lines = small || size !== 'text' ? 1 : 2, ...style }: ButtonStyle = {},
  ) {
    super({
      flexDirection: 'row',
      height: small ? 64 : 96,
      minWidth: small ? 64 : 96,
      flexShrink: 1,
      paddingHorizontal: 18,
      paddingBottom: 8,
      gap: 12,
      ...middle,
      ...style,
    });
    this.isSmall = small;
    if (icon !== undefined) this.sign = sign(icon, small ? 40 : 58);
    this.words = wordsOf(words, { size, lines, look: 'title', align: 'center' });
    this.words.active = words !== '';
    this.dot.active = false;
    this.add(this.sign, this.words, this.dot);
    this.show(kind);
  }
  private readonly isSmall: boolean;

  set string(words: string) {
    this.words.string = words;
    this.words.active = words !== '';
  }

  set hasAlert(on: boolean) {
    this.dot.active = on;
  }

  /** Another colour from now on. */
  setKind(kind: ButtonKind) {
    this.kind = kind;
    this.show(kind);
  }

  /** Switches between its own colour and grey. It hears taps in both. */
  showStyle(isEnabled: boolean) {
    this.show(isEnabled ? this.kind : 'grey');
  }

  private show(kind: ButtonKind) {
    this.setBack(`ui/button${this.isSmall ? '-small' : ''}-${kind}`);
  }
}

export const button = (words: string, kind?: ButtonKind, style?: ButtonStyle) => new ActionButton(words, kind, style);
/** The next step: the one big button of a board. */
export const mainButton = (words: string, kind: ButtonKind = 'green', style: ButtonStyle = {}) =>
  new ActionButton(words, kind, { size: 'title', flexGrow: 1, maxWidth: MAIN, ...style });

/** A square button with a sign on it. */
export class IconButton extends BaseButton {
  readonly sign: Picture;
  private readonly dot = alertDot();

  constructor(icon: string, kind: ButtonKind = 'sand', { name, ...style }: BoxStyle = {}) {
    super({ width: 96, height: 96, paddingBottom: 10, flexShrink: 0, back: `ui/button-${kind}`, name, ...style });
    this.sign = sign(icon, 60);
    this.dot.active = false;
    this.add(this.sign, this.dot);
  }

  set hasAlert(on: boolean) {
    this.dot.active = on;
  }
}
/** The way back, always at the lower left: a cross closes, an arrow returns. */
export const leave = (mark: 'close' | 'back' = 'close', style?: BoxStyle) =>
  new IconButton(`ui/${mark}`, 'sand', style);

/** To tap on pictures and boards: 88 to the finger, a little smaller to the eye. */
export class Token extends BaseButton {
  readonly sign: Picture;
  readonly value = label('', { size: 'note', marginTop: -6, marginHorizontal: 4 });
  private readonly dot = alertDot();

  constructor(icon: string, style: BoxStyle = {}) {
    super({ minWidth: TOUCH - 8, height: TOUCH - 8, padding: 8, flexShrink: 0, back: 'ui/token', ...style });
    this.sign = sign(icon, 52);
    this.value.active = false;
    this.dot.active = false;
    this.add(this.sign, this.value, this.dot);
  }

  set string(words: string) {
    this.value.string = words;
    this.value.active = words !== '';
    this.sign.flex?.set({ width: words ? 42 : 52, height: words ? 42 : 52 });
  }

  set hasAlert(on: boolean) {
    this.dot.active = on;
  }
}

/** The foot of a board: the way back, other choices, the next step. A way back alone sits on the board's lower rim. */
export function actions(...buttons: Parameters<typeof row>[1][]) {
  const foot = row({ name: 'btns', gap: 16, flexShrink: 0 }, ...buttons);
  const all = [...foot.children];
  const settle = () => {
    const [first, ...others] = all.filter(({ visible }) => visible);
    const isWayBackAlone = first instanceof IconButton && !others.length;
    foot.setStyle({ marginBottom: isWayBackAlone ? ON_RIM : 0 });
  };
  for (const one of all) one.on('visibleChanged', settle);
  settle();
  return foot;
}

/** On or off. */
export class Toggle extends BaseButton {
  private readonly face = picture('ui/toggle-off', { width: 112, height: 64 });
  private isOnNow = false;

  constructor(style: BoxStyle = {}) {
    super({ width: 112, height: 64, flexShrink: 0, ...style });
    this.add(this.face);
  }

  get checked() {
    return this.isOnNow;
  }

  set checked(on: boolean) {
    this.isOnNow = on;
    this.face.path = `ui/toggle-${on ? 'on' : 'off'}`;
  }
}
