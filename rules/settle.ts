/**
 * Brings a campaign up to now. It goes from event to event, since each may change what is earned, and counts whole
 * ticks in between: the result is the same however often it is called.
 */
import { startWaitingLand } from './auto';
import type { ICampaignMember, ISystemMember } from './campaign';
import { earn, earnAhead, getEarning, getPopulationAt, getProductionAt } from './earning';
import { getFareBuffs } from './fare';
import { readPlainly, workPlainly } from './plain';
import { CampaignQuestCondition, countQuests, getEarners, getOpenGoals } from './quest';
import { getSiteTime, type Realm } from './realm';
import { finishBuild, finishClaim, refreshAll, startWaitingBuilds } from './site';
import { refreshMember } from './strength';
import { advanceWonder, getWonderStageEnd } from './wonder';

/** How far ahead the end of a quest is foretold, in seconds. */
const FORECAST = 90 * 86400;

/** A stretch of time for those whose clock moves. Milliseconds. */
interface Passage {
  members: ICampaignMember[];
  /** Output comes in. */
  earns: boolean;
  /** Claims and constructions go on. */
  builds: boolean;
  /** Something may wait for its turn. To look for it costs a copy of the whole map. */
  waits: boolean;
  /** The campaign's own clock moves too. */
  shared: boolean;
  /** Sets the clocks. */
  moveTo: (time: number) => void;
}

export function settle(realm: Realm) {
  const waits = Object.values(readPlainly(realm.campaign).map).some((cell) => cell.preBuildTimestamp);
  workPlainly(realm, (plain) => settlePlain(plain, waits));
}

function settlePlain(realm: Realm, waits: boolean) {
  const { campaign, book, now } = realm;
  const focus = book.edition === 'focus';
  if (focus) Object.assign(campaign, { processTime: now - campaign.createdAt, checkTime: now, timeLapseRate: 1 });
  const clock: Realm = { ...realm };
  const passage = {
    members: Object.values(campaign.member),
    earns: !focus || campaign.manualCollect,
    builds: !focus,
    waits,
    shared: true,
    moveTo: (time: number) => {
      clock.now = time;
    },
  };
  pass(clock, passage, Number.NEGATIVE_INFINITY, now);
  foretellQuests(realm);
}

/**
 * Credits time to one member. In the focus edition his own clock moves on: marked land is claimed, buildings rise and
 * earn. In the game edition he earns as if the time had passed.
 */
export function advanceMember(realm: Realm, shortId: string, duration: number) {
  workPlainly(realm, (plain) => advance(plain, shortId, duration));
}

function advance(realm: Realm, shortId: string, duration: number) {
  const { campaign, book, now } = realm;
  const member = campaign.member[shortId];
  if (!member) return;
  if (book.edition !== 'focus') {
    earnAhead(campaign, member, Math.floor(now / 1000), Math.floor(duration / 1000), book.tables);
    refreshMember(realm, shortId);
    if (countQuests(realm)) refreshAll(realm);
    return;
  }
  const passage = {
    members: [member],
    earns: !campaign.manualCollect,
    builds: true,
    waits: true,
    shared: false,
    moveTo: (time: number) => {
      member.processTime = time - member.joinedAt;
    },
  };
  const start = getSiteTime(realm, member);
  startWaiting(realm, member);
  pass(realm, passage, start, start + duration);
}

function pass(realm: Realm, passage: Passage, start: number, end: number) {
  const { campaign, book } = realm;
  let standstill = 0;
  for (let time = start; time < end; ) {
    const next = getNextEvent(realm, passage, time, end);
    standstill = next > time ? 0 : standstill + 1;
    if (standstill > 100) throw new Error(`campaign ${campaign._id} stands still at ${time}`);
    time = next;
    passage.moveTo(time);
    if (passage.earns) {
      for (const member of passage.members) earn(campaign, member, Math.floor(time / 1000), book.tables);
    }
    finishDue(realm, passage, time);
  }
}

/** The first moment at which something ends or changes what is earned. */
function getNextEvent(realm: Realm, { members, earns, builds, shared }: Passage, start: number, end: number) {
  const { campaign, book } = realm;
  const { map, timeJumpExpiredAt } = campaign;
  const sites = members.flatMap(({ claimQueue, buildQueue }) => [
    ...claimQueue.map((id) => map[id]?.claimEndTime ?? end),
    ...buildQueue.map((id) => map[id]?.buildEndTime ?? end),
  ]);
  const until = Math.min(
    end,
    ...(builds ? sites : []),
    ...(shared && timeJumpExpiredAt ? [timeJumpExpiredAt * 1000] : []),
    ...(shared ? [getWonderStageEnd(campaign, book.tables)] : []),
  );
  if (!earns || campaign.manualCollect) return until;

  const changes = [
    ...members.map((member) => getFareChange(realm, member)),
    getGoalReached(realm, members, CampaignQuestCondition.DEVELOPMENT_TOTAL),
    getGoalReached(realm, members, CampaignQuestCondition.POPULATION_TOTAL),
  ];
  const from = Math.max(Math.ceil(start / 1000), Math.min(...members.flatMap(getCheckTimes)));
  const second = Math.floor(until / 1000);
  const first = changes.reduce((earliest, isChanged) => getFirstSecond(from, earliest, isChanged), second);
  return first < second ? first * 1000 : until;
}

