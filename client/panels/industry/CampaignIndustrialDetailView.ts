/*
 * Shows one `IndustrialItem` and lets its makers be paused or resumed. Entering turns the item
 * into models for two lists, the buildings that make it and the recipes that use it, and `showTab`
 * decides which is seen. A switch awaits its request to `CampaignCampController`; `refresh` then
 * has the item recalculated and redraws the makers, the count and the pace from it. The page holds
 * the very object it was opened with, so that object has to be updated in place. Other pages hear
 * of changes on leaving, not at each switch.
 */
import type { IConsumable } from '../../../rules/campaign';
import { ItemType, MaterialType, material } from '../../../rules/items';
import { sortBaseBuilding } from '../../buildings/cardOrder';
import type { BuildingDetailPageModel } from '../../buildings/detail/BuildingDetailPage';
import { AttributeController } from '../../campaign/AttributeController';
import { CampaignCampController } from '../../campaign/CampaignCampController';
import type { IndustrialItem } from '../../campaign/industrial';
import { ConfigName } from '../../core/ConfigName';
import { EventName } from '../../core/EventName';
import { GameContext } from '../../core/GameContext';
import { PageID } from '../../core/PageID';
import { PageLayer } from '../../core/PageLayer';
import { column, row } from '../../engine/box';
import { label } from '../../engine/label';
import { richText } from '../../engine/richText';
import { AlertPage } from '../../framework/AlertPage';
import { i18n } from '../../framework/LanguageData';
import { actions, leave, mainButton } from '../../framework/look/buttons';
import { empty, section } from '../../framework/look/fields';
import { popup } from '../../framework/look/frames';
import { colours, middle, rankOf, rest } from '../../framework/look/shapes';
import { sign } from '../../framework/look/signs';
import { vlt } from '../../framework/vlt';
import { GameUtil } from '../../toolkit/GameUtil';
import { CommonItemView, type CommonItemViewModel, qualityOf } from '../../toolkit/items/CommonItemView';
import { MaterialController } from '../../toolkit/MaterialController';
import { SuperLayout } from '../../toolkit/SuperLayout';
import { TabView } from '../../toolkit/TabView';
import { Ingredients } from './Ingredients';
import { IndustrialBuildingItemView, type Producer } from './ProducerView';
import { IndustrialFormulaItemView, type ProductRecipe } from './ProductRecipeView';

/**
 * Must match the position of the first text given to `tabs.init`, as `showTab` compares the index
 * with it.
 */
const TAB_INDEX_SELF = 0;
const LIST = { gap: 12, padding: 4, fade: colours.sunk };

/** One kind of goods: its recipe, how fast it comes, a switch for every building that makes it, and its uses. */
export class CampaignIndustrialDetailView extends AlertPage {
  readonly pageId = PageID.CampaignIndustrialDetailView;
  protected override readonly closeBtn = leave('back', { name: 'closeBtn' });
  private item?: IndustrialItem;
  /**
   * Set by `refresh` and cleared on leaving; it decides whether `onExit` has any news to send.
   */
  private stateUpdated = false;

  private readonly inputs = new Ingredients<CommonItemViewModel>(() => new CommonItemView(104));
  private readonly arrow = sign('arrow', 76);
  private readonly product = new CommonItemView(132);
  private readonly pace = richText('', { size: 'note', align: 'center' });
  private readonly tabs = new TabView().addClickListener((index) => this.showTab(index));
  private readonly count = label('', { size: 'note' });
  readonly producers = new SuperLayout<Producer, IndustrialBuildingItemView>(() => new IndustrialBuildingItemView(), {
    ...LIST,
    cellHeight: 126,
  });
  private readonly recipes = new SuperLayout<ProductRecipe, IndustrialFormulaItemView>(
    () => new IndustrialFormulaItemView(),
    { ...LIST, cellHeight: 120 },
  );
  private readonly unused = empty('house', 'IndustrialDetailView.desc.notConsumed');
  /**
   * Starts without a text, because `showCount` sets both wording and colour from the state of the
   * makers.
   */
  readonly allBtn = mainButton('').addClickListener(this.switchAll, this);
  protected override readonly board = popup(
    { title: '', height: 1000 },
    column(
      { flexShrink: 0, padding: 16, gap: 8, alignItems: 'center', back: 'ui/flat-22', backTint: '#F9DFA6' },
      row({ gap: 14, ...middle }, this.inputs, this.arrow, this.product),
      this.pace,
    ),
    this.tabs,
    section({ ...rest, gap: 8, paddingBottom: 4 }, this.count, this.producers, this.recipes, this.unused),
    actions(this.closeBtn, this.allBtn),
  );

