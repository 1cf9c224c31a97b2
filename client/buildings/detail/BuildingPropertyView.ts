/*
 * Draws the main pane of a card's detail page and handles its lock, dismantle and tip buttons,
 * while info, star-up, map and neighbour steps go to the callbacks in Ways. updateContent stores
 * the model and then fills each section from it; most handlers read the card back through the
 * building getter, so the model must be set first. Star effects take a longer path: StarAttributes
 * supplies the rows, drawBonuses shows them, and flyNext sends the new ones from the picture to
 * their places, redrawing after each landing.
 */
import { AttributeResource } from '../../../rules/attribute';
import { MilestoneAttribute } from '../../../rules/milestone';
import { AttributeController } from '../../campaign/AttributeController';
import type { BuildingModel } from '../../campaign/BuildingModel';
import { CampaignManager } from '../../campaign/CampaignManager';
import { CampaignProgressController } from '../../campaign/CampaignProgressController';
import { MilestoneController } from '../../campaign/milestones/MilestoneController';
import { ConfigName } from '../../core/ConfigName';
import { EventName } from '../../core/EventName';
import { GameContext } from '../../core/GameContext';
import { PageID } from '../../core/PageID';
import { StorageItemKey } from '../../core/StorageItemKey';
import { column, row, space } from '../../engine/box';
import { label } from '../../engine/label';
import { Node } from '../../engine/node';
import { localPos, worldPos } from '../../engine/space';
import { tween } from '../../engine/tween';
import { BaseButton } from '../../framework/BaseButton';
import { BaseView } from '../../framework/BaseView';
import { i18n } from '../../framework/LanguageData';
import { ListViewCtrl } from '../../framework/ListViewCtrl';
import { text } from '../../framework/LocalizedLabel';
import { button, Token, wordsOf } from '../../framework/look/buttons';
import { GAP, middle, rankColours, rankOf, rest, TOUCH } from '../../framework/look/shapes';
import { chevron, StarListView } from '../../framework/look/signs';
import { vlt } from '../../framework/vlt';
import { ResPath } from '../../toolkit/ResPath';
import { type AttributeItemViewModel, generateAttributeItemVMList, showTip } from '../attributeRows';
import { BuildingController } from '../BuildingController';
import { getBuildingEnvAttributes, getBuildingEnvInfo } from '../cardBuffs';
import { AttributeItemView } from './AttributeItemView';
import type { BuildingDetailPageModel } from './BuildingDetailPage';
import { CardStage } from './CardStage';
import { type BonusItemViewModel, StarAttributeItemView } from './StarAttributeItemView';
import { type StarAttribute, StarAttributes } from './StarAttributes';
import { StarBuffEffectView } from './StarBuffEffectView';

/**
 * What the owner of this view has to do on a click; the view itself doesn't change page or card
 * for these.
 */
interface Ways {
  info(): void;
  starUp(): void;
  go(): void;
  /** To a neighbour in the list, by its distance. */
  step(by: number): void;
}

/**
 * Kinds of yield that showYield leaves out while production is not enabled in the campaign.
 */
const PRODUCTION: readonly string[] = [
  AttributeResource.PRODUCTION_INCREASE,
  AttributeResource.PRODUCTION_DECREASE,
  AttributeResource.PRODUCTION_LIMIT,
];
const tip = (key: string) => GameContext.showTips(i18n.t(key));
/** It keeps its room when the token is hidden. */
const placeOf = (token: Token) => row({ width: TOUCH - 8, flexShrink: 0 }, token);
/** Only explains itself. */
const known = (explain: (view: Token) => void) => {
  // The token is handed to its own explanation, so that the tip can be placed by the button that
  // was pressed.
  const token = new Token('');
  token.setBack('ui/flat-22', '#ffffff', 0.6);
  return token.addClickListener(() => explain(token));
};

/** A card as it is: its picture, what it yields, and the effects that its stars and levels switch on. */
export class BuildingPropertyView extends BaseView {
  /**
   * Undefined until the first updateContent, which is why the getters and handlers allow for a
   * missing card.
   */
  private model?: BuildingDetailPageModel;
  private readonly stars = new StarAttributes();

