/** What the villagers ask for, and what they wear. */
import { type Amount, dust, focusCoins, gems, reputation } from './amounts';
import { table } from './table';

/** Who asks for which goods; the pictures are drawn after these trades. */
const HUNTER = '01';
const CARPENTER = '02';
const MASON = '03';
const WEAVER = '04';
const SMITH = '05';
const COOK = '06';
const TRADER = '07';
const ELDER = '08';

const ASKED_FOR: Readonly<Record<string, readonly string[]>> = {
  '1001': [HUNTER, COOK],
  '1002': [CARPENTER, ELDER],
  '1003': [MASON, CARPENTER],
  '1004': [WEAVER, HUNTER],
  '1005': [SMITH, TRADER],
  // Stone Age
  '2001': [CARPENTER, MASON],
  '2002': [HUNTER, COOK],
  '2003': [WEAVER, HUNTER],
  '2004': [HUNTER, CARPENTER],
  '2005': [CARPENTER, ELDER],
  '2006': [COOK, TRADER],
  '2007': [ELDER, TRADER],
  '2008': [WEAVER, ELDER],
  // Bronze Age
  '2009': [SMITH, COOK],
  '2010': [SMITH, TRADER],
  '2011': [MASON, ELDER],
  '2012': [SMITH, MASON],
  '2013': [HUNTER, ELDER],
  '2014': [WEAVER, TRADER],
  '2015': [ELDER, COOK],
  '2016': [MASON, ELDER],
  '2017': [WEAVER, TRADER],
  // Iron Age
  '2018': [SMITH, CARPENTER],
  '2019': [CARPENTER, TRADER],
  '2020': [HUNTER, SMITH],
  '2021': [MASON, CARPENTER],
  '2022': [TRADER, MASON],
  '2023': [HUNTER, TRADER],
  '2024': [ELDER, WEAVER],
  '2025': [ELDER, MASON],
  '2026': [TRADER, COOK],
};

/** First product of each age. */
const FIRST_PRODUCT = [2001, 2009, 2018];

/** Crafted goods are worth more than raw ones: fewer of them for a better present. */
const RAW = { quality: '1', age: '1', least: 8, most: 20, weight: 200, gives: [gems(3), dust(30)] };
function crafted(id: string) {
  const age = FIRST_PRODUCT.filter((first) => first <= Number(id)).length;
  const gives = [gems(10), dust(70 + 10 * age)];
  return { quality: String(age + 1), age: String(age), least: 6, most: 20, weight: 300, gives };
}

/** One row for each person and thing, so that two people can ask for the same on one day. */
const wishes = Object.entries(ASKED_FOR).flatMap(([material, people]) =>
  people.map((person) => ({ material, person })),
);

const columns = (gives: readonly Amount[]) => ({
  always: gives.map(() => 10000),
  types: gives.map(({ type }) => type),
  ids: gives.map(({ id }) => id),
  numbers: gives.map(({ value }) => value),
});

const requests = wishes.map(({ material, person }, i) => {
  const { quality, age, least, most, weight, gives } = material.startsWith('1') ? RAW : crafted(material);
  const game = columns([...gives, reputation(5)]);
  const focus = columns([...gives, focusCoins(10)]); // no celebrity hears of one's reputation there
  return {
    NPCQuestID: String(101 + i),
    Age: age,
    Quality: quality,
    NPCResourceName: [`Pic_Villager_${person}-2x`],
    CivilizationLevel: 0,
    Weight: weight,
    StageQuestGroupNumLimit: 0,
    ObjectiveLimit: 1,
    MaterialID: [material],
    MaterialNumMIN: [least],
    MaterialNumMAX: [most],
    RewardProbability: game.always,
    RewardType: game.types,
    RewardID: game.ids,
    RewardNumMIN: game.numbers,
    RewardNumMAX: game.numbers,
    RewardProbability_F: focus.always,
    RewardType_F: focus.types,
    RewardID_F: focus.ids,
    RewardNumMIN_F: focus.numbers,
    RewardNumMAX_F: focus.numbers,
  };
});

/** Everyday, festive and chieftain's clothes, then the dress of the nine civilizations. */
const PACKAGE = ['05', '05', '06'];
const outfits = [
  { id: '1001', quality: '1', image: '01', skin: true },
  { id: '1002', quality: '2', image: '02', skin: true },
  { id: '1003', quality: '3', image: '03', skin: true },
  { id: '1004', quality: '4', image: '04', skin: true },
  { id: '1005', quality: '4', image: '05', skin: false },
  { id: '1006', quality: '4', image: '07', skin: false },
  { id: '1007', quality: '4', image: '06', skin: false },
  { id: '1008', quality: '4', image: '11', skin: true },
  { id: '1009', quality: '4', image: '08', skin: false },
  { id: '1010', quality: '4', image: '12', skin: false },
  { id: '1011', quality: '4', image: '10', skin: true },
  { id: '1012', quality: '4', image: '09', skin: true },
].map(({ id, quality, image, skin }, i) => ({
  NPCOutfitID: id,
  Type: i < 3 ? '1' : '2',
  Quality: quality,
  /** Milestone presents stay hidden until one owns them. */
  Display: i === 1 || i === 2 ? '0' : '1',
  IconName: `Shop_Package_${PACKAGE[i] ?? '07'}-2x`,
  ThumbnailName: [`Icon_Cloth_${image}-2x`],
  /** 1: arms or legs show, so the picture goes by the skin too. */
  BodyNameType: skin ? '1' : '2',
  ImageID: image,
  Name: id,
  Desc: id,
}));

export const tables = [table('NPCQuest', 'NPCQuestID', requests), table('NPCOutfit', 'NPCOutfitID', outfits)];
