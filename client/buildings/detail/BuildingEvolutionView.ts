import { isStarUpMaterial, UpgradeCondition } from '../../../rules/card';
import { AttributeController } from '../../campaign/AttributeController';
import type { BuildingModel } from '../../campaign/BuildingModel';
import { tables } from '../../campaign/rulebook';
import { ConfigName } from '../../core/ConfigName';
import { EventName } from '../../core/EventName';
import { GameContext } from '../../core/GameContext';
import { PageID } from '../../core/PageID';
import { column, row } from '../../engine/box';
import { label } from '../../engine/label';
import { richText } from '../../engine/richText';
import { BaseView } from '../../framework/BaseView';
import { i18n } from '../../framework/LanguageData';
import { ListViewCtrl } from '../../framework/ListViewCtrl';
import { button, mainButton, wordsOf } from '../../framework/look/buttons';
import { empty, section } from '../../framework/look/fields';
import { colours, equal, GAP, rest } from '../../framework/look/shapes';
import { StarListView, sign } from '../../framework/look/signs';
import { vlt } from '../../framework/vlt';
import { GameUtil } from '../../toolkit/GameUtil';
import { ItemController } from '../../toolkit/ItemController';
import { CommonItemView, type CommonItemViewModel } from '../../toolkit/items/CommonItemView';
import { amountOfNeeded, hasEnough } from '../../toolkit/items/needs';
import { SuperLayout } from '../../toolkit/SuperLayout';
import { getAttributeIcon, showTip } from '../attributeRows';
import { BuildingController } from '../BuildingController';
import { BuildingItemView, type BuildingItemViewModel } from '../BuildingItemView';
import { sortEvolveItem } from '../cardOrder';
import { CardStage } from './CardStage';
import { StarAttributeItemView } from './StarAttributeItemView';

const tip = (key: string) => GameContext.showTips(i18n.t(key));

/** The stars and the level limit, now or then. */
class StarSide extends BaseView {
  private readonly stars = new StarListView(46);
  private readonly limit = label('', { align: 'center' });

  constructor() {
    super({ ...equal, alignItems: 'center', gap: 6 });
    this.add(this.stars, this.limit);
  }

  show(star: number, most: number) {
    this.stars.showStar(star, most);
    this.limit.string = `${i18n.t('BuildingDetailPage.label.levelLimit')} ${BuildingController.getMaxLevel(star)}`;
  }
}

/** One star more: what it brings and what it costs, in goods or in other cards. */
export class BuildingEvolutionView extends BaseView {
  private building?: BuildingModel;
  private condition = '';
  /** Cards to give up. */
  private targetCount = 0;
  private readonly selected: BuildingItemViewModel[] = [];
  private costEnough = true;

  private readonly stage = new CardStage();
  private readonly now = new StarSide();
  private readonly next = new StarSide();
  private readonly bonus = new StarAttributeItemView();
  private readonly bonusWords = richText('', { size: 'note', lines: 2 });
  private readonly newBonus = row(
    { gap: GAP, justifyContent: 'center' },
    this.bonus,
    column({ flexShrink: 1 }, wordsOf('BuildingDetailPage.label.unlockBuff', { lines: 2 }), this.bonusWords),
  );
  private readonly costs = new ListViewCtrl<CommonItemViewModel>(() => new CommonItemView(150), {
    flexDirection: 'row',
    justifyContent: 'center',
    gap: 24,
  });

  private readonly wanted = label('', { ...rest, lines: 3 });
  private readonly autoBtn = button('BuildingDetailPage.label.autoSelect', 'blue').addClickListener(
    this.chooseForMe,
    this,
  );
  readonly list = new SuperLayout<BuildingItemViewModel, BuildingItemView>(() => new BuildingItemView(), {
    columns: 4,
    gap: 14,
    cellHeight: 172,
    padding: 10,
    fade: colours.sunk,
  });
  private readonly nothing = empty('cards', 'BuildingDetailPage.label.noMatchMaterial');
  private readonly choice = column(
    { ...rest, gap: GAP },
    row({ gap: GAP, minHeight: 96 }, this.wanted, this.autoBtn),
    section({ ...rest, paddingBottom: 4 }, this.list, this.nothing),
  );

  /** Stands at the foot of the page. */
  readonly starBtn = mainButton('', 'green', { icon: 'star', name: 'starBtn' }).addClickListener(this.starUp, this);

  constructor(private readonly goBack: () => void) {
    super({ ...rest, gap: GAP });
    this.add(
      this.stage,
      section({}, row({}, this.now, sign('arrow', 60), this.next)),
      this.newBonus,
      this.costs,
      this.choice,
    );
  }

  updateContent(building: BuildingModel) {
    this.building = building;
    this.stage.show(building);
    const { star, maxStarLevel = 0 } = building;
    this.now.show(star, maxStarLevel);
    this.next.show(star + 1, maxStarLevel);
    this.showNewBonus(building);

    const row = building.getStarUpRequirementConfig();
    this.condition = row?.StarUpConditionType ?? '';
    this.targetCount = row?.StarUpConditionParameter ?? 0;
    const isPaid = this.condition === UpgradeCondition.RESOURCES;
    this.stage.active = isPaid;
    this.costs.active = isPaid;
    this.choice.active = !isPaid;
    this.showCosts(isPaid ? row : undefined);
    this.showCandidates(isPaid ? [] : this.findCandidates(building));
    this.starBtn.active = isPaid || this.targetCount > 0;
    this.showButtons();
  }