  // On the picture: left what to know, right what can be done
  private readonly type = known((view) => showTip(view, i18n.t(`Building.type.name.${this.building?.type}`)));
  private readonly age = known((view) => {
    showTip(view, CampaignProgressController.getAgeName(this.building?.getAgeConfig()?.Name ?? ''));
  });
  private readonly demand = known((view) => {
    const key = 'BuildingDetailPage.tip.populationDemand';
    showTip(view, i18n.t(`${key}.desc`), i18n.t(key));
  });
  /**
   * The arrow looks up this.ways at the click, not while the fields are being set up, and keeps
   * ways as the receiver of the call.
   */
  private readonly infoBtn = new Token('book', { name: 'infoBtn' }).addClickListener(() => this.ways.info());
  private readonly lockBtn = new Token('', { name: 'lockBtn' }).addClickListener(this.switchLock, this);
  private readonly dismantleBtn = new Token('dust', { name: 'dismantleBtn' }).addClickListener(this.dismantle, this);
  private readonly leftBtn = this.stepBtn(-1);
  private readonly rightBtn = this.stepBtn(1);
  private readonly goBtn = button('BuildingDetailPage.btn.go', 'sand', { icon: 'map', height: 88 }).addClickListener(
    () => this.ways.go(),
  );
  private readonly stage = new CardStage(
    { padding: 6, justifyContent: 'space-between' },
    row(
      { justifyContent: 'space-between', alignItems: 'flex-start' },
      column({ gap: 6 }, this.type, this.age, this.demand),
      column({ gap: 6 }, this.infoBtn, this.lockBtn, this.dismantleBtn),
    ),
    row({ justifyContent: 'space-between', minHeight: 88 }, placeOf(this.leftBtn), this.goBtn, placeOf(this.rightBtn)),
  );

  readonly levelLabel = label('', { size: 'title', look: 'title' });
  readonly levelSprite = row(
    { minWidth: 84, height: 72, paddingHorizontal: 12, flexShrink: 0, ...middle, back: 'ui/flat-22' },
    this.levelLabel,
  );
  private readonly starRow = new StarListView(44);
  readonly starBtn = button('BuildingDetailPage.btn.starUp', 'blue', { icon: 'star' }).addClickListener(() =>
    this.ways.starUp(),
  );
  private readonly starMax = wordsOf('BuildingDetailPage.label.max', { size: 'title', look: 'gold' });

  readonly baseAttrList = new ListViewCtrl<AttributeItemViewModel, AttributeItemView>(() => new AttributeItemView(), {
    flexDirection: 'row',
    gap: GAP,
    alignItems: 'stretch',
  });
  private readonly bonuses = new ListViewCtrl<BonusItemViewModel, StarAttributeItemView>(
    () => new StarAttributeItemView(),
    { flexDirection: 'row', gap: 8 },
  );
  private readonly bonusTitle = text('BuildingDetailPage.label.buff', { size: 'note' });
  /**
   * Stands beside the list, not in it, so showSurroundings fills it directly through initItemView.
   */
  private readonly envBuff = new StarAttributeItemView();
  /** New effects fly over everything else. */
  private readonly flights = new Node('flights');

  constructor(private readonly ways: Ways) {
    super({ ...rest, gap: GAP });
    const starHint = new BaseButton({}, this.starRow).addClickListener(() => tip('Building.tip.starHint'));
    this.add(
      this.stage,
      row({ gap: GAP, minHeight: 96 }, this.levelSprite, starHint, space(), this.starBtn, this.starMax),
      this.baseAttrList,
      column(
        { gap: 4 },
        this.bonusTitle,
        row({ minHeight: 80, justifyContent: 'space-between' }, this.bonuses, this.envBuff),
      ),
    );
    this.addChild(this.flights);
  }

  protected override addListeners() {
    // The yield depends on whether production is enabled, so it is drawn again when the campaign
    // reports a change. The event may come before any card is set; showYield then returns at once.
    vlt.event.on(EventName.CAMPAIGN_INDUSTRIAL_UPDATE, this.showYield, this);
  }

