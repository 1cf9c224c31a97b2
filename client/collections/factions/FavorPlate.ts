import { row } from '../../engine/box';
import { label } from '../../engine/label';
import { middle, rankOf } from '../../framework/look/shapes';
import { FactionController } from './FactionController';

/** How good the ties with a people are, in a word. */
export function favorPlate() {
  const words = label('', { size: 'note', look: 'title', align: 'center' });
  const plate = row({ height: 46, minWidth: 130, paddingHorizontal: 16, flexShrink: 0, ...middle }, words);
  const show = (level: number) => {
    words.string = FactionController.getFavorName(level);
    plate.setBack(`ui/nameplate-${rankOf(level + 1)}`);
  };
  return { plate, show };
}
