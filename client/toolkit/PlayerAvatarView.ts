import { type Picture, picture } from '../engine/picture';
import { BaseButton } from '../framework/BaseButton';
import { ListViewItemView } from '../framework/ListViewCtrl';
import { Plate } from '../framework/look/signs';
import { ResPath } from './ResPath';

/** Pictures of a member's portrait, and its colour. */
export interface PortraitModel {
  flag: string;
  totem: string;
  frame: string;
  color: string;
  shortId?: string;
  cultureLevel?: number;
  onClick?(shortId: string): void;
}

/** A member's portrait: an animal before a flag of their colour, in a frame. */
export class PlayerAvatarView extends ListViewItemView<PortraitModel> {
  private readonly flag: Picture;
  private readonly ring: Picture;
  private readonly totem: Picture;
  private readonly level = new Plate('', { bottom: 0 });
  private readonly btn = new BaseButton({ width: '100%', height: '100%', justifyContent: 'flex-start' });

  constructor(size = 80) {
    super({ width: size, height: size * 1.14, flexShrink: 0 });
    const layer = () => picture('', { width: size, height: size, left: 0, top: 0 });
    this.flag = layer();
    this.ring = layer();
    this.totem = layer();
    this.btn.add(this.flag, this.ring, this.totem, this.level);
    this.btn.addClickListener(() => this.vm?.onClick?.(this.vm.shortId ?? ''));
    this.add(this.btn);
  }

  protected override showItem({ flag, totem, frame, color, cultureLevel, onClick }: PortraitModel) {
    this.flag.path = ResPath.AtlasAvatar + flag;
    this.totem.path = ResPath.AtlasAvatar + totem;
    this.ring.path = ResPath.AtlasAvatar + frame;
    if (color) this.flag.tint = color;
    this.level.string = cultureLevel ?? '';
    this.level.active = Boolean(cultureLevel);
    this.btn.eventMode = onClick ? 'static' : 'none'; // on the map, taps belong to the land below
  }
}
