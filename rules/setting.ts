/** Keys of a campaign's `setting`: what was chosen when it was made, and from 101 on what the server adds. */
export enum CampaignSettingType {
  MODE = '1',
  AGE_BEGIN = '2',
  MAP_SIZE_SINGLE = '3',
  MAP_SIZE_COOP = '4',
  MAP_AREA = '5',
  CAMPAIGN_LIMIT = '6',
  CULTURE_LEVEL = '7',
  MAP_SIZE = '51',
  RANDOM_SEED = '101',
  LAND_BUFF = '102',
  ENV_BUFF = '103',
  POPULATION_BUFF = '104',
  HAPPINESS_BUFF = '105',
  PRODUCTIVITY_BUFF = '106',
  LAND_CLAIM_REWARDS = '107',
  STAGE = '200',
  LAND_PROGRESS = '201',
  WONDER_PROGRESS = '202',
}

export const MODE_SINGLE_ID = '101';
export const MODE_COOP_ID = '102';
export const TEAM_SIZE = 3;
/** Opens a team campaign to the public. */
export const CAMPAIGN_LIMIT_PUBLIC_ID = '601';
