import { EventName } from '../../core/EventName';
import { GameContext } from '../../core/GameContext';
import { PageID } from '../../core/PageID';
import { box, row } from '../../engine/box';
import { label } from '../../engine/label';
import { BaseButton } from '../../framework/BaseButton';
import { BaseView } from '../../framework/BaseView';
import { i18n } from '../../framework/LanguageData';
import { button } from '../../framework/look/buttons';
import { section } from '../../framework/look/fields';
import { colours, GAP, middle, rest } from '../../framework/look/shapes';
import { sign } from '../../framework/look/signs';
import { vlt } from '../../framework/vlt';
import { FilterMenuView } from '../../toolkit/filter/FilterMenuView';
import {
  buildingTypeOptions,
  type FilterSelection,
  FilterType,
  materialOptions,
  qualityOptions,
} from '../../toolkit/filter/options';
import { SuperLayout } from '../../toolkit/SuperLayout';
import { BuildingController } from '../BuildingController';
import { BuildingItemView, type BuildingItemViewModel, CARD } from '../BuildingItemView';
import { sortBuildingItem } from '../cardOrder';

/** How many cards there are, and room for how many. */
class BagCapacity extends BaseButton {
  private readonly figure = label('', { look: 'title', align: 'center', flexGrow: 1 });

  constructor() {
    const plus = box({ width: 42, height: 42, back: 'ui/round-green', ...middle }, sign('ui/plus', 26));
    super({
      name: 'capacity',
      ...rest,
      maxWidth: 480,
      flexDirection: 'row',
      height: 56,
      paddingLeft: 6,
      paddingRight: 7,
      back: 'ui/pill',
    });
    this.add(sign('cards', 50), this.figure, plus);
    this.addClickListener(() => {
      if (BuildingController.canEnlargeBag()) vlt.ui.open(PageID.BuildingCapacityView);
      else GameContext.showTips(i18n.t('Building.tip.bagUpgradeMax'));
    });
  }

  refresh() {
    const member = GameContext.getMember();
    this.figure.string = `${member?.getBuildingCount() ?? 0}/${member?.buildingBagLimit ?? 0}`;
  }
}

/** All cards of the player. */
export class BagBuildingView extends BaseView {
  /** These two stand on the shelf of the page. */
  readonly capacity = new BagCapacity();
  readonly dismantleBtn = button('BagPage.btn.batchDismantle', 'blue').addClickListener(() =>
    vlt.ui.open(PageID.BatchDismantlePage),
  );
  private readonly typeMenu = new FilterMenuView(FilterType.BuildingType);
  private readonly qualityMenu = new FilterMenuView(FilterType.Quality);
  private readonly materialMenu = new FilterMenuView(FilterType.Material);
  private readonly menus = [this.typeMenu, this.qualityMenu, this.materialMenu];
  private readonly list = new SuperLayout<BuildingItemViewModel, BuildingItemView>(() => new BuildingItemView(), {
    cellHeight: CARD.height,
    columns: 4,
    widest: 165,
    gap: 14,
    padding: 4,
    fade: colours.sunk,
  });

  constructor() {
    super({ ...rest, gap: GAP });
    this.add(
      section({ ...rest, padding: 12, paddingBottom: 4 }, this.list),
      row({ gap: 10, maxWidth: 920 }, this.menus),
    );
  }

  protected override addListeners() {
    const { event } = vlt;
    event.on(EventName.FILTER_SELECT_CHANGED, this.onFilter, this);
    event.on(EventName.BAG_BUILDING_UPDATE, this.refreshCards, this);
    event.on(EventName.BAG_BUILDING_CHANGED, this.rebuild, this);
    event.on(EventName.BAG_BUILDING_DISMANTLED, this.rebuild, this);
    event.on(EventName.ResDateRefreshBuildingBagLimit, () => this.capacity.refresh(), this);
  }

  updateContent() {
    this.typeMenu.init(buildingTypeOptions());
    this.qualityMenu.init(qualityOptions());
    this.materialMenu.init(materialOptions(BuildingController.getOwnBuildingProductMaterials()));
    this.dismantleBtn.active = GameContext.isFunctionOpen_Dismantle();
    this.rebuild();
  }

  private onFilter(_name: string, { type, selectId }: FilterSelection) {
    const menu = this.menus.find((one) => one.type === type);
    if (!menu) return;
    menu.updateView(selectId);
    this.rebuild();
  }

  private rebuild() {
    this.capacity.refresh();
    const cards = Object.values(GameContext.getMember()?.building ?? {})
      .flatMap((record) => BuildingController.generateBuildingItemVM(record) ?? [])
      .filter((vm) => this.isWanted(vm))
      .map((vm) => Object.assign(showState(vm), { onClick: (one: BuildingItemViewModel) => this.openCard(one) }))
      .sort(sortBuildingItem);
    void this.list.init(cards);
    this.list.scrollToTop();
  }

  private isWanted({ building }: BuildingItemViewModel) {
    return (
      this.typeMenu.isOptionValid(building.type ?? '') &&
      this.qualityMenu.isOptionValid(building.quality ?? '') &&
      this.materialMenu.isOptionValid(building.getProductMaterials())
    );
  }

  /** The cards have changed, their order stays. */
  private refreshCards() {
    const owned = GameContext.getMember()?.building ?? {};
    const isGone = ({ building: { id = '' } }: BuildingItemViewModel) => !owned[id]; // used up on another device
    if (this.list.itemViewModels.some(isGone)) return this.rebuild();
    for (const vm of this.list.itemViewModels) {
      BuildingController.refreshBuildingModel(vm.building);
      showState(vm);
    }
    this.list.refreshCells();
  }

  private openCard(vm: BuildingItemViewModel) {
    this.openAt(this.list.itemViewModels.indexOf(vm));
  }
  private openAt(index: number) {
    const { list } = this;
    const cards = list.itemViewModels;
    const building = cards[Math.max(0, Math.min(cards.length - 1, index))]?.building;
    if (!building) return;
    vlt.ui.open(PageID.BuildingDetailPage, {
      building,
      fromBag: true,
      /** Stars give it another place while the page is open. */
      get pageIndex() {
        return list.itemViewModels.findIndex((vm) => vm.building.id === building.id);
      },
      get pageCount() {
        return list.itemViewModels.length;
      },
      onSwitch: (next: number) => this.openAt(next),
    });
  }
}

function showState(vm: BuildingItemViewModel) {
  vm.isBuilt = vm.building.inUse;
  vm.locked = vm.building.locked;
  return vm;
}
