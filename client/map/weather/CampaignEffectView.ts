/*
 * Shows season and weather as layers that are fitted to the screen again on each update. Three
 * countdowns in seconds run in update: one ends the present weather in sunshine, one draws a new
 * weather every three minutes, and one spaces the lightning of a rainstorm. Each change of weather
 * goes through changeWeather, which stops the old view, builds the new one and tells the snow
 * cover to grow or melt. The two events lead into the same path. The season has to be known before
 * a weather is drawn, since the draw depends on it.
 */
import { Sprite, Texture } from 'pixi.js';
import { CampaignSeason, CampaignWeather } from '../../campaign/CampaignConst';
import { EventName } from '../../core/EventName';
import { features } from '../../core/Features';
import { GameContext } from '../../core/GameContext';
import { Node } from '../../engine/node';
import { FreePicture } from '../../engine/picture';
import { screen } from '../../engine/touch';
import { stopTweens, tween } from '../../engine/tween';
import { Logger } from '../../framework/Logger';
import { vlt } from '../../framework/vlt';
import { MathUtil } from '../../toolkit/MathUtil';
import { ResPath } from '../../toolkit/ResPath';
import { CampaignEffectController } from './CampaignEffectController';
import { SnowCoverController } from './SnowCoverController';
import type { WeatherEffectView } from './WeatherEffectView';
import { WeatherRainView } from './WeatherRainView';
import { WeatherSnowView } from './WeatherSnowView';
import { WeatherWindView } from './WeatherWindView';

const ROLL_SECONDS = 180;
/** The season's frame is drawn so wide. */
const FRAME_WIDTH = 1500;
const FLASH_OPACITY = 160;

const thunderPause = () => MathUtil.randomInt(5, 10);

/** The season at the edges of the screen, and the weather over the map. It fills the screen around its middle. */
export class CampaignEffectView extends Node {
  private readonly seasonTopSprite = new FreePicture('', 'top');
  private readonly seasonDownSprite = new FreePicture('', 'down');
  private readonly seasonMaskSprite = new FreePicture(`${ResPath.TexWeather}weather_winter_mask-2x`, 'winter');
  private readonly weatherWidget = new Node('weather');
  private readonly weatherMaskSprite = new FreePicture('', 'mask');
  private readonly weatherLightingSprite = new Sprite({ texture: Texture.WHITE, anchor: 0.5 });
  private season = CampaignSeason.Spring;
  private weather = CampaignWeather.Sunny;
  /**
   * Set only while a weather with particles is showing; a stopped view is dropped from here and
   * destroys itself two seconds later.
   */
  private view?: WeatherEffectView;
  private snowCover?: SnowCoverController;
  /** Seconds left; unset while nothing is awaited. */
  private weatherTimer?: number;
  /**
   * Restarted by a change of season as well as by running out, but not by the player's setting.
   */
  private rollTimer?: number;
  private thunderTimer?: number;

  constructor() {
    super('effects');
    this.eventMode = 'none';
    this.seasonTopSprite.anchor.set(0.5, 0);
    this.seasonDownSprite.anchor.set(0.5, 1);
    this.weatherLightingSprite.visible = false;
    // Children draw in the order they are added: the weather mask lies lowest, then the particles,
    // the winter mask, the season's frames, and the lightning over all of them.
    this.addChild(this.weatherMaskSprite, this.weatherWidget, this.seasonMaskSprite);
    this.addChild(this.seasonTopSprite, this.seasonDownSprite, this.weatherLightingSprite);
  }

  get Weather() {
    return this.weather;
  }

  protected override onLoad() {
    const campaign = GameContext.getCampaign();
    // Has to exist before the first changeWeather below, or a first draw of great snow would lay
    // no cover.
    if (campaign) this.snowCover = new SnowCoverController(campaign);
    this.refreshSeason();
    this.changeWeather();
  }

  protected override onEnable() {
    vlt.event.on(EventName.DISPLAY_WEATHER_CHANGED, this.onWeatherDisplayChanged, this);
    vlt.event.on(EventName.CAMPAIGN_DATA_REFRESH, this.checkSeason, this);
  }

  protected override onDisable() {
    vlt.event.offs(this);
    this.endFlash();
  }

  override update(dt: number) {
    this.fitScreen();
    if (this.thunderTimer !== undefined) {
      this.thunderTimer -= dt;
      if (this.thunderTimer < 0) this.thunder();
    }
    // Checked before the roll: if both run out in one frame, the roll comes last and its weather
    // stays.
    if (this.weatherTimer !== undefined) {
      this.weatherTimer -= dt;
      if (this.weatherTimer < 0) this.changeWeather(CampaignWeather.Sunny);
    }
    if (this.rollTimer !== undefined) {
      this.rollTimer -= dt;
      if (this.rollTimer < 0) {
        this.rollTimer = ROLL_SECONDS;
        this.changeWeather();
      }
    }
    // Runs in every weather, because patches are also taken away here after the snow has stopped.
    this.snowCover?.update(dt);
  }

