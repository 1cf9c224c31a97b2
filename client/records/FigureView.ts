import { Box, type BoxStyle, column } from '../engine/box';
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
  private readonly number = label('', { size: 32, marginBottom: -4 });
  private readonly note = label('', { size: 'note', lines: 2 });

  constructor(style: BoxStyle = {}) {
    super({ ...equal, flexDirection: 'row', alignItems: 'center', minHeight: 76, gap: 10, ...style });
    this.add(this.icon, column({ flexShrink: 1 }, this.number, this.note));
  }

  show({ icon, title, value }: Figure) {
    this.icon.path = `icon/${icon}`;
    this.number.string = value;
    this.note.string = title;
  }
}