  private get building() {
    return this.model?.building;
  }
  /** The player's own card, and not only to look at. */
  private get isInHand() {
    // Gates the lock, dismantle and star-up controls; banOperation turns all of them off even for
    // an owned card.
    return Boolean(this.building?.isInstance && !this.model?.banOperation);
  }

  updateContent(model: BuildingDetailPageModel) {
    // Has to come before the model is replaced, because the getter reads the old card through it.
    // The comparison is by identity: the same building object shown again keeps its flights in the
    // air, another one ends them.
    if (model.building !== this.building) this.clearEffect();
    this.model = model;
    this.showFace(model);
    this.updateLevel();
    this.showStars(model.building);
    this.showYield();
    this.showBonuses();
    this.showSurroundings(model.building);
  }

  updateLevel() {
    this.levelLabel.string = String(this.building?.level ?? '');
  }
  /** After the card has grown. */
  refreshAttributes() {
    // Level and star row are not touched here; updateLevel and updateContent see to those.
    this.showYield();
    this.showBonuses();
  }

  playLevelUpAnim() {
    this.stage.celebrate();
    tween(this.levelSprite)
      .to(0.12, { uniformScale: 1.25 })
      .to(0.25, { uniformScale: 1 }, { easing: 'backOut' })
      .start();
    // Only the first yield entry plays its rise; with an empty list nothing happens.
    this.baseAttrList.itemViews[0]?.playRise();
  }

  /**
   * Removes the flights in progress and also stops flyNext, which would otherwise go on launching
   * effects. showBonuses schedules it again.
   */
  clearEffect() {
    for (const effect of this.flights.removeChildren()) effect.destroy();
    this.unscheduleAll();
  }
  /**
   * Flights and the frame callback must not outlive the moment when the view is switched off.
   */
  protected override onDisable() {
    super.onDisable();
    this.clearEffect();
  }

  private showFace({ building, cellId, fromBag, pageIndex, pageCount = 0 }: BuildingDetailPageModel) {
    this.stage.show(building);
    this.levelSprite.setBackTint(rankColours[rankOf(building.quality ?? '')]);
    this.type.sign.path = ResPath.AtlasBag + (building.getTypeIcon() ?? '');
    this.age.sign.path = ResPath.AtlasCommon + (building.getAgeIcon() ?? '');
    this.demand.active = GameContext.isFunctionOpen_PopulationBuff();
    this.demand.sign.path = 'icon/people';
    this.demand.string = String(building.getPopulationDemandValue());
    this.infoBtn.string = i18n.t('BuildingDetailPage.btn.info');
    this.lockBtn.active = this.isInHand;
    this.showLock(building);
    // A card that lies on a cell of the map can't be dismantled from here, so the button needs an
    // absent cellId besides a card in hand.
    this.dismantleBtn.active = this.isInHand && !cellId && GameContext.isFunctionOpen_Dismantle();
    this.dismantleBtn.string = i18n.t('BuildingDetailPage.btn.dismantle');
    this.goBtn.active = Boolean(fromBag && building.inUse);
    // Without a pageIndex both arrows are hidden. With three cards, index 0 shows only the right
    // one (0 < 2), index 1 both, index 2 only the left one.
    this.leftBtn.visible = pageIndex !== undefined && pageIndex > 0;
    this.rightBtn.visible = pageIndex !== undefined && pageIndex < pageCount - 1;
  }
  private showLock({ locked }: BuildingModel) {
    this.lockBtn.sign.path = `${ResPath.AtlasBag}Icon_Lock_0${locked ? 3 : 4}-2x`;
    // The ending picks the key: btn.protected for a locked card, btn.protect for an open one.
    this.lockBtn.string = i18n.t(`BuildingDetailPage.btn.protect${locked ? 'ed' : ''}`);
  }

