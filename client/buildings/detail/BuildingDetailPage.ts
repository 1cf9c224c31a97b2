import { CampaignResource, development } from '../../../rules/items';
import { MilestoneAttribute } from '../../../rules/milestone';
import type { BuildingModel } from '../../campaign/BuildingModel';
import { MilestoneController } from '../../campaign/milestones/MilestoneController';
import { EventName } from '../../core/EventName';
import { features } from '../../core/Features';
import { GameContext } from '../../core/GameContext';
import { PageID } from '../../core/PageID';
import { StorageItemKey } from '../../core/StorageItemKey';
import { row } from '../../engine/box';
import { scene } from '../../engine/touch';
import { AlertPage } from '../../framework/AlertPage';
import { i18n } from '../../framework/LanguageData';
import { actions, button, leave, mainButton, wordsOf } from '../../framework/look/buttons';
import { popup } from '../../framework/look/frames';
import { middle, rankOf } from '../../framework/look/shapes';
import { alertDot } from '../../framework/look/signs';
import { vlt } from '../../framework/vlt';
import { CurrencyController } from '../../toolkit/CurrencyController';
import { priceButton } from '../../toolkit/items/CurrencyButton';
import { BuildingController, BuildingUpgradeOption } from '../BuildingController';
import { BuildingEvolutionView } from './BuildingEvolutionView';
import { BuildingFeatureView } from './BuildingFeatureView';
import { BuildingPropertyView } from './BuildingPropertyView';

export interface BuildingDetailPageModel {
  /** One without an id is nobody's card: it is only shown. */
  building: BuildingModel;
  /** Of the map cell that the page was opened for. */
  cellId?: string;
  fromBag?: boolean;
  /** Catalogue: no effect is locked. */
  preview?: boolean;
  /** Only to look at. */
  banOperation?: boolean;
  /** It stands on nobody's land. */
  belongSystem?: boolean;
  /** The card's place in the list that it was opened from, whose owner shows its neighbours. */
  pageIndex?: number;
  pageCount?: number;
  onSwitch?(index: number): void;
}

/** Milliseconds after which a tap no longer belongs to a quick series. */
const PAUSE = 500;

enum State {
  PROPERTY = 0,
  FEATURE = 1,
  EVOLUTION = 2,
}

/** All these levels, or as many as the player can pay one after the other; one at least, to name its price. */
function getAffordable(building: BuildingModel, levels: number) {
  const price = BuildingController.getUpgradePrice(building.configId, building.level, levels);
  if (CurrencyController.affordCampaignRes(CampaignResource.Development, price)) return levels;
  return Math.max(1, BuildingController.getAvailableUpgradeLevel(building, levels));
}

const tip = (key: string) => GameContext.showTips(i18n.t(key));
const isOption = (stored: string): stored is BuildingUpgradeOption =>
  Object.values<string>(BuildingUpgradeOption).includes(stored);

/** One building card: what it yields, its levels and stars, what it belongs to. All states share one board. */
export class BuildingDetailPage extends AlertPage {
  readonly pageId = PageID.BuildingDetailPage;
  private model?: BuildingDetailPageModel;
  private state = State.PROPERTY;
  private upgradeOption = BuildingUpgradeOption.ONE;
  private upgradeLevel = 1;
  /** The player cannot pay all the levels that are left: they grow with his purse. */
  private isReduced = false;
  /** On the level button, until they are answered. */
  private taps = 0;
  private tappedAt = Number.NEGATIVE_INFINITY;

  readonly propertyView = new BuildingPropertyView({
    info: () => this.showInfo(),
    starUp: () => this.openStars(),
    go: () => this.goToCell(),
    step: (by) => this.model?.onSwitch?.((this.model.pageIndex ?? 0) + by),
  });
  private readonly featureView = new BuildingFeatureView();
  readonly evolutionView = new BuildingEvolutionView(() => this.showState(State.PROPERTY));

