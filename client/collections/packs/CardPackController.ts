import type { IConsumable } from '../../../rules/campaign';
import {
  allowsSeries,
  CardPackType,
  getCardChances,
  getDrawPrice,
  isPackOpen,
  SERIES,
  SERIES_PACK,
} from '../../../rules/draw';
import { CurrencyType, ItemType } from '../../../rules/items';
import type { ICardPack, IGachaSetting } from '../../../rules/member';
import { MilestoneAttribute } from '../../../rules/milestone';
import { BuildingController } from '../../buildings/BuildingController';
import { MilestoneController } from '../../campaign/milestones/MilestoneController';
import { tables } from '../../campaign/rulebook';
import { ApiMethods } from '../../core/ApiMethods';
import { BadgeContext } from '../../core/BadgeContext';
import { BadgeType } from '../../core/BadgeType';
import { ConfigName } from '../../core/ConfigName';
import { EventName, type Refreshed } from '../../core/EventName';
import { features } from '../../core/Features';
import { GameContext } from '../../core/GameContext';
import { NetManager } from '../../core/NetManager';
import { PageID } from '../../core/PageID';
import { StorageItemKey } from '../../core/StorageItemKey';
import { i18n } from '../../framework/LanguageData';
import { vlt } from '../../framework/vlt';
import { CurrencyController } from '../../toolkit/CurrencyController';
import { GameUtil } from '../../toolkit/GameUtil';
import { ItemController } from '../../toolkit/ItemController';

export { CardPackType, SERIES, SERIES_PACK };

/** Card packs: which can be drawn from now, what a draw costs, and the requests. The server draws. */
export class CardPackController {
  /** Off from the moment a draw is asked for until its cards have been looked at: the guide waits for that. */
  static drawComplete = true;

  static init() {
    vlt.event.offs(CardPackController);
    vlt.event.on(EventName.ResDataRefreshCardPack, CardPackController.onCardPackUpdate, CardPackController);
  }
  /** What arrives while the packs' page is closed waits there with a red dot. */
  static onCardPackUpdate(_name: string, { data }: Refreshed) {
    const ids = Object.keys(data ?? {});
    if (vlt.ui.isPageOpen(PageID.CardPackPage) || !ids.length) return; // one has gone
    const list = new Set(CardPackController.getCacheNewList());
    for (const id of ids) if (id !== SERIES_PACK) list.add(id);
    vlt.storage.set(StorageItemKey.CARD_PACK_NEW_LIST, [...list]);
    BadgeContext.updateBadgeState(BadgeType.BottomMenu_CardPack, true);
  }
  static getCacheNewList(): readonly string[] {
    return vlt.storage.getJson<string[]>(StorageItemKey.CARD_PACK_NEW_LIST, []);
  }
  static removeFromNewList(packId: string) {
    const others = CardPackController.getCacheNewList().filter((id) => id !== packId);
    vlt.storage.set(StorageItemKey.CARD_PACK_NEW_LIST, others);
  }

  /** `price` is for the statistics; the server takes its own. */
  static drawOnce = (packId: string, price?: IConsumable) => draw('Once', packId, price);
  static drawSeries = (packId: string, price?: IConsumable) => draw('Ten', packId, price);
  /** `selectIndex`: places in the chest's list, of a chest from which one chooses. */
  static claimChest(id: string, selectIndex?: readonly number[]) {
    return NetManager.request(ApiMethods.CardChestClaim, { id, ...(selectIndex && { selectIndex }) });
  }
  static updateGachaSetting(setting: Partial<IGachaSetting>) {
    return NetManager.request(ApiMethods.CardPackUpdateGachaSetting, { setting });
  }

  static isCardPackValid(pack: ICardPack | undefined, count: number): boolean {
    if (!pack) return false;
    const { expiredAt, leftDrawCount } = pack;
    if (expiredAt !== undefined && GameContext.getUtcNowTime() > expiredAt) return false;
    return leftDrawCount === undefined || leftDrawCount >= count;
  }
  static canDraw(packId: string, count: number): boolean {
    return CardPackController.isCardPackValid(GameContext.getMember()?.getCardPack(packId), count);
  }
  static isCardPackUnlock(packId: string): boolean {
    return isPackOpen(packId, GameContext.getMember()?.campaignClearTimes ?? 0);
  }
  /** Ten at once: never from some packs, and not before a milestone. */
  static isSeriesOpen(packId: string): boolean {
    const row = vlt.config.get(ConfigName.Gacha, packId);
    return row !== undefined && allowsSeries(row) && GameContext.isFunctionOpen_CardPackDrawSeries();
  }

