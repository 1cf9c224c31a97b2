import { PageID } from '../../core/PageID';
import { AlertPage } from '../../framework/AlertPage';
import { actions, mainButton } from '../../framework/look/buttons';
import { section } from '../../framework/look/fields';
import { popup } from '../../framework/look/frames';
import { SelectList } from './SelectList';
import { DisplaySettingConst, type DisplaySettingType } from './SettingDefines';

export interface SettingOptionSelectViewModel {
  type: DisplaySettingType;
  title: string;
  /** The chosen one of the list. */
  option: number;
  optionList: readonly number[];
  onSave?(option: number): void;
}

/** Chooses one option of a display setting. */
export class SettingOptionSelectView extends AlertPage {
  readonly pageId = PageID.SettingOptionSelectView;
  private vm?: SettingOptionSelectViewModel;
  private readonly options = new SelectList<number>();
  protected override readonly board = popup(
    { title: '' },
    section({}, this.options),
    actions(this.closeBtn, mainButton('Btn.save', 'green', { name: 'saveBtn' }).addClickListener(this.save, this)),
  );

  override onEnter(model: SettingOptionSelectViewModel) {
    const vm = { ...model };
    this.vm = vm;
    if (this.board.ribbon) this.board.ribbon.string = vm.title;
    const nameOf = (option: number) => DisplaySettingConst.getAttributeDisplay(vm.type, option);
    this.options.show(vm.optionList, vm.option, nameOf, (option) => {
      vm.option = option;
      this.options.select(option);
    });
  }

  private save() {
    this.vm?.onSave?.(this.vm.option);
    this.closePage();
  }
}