  private showStars(building: BuildingModel) {
    this.starRow.showStar(building.star, building.maxStarLevel ?? 0);
    // Button and maximum label share this condition and then split on reachMaxStarLevel, so at
    // most one of them is seen.
    const isOpen = this.isInHand && GameContext.hasResetCampaignOnce() && isStarUpOpen();
    this.starBtn.active = isOpen && !building.reachMaxStarLevel();
    this.starMax.active = isOpen && building.reachMaxStarLevel();
    this.starBtn.hasAlert = BuildingController.canBuildingStarUp(building);
  }

  private showYield() {
    const { building } = this;
    if (!building) return;
    const hasProduction = GameContext.getCampaign()?.isProductionEnable();
    // With production enabled every entry passes. Otherwise, and also without a campaign, entries
    // of the PRODUCTION kinds are dropped; one whose resource is unknown compares as an empty text
    // and stays.
    const entries = building.getBaseAttribute().filter(({ id }) => {
      const type = vlt.config.get(ConfigName.Attribute, id)?.Type ?? '';
      return hasProduction || !PRODUCTION.includes(AttributeController.getAttributeResource(type) ?? '');
    });
    this.baseAttrList.init(generateAttributeItemVMList(entries, building));
  }

  private showBonuses() {
    if (!this.building) return;
    // The rows must be up to date before they are drawn, and drawn before flyNext runs, since it
    // looks for its goal among the item views.
    this.stars.update(this.building, this.model?.preview);
    this.drawBonuses();
    this.schedule(this.flyNext); // one a frame
  }
  private drawBonuses() {
    // The items keep the order of stars.rows, with the kept one behind them; flyNext finds its
    // goal by that index. A row still marked for animation is drawn without its icon, which
    // appears once the flight has landed.
    const bonuses = this.stars.rows.map((one) => ({
      icon: one.animation ? '' : one.icon,
      active: one.active,
      locked: one.locked,
      onClick: (view: Node) => this.explain(one, view),
    }));
    const kept = this.getKeptBonus();
    // Items are 76 wide. Six of them with gaps of 8 take 496; seven would take 580, so the gap
    // shrinks to 2 and they take 544.
    this.bonuses.setStyle({ gap: bonuses.length + kept.length > 6 ? 2 : 8 });
    this.bonuses.init([...bonuses, ...kept]);
    this.bonusTitle.active = bonuses.length + kept.length > 0; // a few cards are complete as they are
  }
  /** What its stars have brought before they brought something else. */
  private getKeptBonus(): BonusItemViewModel[] {
    // All earlier effects share a single item: three known attributes give "+3", and the tip lists
    // their three descriptions. Ids without a config row are not counted, and if none is left
    // there is no item at all.
    const kept = this.building?.attributes ?? [];
    const rows = kept.flatMap(({ attributeId }) => vlt.config.get(ConfigName.Attribute, attributeId) ?? []);
    const lines = rows.map((one) => AttributeController.getAttributeDesc(one, this.building));
    const onClick = (view: Node) => showTip(view, lines.join('\n'));
    return lines.length ? [{ icon: 'icon/star', active: true, value: `+${lines.length}`, onClick }] : [];
  }
  /**
   * An arrow held in a field, so that schedule and unschedule get the very same function.
   */
  private readonly flyNext = () => {
    const next = this.stars.next();
    const goal = next && this.bonuses.itemViews[this.stars.rows.indexOf(next)];
    // Ends the frame callback when no row waits or the row has no item view to fly to.
    if (!next || !goal) return this.unschedule(this.flyNext);
    const isFirstEver =
      !GameContext.hasResetCampaignTwice() && !vlt.storage.getBoolean(StorageItemKey.STAR_BUFF_EFFECT_DISPLAYED);
    // Stored before the flight starts, so a second effect launched on the next frame already
    // counts as an ordinary one.
    if (isFirstEver) vlt.storage.set(StorageItemKey.STAR_BUFF_EFFECT_DISPLAYED, true);
    const flight = new StarBuffEffectView(next.icon, isFirstEver);
    // The flight is placed in this view's coordinates, so the position of the stage goes through
    // world space first.
    const { x, y } = localPos(this, worldPos(this.stage));
    Object.assign(flight, { posX: x, posY: y });
    this.flights.addChild(flight);
    // Each flight completes the row it was launched for, even if others have started since. The
    // redraw must follow complete, or the icon would still be held back.
    flight.play(goal, () => {
      this.stars.complete(next);
      this.drawBonuses();
    });
  };

