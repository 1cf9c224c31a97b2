import { Box, column } from '../engine/box';
import { label } from '../engine/label';
import { equal } from '../framework/look/shapes';
import { sign } from '../framework/look/signs';

export interface Figure {
  icon: string;
  title: string;
  value: string;
}

/** A number in large letters, and below it what it counts. */
export class FigureView extends Box {
  private readonly icon = sign('', 64);
  private readonly number = label('', { size: 34, lines: 2, marginBottom: -4 });
  private readonly note = label('', { size: 'note', lines: 2 });

  constructor() {
    super({ ...equal, flexDirection: 'row', alignItems: 'center', minHeight: 76, gap: 10 });
    this.add(this.icon, column({ flexShrink: 1 }, this.number, this.note));
  }

  show({ icon, title, value }: Figure) {
    this.icon.path = `icon/${icon}`;
    this.number.string = value;
    this.note.string = title;
  }
}