  /**
   * Both lists get their models before a tab is shown: `showTab` asks for the number of recipes,
   * and `showCount` reads the producers' models. Shown the other way round, the page would count
   * what the previous item left behind or nothing at all.
   */
  override onEnter(item: IndustrialItem) {
    this.item = item;
    const { materialId } = item;
    if (this.board.ribbon) {
      this.board.ribbon.string = MaterialController.getMaterialName(nameOf(materialId));
      this.board.ribbon.rank = rankOf(qualityOf(ItemType.Material, materialId));
    }
    this.showRecipe(item);
    this.showPace();
    void this.producers.init(this.getProducers(item));
    void this.recipes.init(this.getRecipes(item));
    this.producers.scrollToTop();
    this.recipes.scrollToTop();
    // Raw goods get the two tabs. Anything else has no tab bar to choose from, so its makers are
    // shown directly.
    this.tabs.active = item.type === MaterialType.Raw;
    if (this.tabs.active)
      this.tabs.init([{ text: 'IndustrialDetailView.tab.self' }, { text: 'IndustrialDetailView.tab.downstream' }]);
    else this.showTab(TAB_INDEX_SELF);
  }

  /**
   * Sends the event at most once for a visit, however many switches were used. Clearing the flag
   * makes a second exit silent, and `done` runs after the listeners have been called.
   */
  override onExit(_args?: unknown, done?: () => void) {
    if (this.stateUpdated) vlt.event.emit(EventName.CAMPAIGN_INDUSTRIAL_UPDATE);
    this.stateUpdated = false;
    done?.();
  }

  /** A product tells what one go yields, raw goods how much there is. */
  private showRecipe({ materialId: id, rawMaterial, value, count }: IndustrialItem) {
    // Goods without a recipe pass an empty list, which also clears the inputs of an item shown
    // before.
    this.inputs.show((rawMaterial ?? []).map((input) => ({ ...input, ...flagOf(input) })));
    this.inputs.active = rawMaterial !== undefined;
    this.arrow.active = rawMaterial !== undefined;
    // With a recipe the number is the yield of one go (`value`), without one it is the stock
    // (`count`).
    const product = material(id, rawMaterial ? value : count);
    this.product.initItemView({ ...product, ...flagOf(product) });
  }

  private showPace() {
    const earnRate = this.item?.earnRate ?? 0;
    // Kept as a function so that the division waits until the rate is known to be above 0. A rate
    // of 0.4 gives 1 / 0.4 = 2.5, rounded up to 3; a rate of 0 would give Infinity.
    const interval = () => AttributeController.formatInterval(Math.ceil(1 / earnRate));
    this.pace.string =
      earnRate > 0
        ? GameUtil.stringFormat(i18n.t('Material.desc.avgProducingEfficiency'), interval())
        : i18n.t('Material.desc.producingPause');
  }

  /**
   * Shows one of three contents: the makers with their count and common button, the recipes, or
   * the note that nothing uses these goods. The last two exclude each other by the number of
   * recipes.
   */
  private showTab(index: number) {
    const isSelf = index === TAB_INDEX_SELF;
    this.producers.active = isSelf;
    this.count.active = isSelf;
    this.allBtn.active = isSelf;
    this.recipes.active = !isSelf && this.recipes.length > 0;
    this.unused.active = !isSelf && this.recipes.length === 0;
    if (isSelf) this.showCount();
  }