  private refreshSeason() {
    this.season = CampaignEffectController.getCurrentSeason();
    const frame = ResPath.TexWeather + CampaignEffectController.getSeasonFrameName(this.season);
    this.seasonTopSprite.path = `${frame}_01-2x`;
    this.seasonDownSprite.path = `${frame}_02-2x`;
    this.seasonMaskSprite.visible = this.season === CampaignSeason.Winter;
    this.rollTimer = ROLL_SECONDS;
  }

  private checkSeason() {
    // A refresh within the same season leaves the running weather and its countdowns alone.
    if (this.season === CampaignEffectController.getCurrentSeason()) return;
    this.refreshSeason();
    this.changeWeather();
  }

  private onWeatherDisplayChanged() {
    const isOff = features.SettingController.getDisplaySetting().weather === 0;
    // With the setting off the draw gives sunshine, so the plain call ends the weather. Turning it
    // on again does nothing here; weather returns at the next roll or season.
    if (isOff && this.view) this.changeWeather();
  }

  /** Without a weather the season draws one. */
  private changeWeather(weather = CampaignEffectController.getRandomWeather(this.season)) {
    // The old view stays in weatherWidget for its last two seconds, so it can overlap the new one.
    this.view?.stop();
    this.thunderTimer = undefined;
    this.endFlash();
    this.weather = weather;
    this.weatherTimer = CampaignEffectController.getWeatherDuration(this.season, weather);
    Logger.d(`weather ${weather} for ${this.weatherTimer} s`);
    this.view = this.newView(weather);
    if (this.view) this.weatherWidget.addChild(this.view).play();
    const mask = CampaignEffectController.getWeatherMaskName(weather);
    this.weatherMaskSprite.path = mask ? ResPath.TexWeather + mask : '';
    if (weather === CampaignWeather.Rainstorm) this.thunderTimer = thunderPause();
    if (weather === CampaignWeather.GreatSnow) this.snowCover?.playSnowCover();
    else this.snowCover?.stopSnowCover();
  }

  private newView(weather: CampaignWeather): WeatherEffectView | undefined {
    switch (weather) {
      case CampaignWeather.LightRain:
      case CampaignWeather.Rainstorm: {
        const rain = new WeatherRainView('rain');
        rain.initConfig(weather);
        return rain;
      }
      case CampaignWeather.LightSnow:
      case CampaignWeather.GreatSnow: {
        const snow = new WeatherSnowView('snow');
        snow.initConfig(weather);
        return snow;
      }
      case CampaignWeather.LightWind:
      case CampaignWeather.HighWind: {
        const wind = new WeatherWindView('wind');
        wind.initConfig(this.season, weather);
        return wind;
      }
      default:
        return undefined;
    }
  }

  /** One to three flashes. */
  private thunder() {
    // The next pause counts from the start of this thunder. Three flashes take 3 × 0.6 = 1.8 s,
    // less than the shortest pause of 5 s, so one series ends before the next.
    this.thunderTimer = thunderPause();
    const flash = this.weatherLightingSprite;
    stopTweens(flash);
    flash.visible = true;
    flash.opacity = 0;
    const once = tween(flash)
      .to(0.25, { opacity: FLASH_OPACITY }, { easing: 'sineIn' })
      .delay(0.1)
      .to(0.25, { opacity: 0 }, { easing: 'sineOut' });
    tween(flash).repeat(once, MathUtil.randomInt(1, 3)).start();
  }

  private endFlash() {
    if (this.weatherLightingSprite.destroyed) return;
    stopTweens(this.weatherLightingSprite);
    this.weatherLightingSprite.visible = false;
  }

  private fitScreen() {
    const { width, height } = screen;
    // In portrait the frame takes the screen's width: 750 gives 0.5. In landscape the scale stays
    // at 1 or more: at 1200 by 700 the frame keeps its 1500, and 150 units hang over on each side.
    const scale = Math.max(width / FRAME_WIDTH, width > height ? 1 : 0); // its corners are those of the screen
    this.seasonTopSprite.uniformScale = scale;
    this.seasonTopSprite.posY = height / 2;
    this.seasonDownSprite.uniformScale = scale;
    this.seasonDownSprite.posY = -height / 2;
    for (const sprite of [this.seasonMaskSprite, this.weatherMaskSprite, this.weatherLightingSprite]) {
      // setSize works out the scale from the present texture, so the empty one is skipped. As this
      // runs on each update, a picture that arrives later is fitted at the next one.
      if (sprite.texture !== Texture.EMPTY) sprite.setSize(width, height);
    }
  }
}
