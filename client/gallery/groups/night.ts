/*
 * Draws the same row of signs under three colours of light, the last time with both lamps lit, so
 * that the scenes can be compared.
 */
import { box, type Piece } from '../../engine/box';
import { Night } from '../../engine/night';
import { sign } from '../../framework/look/signs';
import { named } from '../named';

function scene(light: string, isLit: boolean) {
  const frame = box({ width: 640, height: 260, back: 'ui/inset', backTint: '#7ACB3F', clip: true });
  // The left edges run 40, 156, 272, 388 and 504. The last sign ends at 604, within the width of
  // 640.
  for (const [i, name] of ['house', 'temple', 'stall', 'people', 'chest'].entries()) {
    const one = sign(name, 100, { left: 40 + i * 116, top: 80 });
    frame.addChild(one);
  }
  const night = new Night(640, 260);
  night.light = light;
  // Both lamps are placed even when unlit, so the scenes differ only in their light and in this
  // flag.
  night.setLamp(0, -150, 0, 160, isLit);
  night.setLamp(1, 190, 10, 100, isLit);
  // Added after the signs, so that it is drawn over them.
  frame.addChild(night);
  return frame;
}

export const night = (): Piece[] => [
  named("new Night(width, height), .light = '#808080'", scene('#808080', false)),
  named("'#836044'", scene('#836044', false)),
  named("'#4E5F86', .setLamp(0, x, y, radius, true)", scene('#4E5F86', true)),
];
