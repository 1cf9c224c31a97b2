import { getQuantityValue } from '../../../rules/amount';
import { CampaignResource } from '../../../rules/items';
import { CampaignMemberController } from '../../campaign/CampaignMemberController';
import type { CampaignModel } from '../../campaign/CampaignModel';
import { ConfigName } from '../../core/ConfigName';
import { GameContext } from '../../core/GameContext';
import { i18n } from '../../framework/LanguageData';
import { vlt } from '../../framework/vlt';
import { CurrencyController } from '../../toolkit/CurrencyController';
import { GameUtil } from '../../toolkit/GameUtil';

/** Figures of the player's town. */
export enum StatisticType {
  LandProgress = '1',
  Population = '2',
  PopulationDemand = '3',
  PopulationFillRate = '4',
  Happiness = '5',
  Production = '6',
}

/** The tier of a bonus that depends on a figure, and what the next one asks for. */
export interface Tier {
  /** 1: too little; 3 and more: there is nothing better to reach. */
  tier: number;
  buffId: string;
  target?: string;
}

const TOP_TIER = 3;
const tierOf = (buffId: string) => Number.parseInt(buffId, 10) % 100;
export const toPercent = (rate: number) => `${Math.floor(100 * rate)}%`;

/** Nothing without a row of the design tables. */
export function getTier(type: string, campaign: CampaignModel): Tier | undefined {
  const { populationBuffId = '', happinessBuffId = '', productivityBuffId = '' } = campaign.oneself;
  const rules = CampaignMemberController;
  const reach = (buffId: string, target: () => string): Tier => {
    const tier = tierOf(buffId);
    return { tier, buffId, target: tier < TOP_TIER ? target() : undefined };
  };
  if (type === StatisticType.PopulationFillRate) {
    const row = vlt.config.get(ConfigName.PopulationBuff, populationBuffId);
    return row && reach(populationBuffId, () => toPercent(rules.getPopulationBuffUpperCondition(row)));
  }
  if (type === StatisticType.Happiness) {
    const row = vlt.config.get(ConfigName.HappinessBuff, happinessBuffId);
    const people = getQuantityValue(campaign.population);
    return row && reach(happinessBuffId, () => String(Math.ceil(people * rules.getHappinessBuffUpperCondition(row))));
  }
  if (type !== StatisticType.Production) return undefined;
  const row = vlt.config.get(ConfigName.ProductivityBuff, productivityBuffId);
  return row && reach(productivityBuffId, () => String(rules.getProductionBuffUpperCondition(row)));
}

const WORDS: Readonly<Record<string, string>> = {
  [StatisticType.LandProgress]: 'landProgress',
  [StatisticType.Population]: 'population',
  [StatisticType.PopulationDemand]: 'populationDemand',
  [StatisticType.PopulationFillRate]: 'populationFillRate',
  [StatisticType.Happiness]: 'happiness',
  [StatisticType.Production]: 'productivity',
};
export const keyOf = (type: string) => `CampaignHomePage.info.${WORDS[type]}`;

/** Explains the figures of the town. */
export class CampaignHomeController {
  static getStatisticDesc(type: string): string {
    const campaign = GameContext.getCampaign();
    if (!campaign) return '';
    const target = CampaignHomeController.getStatisticTargetDesc(type);
    const desc = describe(type, campaign);
    return target ? `${desc}\n${target}` : desc;
  }

  /** How to reach the next bonus, if there is one. */
  static getStatisticTargetDesc(type: string): string | undefined {
    const campaign = GameContext.getCampaign();
    const { buffId, target } = (campaign && getTier(type, campaign)) ?? {};
    if (target === undefined) return undefined;
    return GameUtil.stringFormat(i18n.t(`${keyOf(type)}.desc.target.${buffId}`), target);
  }
}

function describe(type: string, campaign: CampaignModel): string {
  if (type === StatisticType.Population) return CurrencyController.getResTipDesc(CampaignResource.Population);
  const text = i18n.t(`${keyOf(type)}.desc`);
  if (type === StatisticType.PopulationFillRate) {
    return GameUtil.stringFormat(text, toPercent(campaign.getPopulationFillRate()));
  }
  if (type === StatisticType.Happiness) return GameUtil.stringFormat(text, Math.floor(campaign.happiness));
  if (type !== StatisticType.Production) return text;
  return GameUtil.stringFormat(text, campaign.productionValue, campaign.productionLimit);
}
