/** Times, prices and limits that follow from the land a member holds and from his attributes. */
import { strip } from './amount';
import {
  AttributeCategory,
  AttributeType,
  getMatchAttributeValue,
  getSpecialAttributeValue,
  type MatchTarget,
} from './attribute';
import type { ICampaignAttribute, ICampaignMapCell, ICampaignMember } from './campaign';
import type { LandProgressRow, Rulebook, Tables } from './tables';

/** Focus edition: most lands that a member may have marked at once. */
export const FOCUS_PRE_LAND_CLAIM_LIMIT = 5;

type Settler = Pick<
  ICampaignMember,
  'landProgress' | 'claimTimeAttributes' | 'buildTimeAttributes' | 'specialAttributes'
>;

type Figures = Exclude<keyof LandProgressRow, 'LandProgressID' | 'HouseUpgradePriceCoefficient'>;

/** A figure of the land table: one row for each land claimed, one entry for each campaign cleared, the last for more. */
function landFigure(lands: number, clearTimes: number, figures: Figures, tables: Tables) {
  const list = tables.LandProgress.get(String(lands))?.[figures] ?? [];
  return list[Math.min(clearTimes, list.length - 1)] ?? 0;
}

/** Seconds of the next claim before attributes. `marks`: lands marked already, which count as claimed. */
export function getLandClaimConfigTime(landProgress: number, marks: number, clearTimes: number, tables: Tables) {
  return landFigure(landProgress + marks, clearTimes, 'ReclaimTime', tables);
}

export function getLandClaimTime(member: Settler, marks: number, clearTimes: number, tables: Tables) {
  const time = getLandClaimConfigTime(member.landProgress, marks, clearTimes, tables);
  return shorten(time, member.claimTimeAttributes, {}, tables);
}

export function getHouseBuildConfigTime(landProgress: number, clearTimes: number, tables: Tables) {
  return landFigure(landProgress, clearTimes, 'HouseBuildingTime', tables);
}

/** `card`: what is built, as `getMatchTarget` gives it. */
export function getHouseBuildTime(member: Settler, card: MatchTarget, clearTimes: number, tables: Tables) {
  const time = getHouseBuildConfigTime(member.landProgress, clearTimes, tables);
  return shorten(time, member.buildTimeAttributes, card, tables);
}

/** A clear of 1 or more makes it instant, else the percentages count. */
function shorten(seconds: number, entries: ICampaignAttribute[], target: MatchTarget, tables: Tables) {
  const clear = getMatchAttributeValue(entries, AttributeCategory.VALUE, target, tables);
  const share = clear >= 1 ? clear : getMatchAttributeValue(entries, AttributeCategory.PERCENTAGE, target, tables);
  return Math.max(Math.ceil(strip(seconds * (1 - share))), 0);
}

/** Development that the next claim costs before attributes. */
export function getReclaimConfigPrice(landProgress: number, clearTimes: number, tables: Tables) {
  return landFigure(landProgress, clearTimes, 'ReclaimPrice', tables);
}

export function getReclaimPrice(member: Settler, clearTimes: number, tables: Tables) {
  const change = getSpecialAttributeValue(member, AttributeType.CLAIM_PRICE_PERCENTAGE, tables);
  return Math.ceil(strip(getReclaimConfigPrice(member.landProgress, clearTimes, tables) * Math.max(1 + change, 0.01)));
}

type Limits = Pick<ICampaignMember, 'specialAttributes'>;
export const getClaimQueueLimit = (member: Limits, { config, tables }: Rulebook) =>
  config.claimQueueLimit + getSpecialAttributeValue(member, AttributeType.CLAIM_QUEUE_COUNT, tables);
export const getBuildQueueLimit = (member: Limits, { config, tables }: Rulebook) =>
  config.buildQueueLimit + getSpecialAttributeValue(member, AttributeType.BUILD_QUEUE_COUNT, tables);
export const getTimeJumpLimit = (member: Limits, { config, tables }: Rulebook) =>
  config.timeJumpLimit + getSpecialAttributeValue(member, AttributeType.TIME_JUMP_LIMIT, tables);
export const getRemainsRefreshLimit = (member: Limits, { config, tables }: Rulebook) =>
  config.remainsRefreshLimit + getSpecialAttributeValue(member, AttributeType.REMAINS_REFRESH_LIMIT, tables);

type Marked = Pick<ICampaignMapCell, 'preClaimTimestamp'>;
/** Cells that the member has marked. */
export function getPreClaimLandCount({ map }: { map: Record<string, Marked> }, shortId: string) {
  return Object.values(map).filter((cell) => cell.preClaimTimestamp?.[shortId]).length;
}

/** The bounds of a buff level, moved by the member's attributes: each moves the border between two neighbours. */
export function getBuffConditionRange(
  member: Limits,
  type: AttributeType,
  buffId: string,
  [lower = 0, upper = 0]: readonly number[],
  tables: Tables,
): [lower: number, upper: number] {
  let range: [number, number] = [lower, upper];
  for (const entry of member.specialAttributes) {
    if (entry.type !== type) continue;
    const row = tables.Attribute.get(entry.attributeId);
    const shift = row?.ParameterC?.[0] ?? 0;
    const place = row?.ParameterA?.indexOf(buffId);
    if (place === 0) range = [range[0], range[1] + shift];
    if (place === 1) range = [range[0] + shift, range[1]];
  }
  return range;
}