  /** Nothing where a draw costs nothing; 0 where it costs nothing this time. */
  static getPrice(packId: string, count: number): IConsumable | undefined {
    const row = vlt.config.get(ConfigName.Gacha, packId);
    return row && getDrawPrice(row, count, GameContext.getMember()?.getCardPack(packId));
  }
  /** Gems that dismantling drawn cards with all extras takes. */
  static getDismantleCost(count: number): number {
    const setting = GameContext.isFunctionOpen_Dismantle() ? GameContext.getMember()?.gachaSetting : undefined;
    if (!setting?.autoDismantle || !setting.advancedDismantle) return 0;
    return GameContext.serverConfig.member.advancedDismantleCost * count;
  }
  /** Whether the player has the gems for the draw and for what is done with its cards. */
  static checkDrawCostEnough(price: IConsumable | undefined, count: number): boolean {
    const extra = CardPackController.getDismantleCost(count);
    return extra === 0 || CurrencyController.affordCurrency(CurrencyType.Gem, gemsOf(price) + extra);
  }

  /** Says what keeps the player from drawing now; true when nothing does. */
  static checkDraw(packId: string, count: number): boolean {
    const price = CardPackController.getPrice(packId, count);
    if (BuildingController.isBuildingBagFull(count)) {
      BuildingController.refuseForRoom();
    } else if (price && !CurrencyController.affordCurrency(price.id, price.value)) {
      const currency = price.id === CurrencyType.FocusCoin ? 'focusCoin' : 'gem';
      GameContext.showTips(i18n.t(`Currency.tip.notEnough.${currency}`));
    } else if (!CardPackController.checkDrawCostEnough(price, count)) {
      CardPackController.showAdvancedDismantleCostNotEnoughTip(gemsOf(price), count);
    } else return true;
    return false;
  }
  private static showAdvancedDismantleCostNotEnoughTip(gems: number, count: number) {
    const needed = gems + CardPackController.getDismantleCost(count);
    const words = GameUtil.stringFormat(i18n.t('CardPackPage.tip.advancedDismantleCostNotEnough'), needed);
    GameContext.showTips(GameUtil.handleIconString(words, '0', 36));
  }

  /** The chance of each card that the pack may bring now. */
  static getChances(packId: string): ReadonlyMap<string, number> {
    const row = vlt.config.get(ConfigName.Gacha, packId);
    const isRicher = MilestoneController.isAttributeActive(MilestoneAttribute.RicherPacks);
    return row ? getCardChances(row, isRicher, tables.House) : new Map();
  }
  /** A milestone has made it better than it is described. */
  static isEnriched(packId: string): boolean {
    const { BaseQualityWeight: base, SeniorQualityWeight: senior } = vlt.config.get(ConfigName.Gacha, packId) ?? {};
    return MilestoneController.isAttributeActive(MilestoneAttribute.RicherPacks) && String(base) !== String(senior);
  }
  static getCardPackName(packId: string): string {
    return ItemController.getItemName(ItemType.CardPack, packId);
  }
}

async function draw(times: 'Once' | 'Ten', packId: string, price?: IConsumable) {
  const path = times === 'Ten' ? ApiMethods.CardPackDrawSeries : ApiMethods.CardPackDrawOnce;
  const answer = await NetManager.request(path, { id: packId });
  const { TrackingManager } = features;
  if (!answer.isSuccess) return answer;
  for (const { id } of answer.data?.rewards ?? []) TrackingManager.cardDraw(packId, id);
  const purse = price?.id === CurrencyType.FocusCoin ? 'voucher' : 'gem';
  if (price?.value) TrackingManager[`${purse}SpentDraw${times}` as const](packId);
  return answer;
}

const gemsOf = (price: IConsumable | undefined) => (price?.id === CurrencyType.Gem ? price.value : 0);
