/*
 * Lets the player pick one of his unused buildings for a plot and orders it to be built there.
 * onEnter sets the plot and the saved menu choices, then updateContent fills the card list; a tap
 * on a card runs through select, which brings preview, gains, name and buttons into line. A change
 * of menu or of the bonus marking goes back through updateContent and so drops the chosen card.
 * For players who have not reset a campaign yet, choices stays undefined, and much of the page
 * turns on that. onExit stores the choices once enough campaigns are cleared.
 */
import { BuildingController } from '../../buildings/BuildingController';
import { BuildingItemView, type BuildingItemViewModel, CARD } from '../../buildings/BuildingItemView';
import { buildingSortOptions, sortCards } from '../../buildings/cardOrder';
import type { BuildingModel } from '../../campaign/BuildingModel';
import type { CampaignCellModel } from '../../campaign/CampaignCellModel';
import { CampaignManager } from '../../campaign/CampaignManager';
import { CampaignMemberController } from '../../campaign/CampaignMemberController';
import { AppContext } from '../../core/AppContext';
import { EventName } from '../../core/EventName';
import { features } from '../../core/Features';
import { GameContext } from '../../core/GameContext';
import { PageID } from '../../core/PageID';
import { StorageItemKey } from '../../core/StorageItemKey';
import { type Box, column, row } from '../../engine/box';
import { label } from '../../engine/label';
import { worldPos } from '../../engine/space';
import { i18n } from '../../framework/LanguageData';
import { text } from '../../framework/LocalizedLabel';
import { mainButton, Token } from '../../framework/look/buttons';
import { section } from '../../framework/look/fields';
import { panel } from '../../framework/look/frames';
import { colours, GAP, MARGIN, PHONE, rankOf, rest } from '../../framework/look/shapes';
import { sign } from '../../framework/look/signs';
import { vlt } from '../../framework/vlt';
import { FilterMenuView } from '../../toolkit/filter/FilterMenuView';
import { buildingTypeOptions, type FilterSelection, FilterType, materialOptions } from '../../toolkit/filter/options';
import { ResPath } from '../../toolkit/ResPath';
import { SuperLayout } from '../../toolkit/SuperLayout';
import { explain, tip } from '../../toolkit/tip';
import { BuildPreview } from './BuildPreview';
import { Duration } from './Duration';
import { GainStrip } from './GainStrip';
import { MapPanelPage } from './MapPanelPage';
import * as bonuses from './plotBonuses';

/** Cards that gain from this are marked in the list. */
enum ConstructBuffState {
  NONE = 0,
  LAND_BUFF = 1,
  ENV_BUFF = 2,
}

type Filters = Partial<Record<string, string>>;

/** From so many cleared campaigns on the menus remember what was chosen. */
const KEEPS_FILTERS = 3;
const LEAVE = 96;
/** Beside the name of the card. */
const SIDE = 128;

class CardList extends SuperLayout<BuildingItemViewModel, BuildingItemView> {
  constructor(private readonly mark: (vm: BuildingItemViewModel) => void) {
    const style = { columns: 4, gap: 14, padding: 8, cellHeight: CARD.height, fade: colours.sunk, name: 'ScrollView' };
    super(() => new BuildingItemView(), style);
  }

  /** Bonuses are worked out for the cards in view alone. */
  protected override bindCell(cell: BuildingItemView, index: number) {
    // The marks go onto the view model first, so that they are there when super.bindCell fills the
    // cell. An index without a view model gets no marks.
    const vm = this.itemViewModels[index];
    if (vm) this.mark(vm);
    super.bindCell(cell, index);
  }
}

/** Chooses the building card for a plot. The map above shows it in its place. */
export class CampaignConstructView extends MapPanelPage {
  readonly pageId = PageID.CampaignConstructView;
  private cell?: CampaignCellModel;
  /**
   * One of the view models in the list, or undefined. Only select() writes it, so that the
   * selected flag of the card and the rest of the page change together.
   */
  private selected?: BuildingItemViewModel;
  private buffState = ConstructBuffState.NONE;
  /** Attribute ids of what the surroundings do to the plot. */
  private envAttributes: string[] = [];
  /**
   * Undefined for a player who has not reset a campaign yet: cards are then neither filtered nor
   * sorted by the menus, and select() adds no bonus signs. An empty object belongs to a veteran
   * with nothing stored.
   */
  private choices?: Filters;

  readonly preview = new BuildPreview();