  /** The effect that comes with the next star. */
  private showNewBonus({ star, config }: BuildingModel) {
    const place = config?.StarAttributeNeedStar?.indexOf(star + 1) ?? -1;
    const attribute = vlt.config.get(ConfigName.Attribute, config?.StarAttributeID?.[place]);
    this.newBonus.active = attribute !== undefined;
    if (!attribute) return;
    const words = AttributeController.getAttributeDesc(attribute);
    const onClick = () => showTip(this.bonus, words);
    this.bonusWords.string = words;
    this.bonus.initItemView({ icon: getAttributeIcon(attribute), active: true, onClick });
  }

  private showCosts(row: ReturnType<BuildingModel['getStarUpRequirementConfig']>) {
    const prices = ItemController.parseItemModels(row?.StarUpCostType, row?.StarUpCostID, row?.StarUpCostNum);
    this.costEnough = hasEnough(prices);
    this.costs.init(prices.map((one) => ({ ...one, ...amountOfNeeded(one), onClick: ItemController.handleItemClick })));
  }

  private findCandidates(building: BuildingModel) {
    return Object.values(GameContext.getMember()?.building ?? {})
      .filter((card) => card.id !== building.id && isStarUpMaterial(this.condition, building, card, tables))
      .flatMap((card) => BuildingController.generateBuildingItemVM(card) ?? [])
      .map((vm) => {
        const { locked, inUse } = vm.building;
        return Object.assign(vm, { locked, showMask: locked || inUse, onClick: () => this.choose(vm) });
      })
      .sort(sortEvolveItem);
  }

  private showCandidates(cards: BuildingItemViewModel[]) {
    this.selected.length = 0;
    void this.list.init(cards);
    this.list.scrollToTop();
    this.list.active = cards.length > 0;
    this.nothing.active = cards.length === 0;
    this.autoBtn.active = this.condition === UpgradeCondition.QUALITY;
    const words = this.targetCount ? i18n.t(`Building.upgrade.condition.${this.condition}`) : '';
    const plain = GameUtil.withoutColours(words); // its colours are for dark boards
    this.wanted.string = GameUtil.stringFormat(plain, this.targetCount);
  }

  private get isReady() {
    return this.costEnough && this.selected.length >= this.targetCount;
  }

  private showButtons() {
    const count = this.targetCount ? ` ${this.selected.length}/${this.targetCount}` : '';
    this.starBtn.string = i18n.t('BuildingDetailPage.btn.starUp') + count;
    this.starBtn.showStyle(this.isReady);
  }
  private showChoice() {
    for (const vm of this.list.itemViewModels) vm.selected = this.selected.includes(vm);
    for (const cell of this.list.cells.values()) cell.refreshSelect();
    this.showButtons();
  }

  private choose(vm: BuildingItemViewModel) {
    if (vm.locked) return tip('Building.tip.locked');
    if (vm.showMask) return tip('Building.tip.isBuilt');
    const place = this.selected.indexOf(vm);
    if (place >= 0) this.selected.splice(place, 1);
    else if (this.selected.length < this.targetCount) this.selected.push(vm);
    this.showChoice();
  }

  /** The poorest cards without stars; when all are chosen, none. */
  private chooseForMe() {
    const missing = this.targetCount - this.selected.length;
    if (missing <= 0) this.selected.length = 0;
    const free = this.list.itemViewModels
      .filter((vm) => !vm.showMask && !vm.building.star && !this.selected.includes(vm))
      .toSorted(({ building: a }, { building: b }) => Number(a.quality) - Number(b.quality) || a.level - b.level);
    if (missing > 0) this.selected.push(...free.slice(0, missing));
    this.showChoice();
  }

  private async starUp() {
    const { building } = this;
    if (!building?.id) return;
    if (!this.isReady) return this.sayWhatIsMissing();
    const cards = this.selected.flatMap((vm) => vm.building.id ?? []);
    const { isSuccess } = await BuildingController.starUpBuilding(building.id, cards, building.cellId);
    if (isSuccess) {
      BuildingController.refreshBuildingModel(building);
      BuildingController.buildingUpgraded = true;
    } else vlt.ui.close(PageID.BuildingDetailPage);
    vlt.event.emit(EventName.BAG_BUILDING_CHANGED); // the card has another place among the others now
    if (isSuccess) this.showSuccess(building);
  }

  private showSuccess(building: BuildingModel) {
    if (building.reachMaxStarLevel()) {
      tip('Building.tip.starLevelMax');
      this.goBack();
      return;
    }
    this.updateContent(building);
    this.stage.celebrate();
  }

  private sayWhatIsMissing() {
    const missing = this.costs.itemViewModels.find((cost) => !hasEnough([cost]));
    if (missing) GameContext.showTips(`${ItemController.getItemName(missing.type, missing.id)} ${missing.count}`);
    else GameContext.showTips(this.wanted.string);
  }

  protected override onDisable() {
    super.onDisable();
    this.selected.length = 0;
    void this.list.init([]);
  }
}
