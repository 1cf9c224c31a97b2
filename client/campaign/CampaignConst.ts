import { CampaignType } from '../../rules/campaign';
import { COL_GAP, ROW_COL_GAP, ROW_GAP } from '../../rules/hex';
import { FOCUS_PRE_LAND_CLAIM_LIMIT } from '../../rules/land';
import { CAMPAIGN_LIMIT_PUBLIC_ID, CampaignSettingType, MODE_COOP_ID, MODE_SINGLE_ID } from '../../rules/setting';
import { FIRST_STAGE } from '../../rules/stage';

/** Numbers, ids and colours that the whole campaign shares. */
export const CampaignConst = {
  /** Places of the cells on the map. */
  COL_GAP,
  ROW_GAP,
  ROW_COL_GAP,
  /** By so much each step of height lifts the ground, and each layer of content what lies below it. */
  LAYER_GAP: 35,
  /** From a cell to where the camera looks to preview something on it. */
  PREVIEW_DELTA: { x: 0, y: 284 },

  /** Seconds. */
  SYNC_INTERVAL: 8,
  FOCUS_PRE_LAND_CLAIM_LIMIT,

  MODE_SINGLE_ID,
  MODE_COOP_ID,
  CAMPAIGN_MAP_AREA_DEFAULT_ID: '502',
  CAMPAIGN_LIMIT_PUBLIC_ID,
  CAMPAIGN_LIMIT_CULTURE_LEVEL: 2,
  DEFAULT_STAGE_SINGLE_ID: FIRST_STAGE[CampaignType.SINGLE],
  DEFAULT_STAGE_COOP_ID: FIRST_STAGE[CampaignType.COOP],

  /** By the `color` of a member: the border of the land, and its edge. */
  MEMBER_COLORS: ['#ffffff', '#ffeaea', '#d7fcff', '#d7c2ef', '#ccef94', '#ffc671', '#c98888'],
  MEMBER_OUTLINE_COLORS: ['#797979', '#ff9494', '#3eebff', '#964ce9', '#1d781f', '#be7b1c', '#cf5050'],

  /** They keep a fog of their own until the player has once left a campaign. */
  TUTORIAL_FOG_CELLS: ['2-3', '3-2', '3-4', '4-2', '4-3'],
} as const;

/** The settings that players see, in this order. */
export const SettingTypeList = [
  CampaignSettingType.MODE,
  CampaignSettingType.STAGE,
  CampaignSettingType.MAP_SIZE_SINGLE,
  CampaignSettingType.MAP_SIZE_COOP,
  CampaignSettingType.MAP_AREA,
  CampaignSettingType.CAMPAIGN_LIMIT,
] as const;

export enum CampaignAge {
  STONE = '1',
  BRONZE = '2',
  IRON = '3',
}

export enum CampaignSeason {
  Spring = '1',
  Summer = '2',
  Autumn = '3',
  Winter = '4',
}

export enum CampaignWeather {
  Sunny = '1',
  LightRain = '2',
  Rainstorm = '3',
  LightWind = '4',
  HighWind = '5',
  LightSnow = '6',
  GreatSnow = '7',
}