  /**
   * `buildingState` maps a cell to whether its building is paused. Each entry becomes a model for
   * one row, ordered by the shared card order and not by cell.
   */
  private getProducers({ buildingState }: IndustrialItem): Producer[] {
    const campaign = GameContext.getCampaign();
    return Object.entries(buildingState)
      .flatMap(([cellId, paused]) => {
        const building = campaign?.getCellBuilding(cellId);
        // A cell whose building is gone or not valid is dropped, so it counts neither as running
        // nor in the total.
        if (!building?.isValid) return [];
        const onPress = () => openCard(building);
        // The row hands over its model at the tap, so `switchOne` sees the `paused` that `refresh`
        // wrote last.
        const onToggleClick = (vm: Producer) => void this.switchOne(vm);
        return [{ cellId, paused, buildingVM: { building, onPress }, onToggleClick }];
      })
      .sort((a, b) => sortBaseBuilding(a.buildingVM.building, b.buildingVM.building));
  }

  private getRecipes({ downstream = [] }: IndustrialItem): ProductRecipe[] {
    return downstream
      .flatMap((one) => {
        // The order comes from the material's config row; a product without such a row is left
        // out.
        const row = vlt.config.get(ConfigName.Material, one.productId);
        return row ? [{ ...one, priority: row.Priority, onDetailClick: openProduct }] : [];
      })
      .sort((a, b) => a.priority - b.priority);
  }

  /**
   * Works from the models of the rows, so `refresh` has to renew their `paused` before calling it.
   */
  private showCount() {
    const makers = this.producers.itemViewModels;
    const running = makers.filter(({ paused }) => !paused).length;
    this.count.string = `${i18n.t('IndustrialDetailView.label.buildings')} [${running}/${makers.length}]`;
    // With 2 of 3 running the button is green and offers to open all; with 3 of 3 it is blue and
    // offers to close all. Without any maker 0 >= 0 holds, so it offers to close.
    const areAllRunning = running >= makers.length;
    this.allBtn.string = i18n.t(`IndustrialDetailView.btn.${areAllRunning ? 'closeAll' : 'openAll'}`);
    this.allBtn.setKind(areAllRunning ? 'blue' : 'green');
  }

  /**
   * Asks for the opposite of the row's present state. If the request throws, `refresh` is not
   * reached and the row keeps its model as it was.
   */
  private async switchOne({ cellId, paused }: Producer) {
    const { materialId = '' } = this.item ?? {};
    if (paused) await CampaignCampController.resumeMaterialOutput(materialId, cellId);
    else await CampaignCampController.pauseMaterialOutput(materialId, cellId);
    this.refresh();
  }
  /**
   * Leaves out the cell, which makes the request cover all makers of the goods. One paused
   * building is enough to resume them all; pausing all needs every one to be running.
   */
  private async switchAll() {
    const { materialId = '', hasPause } = this.item ?? {};
    if (hasPause) await CampaignCampController.resumeMaterialOutput(materialId);
    else await CampaignCampController.pauseMaterialOutput(materialId);
    this.refresh();
  }

  /** Whatever the server has answered: the models tell what is true. */
  private refresh() {
    const { item } = this;
    if (!item) return;
    this.stateUpdated = true;
    // Has to come before the rest, since the loop, the count and the pace all read what it renews.
    CampaignCampController.refreshCampaignIndustrial(item.materialId);
    // Changes the existing models and does not build new ones, so `refreshCells` is enough to
    // redraw the rows. A cell that the item no longer names counts as running.
    for (const maker of this.producers.itemViewModels) maker.paused = item.buildingState[maker.cellId] ?? false;
    this.producers.refreshCells();
    this.showCount();
    this.showPace();
  }
}

const nameOf = (id: string) => vlt.config.get(ConfigName.Material, id)?.Name ?? '';
const flagOf = ({ id }: Pick<IConsumable, 'id'>) => MaterialController.getMaterialFlag(id);

function openCard(building: BuildingDetailPageModel['building']) {
  vlt.ui.open(PageID.BuildingDetailPage, { building, banOperation: true }, PageLayer.ALERT);
}

/** The same page again, for something that is made of this. */
function openProduct(productId: string) {
  // Looks in the map that `CampaignIndustrialView` fills on entering and drops on leaving. Without
  // the map or the product the tap does nothing.
  const product = CampaignCampController.campaignIndustrial?.[productId];
  if (product) vlt.ui.open(PageID.CampaignIndustrialDetailView, product);
}
