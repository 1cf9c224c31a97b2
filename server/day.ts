/** The member's local days, and what changes with them. */
import { CellType } from '../rules/cell';
import { parseItemModels } from '../rules/items';
import type { IPassQuest, IToday } from '../rules/member';
import { getCulture, getCultureLevel } from '../rules/milestone';
import { isQuestDue, PassQuestCondition, timeOf } from '../rules/pass';
import { shuffle } from '../rules/random';
import { isWonderComplete } from '../rules/wonder';
import { grant } from './grant';
import { getTimeOffset, localDay, weekOf } from './local-day';
import { startPlanWeek } from './plan';
import type { State } from './state';
import { renewTrades } from './trade';

const DAY = 86_400_000;
const PASS_DAYS = 30;
const PASS_QUESTS = 5;

type Draw = Pick<State, 'tables' | 'edition' | 'random' | 'world' | 'id'>;

/** Whoever is new begins with them, too. */
export const newDay = (): IToday => ({ timeJumpTimes: 0, focusWhitelistUsed: 0 });
const newPassDay = (draw: Draw) => ({ quests: passQuests(draw), refreshTimes: 0 });

/** The changes of a new local day, made before its first request. */
export function dailyReset(state: State) {
  const { account, member, now, headers } = state;
  account.timeOffset = getTimeOffset(headers) ?? account.timeOffset;
  const day = localDay(now, account.timeOffset);
  renewPass(state);
  if (day <= account.day) return;
  Object.assign(member, newDay());
  account.doubledTimes = 0;
  payPassQuests(state);
  Object.assign(member.pass, newPassDay(state));
  if ((account.focusDay ?? 0) < day - 1) member.focusStreakDays = 0;
  if (weekOf(day) > weekOf(account.day)) startPlanWeek(state, weekOf(day) - weekOf(account.day));
  if (member.trainingPlan) member.trainingPlan.todayFocused = 0;
  renewTrades(state);
  account.day = day;
}

/** Passes follow each other without a gap. An ended one stays until the next begins. */
function renewPass(state: State) {
  const { member, now } = state;
  const { startTime, endTime } = member.pass;
  if (now >= timeOf(startTime) && now < timeOf(endTime)) return; // one from the future: the clock was wrong
  member.pass = newPass(state);
}

export function newPass(state: Draw & Pick<State, 'now'>) {
  const length = PASS_DAYS * DAY;
  const start = Math.floor(state.now / length) * length;
  return {
    startTime: new Date(start).toISOString(),
    endTime: new Date(start + length).toISOString(),
    point: 0,
    activated: false,
    baseRewards: {},
    extraRewards: {},
    ...newPassDay(state),
  };
}

/** Of those that are done. A new day pays what nobody has claimed. Tells whether there were any. */
export function payPassQuests(state: State): boolean {
  const due = Object.values(state.member.pass.quests).filter(isQuestDue);
  for (const quest of due) {
    quest.claimed = true;
    grant(state, quest.rewards);
  }
  return due.length > 0;
}

/** Today's quests of the season pass, of different kinds that are open to the caller. */
export function passQuests({ tables, edition, random, world, id }: Draw): Record<string, IPassQuest> {
  const account = world.accounts[id]; // none yet while it is being made
  const level = account ? getCultureLevel(getCulture(account.member), tables) : 0;
  const { wonder, map = {}, member = {} } = world.campaigns[account?.campaignId ?? ''] ?? {};
  const { trade, remains = {} } = member[id] ?? {};
  const hasRuins = Object.values(map).some(
    (cell) => tables.Cell.get(cell.cell)?.Type === CellType.Remains && !remains[cell.id]?.claimed,
  );
  const isPossible: Partial<Record<string, boolean>> = {
    [PassQuestCondition.FOCUS_SUCCESS_TIMES]: edition === 'focus',
    [PassQuestCondition.TRADES]: Object.keys(trade?.settlement ?? {}).length > 0,
    [PassQuestCondition.RUNES]: hasRuins,
    [PassQuestCondition.WONDER_DONATIONS]: wonder !== undefined && !isWonderComplete(wonder),
    [PassQuestCondition.FACTION_DONATIONS]: [...tables.Faction.values()].some(
      ({ FactionID, DiplomaticFavor }) =>
        (account?.member.faction[FactionID]?.favorLevel ?? 0) < DiplomaticFavor.length,
    ),
  };
  const rows = [...tables.PassQuest.values()].filter(
    (row) => row.CivilizationLevel <= level && (isPossible[row.ObjectiveType] ?? true),
  );
  const drawn = shuffle(rows, random).slice(0, PASS_QUESTS);
  return Object.fromEntries(
    drawn.map((row) => [
      row.PassQuestID,
      {
        condition: row.ObjectiveType,
        goal: row.ObjectiveParameterA[0] ?? 1,
        progress: 0,
        claimed: false,
        rewards: parseItemModels(row.RewardType, row.RewardID, row.RewardNum),
      },
    ]),
  );
}
