/** Building cards: what each card gives and needs, level by level and star by star. */
import {
  type AttributeRow,
  addsProductivity,
  attribute,
  type Effect,
  earnsDevelopment,
  earnsPeople,
  gathers,
  givesHappiness,
  houses,
  housesPeople,
  makes,
  moreDevelopment,
  moreMaterial,
  needsPeople,
  own,
  takesProductivity,
  types,
} from './attribute';
import { AGES, BUILDINGS, type Building, TYPES, type TypeName } from './buildings';
import { getSteps } from './characters';
import { HOUSE_SETS } from './house-sets';
import { RECIPES } from './recipes';
import { table } from './table';

const MINUTE = 60;
const HOUR = 60 * MINUTE;

/** A white stone-age card at level 1: development a minute and people it needs. */
const DEVELOPMENT: Record<TypeName, number> = { home: 60, gathering: 60, production: 96, business: 144, public: 60 };
const PEOPLE: Record<TypeName, number> = { home: 0, gathering: 3, production: 5, business: 8, public: 4 };
const HOUSED = 5;
const HAPPINESS = 25;
/** Seconds until a home brings one more person. */
const BIRTH = 30 * MINUTE;

/** How much a better and a younger card gives, and how many more people it needs: gold is strong, white is thrifty. */
const QUALITY = [1, 1.2, 1.6, 2.2, 3];
const AGE = [1, 1.6, 2.5];
const QUALITY_PEOPLE = [1, 1.3, 1.8, 2.6, 3.7];
const AGE_PEOPLE = [1, 1.8, 3];

/** Added a level, as a share of the value at level 1. */
const GROWTH = { development: 0.2, housed: 0.1, happiness: 0.05, material: 0.05 };

/** A building that leans to its gift gives that much more of it and less development, and the other way round. */
const LEAN = {
  gift: { gift: 1.4, development: 0.8 },
  yield: { gift: 0.6, development: 1.2 },
  none: { gift: 1, development: 1 },
};

/** Development of a card that no star can add to. */
const TREASURE = 1.5;

interface HouseRow {
  HouseID: string;
  BaseID: string;
  Type: string;
  Age: string;
  Quality: string;
  ResourceName: string;
  MaxStarLevel: number;
  MaxLevel: number;
  UpgradePriceCoefficient: number;
  PopulationDemand: string;
  BaseAttributeID: readonly string[];
  StarAttributeID: readonly string[];
  StarAttributeNeedStar: readonly number[];
  StarAttributeNeedLevel: readonly number[];
  HouseSetID?: readonly string[];
  Name: string;
  Desc: string;
}

/** The cards that every player begins with. */
const STARTERS: Readonly<Record<string, string>> = { '100011': '100001', '100021': '100002', '100031': '100003' };
const cardId = ({ base }: Building, quality: number) => STARTERS[base + quality] ?? base + quality;

/** Ids of attributes that cards gain with their stars. Stored cards hold them, too. */
export const giftOf = (card: string) => `${card}9`;
export const patronOf = (type: string) => `800010${type}`;
const ownOf = (base: string, step: number) => `8${base}${step + 1}`;

/** What one card gives for itself; its people are told apart, as they show in their own place. */
function effects(
  { type, age, character, lean, material }: Building,
  quality: number,
): { needs: Effect; gives: Effect[]; special: Effect } {
  const place = AGES.indexOf(age);
  const better = QUALITY[quality - 1] ?? 1;
  const size = better * (AGE[place] ?? 1);
  const leans = LEAN[lean ?? 'none'];
  const rich = character === 'treasure' ? TREASURE : 1;
  const development = earnsDevelopment(DEVELOPMENT[type] * size * leans.development * rich, MINUTE, GROWTH.development);
  const crowd = PEOPLE[type] * (QUALITY_PEOPLE[quality - 1] ?? 1) * (AGE_PEOPLE[place] ?? 1);
  const needs = needsPeople(Math.round(type === 'business' ? crowd / leans.gift : crowd));
  switch (type) {
    case 'home': {
      const housed = HOUSED * size * leans.gift;
      const gives = [development, housesPeople(housed, GROWTH.housed), earnsPeople(1, Math.round(BIRTH / size))];
      return { needs, gives, special: housesPeople(Math.ceil(housed * 0.3)) };
    }
    case 'gathering':
      return {
        needs,
        gives: [development, gathers(material ?? '', 5 * better, HOUR, GROWTH.material)],
        special: moreMaterial(0.25, own),
      };
    case 'production': {
      const recipe = RECIPES[material ?? '']?.takes ?? [];
      return {
        needs,
        gives: [development, makes(material ?? '', recipe, better, 2 * HOUR, GROWTH.material), addsProductivity(6)],
        special: moreMaterial(0.25, own),
      };
    }
    case 'business':
      return { needs, gives: [development, takesProductivity(1)], special: moreDevelopment(0.25, own) };
    case 'public': {
      const happiness = HAPPINESS * size * leans.gift;
      return {
        needs,
        gives: [development, givesHappiness(happiness, GROWTH.happiness)],
        special: givesHappiness(Math.ceil(happiness * 0.3)),
      };
    }
  }
}

