import { Box, type BoxStyle, type Piece, row } from '../../engine/box';
import type { Label } from '../../engine/label';
import { Panel } from '../../engine/picture';
import { screen, touchArea } from '../../engine/touch';
import { wordsOf } from './buttons';
import { Horizon } from './Horizon';
import { GAP, MARGIN, middle, notch, PHONE, type Rank } from './shapes';

type Pieces = (Piece | Piece[])[];

/** So far the title stands out from its board. */
const RISE = 38;
const HEAD = 148;
/** The board of a full page reaches so far beyond the edges of a phone. */
const RIM = 19;
/** And its shelf a little farther. */
const LEDGE = 40;
/** In a window from so wide on, a board may be twice as broad as a phone. */
const BROAD = { from: 1600, width: 1420 };

/** A ribbon across the upper rim of a board. */
export class Ribbon extends Box {
  readonly words: Label;

  constructor(title: string, rank: Rank | 'red' = 'red') {
    super({
      name: 'ribbon',
      top: -RISE,
      left: 0,
      right: 0,
      height: 88,
      flexDirection: 'row',
      justifyContent: 'center',
    });
    this.words = wordsOf(title, { size: 'title', look: 'title', align: 'center' });
    this.band = row(
      {
        height: 76,
        minWidth: 300,
        maxWidth: 520,
        paddingHorizontal: 36,
        paddingBottom: 6,
        ...middle,
        back: `ui/ribbon-${rank}`,
      },
      this.words,
    );
    this.add(this.band);
  }
  private readonly band: Box;

  set string(title: string) {
    this.words.string = title;
  }

  set rank(rank: Rank | 'red') {
    this.band.setBack(`ui/ribbon-${rank}`);
  }
}

export interface BoardStyle extends BoxStyle {
  title?: string;
  rank?: Rank;
}

/** A board with its title; what it holds follows one below the other. */
export class Board extends Box {
  readonly ribbon?: Ribbon;

  constructor({ title, rank, ...style }: BoardStyle, ...pieces: Pieces) {
    super(
      {
        paddingHorizontal: MARGIN,
        paddingTop: title === undefined ? MARGIN : 66,
        paddingBottom: 40,
        gap: GAP,
        back: 'ui/board',
        ...style,
      },
      ...pieces,
    );
    if (title === undefined) return;
    this.ribbon = new Ribbon(title, rank);
    this.add(this.ribbon);
  }

  /** Taps on the board and its title are no taps on what lies below. */
  protected override onResize(width: number, height: number) {
    touchArea(this, width, height, this.ribbon && RISE);
  }
}

/** Of the screen, above and below a board: there its title and the purse find room. */
const AROUND = 165;
const getMost = () => Math.min(1130, screen.height - AROUND);

/** A board over what was there before. It stands low: its actions are near the thumb. */
export const popup = (style: BoardStyle, ...pieces: Pieces) =>
  new Board({ name: 'board', width: 690, marginBottom: 40 + notch.foot, maxHeight: getMost(), ...style }, ...pieces);

/** Rises from the foot of the screen; the map stays in sight above it. */
export const panel = (style: BoardStyle, ...pieces: Pieces) =>
  new Board(
    {
      name: 'board',
      alignSelf: 'center',
      width: PHONE + 16,
      height: 860,
      marginBottom: -60,
      paddingHorizontal: MARGIN + 8,
      paddingTop: 40,
      paddingBottom: 94,
      ...style,
    },
    ...pieces,
  );

/** The wooden shelf at the foot of a full page, with the way back. It carries the board. */
const shelf = (...pieces: Pieces) =>
  row(
    {
      name: 'shelf',
      width: PHONE + 2 * LEDGE,
      height: 140 + notch.foot,
      flexShrink: 0,
      paddingTop: 6,
      paddingHorizontal: MARGIN + LEDGE,
      paddingBottom: notch.foot,
      justifyContent: 'space-between',
      gap: GAP,
      back: 'ui/shelf',
    },
    ...pieces,
  );

interface FullPageStyle extends BoardStyle {
  foot: Pieces;
  /** Its lists have use for the room of a wide window. */
  isBroad?: boolean;
}

/** A full page: sky on top, where the purse hangs; a board with its title; the shelf. */
export class FullPage extends Box {
  readonly ribbon?: Ribbon;
  private readonly sheet: Board;
  private readonly shelf: Box;
  private readonly isBroad: boolean;

  constructor({ title, foot, isBroad = false, ...style }: FullPageStyle, ...pieces: Pieces) {
    const board = new Board(
      {
        name: 'board',
        title,
        width: PHONE + 2 * RIM,
        flexGrow: 1,
        flexShrink: 1,
        marginTop: HEAD + notch.top,
        marginBottom: -30,
        paddingHorizontal: MARGIN + RIM,
        paddingBottom: 40,
        ...style,
      },
      ...pieces,
    );
    const ledge = shelf(...foot);
    super({ name: 'root', width: '100%', height: '100%', alignItems: 'center' }, new Horizon(isBroad), board, ledge);
    this.ribbon = board.ribbon;
    this.sheet = board;
    this.shelf = ledge;
    this.isBroad = isBroad;
  }

  protected override onResize(width: number) {
    if (!this.isBroad) return;
    const room = width < BROAD.from ? PHONE : BROAD.width;
    this.sheet.setStyle({ width: room + 2 * RIM });
    this.shelf.setStyle({ width: room + 2 * LEDGE });
  }
}

export const fullPage = (...args: ConstructorParameters<typeof FullPage>) => new FullPage(...args);

/** Whether a part of a page as wide as this lies on a broad board. */
export const isBroad = (width: number) => width > PHONE;

/** Two parts of a page, one below the other; side by side on a broad board. */
export class Pair extends Box {
  constructor(
    style: BoxStyle,
    private readonly first: Box,
    private readonly second: Box,
  ) {
    super({ gap: GAP, flexShrink: 0, ...style }, first, second);
  }

  protected override onResize(width: number) {
    const isBeside = isBroad(width);
    this.setStyle({ flexDirection: isBeside ? 'row' : 'column' });
    for (const one of [this.first, this.second]) one.setStyle({ width: isBeside ? (width - GAP) / 2 : 'auto' });
  }
}

/** Darkens whatever lies below. */
export function shade(alpha = 0.55) {
  const dark = new Panel('ui/flat-8', { tint: '#2B1E3F' });
  dark.alpha = alpha;
  dark.uniformScale = 1.04; // its round corners lie outside
  return dark;
}
