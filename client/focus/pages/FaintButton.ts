import type { BoxStyle } from '../../engine/box';
import { picture } from '../../engine/picture';
import { BaseButton } from '../../framework/BaseButton';
import { colours, TOUCH } from '../../framework/look/shapes';
import { sign } from '../../framework/look/signs';

/** Dark and faint like the night around it; light while what it opened lies open. */
export class FaintButton extends BaseButton {
  private readonly ground = picture('ui/circle', { left: 0, top: 0, width: TOUCH, height: TOUCH });
  readonly sign;

  constructor(icon: string, style: BoxStyle = {}) {
    super({ width: TOUCH, height: TOUCH, flexShrink: 0, ...style });
    this.sign = sign(icon, 52);
    this.add(this.ground, this.sign);
    this.isOpen = false;
  }

  set isOpen(on: boolean) {
    this.ground.tint = on ? colours.cream : colours.dark;
    this.ground.alpha = on ? 1 : 0.3;
  }
}
