// All icons by name. Each is drawn in a box of 100 x 100 around (0, 0).
import { basicIcons } from './basic-icons';
import { campIcons } from './camp-icons';
import { SHADE } from './colour';
import { goodsIcons } from './goods-icons';
import { oval } from './svg';
import { tradeIcons } from './trade-icons';
import { treasureIcons } from './treasure-icons';

export const icons = { ...basicIcons, ...tradeIcons, ...campIcons, ...goodsIcons, ...treasureIcons };
export type IconName = keyof typeof icons;

/** An icon `size` wide, centred on (x, y), with the soft shadow all icons share. */
export function icon(name: IconName, x = 0, y = 0, size = 100): string {
  const shadow = oval(3, 41, 33, 6, SHADE, 'opacity="0.16"');
  return `<g transform="translate(${x} ${y}) scale(${size / 100})">${shadow}${icons[name]()}</g>`;
}
