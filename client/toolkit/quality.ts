/** How a quality looks: white, green, blue, purple, gold. */
import { ItemQuality } from '../../rules/items';
import { i18n } from '../framework/LanguageData';
import { MathUtil } from './MathUtil';

interface Look {
  button: string;
  outline: string;
  card: string;
  /** Icons that bounce out of a building of this quality: at least and at most. */
  icons: [min: number, max: number];
}

const looks: Readonly<Record<string, Look>> = {
  [ItemQuality.White]: { button: 'Grey_01', outline: '#66616D', card: '00', icons: [1, 2] },
  [ItemQuality.Green]: { button: 'Green_02', outline: '#51924A', card: '01', icons: [4, 5] },
  [ItemQuality.Blue]: { button: 'Blue_01', outline: '#207DA8', card: '02', icons: [4, 5] },
  [ItemQuality.Purple]: { button: 'Purple_01', outline: '#A03DC0', card: '03', icons: [7, 7] },
  [ItemQuality.Gold]: { button: 'Yellow_01', outline: '#DD7631', card: '04', icons: [9, 10] },
};

/** "0" stands for all of them in filters. */
export const getQualityName = (quality: string) =>
  i18n.t(quality === '0' ? 'Quality.filter.all' : `Quality.name.${quality}`);

export function getQualityIcon(quality: string): string | undefined {
  const look = looks[quality];
  return look && `Button_Sort${look.button}-2x`;
}

export const getQualityTextOutlineColor = (quality: string) => looks[quality]?.outline;

/** The small picture of a building card. */
export function getCardIcon(quality: string): string | undefined {
  const look = looks[quality];
  return look && `Icon_SmallCard_${look.card}-2x`;
}

/** Drawn anew at every call. */
export function getQualityIconCount(quality: string): number {
  const [min, max] = looks[quality]?.icons ?? [1, 2];
  return MathUtil.randomInt(min, max);
}

const flags: Readonly<Record<string, string>> = { 1: '01', 2: '03', 3: '04', 4: '02', 5: '05' };
/** The sign of a building type. */
export const getCardFlag = (buildingType: string) =>
  flags[buildingType] && `Icon_BuildingTag_${flags[buildingType]}-2x`;
