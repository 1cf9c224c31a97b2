import { ProgressBar, Slider } from '../../engine/bar';
import { type Piece, row } from '../../engine/box';
import { TextField } from '../../engine/field';
import { FilledPicture } from '../../engine/filled';
import { label } from '../../engine/label';
import { button } from '../../framework/look/buttons';
import { cell, section, stat, tile } from '../../framework/look/fields';
import { plate, StarListView, sign, VTProgressBar } from '../../framework/look/signs';
import { named } from '../named';

function slider() {
  const one = new Slider({ filling: 'ui/bar-blue', part: 0.4, flexGrow: 1 });
  const value = plate('40 %', { minWidth: 110 });
  one.setLimit(0.1, 0.8);
  one.onSlide = (progress) => {
    value.string = `${Math.round(progress * 100)} %`;
  };
  return row({ gap: 16 }, one, value);
}

function filled(path: string, way: 'radial' | 'right' | 'up', share: number, start = 0, tint?: string) {
  const one = new FilledPicture(path, { way, width: 96, height: 96, tint });
  one.fill(share, start);
  return one;
}

export const fields = (): Piece[] => [
  named('cell(picture, title, note, …end)'),
  cell(
    sign('flame', 96),
    label('Timber Yard'),
    label('Makes wood, and a lot of noise', { size: 'note', lines: 2 }),
    button('Go', 'gold'),
  ),
  named('tile(icon, value, note), stat(icon, words, value)'),
  row({ gap: 10 }, tile('flame', '+36', 'every 10 s'), tile('people', '+4', 'room'), tile('gem', 12, 'gems')),
  section({}, stat('flame', 'Development', '+12 %')),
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
  named(
    'new FilledPicture(path, { way }), .fill(share, start)',
    filled('ui/circle', 'radial', 0.35, 0, '#7ACB3F'),
    filled('ui/circle', 'radial', 0.45, 0.35, '#C58A2A'),
    filled('icon/flame', 'radial', 0.7),
    filled('icon/flame', 'right', 0.5),
    filled('icon/flame', 'up', 0.5),
  ),
];