  private readonly backBtn = leave('back', { name: 'backBtn' }).addClickListener(() => this.showState(State.PROPERTY));
  private readonly optionBtn = button('', 'blue', { name: 'optionBtn' }).addClickListener(this.nextOption, this);
  private readonly levelBtn = priceButton('BuildingDetailPage.btn.levelUp', 'green', {
    name: 'levelBtn',
  }).addClickListener(this.levelUp, this);
  private readonly maxMark = row(
    { flexGrow: 1, height: 88, back: 'ui/inset', ...middle },
    wordsOf('BuildingDetailPage.label.max', { size: 'title', look: 'gold' }),
  );
  private readonly destroyBtn = mainButton('BuildingDetailPage.btn.destroy', 'red').addClickListener(
    this.removeBuilding,
    this,
  );
  protected override readonly board = popup(
    { title: '', height: 1040 },
    this.propertyView,
    this.featureView,
    this.evolutionView,
    actions(
      this.closeBtn,
      this.backBtn,
      this.optionBtn,
      this.levelBtn,
      this.maxMark,
      this.destroyBtn,
      this.evolutionView.starBtn,
    ),
  );

  protected override onLoad() {
    super.onLoad();
    this.levelBtn.setBadge(this.levelBtn.addChild(alertDot({ name: 'badge' })));
  }

  protected override addListeners() {
    vlt.event.on(EventName.BAG_BUILDING_DISMANTLED, () => this.closePage(), this);
    vlt.event.on(EventName.CAMPAIGN_RES_CHANGE, this.onResources, this);
  }

  override onEnter(model: BuildingDetailPageModel) {
    this.model = Object.create(model) as typeof model; // by it, a late answer knows whether the page still shows its card
    this.taps = 0;
    const stored = vlt.storage.get(StorageItemKey.BUILDING_UPGRADE_OPTION) ?? '';
    this.upgradeOption = isOption(stored) ? stored : BuildingUpgradeOption.ONE;
    BuildingController.buildingUpgraded = false;
    this.showState(State.PROPERTY);
  }

  override onExit(_args?: unknown, done?: () => void) {
    const { cellId } = this.model ?? {};
    this.model = undefined;
    if (cellId && BuildingController.buildingUpgraded) {
      BuildingController.buildingUpgraded = false;
      vlt.event.emit(EventName.CAMPAIGN_BUILDING_UPGRADE, cellId);
    }
    done?.();
  }

  isPropertyView() {
    return this.state === State.PROPERTY;
  }
  /** What the guide points at. There may be development for one level, but not for as many as are chosen. */
  get wayToLevel() {
    const building = this.model?.building;
    const isTooMuch = building && !this.levelBtn.IsActive && BuildingController.canBuildingLevelUp(building);
    return isTooMuch && this.optionBtn.active ? this.optionBtn : this.levelBtn;
  }

  private showState(state: State) {
    const { model } = this;
    if (!model) return;
    this.state = state;
    const { building, belongSystem } = model;
    if (this.board.ribbon) {
      this.board.ribbon.string = building.name;
      this.board.ribbon.rank = rankOf(building.quality ?? '');
    }
    const isProperty = this.isPropertyView();
    this.propertyView.active = isProperty;
    this.featureView.active = state === State.FEATURE;
    this.evolutionView.active = state === State.EVOLUTION;
    this.closeBtn.active = isProperty;
    this.backBtn.active = !isProperty;
    this.destroyBtn.active = isProperty && Boolean(belongSystem);
    this.evolutionView.starBtn.active = false;
    if (isProperty) this.propertyView.updateContent(model);
    if (state === State.FEATURE) this.featureView.updateContent(building);
    if (state === State.EVOLUTION) this.evolutionView.updateContent(building);
    this.showLevelBlock();
  }

  private showInfo() {
    this.showState(State.FEATURE);
    if (features.TutorialController.playingTutorial) features.TutorialController.checkTutorialRefresh();
  }

  private openStars() {
    const building = this.model?.building;
    if (!building || !MilestoneController.isAttributeActive(MilestoneAttribute.BuildingStarUpgrade)) return;
    if (building.reachMaxStarLevel()) tip('Building.tip.starLevelMax');
    else if (building.inUse && !building.isBuilt()) tip('Building.tip.needBuiltToUpgradeStar');
    else this.showState(State.EVOLUTION);
  }

  private goToCell() {
    const id = this.model?.building.cellId;
    vlt.ui.close(PageID.BagPage);
    if (id) vlt.event.emit(EventName.CAMPAIGN_CELL_FOCUS, { id, showOperation: true });
    this.closePage();
  }

