/*
 * Reads what the player owns and tells the bars at the top what to show. Readings go from a kind
 * and an id to a record of gained and lost, and from there to a number; without a member or
 * campaign they fall back to zero. The bars are reached by events alone: a page names its kind of
 * bar, which becomes a list of entries and is emitted. The rest makes picture names and the words
 * of the tips, which differ between the editions.
 */
import { getQuantityValue, getWholeValue } from '../../rules/amount';
import type { IQuantity } from '../../rules/campaign';
import { CampaignResource, CurrencyType, ItemType } from '../../rules/items';
import { AppContext } from '../core/AppContext';
import { EventName } from '../core/EventName';
import { features } from '../core/Features';
import { GameContext } from '../core/GameContext';
import { Global } from '../core/Global';
import { i18n } from '../framework/LanguageData';
import { vlt } from '../framework/vlt';
import { GameUtil } from './GameUtil';
import { TimeUtil } from './TimeUtil';

/** What the bar at the top shows for a page. */
export enum ResBarType {
  None = 0,
  BookFaction = 1,
  BookCelebrity = 2,
  Trade = 3,
  Focus = 4,
  Reclaim = 5,
  CardPack = 6,
  Bag = 7,
}

/** In which colour a resource's count is drawn. */
export enum CurrencyColorType {
  WHITE = 0,
  RED = 1,
  GREEN = 2,
}

export interface BarEntry {
  type: ItemType;
  id: string;
}
/**
 * These two pair an id with its kind, because the bar's entries mix currencies with campaign
 * resources.
 */
const currency = (id: CurrencyType): BarEntry => ({ type: ItemType.Currency, id });
const resource = (id: CampaignResource): BarEntry => ({ type: ItemType.CampaignRes, id });

/** Names of the pictures, without their size. */
const CURRENCY_ICONS: Readonly<Record<string, string>> = {
  [CurrencyType.Gem]: 'Empire',
  [CurrencyType.DragonCoin]: 'Trade',
  [CurrencyType.Culture]: 'Fire',
  [CurrencyType.CardDust]: 'Dust',
  [CurrencyType.DevelopTime]: 'DevelopTime',
  [CurrencyType.FocusCoin]: 'FastForward',
};
/**
 * The second part is the number of the look within the picture's name, which is not the same for
 * each resource.
 */
const RESOURCE_ICONS: Readonly<Record<string, [name: string, look: string]>> = {
  [CampaignResource.Development]: ['Tinder', '01'],
  [CampaignResource.Population]: ['Population', '01'],
  [CampaignResource.Happiness]: ['Happiness', '03'],
  [CampaignResource.Production]: ['Industry', '01'],
};

/** What the player can spend. Nothing is kept here: every reading goes to the member and to the campaign. */
export class CurrencyController {
  static init() {
    vlt.event.on(EventName.ResDateRefreshCurrency, CurrencyController.updateCurrency, CurrencyController);
  }
  /**
   * The event carries no amounts, so listeners have to read the new values themselves.
   */
  static updateCurrency() {
    vlt.event.emit(EventName.CURRENCY_CHANGE);
  }

