import type { ICampaign, ICampaignMember } from '../rules/campaign';
import { settle as settleCampaign } from '../rules/settle';
import type { Rulebook } from '../rules/tables';
import { getWonderStageEnd } from '../rules/wonder';
import { keepStocks } from './absence';
import { dailyReset } from './day';
import { openEvents } from './events';
import { openFeatures } from './features';
import { inCampaign } from './in-campaign';
import type { State } from './state';
import { openTrade } from './trade';
import { checkTutorial } from './tutorial';
import { setStampsBack } from './wrong-clock';

/** How old the focus edition's campaign clock may be when a client reads it. */
const CLOCK_AGE = 1000;

/** Brings everything up to now, so that a request meets what the player sees. */
export function settle(state: State) {
  setStampsBack(state);
  dailyReset(state);
  const stored = state.game.store.get('campaigns', state.account.campaignId);
  if (stored && getNextEvent(stored, state.book) > state.now) return;
  if (stored) keepStocks(state, stored);
  inCampaign(state, settleCampaign);
}

/** Until then time changes nothing: requests that follow each other closely need not look for more. Milliseconds. */
function getNextEvent(campaign: ICampaign, { edition, tables }: Rulebook) {
  const { member, map, timeJumpExpiredAt, manualCollect } = campaign;
  const members = Object.values(member);
  const sites =
    edition === 'focus' ? [] : members.flatMap(({ claimQueue, buildQueue }) => [...claimQueue, ...buildQueue]);
  return Math.min(
    (campaign.checkTime ?? Number.POSITIVE_INFINITY) + CLOCK_AGE,
    getWonderStageEnd(campaign, tables),
    timeJumpExpiredAt ? timeJumpExpiredAt * 1000 : Number.POSITIVE_INFINITY,
    ...sites.map((id) => map[id]?.buildEndTime ?? map[id]?.claimEndTime ?? 0),
    ...(edition === 'focus' && !manualCollect ? [] : members.map(getNextTick)), // there one earns while one focuses
  );
}

const ticks = new WeakMap<ICampaignMember, number>();

function getNextTick(member: ICampaignMember) {
  const known = ticks.get(member);
  if (known !== undefined) return known;
  const { developmentEarnRate, populationEarnRate, materialEarnRate, productionEarnRate } = member;
  const makers = materialEarnRate.filter((rate) => rate.pauseTime === undefined);
  const rates = [
    ...developmentEarnRate,
    ...populationEarnRate,
    ...makers,
    ...(productionEarnRate ? [productionEarnRate] : []),
  ];
  const next = Math.min(...rates.map((rate) => rate.checkTime + rate.interval)) * 1000;
  ticks.set(member, next);
  return next;
}

/** What follows by itself from whatever a request has changed. */
export function conclude(state: State) {
  openFeatures(state);
  openEvents(state);
  openTrade(state);
  checkTutorial(state);
}
