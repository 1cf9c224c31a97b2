/** The figures that a town hall shows, by what its player has reached. */
import type { CampaignModel } from '../../campaign/CampaignModel';
import { GameContext } from '../../core/GameContext';
import { CurrencyColorType } from '../../toolkit/CurrencyController';
import { MathUtil } from '../../toolkit/MathUtil';
import { ResPath } from '../../toolkit/ResPath';
import { getTier, StatisticType, toPercent } from './CampaignHomeController';

/**
 * `gauge` supplies `mark` and `getProduction` supplies `filled`, so no entry built here carries
 * both.
 */
export interface Statistic {
  type: StatisticType;
  icon: string;
  value: string;
  colour?: CurrencyColorType;
  /** Where the mark stands on a gauge of three zones, from 0 to 1. */
  mark?: number;
  /** How far a bar is filled, from 0 to 1. */
  filled?: number;
}

/**
 * Number of campaign clears at which happiness joins the list; the fifth clear itself already
 * counts.
 */
const HAPPINESS_FROM = 5;

/**
 * Works out each figure except production first and picks afterwards, so the campaign's getters
 * run even for figures that are then left out. Without a member the clears count as 0.
 */
export function getStatistics(campaign: CampaignModel): Statistic[] {
  const clears = GameContext.getMember()?.campaignClearTimes ?? 0;
  const { oneself, populationValue, populationLimit, populationDemand } = campaign;
  const { AtlasCommon, AtlasHome } = ResPath;
  const land = {
    type: StatisticType.LandProgress,
    icon: `${AtlasCommon}Icon_Area_01-2x`,
    value: `${oneself.landProgress}`,
  };
  const people = {
    type: StatisticType.Population,
    icon: `${AtlasCommon}Currency_Population_S_01-2x`,
    value: `${populationValue}/${populationLimit}`,
  };
  const demand = {
    type: StatisticType.PopulationDemand,
    icon: `${AtlasHome}Icon_Layor_01-2x`,
    value: `${populationDemand}`,
  };
  const filling = {
    type: StatisticType.PopulationFillRate,
    icon: `${AtlasHome}Icon_Layor_01-2x`,
    colour: campaign.getPopulationValueColor(),
    ...gauge(StatisticType.PopulationFillRate, toPercent(campaign.getPopulationFillRate()), campaign),
  };
  // Happiness is rounded down before it becomes text: 7.9 is shown as 7.
  const joy = {
    type: StatisticType.Happiness,
    icon: `${AtlasCommon}Currency_Happiness_S_03-2x`,
    colour: campaign.getHappinessValueColor(),
    ...gauge(StatisticType.Happiness, String(Math.floor(campaign.happiness)), campaign),
  };
  // The order here is the order of the result. With 0 clears only land and people are sure to
  // stand; 1 to 4 clears add demand and fill rate, 5 add happiness. Production depends on its own
  // switch, whatever the clears.
  return [
    land,
    people,
    ...(clears > 0 ? [demand, filling] : []),
    ...(clears >= HAPPINESS_FROM ? [joy] : []),
    ...(oneself.productionEnable ? [getProduction(campaign)] : []),
  ];
}

/** With the target of the next tier, while there is one. */
function gauge(type: StatisticType, value: string, campaign: CampaignModel): Pick<Statistic, 'value' | 'mark'> {
  // Without a tier the mark falls back to the middle zone and the value stands without a target.
  const { tier = 2, target } = getTier(type, campaign) ?? {};
  // Puts the mark in the centre of its zone: tier 1 gives 1/6, tier 2 gives 3/6, tier 3 gives 5/6.
  // Clamping keeps other tiers on the gauge.
  const mark = (2 * MathUtil.clamp(tier, 1, 3) - 1) / 6;
  return { value: target === undefined ? value : `${value}/${target}`, mark };
}

/**
 * A limit of 0 means no bar and no second number, and keeps the division from running on zero.
 * With 30 of 40 the bar is filled to 0.75 and stays white; from 40 on it is green and full.
 */
function getProduction({ productionValue: value, productionLimit: limit }: CampaignModel): Statistic {
  const { GREEN, WHITE } = CurrencyColorType;
  return {
    type: StatisticType.Production,
    icon: `${ResPath.AtlasCommon}Currency_Industry_S_01-2x`,
    value: limit > 0 ? `${value}/${limit}` : `${value}`,
    colour: limit > 0 && value >= limit ? GREEN : WHITE,
    filled: limit > 0 ? MathUtil.clamp(value / limit, 0, 1) : 0,
  };
}