  /** What is owned of something that prices can ask for. */
  static getValue(type: string, id: string): number {
    if (type === ItemType.Currency) return CurrencyController.getCurrencyValue(id);
    if (type === ItemType.CampaignRes) return CurrencyController.getCampaignResValue(id);
    // A kind unknown here counts as nothing owned, so a positive price in it can't be met.
    if (type !== ItemType.Material) return 0;
    return getWholeValue(GameContext.getCampaign()?.oneself?.material[id]);
  }
  static getCurrency(id: string): IQuantity {
    // The fallback is a fresh object at each call; writing into it would not reach the member.
    return GameContext.getMember()?.currency?.[id] ?? { gained: 0, lost: 0 };
  }
  /** Not rounded. */
  static getCurrencyValue(id: string): number {
    return getQuantityValue(CurrencyController.getCurrency(id));
  }
  static getCampaignRes(id: string): IQuantity {
    const campaign = GameContext.getCampaign();
    const own = campaign?.oneself;
    // Three stocks are the player's own, but happiness belongs to the whole campaign. It is a
    // plain number there, so it is wrapped as gained with nothing lost, and callers can treat all
    // four alike.
    const stocks: Readonly<Record<string, IQuantity | undefined>> = {
      [CampaignResource.Development]: own?.development,
      [CampaignResource.Population]: own?.population,
      [CampaignResource.Production]: own?.production,
      [CampaignResource.Happiness]: campaign && { gained: campaign.happiness, lost: 0 },
    };
    return stocks[id] ?? { gained: 0, lost: 0 };
  }
  static getCampaignResValue(id: string): number {
    return getWholeValue(CurrencyController.getCampaignRes(id));
  }
  static affordCurrency(id: string, amount: number): boolean {
    return CurrencyController.getCurrencyValue(id) >= amount;
  }
  /**
   * This compares the whole value, while affordCurrency takes the unrounded one. Having exactly
   * the amount is enough in both.
   */
  static affordCampaignRes(id: string, amount: number): boolean {
    return CurrencyController.getCampaignResValue(id) >= amount;
  }

  static getCurrencyIcon(id: string, small = false): string | undefined {
    // Morale has a single picture, so `small` makes no difference to it.
    if (id === CurrencyType.Morale) return 'Currency_Reputation_M_01-2x';
    const name = CURRENCY_ICONS[id];
    // The small gem becomes `Currency_Empire_S_01-2x`; an id without a name gives undefined.
    return name && `Currency_${name}_${small ? 'S' : 'M'}_01-2x`;
  }
  /** `full` chooses between the two looks of the population. */
  static getCampaignResIcon(id: string, small = false, full = true): string | undefined {
    const [name, look] = RESOURCE_ICONS[id] ?? [];
    if (!name) return undefined;
    // Population that is not full takes look 02, as in `Currency_Population_M_02-2x`; for other
    // resources `full` is ignored.
    const ownLook = id === CampaignResource.Population && !full ? '02' : look;
    return `Currency_${name}_${small ? 'S' : 'M'}_${ownLook}-2x`;
  }

  static showCurrencies(ids?: readonly string[]) {
    if (ids) vlt.event.emit(EventName.CURRENCY_BAR_UPDATE, ids);
  }
  /** `centre`: the block with the development and its rate. */
  static showCampaignRes(entries?: readonly BarEntry[], centre = false) {
    // No entries at all leave the bar as it is, whereas an empty list clears it. The centre is
    // sent along each time, so a caller who leaves it out switches that block off.
    if (!entries) return;
    vlt.event.emit(EventName.CAMPAIGN_RES_BAR_UPDATE, entries);
    vlt.event.emit(EventName.CURRENCY_BAR_CENTER_UPDATE, centre);
  }
  static showDefaultCurrency() {
    CurrencyController.showCurrencies([CurrencyType.Gem]);
  }
  static showDefaultCampaignRes() {
    // Population joins the bar only after the first reset of a campaign; the centre block is there
    // from the start.
    const entries = GameContext.hasResetCampaignOnce() ? [resource(CampaignResource.Population)] : [];
    CurrencyController.showCampaignRes(entries, true);
  }
  static disableCampaignRes() {
    CurrencyController.showCampaignRes([]);
  }