  private explain({ id, locked, animation, active, unlockLevel }: StarAttribute, view: Node) {
    const attribute = vlt.config.get(ConfigName.Attribute, id);
    // Locked comes first: such an effect gets a general hint, worded by whether star-up is already
    // open, and never its description.
    if (locked) {
      return tip(isStarUpOpen() ? 'Building.tip.starAttributeLocked' : 'BuildingDetailPage.tip.unlockStarUpgrade');
    }
    // An effect still in flight has nothing to explain yet, and without a config row there is no
    // text.
    if (animation || !attribute) return;
    const title = i18n.t('Building.tip.starUnlockNeedLevel').replace('{0}', String(unlockLevel));
    // Only a waiting effect gets the heading with the level that it needs; for a working one the
    // description is enough.
    showTip(view, AttributeController.getAttributeDesc(attribute, this.building), active ? undefined : title);
  }

  private showSurroundings(building: BuildingModel) {
    const isShown =
      GameContext.hasResetCampaignOnce() && building.isBuilt() && GameContext.getCampaign()?.isEnvBuffEnable();
    this.envBuff.active = Boolean(isShown);
    if (!isShown) return;
    // With no effects around, the item stays visible but faded, without a number, and a click
    // gives a hint. With two it is bright and shows "+2".
    const { length } = getBuildingEnvAttributes(building);
    this.envBuff.initItemView({
      icon: `${ResPath.AtlasHome}Icon_EnvironmentBuff_0${length ? 1 : 3}-2x`,
      active: length > 0,
      value: length ? `+${length}` : '',
      onClick: (view) => {
        if (!length) return tip('Building.tip.noEnvBuff');
        // The descriptions are collected at the click, whereas the count above is from the time of
        // drawing.
        const lines = CampaignManager.getEnvBuffDescList(getBuildingEnvInfo(building));
        showTip(view, lines.join('\n'), i18n.t('EnvBuff.tip.title'));
      },
    });
  }

  private async switchLock() {
    const { building } = this;
    if (!building?.id || !this.isInHand) return;
    const { isSuccess } = await BuildingController.setLockBuilding(building.id, !building.locked);
    // A refusal closes the page and has the bag reload, since the card shown may no longer match
    // what the player owns.
    if (!isSuccess) {
      vlt.ui.close(PageID.BuildingDetailPage);
      return vlt.event.emit(EventName.BAG_BUILDING_CHANGED);
    }
    // The model is refreshed before the label and the tip, as both read the new state from
    // building.locked.
    BuildingController.refreshBuildingModel(building);
    this.showLock(building);
    tip(building.locked ? 'Building.tip.locked' : 'Building.tip.unlocked');
    if (this.model?.fromBag) vlt.event.emit(EventName.BAG_BUILDING_UPDATE);
  }

  /**
   * Being in use is checked before the lock, so a card that is both gets the message about being
   * built. Nothing is dismantled here: a free card is passed on to its own dialog.
   */
  private dismantle() {
    if (this.building?.inUse) tip('Dismantle.tip.built');
    else if (this.building?.locked) tip('Dismantle.tip.locked');
    else if (this.building) vlt.ui.open(PageID.BuildingDismantleView, this.building);
  }

  private stepBtn(by: number) {
    const token = new Token('').addClickListener(() => this.ways.step(by));
    // The token's own sign gives way to a chevron, turned by 180 degrees for a negative step.
    token.sign.active = false;
    return token.add(chevron(by < 0 ? 180 : 0));
  }
}

/**
 * Declared below the class, which works because it is called only from methods, after the module
 * has been evaluated.
 */
const isStarUpOpen = () => MilestoneController.isAttributeActive(MilestoneAttribute.BuildingStarUpgrade);
