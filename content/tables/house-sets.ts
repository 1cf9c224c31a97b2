import {
  altarReward,
  bolderPrices,
  buyingPrice,
  crowdingBonus,
  crowdingBorder,
  type Effect,
  eventReward,
  eventStay,
  eventTime,
  higherLevels,
  joyBonus,
  joyBorder,
  levelPrice,
  moreBuilders,
  moreRequests,
  moreRuneChoices,
  moreTimeJumps,
  newGoods,
  quickerBuilding,
  quickerClaims,
  requestReward,
  requestTime,
  scoutLuck,
  scoutPrice,
  scoutReward,
  scoutTime,
  sellingPrice,
  workBonus,
  workBorder,
} from './attribute';

/**
 * Buildings that belong together, by base id: two of them built, or all four, help one another. All four also bring the
 * town something that single cards cannot: there is only one such set in it.
 */
export const HOUSE_SETS: readonly { id: string; bases: readonly string[]; whole: Effect }[] = [
  { id: '101', bases: ['10001', '10015', '11002', '12003'], whole: quickerClaims(0.1) }, // hunters
  { id: '102', bases: ['10009', '10002', '10003', '13004'], whole: moreBuilders(1) }, // in the woods
  { id: '103', bases: ['10012', '10019', '11006', '12004'], whole: scoutPrice(-0.25) }, // on the shore
  { id: '104', bases: ['10005', '10021', '11001', '12009'], whole: moreRuneChoices(1) }, // flint
  { id: '105', bases: ['10008', '10017', '11005', '12010'], whole: moreRequests(1) }, // weavers
  { id: '106', bases: ['10011', '10018', '11007', '13005'], whole: eventStay(0.5) }, // colours
  { id: '107', bases: ['10014', '13001', '13006', '13007'], whole: higherLevels(1) }, // elders
  { id: '108', bases: ['10010', '13008', '12008', '12006'], whole: eventReward(0.5) }, // festival
  { id: '109', bases: ['10007', '10013', '13003', '13009'], whole: requestTime(-0.25) }, // the village
  { id: '110', bases: ['12001', '12002', '12005', '12007'], whole: buyingPrice(-0.1) }, // barter
  { id: '201', bases: ['20007', '20016', '20021', '23007'], whole: quickerClaims(0.2) }, // herders
  { id: '202', bases: ['20020', '20025', '21002', '21004'], whole: workBorder('102', '103', -50) }, // bronze
  { id: '203', bases: ['20009', '20024', '25002', '23014'], whole: newGoods(-0.25) }, // the river
  { id: '204', bases: ['23002', '23010', '23011', '25009'], whole: crowdingBorder('103', '104', -0.1) }, // bread
  { id: '205', bases: ['20011', '20027', '23003', '23004'], whole: joyBorder('102', '103', -0.1) }, // olives and wine
  { id: '206', bases: ['20001', '20023', '21003', '24001'], whole: quickerBuilding(0.2) }, // builders
  { id: '207', bases: ['20015', '25005', '25007', '23006'], whole: eventTime(-0.2) }, // the court
  { id: '208', bases: ['20013', '23013', '23005', '25001'], whole: scoutLuck(['101', '102', '103'], 500) }, // caravans
  { id: '209', bases: ['20006', '23001', '23009', '23012'], whole: sellingPrice(0.1) }, // market day
  { id: '210', bases: ['20019', '22002', '22005', '23008'], whole: bolderPrices(0.5) }, // fine things
  { id: '301', bases: ['32003', '33002', '33003', '33005'], whole: workBonus(0.5) }, // iron
  { id: '302', bases: ['31003', '34002', '33004', '35011'], whole: scoutTime(-0.2) }, // riders
  { id: '303', bases: ['33001', '34005', '35004', '35012'], whole: scoutReward(0.5) }, // the coast
  { id: '304', bases: ['32001', '34004', '30004', '35008'], whole: altarReward(0.25) }, // marble
  { id: '305', bases: ['35007', '35001', '35010', '31002'], whole: levelPrice(-0.05) }, // learning
  { id: '306', bases: ['30005', '35005', '34006', '30003'], whole: crowdingBonus(0.5) }, // the city
  { id: '307', bases: ['35006', '34008', '34003', '32002'], whole: moreTimeJumps(1) }, // the stage
  { id: '308', bases: ['31001', '35009', '34007', '35002'], whole: requestReward(0.5) }, // the council
  { id: '309', bases: ['30001', '30006', '31004', '32004'], whole: joyBonus(0.5) }, // the countryside
];
