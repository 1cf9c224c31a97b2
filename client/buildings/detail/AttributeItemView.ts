import { box, row } from '../../engine/box';
import { type Label, label } from '../../engine/label';
import { richText } from '../../engine/richText';
import { stopTweens, tween } from '../../engine/tween';
import { BaseButton } from '../../framework/BaseButton';
import { ListViewCtrl, ListViewItemView } from '../../framework/ListViewCtrl';
import { equal } from '../../framework/look/shapes';
import { chevron, sign } from '../../framework/look/signs';
import { ResPath } from '../../toolkit/ResPath';
import type { AttributeItemViewModel, FormulaInput } from '../attributeRows';

/** One thing that is used up, with how many of it. */
export class AttributeFormulaItemView extends ListViewItemView<FormulaInput> {
  private readonly icon = sign('', 34);
  private readonly count = label('', { size: 'note' });

  constructor() {
    super({ flexDirection: 'row', alignItems: 'center', gap: 2 });
    this.add(this.count, this.icon);
  }

  protected override showItem({ icon, count }: FormulaInput) {
    this.icon.path = icon && ResPath.AtlasMaterial + icon;
    this.count.string = String(count);
  }
}

/** What a card yields, on a tile: of what, how much, how often. */
export class AttributeItemView extends ListViewItemView<AttributeItemViewModel> {
  private readonly icon = sign('', 56);
  private readonly pause = sign('pause', 40, { right: -12, bottom: -6 });
  private readonly product = row({}, this.icon, this.pause);
  private readonly inputs = new ListViewCtrl<FormulaInput>(() => new AttributeFormulaItemView(), {
    flexDirection: 'row',
    gap: 4,
  });
  private readonly turnsInto = chevron();
  private readonly value: Label = label('', { align: 'center' });
  private readonly note = richText('', { size: 'note', align: 'center' });
  private readonly rise = box({ right: 6, top: 6, opacity: 0 }, sign('rise', 44));
  private readonly btn = new BaseButton(
    { flexGrow: 1, padding: 12, gap: 2, justifyContent: 'flex-start', back: 'ui/inset-raised' },
    row({ height: 56, gap: 2 }, this.inputs, this.turnsInto, this.product),
    this.value,
    this.note,
    this.rise,
  );

  constructor() {
    super(equal);
    this.btn.addClickListener(() => this.vm?.onClick(this.vm, this));
    this.add(this.btn);
  }

  protected override showItem({ icon, value, note, paused, formulaVMs }: AttributeItemViewModel) {
    this.icon.path = icon;
    this.icon.isGrey = paused;
    this.pause.active = paused;
    this.value.string = value;
    this.note.string = note;
    this.inputs.init(formulaVMs);
    this.inputs.active = formulaVMs.length > 0;
    this.turnsInto.active = formulaVMs.length > 0;
  }

  /** An arrow nods beside what has just grown. */
  playRise() {
    stopTweens(this.rise);
    tween(this.rise)
      .set({ opacity: 0, uniformScale: 0.8 })
      .to(0.1, { opacity: 255, uniformScale: 1.2 })
      .to(0.1, { angle: -15 })
      .to(0.2, { angle: 15 })
      .to(0.1, { angle: 0, uniformScale: 1 })
      .to(0.2, { opacity: 0 })
      .start();
  }
}
