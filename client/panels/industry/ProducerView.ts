/*
 * Draws one maker as a row of building card, name, state and switch. The row changes no state of
 * its own: a tap goes to the model's `onToggleClick`, and the owner redraws the row afterwards.
 */
import { BuildingItemView, type BuildingItemViewModel } from '../../buildings/BuildingItemView';
import { column } from '../../engine/box';
import { label } from '../../engine/label';
import { i18n } from '../../framework/LanguageData';
import { ListViewItemView } from '../../framework/ListViewCtrl';
import { Toggle } from '../../framework/look/buttons';
import { GAP, rest } from '../../framework/look/shapes';

export interface Producer {
  cellId: string;
  buildingVM: BuildingItemViewModel;
  paused: boolean;
  onToggleClick(vm: Producer): void;
}

/** A building that makes something, with the switch that stops it. */
export class IndustrialBuildingItemView extends ListViewItemView<Producer> {
  private readonly card = new BuildingItemView(84);
  private readonly title = label('', { lines: 2 });
  private readonly state = label('', { size: 'note' });
  readonly toggle = new Toggle();

  constructor() {
    super({
      flexDirection: 'row',
      alignItems: 'center',
      padding: 10,
      paddingRight: GAP,
      gap: GAP,
      back: 'ui/inset-raised',
    });
    this.add(this.card, column({ ...rest, gap: 2 }, this.title, this.state), this.toggle);
    // The model is read at the tap, so a row that has been given another one reports the right
    // building.
    this.toggle.addClickListener(() => this.vm?.onToggleClick(this.vm));
  }

  protected override showItem({ buildingVM, paused }: Producer) {
    const { name, level } = buildingVM.building;
    // Writes into the given card model and keeps its other fields, such as the handler for a
    // press.
    this.card.initItemView(Object.assign(buildingVM, { showMask: paused, disableLevel: true }));
    this.title.string = name;
    this.state.string = paused ? i18n.t('Material.desc.producingPause') : `LV ${level}`;
    // Reversed on purpose: the switch is on while the building runs.
    this.toggle.checked = !paused;
  }
}
