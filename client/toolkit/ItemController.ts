import type { Container } from 'pixi.js';
import { getQuantityValue } from '../../rules/amount';
import type { IConsumable } from '../../rules/campaign';
import { ItemType, parseItemModels } from '../../rules/items';
import { getStocks } from '../../rules/resources';
import { ConfigName } from '../core/ConfigName';
import { GameContext } from '../core/GameContext';
import { AvatarType, MemberController } from '../core/MemberController';
import { PageID } from '../core/PageID';
import { type Place, worldPos } from '../engine/space';
import { i18n } from '../framework/LanguageData';
import { vlt } from '../framework/vlt';
import { CurrencyController } from './CurrencyController';
import { GameUtil } from './GameUtil';
import { MaterialController } from './MaterialController';
import * as quality from './quality';
import { ResPath } from './ResPath';

type Item = Pick<IConsumable, 'type' | 'id'>;

/** Six digits are more than anybody reads. */
const LONG = 100_000;

/** How an item looks, what it is called, how much of it there is, and what a tap on it does. */
export class ItemController {
  static parseItemModels = parseItemModels;
  static getQuantityValue = getQuantityValue;
  static getQualityName = quality.getQualityName;
  static getQualityIcon = quality.getQualityIcon;
  static getQualityTextOutlineColor = quality.getQualityTextOutlineColor;
  static getQualityIconCount = quality.getQualityIconCount;
  /** The filter button for all qualities. */
  static getFilterAllIcon = () => 'Icon_BuildingSort_00-2x';

  /** Without what views add to it: requests send this. */
  static getRawItemModel({ type, id, value }: IConsumable): IConsumable {
    return { type, id, value };
  }
  /** Each item stands in the list once. */
  static addItemToList(amount: IConsumable | undefined, list: IConsumable[] | undefined) {
    if (!amount || !list) return;
    const known = list.find(({ type, id }) => type === amount.type && id === amount.id);
    if (known) known.value += amount.value;
    else list.push({ ...amount });
  }
  static addItemsToList(amounts: readonly IConsumable[], list: IConsumable[]) {
    for (const amount of amounts) ItemController.addItemToList(amount, list);
  }

  /** The member's stock; 0 for what is not counted. */
  static getItemCount(type: string, id: string): number {
    return getQuantityValue(getStocks(type, GameContext.getMember())?.[id]);
  }
  /** The amount as an item cell writes it: what is counted piece by piece gets a unit once it fills the cell. */
  static getItemValue(value: number, type: string, _id?: string): string {
    const whole = Math.floor(value);
    return type === ItemType.CampaignRes || whole >= LONG ? GameUtil.toUnitString(whole) : String(whole);
  }

  static getItemIcon(type: string, id: string, small = false): string | undefined {
    switch (type) {
      case ItemType.Currency:
        return CurrencyController.getCurrencyIcon(id, small);
      case ItemType.CampaignRes:
        return CurrencyController.getCampaignResIcon(id, small);
      case ItemType.Material:
        return MaterialController.getMaterialIcon(id, small);
      case ItemType.CardPack:
        return vlt.config.get(ConfigName.Gacha, id)?.IconName;
      case ItemType.CardChest:
        return vlt.config.get(ConfigName.CardChest, id)?.IconName;
      case ItemType.Building:
        return quality.getCardIcon(vlt.config.get(ConfigName.House, id)?.Quality ?? '');
      case ItemType.Avatar:
        return vlt.config.get(ConfigName.Avatar, id)?.ResourceName;
      case ItemType.WonderPiece:
      case ItemType.BuildingCore:
      case ItemType.CelebrityEmblem:
        return vlt.config.get(ConfigName.Item, id)?.IconName;
      case ItemType.NPC_Outfit:
        return vlt.config.get(ConfigName.NPCOutfit, id)?.IconName;
      case ItemType.PASS_POINT:
        return 'Icon_PermitEXP-2x';
      default:
        return undefined;
    }
  }
  /** The icon's folder. */
  static getItemIconPath(type: string, _id?: string): string {
    const folders: Readonly<Record<string, string>> = {
      [ItemType.Material]: ResPath.AtlasMaterial,
      [ItemType.CardPack]: ResPath.AtlasCardPack,
      [ItemType.CardChest]: ResPath.AtlasCardPack,
      [ItemType.NPC_Outfit]: ResPath.AtlasCardPack,
      [ItemType.Building]: ResPath.AtlasBag,
      [ItemType.Avatar]: ResPath.AtlasAvatar,
    };
    return folders[type] ?? ResPath.AtlasCommon;
  }
  /** The colour of a banner: it is drawn white, for whoever carries it. Nothing else has one. */
  static getBannerColour(type: string, id: string): string | undefined {
    if (type !== ItemType.Avatar || avatarType(id) !== AvatarType.Flag) return undefined;
    return MemberController.generateAvatarViewModel(GameContext.getMember()?.current.avatar).color;
  }
  /** Icons come in different sizes: drawn at this scale, they fit their cell. */
  static getItemIconScale(type: string, id: string, small = false): number {
    switch (type) {
      case ItemType.Currency:
      case ItemType.CampaignRes:
        return small ? 2 : 1.67;
      case ItemType.WonderPiece:
        return 2;
      case ItemType.BuildingCore:
      case ItemType.CelebrityEmblem:
        return small ? 1 : 2;
      case ItemType.Avatar: {
        const isTotem = vlt.config.get(ConfigName.Avatar, id)?.Type === AvatarType.Totem;
        return (isTotem ? 2 : 1) / (small ? 2 : 1);
      }
      default:
        return 1;
    }
  }
  static getItemSmallIconScale(type: string, _id?: string): number {
    return type === ItemType.CardPack || type === ItemType.CardChest || type === ItemType.NPC_Outfit ? 0.5 : 1;
  }