/** Shared by all cards: what most stars add, and what a gold card adds in place of the last of them: to its whole type. */
const MORE = attribute('8000002', moreDevelopment(0.3, own));
/** What no star brings any more, but stored cards have kept ("server/upgrades.ts" gave it to them). */
export const EARLIER = attribute('8000001', moreDevelopment(0.2, own));
const PATRONS = TYPES.map((_, i) => attribute(patronOf(String(i + 1)), moreDevelopment(0.02, types(String(i + 1)))));
const STAR_LEVELS = [5, 15, 25, 30, 35, 45];

/** What a building's cards gain with their stars, whatever their quality. */
function bearingOf({ base, friend, age, type, character }: Building) {
  const place = AGES.indexOf(age);
  const earns = DEVELOPMENT[type] * (AGE[place] ?? 1);
  const { steps, stars } = getSteps(character, { base, friend, age: String(place + 1), earns });
  const attributes = steps.flatMap((step, i) => (typeof step === 'string' ? [] : attribute(ownOf(base, i), step)));
  return { steps, stars, attributes };
}

function card(building: Building, quality: number): { row: HouseRow; attributes: AttributeRow[] } {
  const HouseID = cardId(building, quality);
  const { needs, gives, special } = effects(building, quality);
  const base = gives.map((one, i) => attribute(`${HouseID}${i + 1}`, one));
  const demand = attribute(`${HouseID}0`, needs);
  const gift = attribute(giftOf(HouseID), special);
  const { steps, stars } = bearingOf(building);
  const patron = quality === 5 ? PATRONS[TYPES.indexOf(building.type)] : undefined;
  const lastMore = steps.lastIndexOf('more');
  const gained = steps.map((step, i) => {
    if (step === 'gift') return gift.AttributeID;
    if (step !== 'more') return ownOf(building.base, i);
    return (i === lastMore && patron ? patron : MORE).AttributeID;
  });
  const memberOf = HOUSE_SETS.filter(({ bases }) => bases.includes(building.base) && quality === building.qualities[0]);
  return {
    attributes: [demand, ...base, gift],
    row: {
      HouseID,
      BaseID: building.base,
      Type: String(TYPES.indexOf(building.type) + 1),
      Age: String(AGES.indexOf(building.age) + 1),
      Quality: String(quality),
      ResourceName: `House_${building.base}-2x`,
      MaxStarLevel: stars,
      MaxLevel: 999,
      /** Fine work costs a little more to keep up. */
      UpgradePriceCoefficient: quality > 3 ? 1 : 0,
      PopulationDemand: demand.AttributeID,
      BaseAttributeID: base.map((one) => one.AttributeID),
      StarAttributeID: gained,
      StarAttributeNeedStar: gained.map((_, star) => star),
      StarAttributeNeedLevel: STAR_LEVELS.slice(0, gained.length),
      HouseSetID: memberOf.length ? memberOf.map(({ id }) => id) : undefined,
      Name: building.base,
      Desc: building.base,
    },
  };
}

const cards = BUILDINGS.flatMap((building) => building.qualities.map((quality) => card(building, quality)));
export const HOUSES: readonly HouseRow[] = cards
  .map(({ row }) => row)
  .sort((a, b) => Number(a.HouseID) - Number(b.HouseID));

/** A set's card is the plainest one of each building: the set is open to everyone. */
const sets = HOUSE_SETS.map(({ id, whole }) => {
  const HouseID = HOUSES.filter((house) => house.HouseSetID?.includes(id)).map((house) => house.HouseID);
  const attributes = [
    attribute(`7${id}002`, moreDevelopment(0.1, houses(...HouseID))),
    attribute(`7${id}004`, moreDevelopment(0.25, houses(...HouseID))),
    attribute(`7${id}005`, whole),
  ];
  const AttributeID = attributes.map((one) => one.AttributeID);
  return { attributes, row: { HouseSetID: id, HouseID, EffectiveCondition: [2, 4, 4], AttributeID } };
});

export const houseAttributes: readonly AttributeRow[] = [
  MORE,
  EARLIER,
  ...PATRONS,
  ...BUILDINGS.flatMap((building) => bearingOf(building).attributes),
  ...cards.flatMap(({ attributes }) => attributes),
  ...sets.flatMap(({ attributes }) => attributes),
];
export const tables = [
  table('House', 'HouseID', HOUSES),
  table(
    'HouseSet',
    'HouseSetID',
    sets.map(({ row }) => row),
  ),
];
