import type { Container } from 'pixi.js';
import { CampaignResource, CurrencyType, ItemType } from '../../../rules/items';
import { AppContext } from '../../core/AppContext';
import { EventName } from '../../core/EventName';
import { features } from '../../core/Features';
import { GameContext } from '../../core/GameContext';
import { PageID } from '../../core/PageID';
import { isPageRegistered } from '../../core/PageRegistry';
import { row } from '../../engine/box';
import { worldPos } from '../../engine/space';
import { BasePage } from '../../framework/BasePage';
import { ListViewCtrl } from '../../framework/ListViewCtrl';
import { equal } from '../../framework/look/shapes';
import { vlt } from '../../framework/vlt';
import { CurrencyColorType, CurrencyController } from '../../toolkit/CurrencyController';
import { getArrived } from '../../toolkit/effects/flight';
import { ItemController } from '../../toolkit/ItemController';
import { CurrencyItemView, type CurrencyItemViewModel } from './CurrencyItemView';
import { CurrencyResView, type CurrencyResViewModel } from './CurrencyResView';
import { DevelopmentPanel } from './DevelopmentPanel';

/** Below the notch of long phones. */
const LOWER = 56;
const SIDE = 20;
/** How goods stand on the left: beside the development, half a screen is too narrow for two in a row. */
const LINED = { flexDirection: 'row', alignItems: 'stretch', gap: 10, marginTop: SIDE } as const;
const PILED = { flexDirection: 'column', alignItems: 'flex-start', gap: 6, marginTop: 6 } as const;

/** The purse on top of nearly all screens. What it shows is announced by the screen: see `CurrencyController`. */
export class CurrencyBar extends BasePage {
  readonly pageId = PageID.CurrencyBar;
  private readonly development = new DevelopmentPanel();
  private readonly currencyList = new ListViewCtrl<CurrencyItemViewModel, CurrencyItemView>(
    () => new CurrencyItemView(),
    { ...equal, flexDirection: 'row', justifyContent: 'flex-end', gap: 10, marginTop: SIDE },
  );
  private readonly resList = new ListViewCtrl<CurrencyResViewModel, CurrencyResView>(() => new CurrencyResView(), {
    ...equal,
    ...LINED,
  });
  protected override readonly board = row(
    { name: 'bar', paddingHorizontal: SIDE, gap: 10, alignItems: 'flex-start' },
    this.resList,
    this.development,
    this.currencyList,
  );

  protected override onLoad() {
    super.onLoad();
    if (AppContext.IS_FULL_SCREEN) this.board.setStyle({ marginTop: LOWER });
    this.development.active = false;
  }

  /** While it was closed, it heard of no change. */
  override onEnter() {
    this.updateCurrencies();
  }

  override onClose() {}

  protected override addListeners() {
    const { event } = vlt;
    event.on(EventName.CURRENCY_BAR_UPDATE, this.showCurrencies, this);
    event.on(EventName.CAMPAIGN_RES_BAR_UPDATE, this.showResources, this);
    event.on(EventName.CURRENCY_BAR_CENTER_UPDATE, this.showDevelopment, this);
    event.on(EventName.CURRENCY_CHANGE, this.updateCurrencies, this);
    event.on(EventName.CAMPAIGN_RES_CHANGE, this.updateResources, this);
    event.on(EventName.Language_Changed, this.updateResources, this);
    this.updateCurrencies(); // nothing was heard while it was closed
  }

  /** Where things fly to that the player earns. */
  get developmentIconSprite() {
    return this.development.iconSprite;
  }
  getCurrencyView(type: string): CurrencyItemView | undefined {
    return this.currencyList.itemViews.find(({ vm }) => vm?.type === type);
  }
  getResView(type: string, id: string): CurrencyResView | undefined {
    return this.resList.itemViews.find(({ vm }) => vm?.type === type && vm.id === id);
  }
  playDevRateChangeAction(rate?: number) {
    this.development.playRateChange(rate);
  }

