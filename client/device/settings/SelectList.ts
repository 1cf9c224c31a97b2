import { label } from '../../engine/label';
import { BaseButton } from '../../framework/BaseButton';
import { ListViewCtrl, ListViewItemView } from '../../framework/ListViewCtrl';
import { rest } from '../../framework/look/shapes';
import { chosenMark } from '../../framework/look/signs';

interface SelectItem<Id> {
  id: Id;
  name: string;
  selected: boolean;
  onClick(id: Id): void;
}

/** One of several choices, by its name. */
class SelectItemView<Id> extends ListViewItemView<SelectItem<Id>> {
  private readonly mark = chosenMark();
  private readonly words = label('', { ...rest, lines: 2 });

  constructor(width?: number) {
    super({ width });
    const btn = new BaseButton(
      { flexDirection: 'row', height: 96, paddingHorizontal: 24, gap: 12, back: 'ui/inset-raised' },
      this.words,
    );
    this.add(
      btn.addClickListener(() => this.vm?.onClick(this.vm.id)),
      this.mark,
    );
  }

  protected override showItem({ name, selected }: SelectItem<Id>) {
    this.words.string = name;
    this.mark.active = selected;
  }
}

/** Choices of which one holds. */
export class SelectList<Id> extends ListViewCtrl<SelectItem<Id>> {
  constructor(columns = 1) {
    super(() => new SelectItemView(columns > 1 ? 287 : undefined), {
      gap: 14,
      ...(columns > 1 && { flexDirection: 'row', flexWrap: 'wrap' }),
    });
  }

  show(ids: readonly Id[], selected: Id | undefined, nameOf: (id: Id) => string, onClick: (id: Id) => void) {
    this.init(ids.map((id) => ({ id, name: nameOf(id), selected: id === selected, onClick })));
  }

  /** Moves the mark. */
  select(id: Id) {
    for (const view of this.itemViews) if (view.vm) view.initItemView({ ...view.vm, selected: view.vm.id === id });
  }
}
