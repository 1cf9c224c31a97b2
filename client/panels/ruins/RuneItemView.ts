import { BaseButton } from '../../framework/BaseButton';
import { i18n } from '../../framework/LanguageData';
import { ListViewItemView } from '../../framework/ListViewCtrl';
import { middle } from '../../framework/look/shapes';
import { chosenMark, Plate, sign } from '../../framework/look/signs';

/** A rune in its place, or a free place. */
export interface RuneItemViewModel {
  runeId?: string;
  level?: number;
  icon?: string;
  /** It rises no further. */
  max?: boolean;
  selected?: boolean;
  empty?: boolean;
  onClick?(runeId: string, view: RuneItemView): void;
}

const SIZE = 92;

/** Five stand in a row, however many there are. */
export const runeRows = { flexDirection: 'row', flexWrap: 'wrap' } as const;

export class RuneItemView extends ListViewItemView<RuneItemViewModel> {
  private readonly stone = sign('', 80);
  private readonly level = new Plate('', { left: -4, top: -6 });
  private readonly light = chosenMark();
  private readonly btn = new BaseButton(
    { width: SIZE, height: SIZE, back: 'ui/flat-22', backTint: '#5A3B47', backOpacity: 0.12 },
    ...[this.stone, this.light, this.level],
  );

  constructor() {
    super({ width: '20%', height: SIZE + 8, flexShrink: 0, ...middle });
    this.add(this.btn);
    this.btn.addClickListener(() => this.vm?.onClick?.(this.vm.runeId ?? '', this));
  }

  protected override showItem({ level = 0, icon = '', max, selected, empty, onClick }: RuneItemViewModel) {
    this.light.active = selected === true;
    this.btn.interactable = onClick !== undefined;
    this.stone.path = icon;
    this.level.active = !empty;
    this.level.string = max ? i18n.t('CampaignRune.label.max') : level;
  }
}
