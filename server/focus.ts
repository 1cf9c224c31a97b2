/**
 * Focus sessions. The client says how long the player focused; this side's clock bounds what is credited. It counts for
 * the days on which it was focused, whenever the request arrives and the reward is claimed.
 */
import { sum } from '../rules/amount';
import { AttributeType, getSpecialAttributeValue } from '../rules/attribute';
import type { IConsumable } from '../rules/campaign';
import { CurrencyType, developTime, ItemType } from '../rules/items';
import type { ActivityType, IActivity, IPause } from '../rules/member';
import { clone } from '../rules/merge';
import type { Reason } from '../rules/refusals';
import {
  CLOCK_SLACK,
  DAILY_WHITELIST_USES,
  getCheckTime,
  getFocused,
  getInstant,
  getTutorialBonus,
  hasRoundLeft,
  isFocusTutorialComplete,
  isRunning,
  knowsMore,
  MIN_RECORD_DURATION,
  nextRest,
  nextRound,
} from '../rules/session';
import { advanceMember } from '../rules/settle';
import { report } from './deeds';
import { isOther } from './door';
import { addToDays, type FocusDay, type Span } from './focus-days';
import { grant } from './grant';
import { fileSession } from './history';
import { inCampaign } from './in-campaign';
import { fail } from './refusal';
import type { State } from './state';

/** What only the server knows of the running session. */
export interface FocusNotes {
  /** Minutes, UTC minus the member's local time, when the running stretch began. */
  timeOffset: number;
  /** What was focused before it. */
  days: FocusDay[];
  /** Seconds of finished phases, and how many of them were kept strictly. */
  focused: number;
  strict: number;
  /** Seconds when the failure was reported: no more can be credited. */
  frozen?: number;
  revived?: boolean;
  whitelisted?: boolean;
}

interface Choices {
  useWhitelist?: boolean;
  easyMode?: boolean;
}

/** What the client tells of a stretch that has ended. Without a duration it was focused to its planned end. */
export interface Ending {
  useWhitelist?: boolean;
  duration?: number;
  pausedDuration?: number;
  pauses?: Span[];
  failThenQuit?: boolean;
  /** When the player saw his break begin: the request may have waited for a network. */
  restsSince?: number;
}

/** When the app was left, and how long the player had focused by then. */
interface Leaving {
  lastCheckedTime: number | null;
  duration?: number;
  pauses?: Span[];
}

/** A claim that comes again so soon has lost its answer, or comes from another device. */
const CLAIMED_AGAIN = 3_600_000;

const iso = (time: number) => new Date(time).toISOString();

/** The client learns how the session stands, so that one that is out of step recovers. */
export function refuse({ member }: State, reason: Reason): never {
  const { currentActivity } = member;
  fail(reason, {
    member: { currentActivity: currentActivity && clone(currentActivity) },
    replaceFields: ['currentActivity'],
  });
}

/** The caller's device, by the name that it has given itself. */
const getKeeper = ({ headers }: State) => String(headers.device ?? '').slice(0, 16);

type Plan = Pick<IActivity, 'duration' | 'pomodoroStatus' | 'pomodoroCurrent' | 'pomodoroSettings'>;

export function start(state: State, type: ActivityType, { useWhitelist, easyMode = false }: Choices, plan: Plan) {
  const { member, account, now, edition } = state;
  if (edition !== 'focus') fail('notAvailable');
  if (member.currentActivity)
    refuse(state, member.currentActivity.type === type ? 'focusAlreadyStarted' : 'otherFocusInProgress');
  if (useWhitelist && member.focusWhitelistUsed >= DAILY_WHITELIST_USES) fail('whitelistUsedUp');
  const isNamed = !isOther(state.headers.version); // an earlier app tells its phases apart by their beginnings alone
  const times = { start: iso(now), ...(isNamed && { since: now }) };
  member.currentActivity = { type, status: 'PROGRESS', ...times, easyMode, keeper: getKeeper(state), ...plan };
  account.focus = { timeOffset: account.timeOffset, days: [], focused: 0, strict: 0 };
}