  // Between the plot and the cards
  private readonly envBtn = new Token('', { name: 'envBtn' }).addClickListener(this.toggleEnvBonuses, this);
  private readonly landBtn = new Token('', { name: 'landBtn' }).addClickListener(this.toggleLandBonuses, this);
  private readonly infoBtn = new Token('lens', { name: 'infoBtn' }).addClickListener(this.openCard, this);
  private readonly cardName = label('', { look: 'title' });
  private readonly gains = row({ gap: 2, flexShrink: 0 });
  /**
   * The two side columns of 128 and the padding of 20 at each end take 296 of PHONE; the rest is
   * the most that a long name with its bonus signs may fill.
   */
  private readonly flag = row(
    { name: 'flag', height: 60, maxWidth: PHONE - 2 * (SIDE + 20), paddingHorizontal: 22, paddingBottom: 6, gap: 8 },
    this.cardName,
    this.gains,
  );

  private readonly yields = new GainStrip();
  private readonly list = new CardList((vm) => this.mark(vm));
  private readonly typeMenu = new FilterMenuView(FilterType.BuildingType, { name: 'TypeFilter' });
  private readonly materialMenu = new FilterMenuView(FilterType.Material);
  private readonly sortMenu = new FilterMenuView(FilterType.BuildingSort);
  private readonly menus = [this.typeMenu, this.materialMenu, this.sortMenu];
  private readonly filterBar = row({ name: 'FilterWidget', gap: 10, flexShrink: 0 }, this.menus);
  private readonly buildBtn = mainButton('CampaignConstructView.btn.build', 'green', {
    name: 'buildBtn',
    flexGrow: 0,
    flexShrink: 0,
    marginLeft: LEAVE + GAP,
  }).addClickListener(this.build, this);
  private readonly buildTime = new Duration();

  protected override readonly board = column(
    { name: 'root', width: '100%', height: '100%' },
    column(
      { name: 'content', ...rest },
      row(
        {
          ...rest,
          alignSelf: 'center',
          width: PHONE,
          alignItems: 'flex-end',
          justifyContent: 'space-between',
          paddingHorizontal: 20,
          paddingBottom: 10,
        },
        column({ gap: 8, width: SIDE, alignItems: 'flex-start' }, this.envBtn, this.landBtn),
        this.flag,
        column({ width: SIDE, alignItems: 'flex-end' }, this.infoBtn),
      ),
      panel(
        {},
        section({ ...rest, padding: 8, paddingBottom: 4 }, this.list),
        this.yields,
        this.filterBar,
        this.buildBtn,
        this.closeBtn,
      ),
    ),
  );

  protected override onLoad() {
    super.onLoad();
    // The preview is no part of the board; it goes among the page's own children, at index 1.
    this.addChildAt(this.preview, 1);
    this.buildBtn.add(this.buildTime);
    this.closeBtn.setStyle({ left: MARGIN + 8, bottom: 94 });
  }

  protected override addListeners() {
    vlt.event.on(EventName.FILTER_SELECT_CHANGED, this.onFilter, this);
  }

  override onEnter(cell: CampaignCellModel) {
    this.cell = cell;
    this.buffState = ConstructBuffState.NONE;
    this.preview.init(cell);
    this.focusPlace(cell.id);
    const isVeteran = GameContext.hasResetCampaignOnce();
    this.filterBar.active = isVeteran;
    this.infoBtn.active = isVeteran;
    this.infoBtn.string = i18n.t('CampaignConstructView.btn.detail');
    this.envAttributes = isVeteran ? CampaignManager.getInfluencedEnvAttributes(cell) : [];
    this.choices = isVeteran ? vlt.storage.getJson<Filters>(StorageItemKey.CONSTRUCT_FILTER_CACHE, {}) : undefined;
    // The menus must have their choices before updateContent runs, since isWanted and the sorting
    // ask the menus and not the stored choices.
    if (this.choices) this.initMenus(this.choices);
    this.showPlot(cell, isVeteran);
    this.updateContent();
    // Stored filters may fit none of the cards, say a type of which no unused building is left.
    // Then type and material are dropped and the list is filled again; a player without unused
    // buildings still ends with an empty list.
    if (this.choices && !this.hasBuildingToSelect) this.forgetFilters(this.choices);
  }

  override onExit(args?: unknown, done?: () => void) {
    // With 2 cleared campaigns the menus work but nothing is stored; from 3 on the choices go to
    // storage. Without choices an entry that is already there is left alone.
    const isKept = (GameContext.getMember()?.campaignClearTimes ?? 0) >= KEEPS_FILTERS;
    if (this.choices && isKept) vlt.storage.set(StorageItemKey.CONSTRUCT_FILTER_CACHE, this.choices);
    this.preview.show();
    super.onExit(args, done);
  }

