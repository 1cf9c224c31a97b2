import type { Piece } from '../../engine/box';
import { row } from '../../engine/box';
import { BaseView } from '../../framework/BaseView';
import { GAP, rest } from '../../framework/look/shapes';

/** One part of the collection book: a list on the board, and what chooses from it on the shelf below. */
export abstract class BookTab extends BaseView {
  /** The book puts it onto its shelf. */
  readonly menus;

  constructor(...menus: Piece[]) {
    super(rest);
    this.menus = row({ ...rest, gap: GAP }, ...menus);
  }

  /** Each time it is opened, and when the book has grown. */
  abstract updateContent(): void;
}