/** The caller's session of this kind, with what is noted of it. */
function sessionOf(state: State, type: ActivityType) {
  const { member, account } = state;
  const activity = member.currentActivity;
  const notes = account.focus;
  if (!activity || !notes || activity.type !== type || activity.status === 'SUCCESS') refuse(state, 'focusFinished');
  return { activity, notes };
}

/** A stretch has ended: at its time, by the player's choice, or by a failure that he accepts. */
export function succeed(state: State, type: ActivityType, ending: Ending) {
  const { activity, notes } = sessionOf(state, type);
  if (activity.pomodoroStatus === 'rest') refuse(state, 'stillResting');
  const { isWhole, endedAt } = credit(state, activity, notes, ending);
  if (ending.useWhitelist && !notes.whitelisted) {
    notes.whitelisted = true;
    state.member.focusWhitelistUsed += 1;
  }
  const { restsSince = state.now } = ending;
  if (isWhole && hasRoundLeft(activity)) rest(state, activity, Math.min(state.now, Math.max(restsSince, endedAt)));
  else finish(state, activity, notes);
}

/** A pause begins or ends: whoever has the session open on another device learns it, and doesn't end it meanwhile. */
export function notePauses(state: State, pauses: IPause[]) {
  const { currentActivity } = state.member;
  if (!currentActivity || !isRunning(currentActivity) || currentActivity.pomodoroStatus === 'rest') return;
  const isOld = pauses.some(([from]) => from < getCheckTime(currentActivity)); // of the round before
  if (isOld || !knowsMore(pauses, currentActivity.pauses)) return;
  currentActivity.pauses = pauses;
  currentActivity.keeper = getKeeper(state);
}

/** The pauses that the device which ends the session has not heard of count, too. */
function withPauses(ending: Ending, { pauses }: IActivity, now: number): Ending {
  if (!pauses || !knowsMore(pauses, ending.pauses)) return ending;
  const spans = pauses.map(([from, to = now]): Span => [from, Math.max(from, to)]);
  return { ...ending, pauses: spans, pausedDuration: sum(spans.map(([from, to]) => to - from)) / 1000 };
}

/** Tells whether the stretch was focused to its planned end, and when it was over. */
function credit(state: State, activity: IActivity, notes: FocusNotes, ending: Ending) {
  const { duration, pausedDuration = 0, pauses, failThenQuit } = withPauses(ending, activity, state.now);
  const planned = activity.duration || state.config.focusStopwatch.maxRecordDuration;
  const passed =
    CLOCK_SLACK +
    (notes.frozen === undefined ? getFocused(activity, state.now, pausedDuration) : notes.frozen - pausedDuration);
  if (duration === undefined && passed < planned) refuse(state, 'focusNotFinished');
  const focused = Math.floor(Math.max(0, Math.min(duration ?? planned, planned, passed)));
  delete activity.pauses;
  const isStrict = !activity.easyMode && !failThenQuit && notes.frozen === undefined;
  notes.focused += focused;
  notes.strict += isStrict ? focused : 0;
  const endedAt = Math.min(state.now, getInstant(activity, focused, pausedDuration));
  noteDays(state, { activity, notes }, { focused: focused - (activity.checkDuration ?? 0), endedAt, pauses });
  return { isWhole: focused >= planned, endedAt };
}

/** The stretch that began with the session, its round or its revival is over. */
function noteDays(
  { now, account }: State,
  { activity, notes }: ReturnType<typeof sessionOf>,
  { endedAt, ...stretch }: { focused: number; endedAt: number; pauses?: Span[] },
) {
  const beganAt = getCheckTime(activity);
  const isNews = now - endedAt < endedAt - beganAt; // told late, it ended by the clock of its start rather than by today's
  const timeOffsets = [notes.timeOffset, isNews ? account.timeOffset : notes.timeOffset] as const;
  addToDays(notes.days, { ...stretch, span: [beganAt, endedAt], timeOffsets });
}

