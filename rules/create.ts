/** How campaigns begin, and how members come and go. */
import {
  CampaignType,
  type ICampaign,
  type ICampaignMember,
  type IQuantity,
  type IQuestBaseGroup,
  type ISystemMember,
} from './campaign';
import { chooseCelebritySets, refreshCelebritySets } from './celebrity';
import { CellType, getEmptyCaches } from './cell';
import { getSurroundCell } from './hex';
import { createMap, type MapPlan } from './map';
import { getCulture, getCultureLevel } from './milestone';
import { CLEARS, hasClearsFor } from './openings';
import { isQuestGroupClear } from './quest';
import { seededRandom } from './random';
import type { Player, Realm } from './realm';
import { CampaignSettingType, MODE_COOP_ID } from './setting';
import { liftFog, openRuins, refreshAll } from './site';
import { refreshMember } from './strength';
import type { Rulebook, Tables } from './tables';
import { createWonder } from './wonder';

/** Colours 1 to 6: 0 is nobody's land. */
const COLORS = [1, 2, 3, 4, 5, 6];
/** Lands and ruins of the maps that nobody chooses. */
const SMALL_MAPS: Readonly<Record<number, readonly [plots: number, ruins: number]>> = { 3: [16, 0], 4: [31, 2] };

/** Campaigns cleared after which the last stage asks for more each time. */
const LAST_STAGE_CLEARS = 13;
const FIRST_LAND = '2-2';

export interface CampaignOptions {
  id: string;
  shortId: string;
  stageId: string;
  /** What the player chose; absent for the first campaign of a member. */
  setting?: Record<string, string | number>;
  now: number;
}

/** A new campaign with its first member in it. */
export function createCampaign(options: CampaignOptions, player: Player, book: Rulebook): ICampaign {
  const { id, shortId, stageId, now } = options;
  const { tables } = book;
  const { campaignClearTimes: clears } = player;
  const first = !options.setting;
  const setting = options.setting && { ...options.setting, ...getServerSetting(clears, id) };
  const team = setting?.[CampaignSettingType.MODE] === MODE_COOP_ID;
  const random = seededRandom(first ? 'first campaign' : id);
  const plan = getMapPlan(setting ?? {}, team, clears, tables);
  const map = createMap(plan, tables, random);
  const wonderCell = Object.values(map).find(
    (cell) => tables.Cell.get(cell.cell)?.Type === CellType.Wonder && !cell.group,
  );
  const buffs = [...tables.CellBuff.values()].filter((row) => row.AttributeID?.length).map((row) => row.CellBuffID);

  const campaign: ICampaign = {
    _id: id,
    shortId,
    stageId,
    type: team ? CampaignType.COOP : CampaignType.SINGLE,
    cultureLevel: getCultureLevel(getCulture(player), tables),
    ...(setting && { setting, cellBuffList: buffs }),
    createdAt: now,
    startDays: 0,
    age: tables.StageSetting.get(String(setting?.[CampaignSettingType.AGE_BEGIN]))?.ParameterA?.[0] ?? '1',
    ageQuest: [],
    opening: 0,
    clear: false,
    clearedAt: 0,
    map,
    mapRadius: plan.radius,
    member: {},
    quest: createQuests(stageId, clears, tables),
    ...(wonderCell && { wonder: createWonder(team ? '201' : '101', wonderCell.id, now, book, random) }),
    timeJumpExpiredAt: 0,
    questClearForecast: {},
    manualCollect: first,
    ...(book.edition === 'focus' && { processTime: 0, checkTime: now, timeLapseRate: 1 }),
    ...(team && { celebritySetBuff: chooseCelebritySets(tables, id) }),
  };
  const realm: Realm = { campaign, players: { [player.shortId]: player }, book, now, deeds: [] };
  joinCampaign(realm, player.shortId);
  if (first) giveFirstLand(campaign, player.shortId, tables);
  return campaign;
}

/** What the server adds to the choice: each campaign cleared brings something new. */
function getServerSetting(clears: number, seed: string): Record<string, string> {
  const { LAND_BUFF, ENV_BUFF, POPULATION_BUFF, HAPPINESS_BUFF, PRODUCTIVITY_BUFF, LAND_CLAIM_REWARDS } =
    CampaignSettingType;
  const steps: [clears: number, key: string][] = [
    [0, ENV_BUFF],
    [1, LAND_BUFF],
    [1, LAND_CLAIM_REWARDS],
    [CLEARS.populationBuff, POPULATION_BUFF],
    [CLEARS.happinessBuff, HAPPINESS_BUFF],
    [CLEARS.production, PRODUCTIVITY_BUFF],
  ];
  const open = steps.filter(([least]) => clears >= least).map(([, key]) => [key, '1']);
  return { [CampaignSettingType.RANDOM_SEED]: seed, ...Object.fromEntries(open) };
}

function getMapPlan(setting: Record<string, string | number>, team: boolean, clears: number, tables: Tables): MapPlan {
  const { MAP_SIZE, MAP_SIZE_SINGLE, MAP_SIZE_COOP, MAP_AREA } = CampaignSettingType;
  const size = tables.StageSetting.get(String(setting[team ? MAP_SIZE_COOP : MAP_SIZE_SINGLE]));
  const radius = Number(size?.ParameterA?.[0] ?? setting[MAP_SIZE] ?? 3);
  const [plots, ruins] = SMALL_MAPS[radius] ?? [size?.ParameterB?.[0] ?? 0, size?.ParameterC?.[0] ?? 0];
  return {
    radius,
    plots,
    ruins,
    grounds: tables.StageSetting.get(String(setting[MAP_AREA]))?.ParameterA ?? ['1'],
    camps: team ? 3 : 1,
    wonder: (team || hasClearsFor('wonders', clears)) && !SMALL_MAPS[radius],
  };
}

