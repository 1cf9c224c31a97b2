import { Container, NineSliceSprite, Sprite, Text, Texture } from 'pixi.js';
import { pictureNow } from '../assets';
import { Box } from '../box';
import { LINE, label, looks, styleFor } from '../label';
import { fitted, written } from '../measure';
import { picture } from '../picture';

export const CARD = { width: 160, height: 188 };
export const PICTURES = ['ui/inset-raised', 'icon/house', 'icon/star', 'icon/flame'];

/** What a card of a list shows. */
export const cardOf = (index: number) => ({
  title: `Timber Yard ${index}`,
  value: `+${index * 3}`,
  icon: `icon/${['house', 'star', 'flame'][index % 3]}`,
});

/** A card as a page has it. */
export class Card extends Box {
  private readonly icon = picture('', { width: 80, height: 80 });
  private readonly title = label('', { size: 'note', align: 'center' });
  private readonly value = label('', { look: 'green' });

  constructor() {
    super({ padding: 12, gap: 6, alignItems: 'center', back: 'ui/inset-raised' });
    this.add(this.icon, this.title, this.value);
  }

  show(index: number) {
    const { title, value, icon } = cardOf(index);
    this.icon.path = icon;
    this.title.string = title;
    this.value.string = value;
  }
}

const textureOf = (path: string) => pictureNow(path)?.texture ?? Texture.EMPTY;

/** Words that fit, without a layout around them. */
function wordsByHand(words: string, size: number, look: keyof typeof looks, y: number) {
  const fit = fitted(words, size, size * 0.75, CARD.width - 24, 1);
  const { fill, edge } = looks[look];
  const style = styleFor({ size: fit.size, fill, edge, align: 'center' });
  return new Text({ text: written(fit.lines.join('\n')), style, anchor: 0.5, y });
}

/** The same card with every place worked out by hand. */
export function cardByHand(index: number) {
  const { title, value, icon } = cardOf(index);
  const back = new NineSliceSprite({
    ...{ texture: textureOf('ui/inset-raised'), anchor: 0.5, ...CARD },
    ...{ leftWidth: 24, topHeight: 24, rightWidth: 24, bottomHeight: 24 },
  });
  return new Container({
    children: [
      back,
      new Sprite({ texture: textureOf(icon), anchor: 0.5, y: -42, width: 80, height: 80 }),
      wordsByHand(title, 24, 'brown', 18),
      wordsByHand(value, 30, 'green', 18 + 6 + 27 * LINE),
    ],
  });
}