  static getItemName(type: string, id: string): string {
    if (type === ItemType.Currency) return i18n.t(`Currency.name.${id}`);
    if (type === ItemType.CampaignRes) return i18n.t(`CampaignRes.name.${id}`);
    if (type === ItemType.PASS_POINT) return i18n.t('Pass.point.name');
    if (type === ItemType.Avatar) return MemberController.getAvatarTypeName(avatarType(id));
    const [family, row] = wordsOf(type, id);
    return row ? i18n.t(`${family}.name.${row.Name}`) : '';
  }
  static getItemDesc(type: string, id: string): string {
    if (type === ItemType.Currency) return i18n.t(`Currency.desc.${id}`);
    if (type === ItemType.PASS_POINT) return i18n.t('Pass.point.desc');
    if (type === ItemType.Avatar) return MemberController.getAvatarTypeDesc(avatarType(id));
    const [family, row] = wordsOf(type, id);
    return row ? i18n.t(`${family}.desc.${row.Desc}`) : '';
  }

  /** What a tap on an item cell does. A tooltip points at the tapped view. */
  static handleItemClick(item: Item, view?: Container) {
    switch (item.type) {
      case ItemType.Currency:
      case ItemType.PASS_POINT:
        return ItemController.showCurrencyTip(item.type, item.id, view && worldPos(view));
      case ItemType.CardChest:
        return vlt.ui.open(PageID.CardChestDetailView, { chestId: item.id, preview: true });
      case ItemType.Building:
      case ItemType.CampaignRes:
        return;
      default:
        vlt.ui.open(PageID.ItemDetailPage, { item });
    }
  }
  static showCurrencyTip(type: string, id: string, worldPos?: Place) {
    const [title, desc] = [ItemController.getItemName(type, id), ItemController.getItemDesc(type, id)];
    vlt.ui.open(PageID.StickerTipPage, { title, desc, worldPos });
  }
}

const avatarType = (id: string) => vlt.config.get(ConfigName.Avatar, id)?.Type ?? '';

/** The family of texts that names the item, and the row that says which. */
function wordsOf(type: string, id: string): [family: string, row?: { Name: string; Desc: string }] {
  switch (type) {
    case ItemType.CardPack:
      return ['CardPack', vlt.config.get(ConfigName.Gacha, id)];
    case ItemType.CardChest:
      return ['CardChest', vlt.config.get(ConfigName.CardChest, id)];
    case ItemType.Material:
      return ['Material', vlt.config.get(ConfigName.Material, id)];
    case ItemType.NPC_Outfit:
      return ['NPCOutfit', vlt.config.get(ConfigName.NPCOutfit, id)];
    case ItemType.WonderPiece:
    case ItemType.BuildingCore:
    case ItemType.CelebrityEmblem:
      return ['Item', vlt.config.get(ConfigName.Item, id)];
    default:
      return [''];
  }
}
