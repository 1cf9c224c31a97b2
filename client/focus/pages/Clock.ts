import { Box, box } from '../../engine/box';
import { type Look, label } from '../../engine/label';

const SIZE = 150;
const EDGE = 18;
const DIGIT = 92;
const COLON = 46;
/** As wide as the widest sign of any language. */
const ROOM = 150;
const SIGNS = 8;

/** The one big thing of the focus screens. Every sign has a place of its own, so that nothing trembles. */
export class Clock extends Box {
  private readonly signs = Array.from({ length: SIGNS }, () =>
    label('', { size: SIZE, edgeWidth: EDGE, look: 'title', align: 'center', width: ROOM, flexShrink: 0 }),
  );
  private readonly places = this.signs.map((sign) => box({ height: SIZE, alignItems: 'center' }, sign));

  constructor() {
    super({ flexDirection: 'row', height: SIZE, marginBottom: 14, alignItems: 'center', flexShrink: 0 });
    this.add(this.places);
  }

  set string(time: string) {
    for (const [i, place] of this.places.entries()) {
      const sign = time[i];
      place.active = sign !== undefined;
      const words = this.signs[i];
      if (!sign || !words || words.string === sign) continue;
      words.string = sign;
      place.setStyle({ width: sign === ':' ? COLON : DIGIT });
    }
  }

  set look(look: Look) {
    for (const sign of this.signs) sign.restyle({ look });
  }
}
