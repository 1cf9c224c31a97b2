/*
 * Checks the weather, the snow cover, the clouds and the light on a map opened by each test that
 * needs one. Chance and campaign time are replaced by fixed values, so a draw or an hour is chosen
 * by number, and advance or tick runs the engine's clock instead of waiting. The settings are one
 * shared object that tests change in place.
 */
import { afterEach, beforeEach, describe, expect, it } from 'vitest';
import { CampaignSeason, CampaignWeather } from '../../campaign/CampaignConst';
import { EventName } from '../../core/EventName';
import { features } from '../../core/Features';
import { GameContext } from '../../core/GameContext';
import { advance, tick } from '../../engine/clock';
import { ArrayUtil } from '../../framework/ArrayUtil';
import { vlt } from '../../framework/vlt';
import { openLivelyMap } from '../../testing/livelyMap';
import type { TestMap } from '../../testing/map';
import { CampaignMapLayer } from '../CampaignMapLayer';
import { CampaignCloudView } from './CampaignCloudView';
import { CampaignEffectController } from './CampaignEffectController';
import { CampaignEffectView } from './CampaignEffectView';
import type { CampaignLightRender } from './CampaignLightRender';
import { DayTime, getLight } from './daylight';

const { Spring, Summer, Autumn, Winter } = CampaignSeason;
const W = CampaignWeather;

let map: TestMap;
const display = { weather: 1, light: 1, npc: 0, resources: 1 };
const campaign = () => {
  const found = GameContext.getCampaign();
  if (!found) throw new Error('no campaign');
  return found;
};
const part = (name: string) => map.page.getChildByLabel(name, true);
const startOnDay = (day: number) => {
  // With no time gone by, startDays alone decides the day of the year.
  campaign().getProcessTime = () => 0;
  Object.assign(campaign(), { startDays: day });
};
const open = async (clears = 3) => {
  map = await openLivelyMap({ lands: 1, villagers: 0, clears });
};
beforeEach(() => Object.assign(features, { SettingController: { getDisplaySetting: () => display } }));
afterEach(() => {
  map.root.destroy();
  // display outlives a test, so changed settings are put back.
  Object.assign(display, { weather: 1, light: 1 });
  Reflect.deleteProperty(features, 'SettingController');
});

describe('seasons and chances', () => {
  it('follow the calendar from the third campaign on', async () => {
    await open();
    // The days on both sides of each change of season; 365 starts the year again with spring.
    const days = [0, 89, 90, 180, 181, 272, 273, 364, 365];
    const seasons = days.map((day) => {
      startOnDay(day);
      return CampaignEffectController.getCurrentSeason();
    });
    expect(seasons).toEqual([Spring, Spring, Summer, Summer, Autumn, Autumn, Winter, Winter, Spring]);
    const roll = (season: CampaignSeason, chance: number) => {
      ArrayUtil.random = () => chance;
      return CampaignEffectController.getRandomWeather(season);
    };
    expect([0, 0.1, 0.2, 0.3].map((chance) => roll(Spring, chance))).toEqual([
      W.LightWind,
      W.HighWind,
      W.LightRain,
      W.Sunny,
    ]);
    expect([0.19, 0.2, 0.49, 0.5].map((chance) => roll(Summer, chance))).toEqual([
      W.LightRain,
      W.Rainstorm,
      W.Rainstorm,
      W.Sunny,
    ]);
    expect([0.29, 0.3, 0.5].map((chance) => roll(Winter, chance))).toEqual([W.LightSnow, W.GreatSnow, W.Sunny]);
    display.weather = 0;
    expect(roll(Winter, 0)).toBe(W.Sunny);
  });

  it('before that it is always a sunny spring', async () => {
    await open(1);
    startOnDay(300);
    ArrayUtil.random = () => 0;
    expect(CampaignEffectController.getCurrentSeason()).toBe(Spring);
    expect(CampaignEffectController.getRandomWeather(Winter)).toBe(W.Sunny);
  });
});

