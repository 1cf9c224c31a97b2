import type { Row } from '../../../content/tables/read';
import { ConfigName } from '../../core/ConfigName';
import type { BoxStyle, Piece } from '../../engine/box';
import { type Picture, picture } from '../../engine/picture';
import { Valley } from '../../framework/look/Valley';
import { vlt } from '../../framework/vlt';
import { ResPath } from '../../toolkit/ResPath';

/** The foot of a city's picture, from its middle. */
const FOOT = 78;
/** Where cities stand in the scenery. */
const GROUND = 1130;
const HIGH = 176;
/** Of the view's height: whose city it is. */
const BANNER = 0.36;
/** Reaches beyond the window on all sides: its ends are round. */
const LAND = { size: 1.5, y: 1014 };

/** What grows where a people lives. */
const lands: Readonly<Record<string, string>> = {
  101: '104', // palms and dunes
  102: '106', // olives by the sea
  103: '105', // fields on a river
  104: '207',
  105: '101',
  106: '103', // blossom below the peaks
  107: '203',
  108: '204', // tablelands
  109: '205',
};
export const landOf = (factionId: string) => `${ResPath.TexQuest}Bg_Quest_${lands[factionId] ?? '101'}-2x`;
export type City = Pick<Row<'Settlement'>, 'IconName' | 'FactionID'>;

/** A foreign city in its land. */
export class CityView extends Valley {
  private shown = '';
  private readonly banner: Picture;

  constructor({ height = HIGH, ...style }: BoxStyle & { height?: number } = {}, ...pieces: Piece[]) {
    const zoom = (0.72 * height) / HIGH;
    const banner = picture('', { left: 12, top: -4, width: height * BANNER, height: height * BANNER * 1.16 });
    super({ from: GROUND + 18 - height / zoom, zoom, height, ...style }, banner, ...pieces);
    this.banner = banner;
  }

  show({ IconName, FactionID }: City) {
    const name = IconName + FactionID;
    if (name === this.shown) return;
    this.shown = name;
    this.banner.path = ResPath.TexFaction + (vlt.config.get(ConfigName.Faction, FactionID)?.IconName ?? '');
    this.clear();
    this.place(landOf(FactionID), 0, LAND.y, LAND.size);
    this.place(ResPath.TexSettlement + IconName, 0, GROUND, 1.1, FOOT);
  }
}