  // The way to the next level
  private showLevelBlock() {
    const { building, banOperation } = this.model ?? {};
    const isShown = this.isPropertyView() && Boolean(building?.isInstance) && !banOperation;
    const isFull = building?.reachFullMax() ?? false;
    const isFast = MilestoneController.isAttributeActive(MilestoneAttribute.BuildingFastUpgrade);
    this.maxMark.active = isShown && isFull;
    this.levelBtn.active = isShown && !isFull;
    this.optionBtn.active = this.levelBtn.active && isFast;
    if (this.levelBtn.active && building) this.showStep(building);
  }

  /** The stored choice stays, also when this card cannot take it. */
  private getOption(building: BuildingModel) {
    if (!this.optionBtn.active) return BuildingUpgradeOption.ONE;
    const offered = BuildingController.getUpgradeOptionList(building);
    return offered.includes(this.upgradeOption) ? this.upgradeOption : BuildingUpgradeOption.ONE;
  }

  private showStep(building: BuildingModel) {
    const option = this.getOption(building);
    const isMax = option === BuildingUpgradeOption.MAX;
    const whole = BuildingController.getUpgradeOptionValue(option, building);
    const affordable = isMax ? getAffordable(building, whole) : whole;
    this.isReduced = affordable < whole;
    this.upgradeLevel = affordable;
    this.optionBtn.string = isMax ? i18n.t('Building.upgrade.max') : `+${whole}`;
    const value = BuildingController.getUpgradePrice(building.configId, building.level, affordable);
    const price = development(value);
    this.levelBtn.init([price], building.reachMaxLevel());
  }

  private onResources() {
    const building = this.model?.building;
    if (!this.isReduced || !building || !this.levelBtn.active) return;
    const whole = BuildingController.getUpgradeOptionValue(BuildingUpgradeOption.MAX, building);
    if (getAffordable(building, whole) !== this.upgradeLevel) this.showStep(building);
  }

  private nextOption() {
    const building = this.model?.building;
    if (!building) return;
    const offered = BuildingController.getUpgradeOptionList(building);
    const next = offered[(offered.indexOf(this.getOption(building)) + 1) % offered.length];
    this.upgradeOption = next ?? BuildingUpgradeOption.ONE;
    vlt.storage.set(StorageItemKey.BUILDING_UPGRADE_OPTION, this.upgradeOption);
    this.showStep(building);
  }

  /** As fast as somebody can tap. Each level has its own price, so one waits for the other. */
  private async levelUp() {
    const { model } = this;
    const isImpatient = this.taps > 0 && this.hasPaused; // he sees nothing new yet, and means the same level
    if (!model || isImpatient) return;
    this.tappedAt = performance.now();
    this.taps++;
    if (this.taps > 1) return;
    while (this.taps > 0 && (await this.gainLevel(model)) && this.model === model) this.taps--;
    if (this.model === model) this.taps = 0;
  }

  private get hasPaused() {
    return performance.now() - this.tappedAt > PAUSE;
  }

  private async gainLevel(model: BuildingDetailPageModel): Promise<boolean> {
    const { building, cellId, fromBag } = model;
    const refusal = this.findRefusal(building);
    if (refusal) tip(refusal);
    if (refusal || !building.id) return false;
    const { isSuccess } = await BuildingController.upgradeBuilding(building.id, cellId, this.upgradeLevel);
    if (fromBag) {
      BuildingController.refreshBuildingModel(building);
      vlt.event.emit(EventName.BAG_BUILDING_UPDATE);
    }
    if (this.model === model) this.showGrown(isSuccess);
    else if (isSuccess && cellId) vlt.event.emit(EventName.CAMPAIGN_BUILDING_UPGRADE, cellId);
    return isSuccess;
  }

  private findRefusal(building: BuildingModel): string | undefined {
    if (building.inUse && !building.isBuilt()) return 'Building.tip.needBuiltToUpgradeLevel';
    if (building.reachMaxLevel()) return 'Building.tip.levelMax';
    return this.levelBtn.IsActive ? undefined : 'CampaignRes.tip.notEnough.development';
  }

  private showGrown(isSuccess: boolean) {
    if (this.hasPaused) scene.turn(); // he may be about to tap for the same level once more
    if (isSuccess) {
      this.propertyView.playLevelUpAnim();
      BuildingController.buildingUpgraded = true;
    }
    this.propertyView.updateLevel();
    this.propertyView.refreshAttributes();
    this.showLevelBlock();
  }

  private async removeBuilding() {
    await BuildingController.destroySystemBuilding(this.model?.cellId ?? '');
    this.closePage();
  }
}
