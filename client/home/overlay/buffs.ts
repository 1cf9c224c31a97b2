import { hasClearsFor } from '../../../rules/openings';
import { AttributeController } from '../../campaign/AttributeController';
import type { CampaignModel } from '../../campaign/CampaignModel';
import { ConfigName } from '../../core/ConfigName';
import { features } from '../../core/Features';
import { GameContext } from '../../core/GameContext';
import { i18n } from '../../framework/LanguageData';
import { vlt } from '../../framework/vlt';
import { GameUtil } from '../../toolkit/GameUtil';

/** Families of bonuses, in the order in which they are shown. */
export enum MainUIBuffType {
  TimeJump = 0,
  Happiness = 1,
  Population = 2,
  Production = 3,
  Age = 4,
  CelebritySet = 5,
}

export interface Buff {
  type: MainUIBuffType;
  icon: string;
  /** In seconds. */
  expiredAt?: number;
}

/** Figures of the town, as its camp explains them. */
const HAPPINESS = '5';
const POPULATION_FILL_RATE = '4';
const PRODUCTION = '6';

/** What helps or hinders the player's town now. */
export function getBuffs(campaign: CampaignModel): Buff[] {
  const clears = GameContext.getMember()?.campaignClearTimes ?? 0;
  const candidates: [isShown: boolean, type: MainUIBuffType, icon?: string, expiredAt?: number][] = [
    [campaign.isTimeJumpBuffEnable(), MainUIBuffType.TimeJump, 'Buff_Code_01-2x', campaign.timeJumpExpiredAt],
    [
      hasClearsFor('happinessBuff', clears) && campaign.getHappinessBuffList().length > 0,
      MainUIBuffType.Happiness,
      campaign.getHappinessBuffIcon(),
    ],
    [
      hasClearsFor('populationBuff', clears) && campaign.getPopulationBuffList().length > 0,
      MainUIBuffType.Population,
      campaign.getPopulationBuffIcon(),
    ],
    [
      campaign.isProductionEnable() && campaign.getProductivityBuffList().length > 0,
      MainUIBuffType.Production,
      campaign.getProductivityBuffIcon(),
    ],
    [clears >= 2 && campaign.age.getBuffList().length > 0, MainUIBuffType.Age, campaign.age.buffIcon],
    [campaign.getCelebrityTeamBuffList().length > 0, MainUIBuffType.CelebritySet, 'Buff_Celebrity_01-2x'],
  ];
  return candidates.filter(([isShown]) => isShown).map(([, type, icon = '', expiredAt]) => ({ type, icon, expiredAt }));
}

const describe = (ids: readonly string[] = []) =>
  ids
    .map((id) => vlt.config.get(ConfigName.Attribute, id))
    .filter((row) => row !== undefined)
    .map((row) => AttributeController.getAttributeDesc(row));
const statistic = (type: string) => features.CampaignHomeController.getStatisticDesc(type);

/** The words of a bonus: its name, and a line for each thing that it does. */
export function explainBuff(type: MainUIBuffType, campaign: CampaignModel): { title: string; descList: string[] } {
  const { oneself, age } = campaign;
  const title = (key: string) => i18n.t(`CampaignHomePage.tip.${key}`);
  switch (type) {
    case MainUIBuffType.TimeJump: {
      const row = vlt.config.getFirst(ConfigName.TimeJump);
      return { title: title('timeJumpBuff.title'), descList: describe(row?.AttributeID) };
    }
    case MainUIBuffType.Happiness:
      return {
        title: title(`happinessBuff.title.${oneself.happinessBuffId}`),
        descList: [statistic(HAPPINESS), describe(campaign.getHappinessBuffList())].flat(),
      };
    case MainUIBuffType.Population:
      return {
        title: title(`populationBuff.title.${oneself.populationBuffId}`),
        descList: [describeFilling(campaign), ...describe(campaign.getPopulationBuffList())],
      };
    case MainUIBuffType.Production:
      return {
        title: title(`productivityBuff.title.${oneself.productivityBuffId}`),
        descList: [statistic(PRODUCTION), describe(campaign.getProductivityBuffList())].flat(),
      };
    case MainUIBuffType.Age:
      return { title: age.name, descList: describe(age.getBuffList()) };
    case MainUIBuffType.CelebritySet:
      return { title: title('celebritySetBuff.title'), descList: describeCelebrities(campaign) };
  }
}

function describeFilling(campaign: CampaignModel) {
  const percent = `${Math.floor(100 * campaign.getPopulationFillRate())}%`;
  const target = features.CampaignHomeController.getStatisticTargetDesc(POPULATION_FILL_RATE);
  return GameUtil.stringFormat(i18n.t('Population.desc.efficiency'), percent) + (target ? `<br/>${target}` : '');
}

function describeCelebrities(campaign: CampaignModel) {
  return campaign.getCelebrityTeamBuffList().flatMap((id) => {
    const row = vlt.config.get(ConfigName.GreatPersonSetBuff, id);
    const lines = describe(row?.AttributeID);
    return lines.length ? lines.join('<br/>') : [];
  });
}