  // What the guide asks
  get hasBuildingSelected() {
    return this.selected !== undefined;
  }
  get hasBuildingToSelect() {
    return this.offer.length > 0;
  }
  /** The cards of the list. */
  get offer() {
    return this.list.itemViewModels;
  }
  hasBuildingTypeSelected(type: string) {
    return this.typeMenu.SelectId === type;
  }
  /** The first card in sight of those that are wanted. */
  getFirstBuilding(isWanted: (building: BuildingModel) => boolean = () => true) {
    // World height of the lower edge, taken half a box below the centre, so that list and cells
    // can be compared.
    const footOf = (one: Box) => worldPos(one, { x: 0, y: -one.boxHeight / 2 }).y;
    const foot = footOf(this.list);
    // The cells are keyed by index, but the map need not hold them in that order, so they are
    // sorted before the first is taken.
    const cells = [...this.list.cells].sort(([a], [b]) => a - b).map(([, cell]) => cell);
    // A cell counts when its lower edge lies above that of the list. With the list ending at 100,
    // a card ending at 120 is found and one cut off at 90 is passed over.
    return cells.find((cell) => cell.vm && isWanted(cell.vm.building) && footOf(cell) > foot);
  }
  /** The same, brought into sight, unless the player is looking through the cards himself. */
  revealFirstBuilding(isWanted: (building: BuildingModel) => boolean) {
    const index = this.offer.findIndex(({ building }) => isWanted(building));
    // The scrolling below may itself leave an offset above 0, so a second call can return
    // undefined; updateContent goes back to the top and makes it possible again.
    if (index < 0 || this.list.offset > 0) return undefined;
    this.list.scrollToIndex(index);
    return this.getFirstBuilding(isWanted);
  }

  private initMenus(filters: Filters) {
    this.typeMenu.init(buildingTypeOptions(), filters[FilterType.BuildingType]);
    const materials = materialOptions(BuildingController.getOwnBuildingProductMaterials());
    this.materialMenu.init(materials, filters[FilterType.Material]);
    this.sortMenu.init(buildingSortOptions(), filters[FilterType.BuildingSort]);
  }

  /** What was chosen for another plot would leave this one without a card. */
  private forgetFilters({ [FilterType.BuildingSort]: order = '' }: Filters) {
    // The sort order stays, since it cannot empty the list. The menus still hold the old filters
    // and are set up anew before the list is filled.
    this.choices = { [FilterType.BuildingSort]: order };
    this.initMenus(this.choices);
    this.updateContent();
  }

  private onFilter(_name: string, { type, selectId }: FilterSelection) {
    if (!this.choices || !type) return;
    this.choices[type] = selectId;
    const menu = this.menus.find((one) => one.type === type);
    if (!menu) return;
    // The menu takes the new id before the cards are picked, as updateContent reads SelectId and
    // isOptionValid from it.
    menu.updateView(selectId);
    this.updateContent();
  }

  /** Another list: nothing is chosen from it yet. */
  private updateContent() {
    // Deselects first: the view models below are generated anew, and the old selection need not be
    // among them.
    this.select();
    const cards = Object.values(GameContext.getMember()?.building ?? {})
      .flatMap((record) => BuildingController.generateBuildingItemVM(record) ?? [])
      .filter(({ building }) => !building.inUse && this.isWanted(building));
    for (const vm of cards) vm.onClick = (one) => this.choose(one);
    void this.list.init(this.choices ? sortCards(cards, this.sortMenu.SelectId) : sortCards(cards, ''));
    this.list.scrollToTop();
  }

  private isWanted(building: BuildingItemViewModel['building']) {
    if (!this.choices) return true;
    const { typeMenu, materialMenu } = this;
    return typeMenu.isOptionValid(building.type ?? '') && materialMenu.isOptionValid(building.getProductMaterials());
  }

  private choose(vm: BuildingItemViewModel) {
    if (vm === this.selected) return;
    this.select(vm);
    // select() changes the flags on the view models alone, so the cells in use are told to follow:
    // the old card loses its highlight and the new one gets it.
    for (const cell of this.list.cells.values()) cell.refreshSelect();
    if (features.TutorialController.playingTutorial) features.TutorialController.checkTutorialRefresh();
  }

  /**
   * Without an argument it clears the choice and sets the page for having no building.
   */
  private select(vm?: BuildingItemViewModel) {
    if (this.selected) this.selected.selected = false;
    this.selected = vm;
    if (vm) vm.selected = true;
    const building = vm?.building;
    this.preview.show(building);
    this.yields.show(building, this.cell?.id);
    this.flag.active = building !== undefined;
    this.cardName.string = building?.name ?? '';
    this.flag.setBack(`ui/nameplate-${rankOf(building?.quality ?? '')}`);
    this.buildBtn.showStyle(building !== undefined);
    this.infoBtn.alpha = building ? 1 : 0.6;
    const seconds = building ? CampaignMemberController.getHouseBuildTime(building) : 0;
    // The time is shown if there is some and the player is a veteran or plays the focus edition. A
    // newcomer with 30 seconds outside that edition sees none.
    this.buildTime.active = seconds > 0 && (this.choices !== undefined || AppContext.IS_FOCUS_EDITION);
    this.buildTime.show(seconds);
    for (const icon of this.gains.children.slice()) icon.destroy();
    if (!building || !this.cell || !this.choices) return;
    const icons = bonuses.getBonusIcons(building, this.cell, this.envAttributes);
    const title = icons.length > 0 && text('CampaignConstructView.label.buff', { size: 'note', look: 'title' });
    this.gains.add(title, ...icons.map((icon) => sign(icon, 40)));
  }

