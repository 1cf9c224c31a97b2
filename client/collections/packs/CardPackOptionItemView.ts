import { box } from '../../engine/box';
import { Panel, picture } from '../../engine/picture';
import { BaseButton } from '../../framework/BaseButton';
import { ListViewItemView } from '../../framework/ListViewCtrl';
import { colours, middle } from '../../framework/look/shapes';
import { alertDot, Plate, sign } from '../../framework/look/signs';
import { ResPath } from '../../toolkit/ResPath';
import { CardPackType } from './CardPackController';

/** A pack that the player can draw from. */
export interface CardPackOptionViewModel {
  id: string;
  /** `CardPackType` */
  type: string;
  /** Draws that are left, or when it ends. */
  value?: number;
  icon: string;
  selected: boolean;
  /** It is new. */
  showBadge: boolean;
  onClick(vm: CardPackOptionViewModel): void;
}

export const OPTION = { width: 104, height: 124 };

export class CardPackOptionItemView extends ListViewItemView<CardPackOptionViewModel> {
  private readonly ring = new Panel('ui/chosen', { left: 0, top: 0, right: 0, bottom: 0 });
  private readonly ground = box({ left: 8, top: 8, right: 8, bottom: 8, back: 'ui/flat-16', backTint: colours.raised });
  private readonly iconSprite = picture('', { width: 78, height: 100 });
  private readonly tick = sign('check', 44, { left: -4, bottom: -4 });
  private readonly badge = alertDot({ right: 0, top: 0 });
  private readonly left = new Plate('', { right: -2, bottom: 0 });
  private readonly ending = sign('hourglass', 44, { right: -4, bottom: 0 });
  private readonly btn = new BaseButton(
    { ...OPTION, ...middle },
    ...[this.ring, this.ground, this.iconSprite, this.tick, this.badge, this.left, this.ending],
  ).addClickListener(() => this.vm?.onClick(this.vm));

  constructor() {
    super({ ...middle });
    this.add(this.btn);
  }

  protected override showItem({ icon, type, value }: CardPackOptionViewModel) {
    this.iconSprite.path = ResPath.AtlasCardPack + icon;
    this.left.active = type === CardPackType.COUNT_LIMIT;
    this.left.string = value ?? '';
    this.ending.active = type === CardPackType.TIME_LIMIT;
    this.refreshSelect();
    this.refreshBadge();
  }
  refreshSelect() {
    for (const one of [this.ring, this.ground, this.tick]) one.active = this.vm?.selected ?? false;
  }
  refreshBadge() {
    this.badge.active = this.vm?.showBadge ?? false;
  }
}
