/*
 * Shows cells, bars, a slider and a text field filled with sample values. The slider is the one
 * piece wired up here: its onSlide writes the progress into the plate beside it.
 */
import { ProgressBar, Slider } from '../../engine/bar';
import { type Piece, row } from '../../engine/box';
import { TextField } from '../../engine/field';
import { label } from '../../engine/label';
import { button } from '../../framework/look/buttons';
import { cell } from '../../framework/look/fields';
import { plate, StarListView, sign, VTProgressBar } from '../../framework/look/signs';
import { named } from '../named';

function slider() {
  const one = new Slider({ filling: 'ui/bar-blue', part: 0.4, flexGrow: 1 });
  // Written by hand to agree with part above, 0.4 being 40 %, since onSlide isn't yet set. The
  // minimum width leaves room for the text to change.
  const value = plate('40 %', { minWidth: 110 });
  // The opening part of 0.4 lies within these limits.
  one.setLimit(0.1, 0.8);
  one.onSlide = (progress) => {
    // Progress is a share of one, so 0.456 becomes 45.6 and is shown as 46 %.
    value.string = `${Math.round(progress * 100)} %`;
  };
  return row({ gap: 16 }, one, value);
}

/**
 * The three plain bars get their part from i / 2, which is 0, 0.5 and 1: empty, half full and
 * full.
 */
export const fields = (): Piece[] => [
  named('cell(picture, title, note, …end)'),
  cell(
    sign('flame', 96),
    label('Timber Yard'),
    label('Makes wood, and a lot of noise', { size: 'note', lines: 2 }),
    button('Go', 'gold'),
  ),
  named(
    'new VTProgressBar({ part, colour }), new StarListView().showStar(3, 5)',
    new VTProgressBar({ part: 0.6, width: 260 }),
    new StarListView().showStar(3, 5),
  ),
  named(
    'new ProgressBar({ filling, part })',
    ...['gold', 'red', 'purple'].map(
      (colour, i) => new ProgressBar({ filling: `ui/bar-${colour}`, part: i / 2, width: 190 }),
    ),
  ),
  named('new Slider(), .setLimit(0.1, 0.8), .onSlide'),
  slider(),
  named('new TextField({ placeholder })'),
  new TextField({ placeholder: 'Your name', maxLength: 16 }),
];
