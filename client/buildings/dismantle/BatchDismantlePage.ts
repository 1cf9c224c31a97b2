import { EventName } from '../../core/EventName';
import { GameContext } from '../../core/GameContext';
import { PageID } from '../../core/PageID';
import { PageLayer } from '../../core/PageLayer';
import { StorageItemKey } from '../../core/StorageItemKey';
import { row } from '../../engine/box';
import { scene } from '../../engine/touch';
import { AlertPage } from '../../framework/AlertPage';
import { i18n } from '../../framework/LanguageData';
import { actions, button, wordsOf } from '../../framework/look/buttons';
import { empty, section } from '../../framework/look/fields';
import { popup } from '../../framework/look/frames';
import { colours, GAP, rest } from '../../framework/look/shapes';
import { vlt } from '../../framework/vlt';
import { FilterMenuView } from '../../toolkit/filter/FilterMenuView';
import { dismantleQualityOptions, type FilterSelection, FilterType } from '../../toolkit/filter/options';
import { CurrencyButton } from '../../toolkit/items/CurrencyButton';
import { SuperLayout } from '../../toolkit/SuperLayout';
import { BuildingController } from '../BuildingController';
import { BuildingItemView, type BuildingItemViewModel } from '../BuildingItemView';
import { sortDismantleItem } from '../cardOrder';
import { DismantleResultView } from './DismantleResultView';
import { askToDismantle, askToDismantleForGems } from './dismantleCards';
import { DismantleResultModel, decreaseDismantleResult, increaseDismantleResult } from './preview';

/** Green: better cards are not put in danger by a careless tap. */
const USUAL_LIMIT = '2';

/** Turns many cards into goods at once. */
export class BatchDismantlePage extends AlertPage {
  readonly pageId = PageID.BatchDismantlePage;
  /** In the order in which they were chosen. */
  private selected: BuildingItemViewModel[] = [];
  private result = new DismantleResultModel();

  private readonly qualityMenu = new FilterMenuView(FilterType.DismantleQuality);
  private readonly allBtn = button('', 'sand', { height: 76, ...rest }).addClickListener(this.switchAll, this);
  private readonly list = new SuperLayout<BuildingItemViewModel, BuildingItemView>(() => new BuildingItemView(), {
    columns: 4,
    gap: 14,
    cellHeight: 172,
    padding: 10,
    fade: colours.sunk,
  });
  private readonly nothing = empty('cards', 'BatchDismantlePage.tip.empty');
  private readonly resultView = new DismantleResultView();
  private readonly done = () => this.closePage();
  private readonly dismantleBtn = button('BatchDismantlePage.btn.batchDismantle', 'red', {
    flexGrow: 1,
  }).addClickListener(() => this.selected.length > 0 && askToDismantle(this.cardIds, this.done));
  private readonly advancedBtn = new CurrencyButton('BatchDismantlePage.btn.advancedDismantle', 'blue', {
    flexGrow: 1,
  }).addClickListener(() => askToDismantleForGems(this.cardIds, this.advancedBtn, this.done));
  protected override readonly board = popup(
    { title: 'BatchDismantlePage.title', height: 1130 },
    wordsOf('BatchDismantlePage.desc', { size: 'note', lines: 3, align: 'center' }),
    section({ ...rest, padding: 12, paddingBottom: 4 }, this.list, this.nothing),
    row({ gap: GAP }, this.qualityMenu, this.allBtn),
    this.resultView,
    actions(this.closeBtn, this.dismantleBtn, this.advancedBtn),
  );

  protected override addListeners() {
    vlt.event.on(EventName.FILTER_SELECT_CHANGED, this.onFilter, this);
  }

  override onEnter() {
    const limit = vlt.storage.get(StorageItemKey.DISMANTLE_FILTER_CACHE) ?? USUAL_LIMIT;
    this.qualityMenu.initCustomView(dismantleQualityOptions(), limit);
    this.rebuild();
  }

  private get cardIds() {
    return this.selected.flatMap(({ building }) => building.id ?? []);
  }
  private get free() {
    return this.list.itemViewModels.filter((vm) => !vm.showMask);
  }

  private onFilter(_name: string, { type, selectId }: FilterSelection) {
    if (type !== FilterType.DismantleQuality) return;
    this.qualityMenu.updateView(selectId);
    vlt.storage.set(StorageItemKey.DISMANTLE_FILTER_CACHE, selectId);
    this.rebuild();
  }

  private rebuild() {
    const cards = Object.values(GameContext.getMember()?.building ?? {})
      .flatMap((record) => BuildingController.generateBuildingItemVM(record) ?? [])
      .filter(({ building }) => Number(building.quality) <= Number(this.qualityMenu.SelectId))
      .map((vm) => {
        const { locked, inUse } = vm.building;
        const onClick = () => this.choose(vm);
        return Object.assign(vm, { locked, showMask: locked || inUse, onClick, onPress: openCard });
      })
      .sort(sortDismantleItem);
    void this.list.init(cards);
    this.list.scrollToTop();
    this.list.active = cards.length > 0;
    this.nothing.active = cards.length === 0;
    this.clear();
  }

  private clear() {
    this.selected = [];
    this.result = new DismantleResultModel();
    this.showChoice();
  }

  private choose(vm: BuildingItemViewModel) {
    if (vm.building.inUse) return GameContext.showTips(i18n.t('Dismantle.tip.built'));
    if (vm.locked) return GameContext.showTips(i18n.t('Dismantle.tip.locked'));
    const isChosen = this.selected.includes(vm);
    if (isChosen) {
      this.selected = this.selected.filter((one) => one !== vm);
      decreaseDismantleResult(this.result, vm.building);
    } else this.select(vm);
    this.showChoice();
  }
  private select(vm: BuildingItemViewModel) {
    this.selected.push(vm);
    increaseDismantleResult(this.result, vm.building);
  }

  private get canSelectMore() {
    return this.selected.length < this.free.length;
  }
  private switchAll() {
    scene.turn(); // the button says the opposite now
    if (!this.canSelectMore) return this.clear();
    for (const vm of this.free) if (!this.selected.includes(vm)) this.select(vm);
    this.showChoice();
  }

  private showChoice() {
    const chosen = new Set(this.selected);
    for (const vm of this.list.itemViewModels) vm.selected = chosen.has(vm);
    for (const cell of this.list.cells.values()) cell.refreshSelect();
    this.allBtn.string = i18n.t(`BatchDismantlePage.btn.${this.canSelectMore ? 'allSelect' : 'allClear'}`);
    this.resultView.updateContent(this.result);
    this.dismantleBtn.showStyle(chosen.size > 0);
    this.advancedBtn.active = this.result.advanced;
    this.advancedBtn.init([this.result.price]);
  }
}

const openCard = ({ building }: BuildingItemViewModel) =>
  vlt.ui.open(PageID.BuildingDetailPage, { building, banOperation: true }, PageLayer.ALERT);
