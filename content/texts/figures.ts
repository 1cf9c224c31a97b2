/** Figures that texts tell and rules decide. A text names them, `{stopwatchHours}`, so that the two can't part. */
import { getConfig } from '../../rules/config';
import { EVENT_HOURS, EVENT_PAUSE } from '../../rules/event';
import type { Language } from '../../rules/profile';
import { DAILY_WHITELIST_USES, MIN_RECORD_DURATION, TOLERATED_ABSENCE } from '../../rules/session';
import { readTables } from '../tables/read';
import type { Texts } from './read';

/**
 * Config and tables are read once, as the module loads, so the figures in PLAIN stay fixed
 * afterwards.
 */
const { campaign, focusStopwatch, member, trainingPlan } = getConfig('focus');
const { Caravansary, Gacha, HouseQuality, Scout } = readTables();

/**
 * Figures that need no wording from a language. Seconds become minutes or hours here, so a
 * DispatchCD[1] of 7200 is told as 2; a missing entry counts as 0.
 */
const PLAIN = {
  awaySeconds: TOLERATED_ABSENCE,
  dismantleCost: member.advancedDismantleCost,
  eventHours: EVENT_HOURS,
  eventLeast: EVENT_PAUSE[0],
  eventMost: EVENT_PAUSE[1],
  journeyEndCost: campaign.scoutExploreFinishCost,
  leastMinutes: MIN_RECORD_DURATION / 60,
  planMinutes: trainingPlan.focusTarget / 60,
  planPassDays: trainingPlan.activationDuration,
  stopwatchHours: focusStopwatch.maxRecordDuration / 3600,
  stopwatchRewardHours: focusStopwatch.maxRewardDuration / 3600,
  whitelistUses: DAILY_WHITELIST_USES,
  ...each(Caravansary, 'cities', (house) => house.SettlementNum),
  ...each(Caravansary, 'journeyHours', (house) => (house.DispatchCD[1] ?? 0) / 3600),
  ...each(Caravansary, 'newGoodsMinutes', (house) => house.TradeRefreshPeriod / 60),
  ...each(Caravansary, 'trades', (house) => house.IncreaseTradeTimes),
};

/** From white to gold. */
const OUTLINES = ['#66616d', '#51924a', '#207da8', '#a03dc0', '#dd7631'];

/** Fills them in as the language writes them. */
export function fillFigures(texts: Texts, language: Language): Texts {
  // Takes a chance in parts of 10000: 450 becomes 4.5% in English, 4,5% in French and %4,5 in
  // Turkish.
  const percent = (of10000: number) => {
    const number = String(of10000 / 100).replace('.', /^(en|zh|ja|ko)/.test(language) ? '.' : ',');
    return language === 'tr' ? `%${number}` : `${number}%`;
  };
  const comma = language === 'ja' ? '、' : language.startsWith('zh') ? '，' : ', ';
  const pause = language === 'ja' || language.startsWith('zh') ? '、' : ', ';
  const blank = language.startsWith('zh') ? '' : ' ';
  // A weight's position picks both its colour and its name: index 0 goes with Quality.name.1. Zero
  // weights turn into empty strings and are dropped only after the map, because filtering earlier
  // would shift the positions.
  const odds = (weights: readonly number[]) =>
    weights
      .map((weight, i) => {
        const quality = `<color=#ffffff><outline color=${OUTLINES[i]} width=2>${texts[`Quality.name.${i + 1}`]}</outline></color>`;
        return weight > 0 ? quality + blank + percent(weight) : '';
      })
      .filter(Boolean)
      .join(comma);
  // Built anew on each call, since percent signs, list marks and quality names depend on the
  // language. Unlike odds, richerOdds keeps zero weights, as 0%.
  const figures: Record<string, string | number> = {
    ...PLAIN,
    ...each(Scout, 'cityChance', (scout) => percent(scout.SettlementProbability)),
    ...each(HouseQuality, 'coreChance', (quality) => percent(quality.DeconstructExtraRewardProbability[0] ?? 0)),
    ...each(Gacha, 'odds', (pack) => odds(pack.BaseQualityWeight)),
    ...each(Gacha, 'richerOdds', (pack) => pack.SeniorQualityWeight.map(percent).join(pause)),
  };
  // A name must begin with a letter, so numbered slots such as {0} stay in the text.
  const fill = (text: string) =>
    text.replace(/\{([a-z][\w.]*)\}/gi, (_, name: string) => {
      // Checks for the key, not the value, so a figure of 0 passes while a misspelled name stops
      // the whole fill.
      if (!(name in figures)) throw new Error(`${language}: no figure is called ${name}`);
      return String(figures[name]);
    });
  // Returns a new object and leaves the given texts as they were.
  return Object.fromEntries(Object.entries(texts).map(([key, text]) => [key, fill(text)]));
}

/** One figure a row: `trades.102`. */
function each<Row, Value>(rows: ReadonlyMap<string, Row>, name: string, get: (row: Row) => Value) {
  return Object.fromEntries([...rows].map(([id, row]) => [`${name}.${id}`, get(row)]));
}