function createQuests(stageId: string, clears: number, tables: Tables) {
  const stage = tables.Stage.get(stageId);
  const quests = stage?.StageQuestID;
  const groups = stage?.StageQuestGroupID?.map((groupId, i): [string, IQuestBaseGroup] => {
    const id = quests?.[i] ?? '';
    const row = tables.StageQuest.get(id);
    const [growth = 0, most = 0] = row?.ObjectiveParameterB ?? [];
    const more = growth * Math.min(most, Math.max(0, clears - LAST_STAGE_CLEARS));
    return [groupId, { quests: { [id]: { progress: 0, goal: (row?.ObjectiveParameterA?.[0] ?? 0) + more } } }];
  });
  return Object.fromEntries(groups ?? []);
}

/** The guide of the first campaign begins on a cleared land beside the camp. */
function giveFirstLand({ map, member }: ICampaign, shortId: string, tables: Tables) {
  const cell = map[FIRST_LAND];
  const plant = [...tables.Cell.values()].find((row) => row.Type === CellType.Plant);
  if (cell && plant) Object.assign(cell, { ownerId: shortId, cell: plant.CellID });
  if (member[shortId]) member[shortId].landProgress = 1;
}

/** Adds a player who stands in `players`. `earningRate`: less than 1 in a stage below his own. */
export function joinCampaign(realm: Realm, shortId: string, earningRate?: number) {
  const { campaign, players, book } = realm;
  const player = players[shortId];
  const { tables } = book;
  const camp = Object.values(campaign.map).find(
    (cell) => !cell.ownerId && tables.Cell.get(cell.cell)?.Type === CellType.Birthplace,
  );
  if (!player || !camp) return;
  const members = Object.values(campaign.member);
  const color = COLORS.find((one) => members.every((member) => member.color !== one)) ?? 1;
  const member = createMember(player, camp.id, color, realm);
  if (earningRate !== undefined) member.stageEarningRate = earningRate;
  campaign.member[shortId] = member;
  campaign.opening += 1;
  camp.ownerId = shortId;
  for (const id of [camp.id, ...getSurroundCell(camp.id, campaign.mapRadius)]) if (id) liftFog(realm, id);
  openRuins(realm, shortId);
  refreshMember(realm, shortId);
}

function createMember(player: Player, cellId: string, color: number, { campaign, book, now }: Realm): ICampaignMember {
  const reached = Object.entries(campaign.quest).filter(([, group]) => isQuestGroupClear(group)); // without him
  return {
    shortId: player.shortId,
    name: player.userName,
    avatar: { ...player.current.avatar },
    cultureLevel: getCultureLevel(getCulture(player), book.tables),
    joinedAt: now,
    processTime: 0,
    color,
    landProgress: 0,
    camp: { level: 1, cellId, attributes: [], popAttributes: [] },
    development: { gained: 0, lost: 0 },
    population: { gained: 0, lost: 0 },
    material: {},
    happiness: 0,
    happinessFloat: 0,
    populationLimit: 0,
    productionEnable: CampaignSettingType.PRODUCTIVITY_BUFF in (campaign.setting ?? {}),
    developmentEarnRate: [],
    populationEarnRate: [],
    materialEarnRate: [],
    claimQueue: [],
    buildQueue: [],
    claimTimeAttributes: [],
    buildTimeAttributes: [],
    specialAttributes: [],
    questReward: Object.fromEntries(reached.map(([id]) => [id, true])),
  };
}

/** The member's land falls back to nobody, what he has earned still counts for the team; his cards are his own affair. */
export function leaveCampaign(realm: Realm, shortId: string) {
  const { campaign } = realm;
  const member = campaign.member[shortId];
  if (member) campaign.systemMember = withShareOf(member, campaign.systemMember);
  for (const cell of Object.values(campaign.map)) {
    delete cell.preClaimTimestamp?.[shortId];
    if (cell.ownerId !== shortId) continue;
    Object.assign(cell, { ownerId: null, building: null, ...getEmptyCaches() });
    delete cell.claimCheckTime;
    delete cell.claimEndTime;
    delete cell.buildCheckTime;
    delete cell.buildEndTime;
    delete cell.preBuildTimestamp;
  }
  delete campaign.member[shortId];
  delete campaign.wonder?.altar[shortId];
  campaign.opening += 1;
  refreshCelebritySets(campaign, realm.book.tables);
  refreshAll(realm);
}

/** Those who have left, as one: gained for the goals, and nothing left to spend. */
function withShareOf({ development, population }: ICampaignMember, before?: ISystemMember): ISystemMember {
  const share = (now: IQuantity, old = 0) => ({ gained: old + now.gained, lost: old + now.gained });
  return {
    development: share(development, before?.development.gained),
    population: share(population, before?.population.gained),
    populationLimit: 0,
    developmentEarnRate: [],
    populationEarnRate: [],
  };
}
