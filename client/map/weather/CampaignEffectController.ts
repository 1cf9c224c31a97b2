/*
 * Decides the season from the campaign's date, draws a weather for it and tells how long that
 * lasts and which pictures go with it. It keeps no state: the caller passes the season, and later
 * the weather, from one method to the next. The draw and the durations read the tables below, so a
 * change of climate is a change of table.
 */
import { CampaignSeason, CampaignWeather } from '../../campaign/CampaignConst';
import { CampaignManager } from '../../campaign/CampaignManager';
import { features } from '../../core/Features';
import { GameContext } from '../../core/GameContext';
import { ArrayUtil } from '../../framework/ArrayUtil';

const { Spring, Summer, Autumn, Winter } = CampaignSeason;
const { Sunny, LightRain, Rainstorm, LightWind, HighWind, LightSnow, GreatSnow } = CampaignWeather;

/** What each tenth of a chance brings; the rest is sunshine. */
const chances: Readonly<Record<CampaignSeason, readonly CampaignWeather[]>> = {
  [Spring]: [LightWind, HighWind, LightRain],
  [Summer]: [LightRain, LightRain, Rainstorm, Rainstorm, Rainstorm],
  [Autumn]: [LightRain, Rainstorm, LightWind, HighWind],
  [Winter]: [LightSnow, LightSnow, LightSnow, GreatSnow, GreatSnow],
};

const SHORT = 60;
const LONG = 120;
const SUNSHINE = 300;
/** These are short in one season only. */
const shortIn: Partial<Record<CampaignWeather, CampaignSeason>> = {
  [LightRain]: Spring,
  [Rainstorm]: Summer,
  [LightWind]: Spring,
};

const frames: Readonly<Record<CampaignSeason, string>> = {
  [Spring]: 'weather_spring',
  [Summer]: 'weather_summer',
  [Autumn]: 'weather_autumn',
  [Winter]: 'weather_winter',
};
/**
 * A weather without an entry, such as wind or sunshine, has no mask.
 */
const masks: Partial<Record<CampaignWeather, string>> = {
  [LightRain]: 'weather_mask_01-2x',
  [LightSnow]: 'weather_mask_01-2x',
  [GreatSnow]: 'weather_mask_01-2x',
  [Rainstorm]: 'weather_mask_02-2x',
};

/** The rules of the seasons and the weather. Before a player's third campaign it is always a sunny spring. */
export const CampaignEffectController = {
  getCurrentSeason(): CampaignSeason {
    const campaign = GameContext.getCampaign();
    // Without a campaign it is spring as well.
    if (!campaign || !GameContext.hasResetCampaignTwice()) return Spring;
    const [month] = CampaignManager.getCampaignDate(CampaignManager.getCampaignDays(campaign));
    // Three months make a season, with months counted from 1: month 7 gives 6 / 3 = 2, autumn. A
    // month outside the four seasons falls back to spring.
    return [Spring, Summer, Autumn, Winter][Math.floor((month - 1) / 3)] ?? Spring;
  },

  getRandomWeather(season: CampaignSeason): CampaignWeather {
    const isOff = features.SettingController.getDisplaySetting().weather === 0;
    if (isOff || !GameContext.hasResetCampaignTwice()) return Sunny;
    // A roll from 0 to 9 picks a place in the season's list, and one past its end is sunny. Spring
    // has 3 entries, so 7 rolls in 10 bring sunshine; in summer 3 in 10 bring a rainstorm.
    return chances[season][Math.floor(ArrayUtil.random() * 10)] ?? Sunny;
  },

  /** Seconds. */
  getWeatherDuration(season: CampaignSeason, weather: CampaignWeather): number {
    if (weather === Sunny) return SUNSHINE;
    // Light snow is short in whatever season; the others just in the one listed. A rainstorm lasts
    // 60 in summer and 120 in autumn.
    return weather === LightSnow || shortIn[weather] === season ? SHORT : LONG;
  },

  getSeasonFrameName: (season: CampaignSeason) => frames[season],
  /** What lies over the whole screen; nothing for some weathers. */
  getWeatherMaskName: (weather: CampaignWeather) => masks[weather],
};