const getCheckTimes = ({ developmentEarnRate, populationEarnRate, productionEarnRate }: ICampaignMember) =>
  [...developmentEarnRate, ...populationEarnRate, ...(productionEarnRate ? [productionEarnRate] : [])].map(
    (rate) => rate.checkTime,
  );

/** The first second at which it holds, or `until`. What holds once must hold on. */
function getFirstSecond(from: number, until: number, holds: (time: number) => boolean) {
  if (from >= until || !holds(until)) return until;
  let [before, after] = [from - 1, until];
  while (after - before > 1) {
    const middle = Math.floor((before + after) / 2);
    if (holds(middle)) after = middle;
    else before = middle;
  }
  return after;
}

/** Whether one of the buffs that follow from the people and their work is another one by then. */
function getFareChange({ campaign, book }: Realm, member: ICampaignMember) {
  const { populationBuffId, happinessBuffId, productivityBuffId } = member;
  return (time: number) => {
    const population = getPopulationAt(member, time);
    const buffs = getFareBuffs(campaign, member, book.tables, population, getProductionAt(member, time));
    return (
      buffs.populationBuffId !== populationBuffId ||
      buffs.happinessBuffId !== happinessBuffId ||
      buffs.productivityBuffId !== productivityBuffId
    );
  };
}

/** Whether all members together have earned enough for the next quest by then. */
function getGoalReached({ campaign, book }: Realm, moving: ISystemMember[], type: CampaignQuestCondition) {
  const goal = Math.min(...getOpenGoals(campaign, type, book.tables));
  const gained = (member: ISystemMember, time: number) => {
    if (type === CampaignQuestCondition.POPULATION_TOTAL) {
      return moving.includes(member)
        ? member.population.lost + getPopulationAt(member, time)
        : member.population.gained;
    }
    return member.development.gained + (moving.includes(member) ? getEarning(member.developmentEarnRate, time) : 0);
  };
  const members = getEarners(campaign);
  return (time: number) =>
    goal < Number.POSITIVE_INFINITY && members.reduce((sum, member) => sum + gained(member, time), 0) >= goal;
}

function finishDue(realm: Realm, { members, builds, waits, shared }: Passage, time: number) {
  const { campaign } = realm;
  if (shared && campaign.timeJumpExpiredAt && campaign.timeJumpExpiredAt * 1000 <= time) {
    campaign.timeJumpExpiredAt = 0;
    refreshAll(realm);
  }
  for (const member of builds ? members : []) {
    for (const id of member.claimQueue) if (isDue(campaign.map[id]?.claimEndTime)) finishClaim(realm, id);
    for (const id of member.buildQueue) if (isDue(campaign.map[id]?.buildEndTime)) finishBuild(realm, id);
    if (waits) startWaiting(realm, member);
  }
  for (const member of members) {
    if (getFareChange(realm, member)(Number.NEGATIVE_INFINITY)) refreshMember(realm, member.shortId);
  }
  advanceWonder(realm);
  if (countQuests(realm)) refreshAll(realm);

  function isDue(end?: number) {
    return end !== undefined && end <= time;
  }
}

function startWaiting(realm: Realm, member: ICampaignMember) {
  if (realm.book.edition === 'focus') startWaitingLand(realm, member);
  startWaitingBuilds(realm, member);
}

/** Tells when each group of quests will be reached if all goes on like this; 0 for not in sight. */
function foretellQuests(realm: Realm) {
  const { campaign, book, now } = realm;
  const second = Math.floor(now / 1000);
  campaign.questClearForecast = Object.fromEntries(
    Object.entries(campaign.quest).map(([groupId, { quests }]) => {
      const [id = ''] = Object.keys(quests);
      const quest = quests[id];
      const type = book.tables.StageQuest.get(id)?.ObjectiveType;
      const earned = type === CampaignQuestCondition.DEVELOPMENT_TOTAL && quest && quest.progress < quest.goal;
      if (!earned || campaign.manualCollect || book.edition === 'focus') return [groupId, 0];
      const members = getEarners(campaign);
      const total = (time: number) =>
        members.reduce((sum, one) => sum + one.development.gained + getEarning(one.developmentEarnRate, time), 0);
      const end = getFirstSecond(second, second + FORECAST, (time) => total(time) >= quest.goal);
      return [groupId, end < second + FORECAST ? end * 1000 : 0];
    }),
  );
}