/**
 * It begins when the player hears of it, however long ago the phase ended. Another device may have ended that: the one
 * which keeps the session may be without a network, and further on.
 */
function rest(state: State, activity: IActivity, beganAt: number) {
  state.member.currentActivity = nextRest(activity, beganAt);
  delete state.account.focus?.frozen;
}

function finish(state: State, activity: IActivity, notes: FocusNotes) {
  const { member, account } = state;
  const isGuided = activity.type === 'focusSolo' && !isFocusTutorialComplete(member);
  if (notes.focused >= MIN_RECORD_DURATION || isGuided) return praise(state, activity, notes);
  member.currentActivity = null;
  delete account.focus;
}

function praise(state: State, activity: IActivity, notes: FocusNotes) {
  const { focused } = notes;
  Object.assign(activity, { status: 'SUCCESS', focused, rewards: rewardsOf(state, activity, notes) });
}

/** Time for the village, and small finds for those who stayed strict. A stopwatch left on over night pays for a while. */
function rewardsOf({ member, own, tables, random, config }: State, { type }: IActivity, notes: FocusNotes) {
  const most = type === 'focusStopwatch' ? config.focusStopwatch.maxRewardDuration : Number.POSITIVE_INFINITY;
  const [focused, strict] = [Math.min(notes.focused, most), Math.min(notes.strict, most)];
  const bonus = type === 'focusSolo' ? getTutorialBonus(member.focusSoloTimes) : 0;
  const change = (type: AttributeType) => 1 + getSpecialAttributeValue(own, type, tables);
  const worth =
    change(AttributeType.DEVELOP_TIME_EXCHANGE_BONUS) * change(AttributeType.DEVELOP_TIME_EXCHANGE_PERCENTAGE);
  const rewards: IConsumable[] = [developTime(Math.round(focused * worth) + bonus)];
  const row = tables.FocusReward.get('1');
  const units = (parameters: readonly number[] | undefined, i: number) =>
    Math.floor(strict / (parameters?.[i] ?? Infinity));
  row?.BaseRewardType?.forEach((item, i) => {
    const value = (row.BaseRewardNum?.[i] ?? 0) * units(row.BaseRewardParameter, i);
    rewards.push({ type: item, id: row.BaseRewardID?.[i] ?? '', value });
  });
  row?.ExtraRewardType?.forEach((item, i) => {
    const chance = (row.ExtraRewardProbability?.[i] ?? 0) / 10_000;
    const finds = Array.from({ length: units(row.ExtraRewardParameter, i) }).filter(() => random() < chance);
    rewards.push({
      type: item,
      id: row.ExtraRewardID?.[i] ?? '',
      value: finds.length * (row.ExtraRewardNum?.[i] ?? 0),
    });
  });
  return rewards.filter(({ value }) => value > 0);
}

/** The app was left for too long, or a strict rest was overstayed. */
export function breakOff(state: State, type: ActivityType) {
  const { activity, notes } = sessionOf(state, type);
  if (!isRunning(activity)) return { resend: true };
  const isRest = activity.pomodoroStatus === 'rest';
  activity.status = notes.revived || isRest ? 'FAIL_CANNOT_REVIVE' : 'FAIL_CAN_REVIVE';
  notes.frozen = getFocused(activity, state.now, 0);
  return undefined;
}

/** Once a session. What was focused until the app was left stays; from now on time runs again. */
export function revive(state: State, type: ActivityType, { lastCheckedTime, duration, pauses }: Leaving) {
  const { activity, notes } = sessionOf(state, type);
  if (activity.status !== 'FAIL_CAN_REVIVE') refuse(state, 'focusNotResumable');
  const slack = CLOCK_SLACK * 1000;
  const since = getCheckTime(activity);
  if (lastCheckedTime !== null && (lastCheckedTime < since - slack || lastCheckedTime > state.now + slack)) {
    refuse(state, 'invalidCheckTime');
  }
  const known = activity.checkDuration ?? 0;
  const passed = lastCheckedTime === null ? 0 : Math.min((notes.frozen ?? 0) - known, (lastCheckedTime - since) / 1000);
  const focused = Math.floor(Math.max(0, Math.min(duration ?? passed, passed)));
  noteDays(state, { activity, notes }, { focused, endedAt: lastCheckedTime ?? since, pauses });
  activity.checkDuration = known + focused;
  activity.checkTime = iso(state.now);
  activity.status = 'PROGRESS_REVIVE';
  activity.keeper = getKeeper(state);
  delete activity.pauses;
  notes.revived = true;
  notes.timeOffset = state.account.timeOffset;
  delete notes.frozen;
}