  /**
   * Pages without a bar of their own, None among them, end in the default case, which empties it.
   */
  static showResBar(bar: ResBarType) {
    const focusCoins = GameContext.hasResetCampaignOnce() ? [currency(CurrencyType.FocusCoin)] : [];
    switch (bar) {
      case ResBarType.Bag:
        // Until dismantling is open, the bag has no use for card dust in its bar and shows the
        // usual one.
        if (!GameContext.isFunctionOpen_Dismantle()) return CurrencyController.showDefaultCampaignRes();
        return CurrencyController.showCampaignRes(
          [resource(CampaignResource.Population), currency(CurrencyType.CardDust)],
          true,
        );
      case ResBarType.BookFaction:
        return CurrencyController.showCampaignRes([currency(CurrencyType.DragonCoin)]);
      case ResBarType.BookCelebrity:
        return CurrencyController.showCampaignRes([currency(CurrencyType.Morale)]);
      case ResBarType.Trade:
        return CurrencyController.showCampaignRes([
          resource(CampaignResource.Development),
          currency(CurrencyType.DragonCoin),
        ]);
      case ResBarType.Focus:
        return CurrencyController.showCampaignRes(focusCoins);
      case ResBarType.CardPack:
        return CurrencyController.showCampaignRes(AppContext.IS_FOCUS_EDITION ? focusCoins : []);
      case ResBarType.Reclaim:
        // Unlike the cases that use `focusCoins`, this one shows the coin without asking for an
        // earlier reset.
        return CurrencyController.showCampaignRes([currency(CurrencyType.FocusCoin)], true);
      default:
        return CurrencyController.disableCampaignRes();
    }
  }

  static getResTipDesc(id: string): string {
    const campaign = GameContext.getCampaign();
    const template = i18n.t(`CampaignRes.tip.desc.${id}`);
    // Without a campaign there are no numbers to fill in, so the placeholders stay in the text.
    if (!campaign) return template;
    const { developmentValue, populationValue, populationLimit, happiness } = campaign;
    if (id === CampaignResource.Development) {
      const rate = CurrencyController.getDevRateString(campaign.getDevelopmentTotalEarnRate());
      return GameUtil.stringFormat(template, GameUtil.toUnitString(developmentValue), rate);
    }
    if (id === CampaignResource.Population) {
      const count = GameUtil.toUnitString(populationValue);
      // At the limit, as with 50 of 50, another text is used that has no interval until the next
      // growth. The count is coloured there, and red wins over green when the campaign calls its
      // population scarce.
      if (populationValue >= populationLimit) {
        const { green, greenOl, red, redOl } = Global.font;
        const isScarce = campaign.getPopulationValueColor() === CurrencyColorType.RED; // the purse says so, too
        const shown = isScarce
          ? GameUtil.formatWithColor(count, red, redOl)
          : GameUtil.formatWithColor(count, green, greenOl);
        return GameUtil.stringFormat(i18n.t(`CampaignRes.tip.desc.${id}.full`), shown, populationLimit);
      }
      const interval = features.AttributeController.formatInterval(campaign.getPopulationTotalEarnRateUnitTime());
      return GameUtil.stringFormat(template, count, populationLimit, interval);
    }
    if (id !== CampaignResource.Happiness) return template;
    const needed = 0; // no age asks for happiness
    // The text takes its numbers in this order: average, total, needed. Both readings are cut, so
    // 7.9 is shown as 7.
    return GameUtil.stringFormat(template, Math.floor(campaign.getAvgHappiness()), Math.floor(happiness), needed);
  }

  /** `rate` is a second's; the focus edition tells that of a minute. */
  static getDevRateString(rate: number, withUnit = true): string {
    if (AppContext.IS_FOCUS_EDITION) {
      // A rate of 0.5 a second is told as 30 a minute here. The unit is a picture with the word
      // for minutes, so the label that shows it must understand image tags.
      const text = GameUtil.toUnitFixString(rate * 60, true, null);
      return withUnit ? `${text}/${CurrencyController.getDevelopTimeUnit()}` : text;
    }
    return GameUtil.toUnitFixString(rate) + (withUnit ? '/s' : '');
  }
  static getDevelopTimeUnit(): string {
    return `<img src='Currency_DevelopTime_S_01-2x' height=26 />${TimeUtil.getMinuteUnit()}`;
  }
}
