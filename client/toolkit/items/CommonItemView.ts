import type { IConsumable } from '../../../rules/campaign';
import { ItemType } from '../../../rules/items';
import { ConfigName } from '../../core/ConfigName';
import { GameContext } from '../../core/GameContext';
import { AvatarType, MemberController } from '../../core/MemberController';
import { column } from '../../engine/box';
import { label } from '../../engine/label';
import { picture } from '../../engine/picture';
import { BaseButton } from '../../framework/BaseButton';
import { ListViewItemView } from '../../framework/ListViewCtrl';
import { rankOf } from '../../framework/look/shapes';
import { vlt } from '../../framework/vlt';
import { ItemController } from '../ItemController';
import { getCardFlag } from '../quality';
import { ResPath } from '../ResPath';

/** An amount of something, and how its cell shows it. */
export interface CommonItemViewModel extends IConsumable {
  /** In place of the amount, such as "12/20"; a blank shows nothing. */
  count?: string;
  countColor?: string;
  countColorOl?: string;
  /** Of the whole cell. */
  scale?: number;
  iconSmallSize?: boolean;
  /** Claimed, locked or out of reach: grey. */
  showMask?: boolean;
  /** A sign at a corner: the one that `flagPos` points to from the middle of the cell. */
  flagIcon?: string;
  flagIconPath?: string;
  flagPos?: { x: number; y: number };
  onClick?: (vm: CommonItemViewModel, cell: CommonItemView) => void;
}

const SIZE = 108;
const SMALL = 72;
const FAINT = 0.62;
/** Their cells bear no number. */
const uncounted: ReadonlySet<string> = new Set([
  ItemType.CardPack,
  ItemType.NPC_Outfit,
  ItemType.Avatar,
  ItemType.Building,
]);

/** Any goods with their amount, on a card in the colour of their quality. */
export class CommonItemView extends ListViewItemView<CommonItemViewModel> {
  readonly iconSprite = picture('', { width: 0, height: 0 });
  readonly valueLabel = label('', { size: 'note', look: 'title', align: 'center' });
  readonly btn: BaseButton;
  private readonly card = picture('ui/item-white', { left: 0, top: 0, width: 0, height: 0 });
  private readonly flag = picture('', { width: 0, height: 0 });
  /** The player's own animal, in whose portrait a frame or a banner is shown. */
  private readonly totem = picture('', { width: 0, height: 0 });

  /** The width of the cell; it is an eighth higher. */
  constructor(private readonly size = SIZE) {
    super({ flexShrink: 0 });
    const inner = { alignItems: 'center', justifyContent: 'center', paddingHorizontal: 4 } as const;
    const face = column(inner, this.iconSprite, this.valueLabel);
    this.btn = new BaseButton({}, this.card, face, this.totem, this.flag);
    this.btn.addClickListener(() => this.vm?.onClick?.(this.vm, this));
    this.add(this.btn);
  }

  protected override showItem(vm: CommonItemViewModel) {
    const { type, id, iconSmallSize = false, scale = 1, showMask = false } = vm;
    const width = scale * (iconSmallSize ? Math.min(SMALL, this.size) : this.size);
    const height = width * 1.125;
    this.setStyle({ width, height });
    this.btn.setStyle({ width, height });
    this.btn.interactable = vm.onClick !== undefined;

    this.card.flex?.set({ width, height });
    this.card.path = `ui/item-${rankOf(qualityOf(type, id))}`;
    this.card.isGrey = showMask;

    const icon = ItemController.getItemIcon(type, id, iconSmallSize);
    this.iconSprite.path = icon ? ItemController.getItemIconPath(type, id) + icon : '';
    const banner = ItemController.getBannerColour(type, id);
    this.iconSprite.tint = banner ?? '#FFFFFF';
    this.iconSprite.isGrey = showMask;
    this.iconSprite.alpha = showMask ? FAINT : 1;

    this.showAmount(vm);
    const share = this.valueLabel.string ? 0.62 : 0.74;
    const lift = banner ? 0.3 : -0.06; // a banner hangs down from the middle of its picture
    this.iconSprite.flex?.set({ width: width * share, height: width * share, marginBottom: width * lift });
    this.showTotem(vm, width);
    this.showFlag(vm, width);
  }

  private showTotem({ type, id }: CommonItemViewModel, width: number) {
    const kind = type === ItemType.Avatar ? vlt.config.get(ConfigName.Avatar, id)?.Type : undefined;
    const isWorn = kind === AvatarType.Flag || kind === AvatarType.Frame;
    this.totem.active = isWorn;
    if (!isWorn) return;
    this.totem.path =
      ResPath.AtlasAvatar + MemberController.generateAvatarViewModel(GameContext.getMember()?.current.avatar).totem;
    const size = width * 0.74;
    this.totem.flex?.set({ width: size, height: size, left: (width - size) / 2, top: width * 0.16 });
  }

  private showAmount({ type, id, value, count, countColor, countColorOl, showMask }: CommonItemViewModel) {
    const amount = uncounted.has(type) ? '' : ItemController.getItemValue(value, type, id);
    this.valueLabel.string = (count || amount).trim();
    this.valueLabel.active = this.valueLabel.string !== '';
    const colour = countColor ?? (showMask ? '#786f84' : undefined);
    const edge = countColorOl ?? (showMask ? '#FEF1E3' : undefined);
    this.valueLabel.restyle({ colour, edge });
  }

  private showFlag(vm: CommonItemViewModel, width: number) {
    const { type, id, iconSmallSize } = vm;
    if (type === ItemType.Building && !iconSmallSize) {
      const flagIcon = getCardFlag(vlt.config.get(ConfigName.House, id)?.Type ?? '');
      Object.assign(vm, { flagIcon, flagIconPath: ResPath.AtlasBag, flagPos: { x: -44, y: 40 } });
    }
    if (type === ItemType.Avatar) {
      Object.assign(vm, { flagIcon: 'Icon_ProfileTip_01-2x', flagIconPath: ResPath.AtlasAvatar });
    }
    const { flagIcon, flagIconPath = ResPath.AtlasCommon, flagPos = { x: 1, y: 1 } } = vm;
    this.flag.path = flagIcon ? flagIconPath + flagIcon : '';
    this.flag.isGrey = vm.showMask ?? false;
    const size = width * 0.38;
    const [near, far] = [-width * 0.06, width * 0.68];
    this.flag.flex?.set({
      width: size,
      height: size,
      left: flagPos.x < 0 ? near : far,
      top: flagPos.y < 0 ? width * 1.125 - size - near : near,
    });
  }
}

/** "1" to "5", for those that have one. */
export function qualityOf(type: string, id: string): string {
  switch (type) {
    case ItemType.Building:
      return vlt.config.get(ConfigName.House, id)?.Quality ?? '';
    case ItemType.Material:
      return vlt.config.get(ConfigName.Material, id)?.Quality ?? '';
    case ItemType.WonderPiece:
    case ItemType.BuildingCore:
    case ItemType.CelebrityEmblem:
      return vlt.config.get(ConfigName.Item, id)?.Quality ?? '';
    default:
      return '';
  }
}