  // What the place does for buildings
  private showPlot(cell: CampaignCellModel, isVeteran: boolean) {
    // The button shows the icon of the first buff alone; its explanation lists them all.
    const [buff] = bonuses.getLandBuffs(cell);
    this.landBtn.active = isVeteran && buff !== undefined;
    this.landBtn.sign.path = buff ? ResPath.AtlasHome + bonuses.landBuffIcon(buff) : '';
    this.envBtn.active = isVeteran && Boolean(GameContext.getCampaign()?.isEnvBuffEnable());
    const { length } = this.envAttributes;
    // Two attributes give the picture 01 and the text +2; none gives the picture 03 and no text.
    this.envBtn.sign.path = `${ResPath.AtlasHome}Icon_EnvironmentBuff_0${length ? 1 : 3}-2x`;
    this.envBtn.string = length ? `+${length}` : '';
    this.showBuffState();
  }

  private showBuffState() {
    const { LAND_BUFF, ENV_BUFF } = ConstructBuffState;
    this.landBtn.setBack('ui/token', this.buffState === LAND_BUFF ? colours.green : '#ffffff');
    this.envBtn.setBack('ui/token', this.buffState === ENV_BUFF ? colours.green : '#ffffff');
  }

  private toggleLandBonuses() {
    const buffs = this.cell ? bonuses.getLandBuffs(this.cell) : [];
    explain(this.landBtn, i18n.t('CampaignConstructView.tip.landBuff'), ...bonuses.describeLandBuffs(buffs));
    this.toggle(ConstructBuffState.LAND_BUFF);
  }
  private toggleEnvBonuses() {
    // Returns before toggle(), so without attributes the marking stays as it was.
    if (!this.cell || !this.envAttributes.length) return tip('CampaignConstructView.tip.noEnvBuff');
    const lines = CampaignManager.getEnvBuffDescList(CampaignManager.getInfluencedCellBuff(this.cell));
    explain(this.envBtn, i18n.t('EnvBuff.tip.title'), ...lines);
    this.toggle(ConstructBuffState.ENV_BUFF);
  }
  private toggle(state: ConstructBuffState) {
    // The same button again switches the marking off, the other one takes it over: from LAND_BUFF
    // the land button leads to NONE and the other to ENV_BUFF.
    this.buffState = this.buffState === state ? ConstructBuffState.NONE : state;
    this.showBuffState();
    // Marks are set while cells are bound, so the list has to be filled again for them to appear.
    // This also gives up the chosen card.
    this.updateContent();
  }

  private mark(vm: BuildingItemViewModel) {
    // The plain values come first and the new mark over them, so a card without a bonus is cleared
    // of an earlier light, icon and number.
    Object.assign(vm, { showLight: false, buffIcon: undefined, buffValue: undefined }, this.getMark(vm));
  }
  private getMark({ building }: BuildingItemViewModel): Partial<BuildingItemViewModel> {
    if (this.buffState === ConstructBuffState.LAND_BUFF) {
      const buff = this.cell && bonuses.findLandBuff(building, this.cell);
      return buff ? { showLight: true, buffIcon: bonuses.landBuffIcon(buff) } : {};
    }
    if (this.buffState === ConstructBuffState.NONE) return {};
    // What is left here is ENV_BUFF. A count of three puts +3 on the card, zero leaves it plain.
    const count = bonuses.countEnvBonuses(building, this.envAttributes);
    return count ? { showLight: true, buffIcon: 'Icon_EnvironmentBuff_01-2x', buffValue: `+${count}` } : {};
  }

  private openCard() {
    const building = this.selected?.building;
    if (!building) return tip('CampaignConstructView.tip.noSelect');
    vlt.ui.open(PageID.BuildingDetailPage, { building, banOperation: true });
  }

  private async build() {
    const id = this.selected?.building.id;
    if (!this.cell || !id) return tip('CampaignConstructView.tip.noSelect');
    // Taken before the wait, so that the event names the plot that was ordered for.
    const cellId = this.cell.id;
    const answer = await BuildingController.constructBuilding(cellId, id, false);
    // The page closes on a refusal too; only a success moves the map.
    this.closePage();
    if (answer.isSuccess) vlt.event.emit(EventName.CAMPAIGN_CELL_FOCUS, cellId); // the panel had pushed it far up
  }
}
