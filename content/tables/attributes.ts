/** The table of all attributes: those of each family, and those that celebrities and civilizations bring. */
import {
  altarReward,
  attribute,
  buyingPrice,
  eventTime,
  extraFocus,
  landPrice,
  moreClaims,
  moreDevelopment,
  moreFocus,
  moreMaterial,
  morePeople,
  newGoods,
  scoutPrice,
  scoutReward,
  scoutTime,
  sellingPrice,
} from './attribute';
import { collectionAttributes } from './collections';
import { houseAttributes } from './houses';
import { landAttributes } from './land';
import { table } from './table';
import { townAttributes } from './town';

const count = (length: number) => Array.from({ length }, (_, i) => i);

/** A celebrity's gift by level, 1 to 10: development, or twice as much in people or in materials. */
const gifts = count(10).flatMap((i) => {
  const share = 0.04 + 0.02 * i;
  return [
    attribute(String(4030001 + i), moreDevelopment(share)),
    attribute(String(4030011 + i), morePeople(2 * share)),
    attribute(String(4030021 + i), moreMaterial(2 * share)),
  ];
});
/** What purple and gold celebrities bring besides. */
const extras = [moreDevelopment(0.05), eventTime(-0.1), scoutTime(-0.1), landPrice(-0.03)].map((effect, i) =>
  attribute(String(4030101 + i), effect),
);
/** Celebrities that team mates have called together: of one type, of one rank, or all different. */
const circleGifts = [
  ...[moreDevelopment(0.1), morePeople(0.2), moreMaterial(0.2), scoutTime(-0.1), moreDevelopment(0.08)],
  ...[moreDevelopment(0.1), moreDevelopment(0.15), moreDevelopment(0.2), moreDevelopment(0.08)],
  ...[morePeople(0.1), morePeople(0.1)],
];
const circles = [
  ...circleGifts.map((effect, i) => attribute(String(5090101 + i), effect)),
  ...count(9).map((i) => attribute(String(5090201 + i), moreDevelopment(0.1))),
];
/** In the focus edition people of different callings make one another's time count for more, and craftsmen clear more land. */
const circlesOfFocus = [moreFocus(0.1), extraFocus(0.1), moreClaims(1)].map((effect, i) =>
  attribute(String(5090301 + i), effect),
);
/** All cities of a civilization found: each trades and travels in its own way. */
const friends = [
  ...[altarReward(0.1), sellingPrice(0.1), scoutReward(0.2), newGoods(-0.1), scoutTime(-0.05)],
  ...[buyingPrice(-0.1), scoutPrice(-0.2), scoutTime(-0.1), scoutTime(-0.05)],
].map((effect, i) => attribute(String(5070101 + i), effect));

const rows = [
  ...houseAttributes,
  ...townAttributes,
  ...landAttributes,
  ...collectionAttributes,
  ...gifts,
  ...extras,
  ...circles,
  ...circlesOfFocus,
  ...friends,
].sort((a, b) => Number(a.AttributeID) - Number(b.AttributeID));

export const tables = [table('Attribute', 'AttributeID', rows)];