describe('weather over the map', () => {
  /** The page's own view is replaced by one that we know from its first moment. */
  function watch(day: number, chance: number) {
    startOnDay(day);
    // Removed first, so that looking up a part by name finds the new view's.
    part('effects')?.destroy();
    // Has to be set before the view is made, as its first draw comes when it loads.
    ArrayUtil.random = () => chance;
    return map.page.addChild(new CampaignEffectView());
  }

  it('light rain lasts a minute in spring; then the sun shines until the next roll', async () => {
    await open();
    const view = watch(0, 0.25);
    expect(view.Weather).toBe(W.LightRain);
    advance(59, 0.5);
    expect([view.Weather, Boolean(part('rain'))]).toEqual([W.LightRain, true]);
    // 61 s: the rain ran out after a minute, but its view stays for two more seconds.
    advance(2, 0.5);
    expect([view.Weather, Boolean(part('rain'))]).toEqual([W.Sunny, true]); // the last drops still fall
    advance(3, 0.5);
    expect(part('rain')).toBeNull();
    // From here a draw gives light wind, so the next roll will show.
    ArrayUtil.random = () => 0;
    // 64 + 115 = 179 s, just short of the roll at 180; the 3 s after it go past.
    advance(115, 0.5);
    expect(view.Weather).toBe(W.Sunny);
    advance(3, 0.5);
    expect(view.Weather).toBe(W.LightWind);
  });

  it('ends when the player turns it off, and a new season brings its own', async () => {
    await open();
    // Day 100 is in summer, where 0.25 lies between the limits 0.2 and 0.5 of a rainstorm.
    const view = watch(100, 0.25);
    expect(view.Weather).toBe(W.Rainstorm);
    display.weather = 0;
    vlt.event.emit(EventName.DISPLAY_WEATHER_CHANGED);
    expect(view.Weather).toBe(W.Sunny);
    // Has to be on again, or the new season would draw sunshine too.
    display.weather = 1;
    startOnDay(300);
    vlt.event.emit(EventName.CAMPAIGN_DATA_REFRESH);
    expect(view.Weather).toBe(W.LightSnow);
  });

  it('great snow settles on flat land a patch at a time, and melts again', async () => {
    await open();
    // In winter 0.45 lies between 0.3 and 0.5, which is great snow.
    const view = watch(300, 0.45);
    expect(view.Weather).toBe(W.GreatSnow);
    const scenery = map.page.getLayerNode(CampaignMapLayer.Scenery);
    advance(9, 0.1);
    expect(scenery.children.length).toBe(0);
    // 34 s in all: the first wait is 20 s at most, and one patch a tick lays a batch of 40 in 4 s.
    advance(25, 0.1);
    const most = scenery.children.length;
    expect(most).toBeGreaterThan(20);
    advance(40, 0.1);
    const after = scenery.children.length;
    // 134 s in all, before the roll at 180, so the snow ended by its own duration; then one patch
    // goes each tick.
    advance(60, 0.1);
    expect([after > most, scenery.children.length]).toEqual([true, 0]);
  });

  it('two clouds at most, and none when the player wants plain light', async () => {
    await open();
    const clouds = map.page.addChild(new CampaignCloudView());
    let most = 0;
    // 180 s, counted after each tick so that no short peak is missed.
    for (let i = 0; i < 900; i++) {
      tick(0.2);
      most = Math.max(most, clouds.children.length);
    }
    expect(most).toBeGreaterThan(0);
    expect(most).toBeLessThanOrEqual(2);
    display.light = 0;
    advance(60, 0.2);
    expect(clouds.children.length).toBe(0);
  });
});

describe('day and night', () => {
  const light = () => part('light') as CampaignLightRender;
  const setTime = (seconds: number) => {
    // The campaign counts in milliseconds; the event makes the light read the new time.
    campaign().getProcessTime = () => seconds * 1000;
    vlt.event.emit(EventName.CAMPAIGN_REFRESH_COMPLETE);
  };

  it('the colour goes softly from phase to phase', () => {
    expect([0, 510, 700, 1200].map(getLight)).toEqual([
      [128, 128, 128],
      [128, 128, 128],
      [78, 95, 134],
      [128, 128, 128],
    ]);
    // 555 is halfway from 510 to 600, so each colour is midway between day and dusk: blue is (128
    // + 68) / 2 = 98.
    expect(getLight(555)).toEqual([129.5, 112, 98]);
  });

  it('lamps burn at the camps by night and follow the camera; by day and when light is off they are out', async () => {
    await open();
    setTime(700);
    expect([light().Phase, light().Lamps.length]).toEqual([DayTime.NIGHT, 1]);
    map.page.camera.display(1, undefined, 1);
    tick(0.1);
    const [near] = light().Lamps;
    expect([near?.[2], near?.[3]]).toEqual([210, 1]);
    map.page.camera.display(0.5, undefined, 1);
    tick(0.1);
    expect(light().Lamps[0]?.[2]).toBe(105);
    setTime(1199.9);
    // More than the step of 0.2 s: 1199.9 + 0.25 passes 1200 and the clock starts again at 0.
    tick(0.25);
    expect([light().Phase, light().Lamps[0]?.[3]]).toEqual([DayTime.DAY, 0]);
    // Lights the lamp again, so that the setting has something to put out.
    setTime(700);
    display.light = 0;
    vlt.event.emit(EventName.DISPLAY_LIGHT_CHANGED);
    expect([light().Phase, light().Lamps[0]?.[3]]).toEqual([DayTime.DAY, 0]);
  });
});
