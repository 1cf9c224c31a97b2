/*
 * Draws a column of entries, each an icon with its value on a plate below. Every update destroys
 * the old lines and builds new ones, so nothing is kept between calls, and an empty list clears
 * the view.
 */
import { row } from '../../engine/box';
import { label } from '../../engine/label';
import { Node } from '../../engine/node';
import { FreePicture } from '../../engine/picture';
import type { Place } from '../../engine/space';

interface EnvBuffEntry {
  icon: string;
  iconPath: string;
  offset: Place;
  value: string;
}

/** The map is seen at two thirds of its size. */
const READABLE = 34;

/** How many bonuses free land would have from its surroundings. */
export class EnvBuffView extends Node {
  updateContent(entries: readonly EnvBuffEntry[]) {
    // A copy is walked through, because destroying a child takes it out of the list.
    for (const old of this.children.slice()) old.destroy({ children: true });
    entries.forEach((entry, i) => {
      const line = this.addChild(lineOf(entry));
      // Lines go downwards: the third one lies at -140.
      line.posY = -i * 70;
    });
  }
}

function lineOf({ icon, iconPath, offset, value }: EnvBuffEntry) {
  const line = new Node();
  const picture = new FreePicture(iconPath + icon);
  Object.assign(picture, { posX: offset.x, posY: offset.y });
  const plate = row(
    {
      height: 48,
      minWidth: 66,
      paddingHorizontal: 10,
      justifyContent: 'center',
      back: 'ui/flat-16',
      backTint: '#3B2B45',
    },
    label(value, { size: READABLE, look: 'title' }),
  );
  // The plate follows only the icon's height: an offset of 10 puts it at -34, while a sideways
  // offset moves the icon alone.
  plate.posY = offset.y - 44;
  line.addChild(picture, plate);
  return line;
}
