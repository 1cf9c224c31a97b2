import { settleLayouts } from './flex';
import type { Node } from './node';
import { type ScrollStyle, ScrollView } from './scroll';
import type { Place } from './space';

export interface ListStyle extends ScrollStyle {
  cellHeight: number;
  /** Without it the cells of a line share the room. */
  cellWidth?: number;
  /** Cells side by side; in a horizontal list one above the other. */
  columns?: number;
  /** No cell becomes wider: a broader list has more columns. */
  widest?: number;
  gap?: number;
  /** Free room all around the cells. */
  padding?: number;
  /** For cells that stand in no grid: the middle of each, seen from the middle of the content's upper edge, y up. */
  placeOf?(index: number): Place;
}

/** Any number of cells of one size, of which only those in view exist. They are used again for others. */
export class RecyclingList<Cell extends Node = Node> extends ScrollView {
  private count = 0;
  private readonly shown = new Map<number, Cell>();
  private readonly spare: Cell[] = [];
  private readonly grid: { columns: number; gap: number; padding: number };
  private readonly fewest: number;
  private readonly widest: number;
  private readonly placeOf?: (index: number) => Place;
  private readonly ownSize: { width?: number; height: number };
  private cellSize: { width: number; height: number };

  constructor(
    {
      cellHeight,
      cellWidth,
      columns = 1,
      widest = Number.POSITIVE_INFINITY,
      gap = 0,
      padding = 0,
      placeOf,
      ...style
    }: ListStyle,
    private readonly create: () => Cell,
    private readonly bind?: (cell: Cell, index: number) => void,
  ) {
    super(style);
    this.grid = { columns, gap, padding };
    this.fewest = columns;
    this.widest = widest;
    this.placeOf = placeOf;
    this.ownSize = { width: cellWidth, height: cellHeight };
    this.cellSize = { width: cellWidth ?? 0, height: cellHeight };
    this.onMove(() => this.fill());
  }

  /** Shows `count` cells; 0 empties the list and takes it back to its beginning. */
  async total(count: number) {
    if (!this.viewLength) settleLayouts();
    this.count = count;
    this.contentResized();
    this.fill(true);
  }

  get length() {
    return this.count;
  }

  /** The cells that exist, by what they show. */
  get cells(): ReadonlyMap<number, Cell> {
    return this.shown;
  }

  /** Fills all cells in view again, where they stand. */
  refreshCells() {
    this.fill(true);
  }

  /** Fills one cell again if it is in view. */
  refreshCell(index: number) {
    const cell = this.shown.get(index);
    if (cell) this.bindCell(cell, index);
  }

  /** Brings a cell to the beginning of the view. */
  scrollToIndex(index: number, seconds = 0) {
    const { x, y } = this.spot(index);
    const { width, height } = this.cellSize;
    this.scrollTo((this.isHorizontal ? x - width / 2 : -y - height / 2) - this.grid.padding, seconds);
  }

  /** The cell of this place. It comes into view first, should it be out of it. */
  reveal(index: number): Cell | undefined {
    if (index >= 0 && index < this.count && !this.shown.has(index)) this.scrollToIndex(index);
    return this.shown.get(index);
  }

  protected bindCell(cell: Cell, index: number) {
    this.bind?.(cell, index);
  }

  protected override get contentLength() {
    if (!this.count) return 0;
    const { x, y } = this.spot(this.count - 1);
    const { width, height } = this.cellSize;
    return (this.isHorizontal ? x + width / 2 : height / 2 - y) + this.grid.padding;
  }

  protected override onResize(width: number, height: number) {
    const { gap, padding } = this.grid;
    const columns = Math.max(this.fewest, Math.ceil((width - 2 * padding + gap) / (this.widest + gap)));
    this.grid.columns = columns;
    const share = ((this.isHorizontal ? height : width) - 2 * padding - (columns - 1) * gap) / columns;
    this.cellSize = this.isHorizontal
      ? { width: this.ownSize.width ?? this.ownSize.height, height: share }
      : { width: this.ownSize.width ?? share, height: this.ownSize.height };
    for (const cell of [...this.shown.values(), ...this.spare]) cell.flex?.set(this.cellSize);
    super.onResize(width, height);
    for (const [index, cell] of this.shown) this.put(cell, index);
    this.fill();
  }

  protected override onDestroy() {
    this.shown.clear();
  }

  private fill(isAnew = false) {
    if (!this.viewLength) return;
    const wanted = new Set(this.inView());
    for (const [index, cell] of this.shown) {
      if (wanted.has(index)) continue;
      this.shown.delete(index);
      this.spare.push(cell);
    }
    for (const index of wanted) {
      if (!this.shown.has(index)) this.show(index);
      else if (isAnew) this.refreshCell(index);
    }
    for (const cell of this.spare) cell.active = false;
  }

  private show(index: number) {
    const cell = this.spare.pop() ?? this.newCell();
    this.shown.set(index, cell);
    this.put(cell, index);
    cell.active = true;
    this.bindCell(cell, index);
  }

  private newCell() {
    const cell = this.create();
    cell.flex?.set(this.cellSize);
    return this.mover.addChild(cell);
  }

  private put(cell: Cell, index: number) {
    const { x, y } = this.spot(index);
    cell.posX = x;
    cell.posY = y;
  }

  private spot(index: number): Place {
    if (this.placeOf) return this.placeOf(index);
    const { columns, gap, padding } = this.grid;
    const { width, height } = this.cellSize;
    const across = (index % columns) - (columns - 1) / 2;
    const along = Math.floor(index / columns);
    return this.isHorizontal
      ? { x: padding + along * (width + gap) + width / 2, y: -across * (height + gap) }
      : { x: across * (width + gap), y: -(padding + along * (height + gap) + height / 2) };
  }

  private inView(): number[] {
    const length = this.isHorizontal ? this.cellSize.width : this.cellSize.height;
    const end = this.offset + this.viewLength;
    if (this.placeOf) {
      return indexes(0, this.count).filter((index) => {
        const { x, y } = this.spot(index);
        const middle = this.isHorizontal ? x : -y;
        return middle + length / 2 > this.offset && middle - length / 2 < end;
      });
    }
    const { columns, gap, padding } = this.grid;
    const first = Math.floor((this.offset - padding - length) / (length + gap)) + 1;
    const last = Math.ceil((end - padding) / (length + gap));
    return indexes(Math.max(0, first) * columns, Math.min(this.count, last * columns));
  }
}

const indexes = (from: number, to: number) => Array.from({ length: Math.max(0, to - from) }, (_, i) => from + i);
