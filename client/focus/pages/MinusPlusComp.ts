import { Box, type BoxStyle, column } from '../../engine/box';
import { label } from '../../engine/label';
import { Token, wordsOf } from '../../framework/look/buttons';
import { colours, rest } from '../../framework/look/shapes';
import { MathUtil } from '../../toolkit/MathUtil';

interface Stepping {
  value: number;
  min: number;
  max: number;
  unit: number;
  format: (value: number) => string;
}

/** A number that goes up and down step by step. */
export class MinusPlusComp extends Box {
  private stepping: Stepping = { value: 1, min: 1, max: 5, unit: 1, format: String };
  private readonly valueLabel = label('', { align: 'center' });
  private readonly minusBtn = new Token('atlas/focus/Icon_Minus_01-2x').addClickListener(() => this.step(-1));
  private readonly plusBtn = new Token('ui/plus').addClickListener(() => this.step(1));

  constructor(
    words: string,
    private readonly updated: (value: number) => void,
    style: BoxStyle = {},
  ) {
    super({
      flexDirection: 'row',
      alignItems: 'center',
      height: 88,
      paddingHorizontal: 4,
      back: 'ui/inset-raised',
      ...style,
    });
    const middle = column(
      { ...rest, alignItems: 'center' },
      this.valueLabel,
      wordsOf(words, { size: 'note', align: 'center', marginTop: -4 }),
    );
    for (const { sign } of [this.minusBtn, this.plusBtn]) sign.tint = colours.green; // drawn white
    this.add(this.minusBtn, middle, this.plusBtn);
  }

  initComp(stepping: Stepping) {
    this.stepping = stepping;
    this.show();
  }

  private step(way: number) {
    const { value, min, max, unit } = this.stepping;
    const next = MathUtil.clamp(value + way * unit, min, max);
    if (next === value) return;
    this.stepping.value = next;
    this.show();
    this.updated(next);
  }

  /** At an end there is one button only, and its place stays. */
  private show() {
    const { value, min, max, format } = this.stepping;
    this.valueLabel.string = format(value);
    this.minusBtn.alpha = value > min ? 1 : 0;
    this.plusBtn.alpha = value < max ? 1 : 0;
  }
}
