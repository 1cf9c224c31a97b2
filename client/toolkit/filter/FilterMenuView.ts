import { PageID } from '../../core/PageID';
import type { BoxStyle } from '../../engine/box';
import { label } from '../../engine/label';
import { worldPos } from '../../engine/space';
import { BaseButton } from '../../framework/BaseButton';
import { chevron, sign } from '../../framework/look/signs';
import { vlt } from '../../framework/vlt';
import { ALL, type FilterOption, type FilterType, iconPathOf } from './options';

/**
 * A drop-down menu. What is picked is told by `FILTER_SELECT_CHANGED`; its owner hands it back with `updateView` and
 * filters with `isOptionValid`.
 */
export class FilterMenuView extends BaseButton {
  private readonly icon = sign('', 42);
  private readonly choice = label('', { size: 'note', lines: 2, flexGrow: 1 });
  private options: readonly FilterOption[] = [];
  private selectId = ALL;

  constructor(
    readonly type: FilterType | undefined,
    style: BoxStyle = {},
  ) {
    super({
      flexGrow: 1,
      flexShrink: 1,
      flexDirection: 'row',
      height: 76,
      paddingHorizontal: 10,
      gap: 6,
      back: 'ui/menu',
      ...style,
    });
    this.add(this.icon, this.choice, chevron(-90));
    this.addClickListener(this.open, this);
  }

  /** A choice that is not among the options gives way to the first of them. */
  init(options: readonly FilterOption[], selectId = ALL): this {
    const isOffered = options.some(({ id }) => id === selectId);
    return this.initCustomView(options, isOffered ? selectId : options[0]?.id);
  }
  /** A choice that is not among the options stays, and the menu shows none. */
  initCustomView(options: readonly FilterOption[], selectId = ALL): this {
    this.options = options;
    this.updateView(selectId);
    return this;
  }

  get SelectId() {
    return this.selectId;
  }

  updateView(selectId: string) {
    this.selectId = selectId;
    const chosen = this.options.find(({ id }) => id === selectId);
    this.choice.string = chosen?.name ?? '';
    this.icon.path = chosen ? iconPathOf(chosen) : '';
    this.icon.active = this.icon.path !== '';
  }

  /** Whether something with this value, or with one of these, is to be shown. */
  isOptionValid(value: string | readonly string[]): boolean {
    return this.selectId === '' || this.selectId === ALL || [value].flat().includes(this.selectId);
  }

  private open() {
    vlt.ui.open(PageID.FilterOptionView, {
      type: this.type,
      selectId: this.selectId,
      vms: this.options,
      worldPos: worldPos(this),
      width: this.boxWidth,
    });
  }
}
