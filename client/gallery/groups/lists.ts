/*
 * Shows a recycling list of 30,000 numbers in three columns and a strip of twelve cards that
 * scrolls sideways. The list gets one function that makes a cell and another that fills it for an
 * index. A cell can come back for another index, so its number is written while binding and not
 * while making it.
 */
import { box, type Piece } from '../../engine/box';
import { type Label, label } from '../../engine/label';
import { RecyclingList } from '../../engine/list';
import { ScrollView } from '../../engine/scroll';
import { middle, ranks } from '../../framework/look/shapes';
import { sign } from '../../framework/look/signs';
import { named } from '../named';

const cellWith = (words: Label) => box({ ...middle, back: 'ui/inset-raised' }, words);

function rows() {
  // Leads from a cell to its label, because binding is handed only the cell. The keys are the cell
  // objects themselves.
  const words = new Map<object, Label>();
  const list = new RecyclingList(
    { cellHeight: 100, columns: 3, gap: 12, height: 440, fade: '#FFF1DA' },
    () => {
      const number = label();
      const cell = cellWith(number);
      words.set(cell, number);
      return cell;
    },
    (cell, index) => {
      // The index counts from 0 and the words from 1, so the last cell, index 29,999, reads 30000.
      const number = words.get(cell);
      if (number) number.string = String(index + 1);
    },
  );
  // Not awaited, so the list can be returned at once while its total is still being set.
  void list.total(30_000);
  return list;
}

/**
 * The remainder starts the ranks over when there are fewer of them than cards.
 */
const cards = () =>
  new ScrollView(
    { isHorizontal: true, height: 200, gap: 14 },
    Array.from({ length: 12 }, (_, i) => sign(`ui/card-${ranks[i % ranks.length]}`, 188, { width: 150, height: 188 })),
  );

export const lists = (): Piece[] => [
  named('new RecyclingList({ cellHeight: 100, columns: 3, gap: 12, fade }, createCell, bind), await .total(30000)'),
  rows(),
  named('new ScrollView({ isHorizontal: true, gap: 14 }, …pieces)'),
  cards(),
];