export function startNext(state: State, tappedAt = state.now) {
  const { member, account, config, now } = state;
  const { activity, notes } = sessionOf(state, 'focusPomodoro');
  if (!isRunning(activity)) refuse(state, 'focusFailed');
  if (activity.pomodoroStatus !== 'rest') refuse(state, 'focusInProgress');
  const over = activity.duration + config.focusPomodoro.restExpireDuration + CLOCK_SLACK;
  const beganAt = Math.min(now, Math.max(tappedAt, getCheckTime(activity))); // the request may have waited for a network
  if (!activity.easyMode && getFocused(activity, beganAt, 0) > over) refuse(state, 'restExpired');
  member.currentActivity = { ...nextRound(activity, beganAt), keeper: getKeeper(state) };
  notes.timeOffset = account.timeOffset;
}

/** The finished phases of a Pomodoro session are a success of their own: the player claims them as any other. */
export function giveUp(state: State, type: ActivityType) {
  if (!state.member.currentActivity) return { resend: true };
  const { activity, notes } = sessionOf(state, type);
  if (notes.focused >= MIN_RECORD_DURATION) praise(state, activity, notes);
  else {
    state.member.currentActivity = null;
    delete state.account.focus;
  }
  return undefined;
}

/** The one place where focus time counts. */
export function claim(state: State, type: ActivityType, tagId = '0') {
  const { member, account, now } = state;
  const activity = member.currentActivity;
  if (!activity && now - (account.focusClaimedAt ?? 0) < CLAIMED_AGAIN) return { resend: true };
  if (!activity) refuse(state, 'focusRewardsClaimed');
  if (activity.type !== type || activity.status !== 'SUCCESS') refuse(state, 'focusInProgress');
  pay(state, activity, account.focus, tagId);
  member.currentActivity = null;
  delete account.focus;
  return undefined;
}

function pay(state: State, activity: IActivity, notes: FocusNotes | undefined, tagId: string) {
  const { member, account, now, id } = state;
  const isTime = ({ type, id: item }: IConsumable) => type === ItemType.Currency && item === CurrencyType.DevelopTime;
  const rewards = activity.rewards ?? [];
  grant(
    state,
    rewards.filter((reward) => !isTime(reward)),
  );
  const seconds = rewards.filter(isTime).reduce((sum, { value }) => sum + value, 0);
  inCampaign(state, (realm) => advanceMember(realm, id, seconds * 1000));
  account.focusClaimedAt = now;
  if (activity.type === 'focusSyncVeltari') return; // focused elsewhere
  if (activity.type === 'focusSolo') member.focusSoloTimes += 1;
  report(state, 'focusClaimed');
  if (notes) fileSession(state, activity.type, activity.easyMode, notes.days, member.tag[tagId] ? tagId : '0');
}

/** Time that was focused in the companion app becomes a session that only has to be claimed. */
export function takeOver(state: State) {
  const { member, account, now } = state;
  const focused = account.companionFocus ?? 0;
  if (!member.account.veltari) fail('companionNotConnected');
  if (member.currentActivity) refuse(state, 'focusInProgress');
  if (focused <= 0) fail('noNewFocusTime');
  const type = 'focusSyncVeltari';
  const notes = { timeOffset: account.timeOffset, days: [], focused, strict: 0 };
  const activity: IActivity = { type, status: 'SUCCESS', start: iso(now), duration: focused, easyMode: true };
  member.currentActivity = { ...activity, rewards: rewardsOf(state, activity, notes) };
  account.companionFocus = 0;
}