  private showCurrencies(_name: string, types: readonly string[]) {
    this.currencyList.init(
      types.map((type) => ({
        type,
        iconName: CurrencyController.getCurrencyIcon(type),
        value: readCurrency(type),
        showPlus: type === CurrencyType.Gem && canBuyGems(),
        onClick: onCurrencyClick,
      })),
    );
  }

  private updateCurrencies() {
    for (const view of this.currencyList.itemViews) {
      if (view.vm) view.vm.value = readCurrency(view.vm.type);
      view.updateValue();
    }
    this.updateResources(); // coins, dust and fame lie among them
  }

  private showResources(_name: string, entries: readonly { type: string; id: string }[]) {
    this.resList.init(
      entries.map(({ type, id }) => ({
        type,
        id,
        width: getWidth(type, id),
        iconName: ItemController.getItemIcon(type, id, true),
        ...read(type, id),
        onClick: onResourceClick,
      })),
    );
  }

  private updateResources() {
    if (this.development.active) this.development.playRateChange();
    this.updateGoods();
  }

  private updateGoods() {
    for (const view of this.resList.itemViews) {
      if (view.vm) Object.assign(view.vm, read(view.vm.type, view.vm.id));
      view.updateValue();
    }
  }

  private showDevelopment(_name: string, isShown: boolean) {
    const isTight = isShown && this.resList.itemViews.length > 1;
    this.resList.setStyle(isTight ? PILED : LINED);
    for (const view of this.resList.itemViews) view.isLow = isTight;
    this.development.active = isShown;
    if (isShown) this.development.show();
    else this.development.hide();
  }
}

const readCurrency = (id: string) =>
  getArrived({ type: ItemType.Currency, id }, CurrencyController.getCurrencyValue(id));

const canBuyGems = () => isPageRegistered(PageID.ShopDiamondPage) && features.ShopController.checkAllowIap();

function getWidth(type: string, id: string) {
  const isShort =
    type === ItemType.CampaignRes
      ? id !== CampaignResource.Development
      : type === ItemType.Currency && id === CurrencyType.CardDust;
  return isShort ? 100 : 150;
}

/** What changes from moment to moment. */
function read(type: string, id: string): Pick<CurrencyResViewModel, 'value' | 'warning' | 'colorType' | 'iconName'> {
  const campaign = GameContext.getCampaign();
  const plain = { warning: false, colorType: CurrencyColorType.WHITE };
  if (campaign && type === ItemType.CampaignRes && id === CampaignResource.Happiness) {
    return { ...plain, value: campaign.getAvgHappiness(), colorType: campaign.getHappinessValueColor() };
  }
  if (campaign && type === ItemType.CampaignRes && id === CampaignResource.Population) {
    const value = campaign.populationValue;
    const warning = value >= campaign.populationLimit;
    const iconName = CurrencyController.getCampaignResIcon(id, true, warning);
    return { value, warning, colorType: campaign.getPopulationValueColor(), iconName };
  }
  return { ...plain, value: getArrived({ type, id }, CurrencyController.getValue(type, id)) };
}

/** While a newcomer is led, no shop comes between. */
function onCurrencyClick(type: string, node: Container) {
  if (type !== CurrencyType.Gem) return;
  if (!canBuyGems()) ItemController.showCurrencyTip(ItemType.Currency, type, below(node));
  else if (!features.TutorialController.isLeadingNewcomer) vlt.ui.open(PageID.ShopDiamondPage);
}

function onResourceClick(type: string, id: string, node: Container) {
  if (type === ItemType.Currency) ItemController.showCurrencyTip(type, id, below(node));
  if (type !== ItemType.CampaignRes) return;
  vlt.ui.open(PageID.StickerTipPage, {
    title: ItemController.getItemName(type, id),
    desc: CurrencyController.getResTipDesc(id),
    worldPos: below(node),
  });
}

/** A tooltip covers nothing of what it explains. */
const below = (node: Container) => worldPos(node, { x: 0, y: -26 });
