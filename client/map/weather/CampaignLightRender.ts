/*
 * Tints the map by the time of day and lights the camps and houses while it is dark. The clock in
 * timer is set from the campaign's process time and then runs on in update; each step goes through
 * show, which picks the lit houses, to place, which puts lamps, windows and sheet in position. A
 * camera move needs only place. While the cycle is unavailable the clock stands at 0, which is
 * full day.
 */
import { CampaignManager } from '../../campaign/CampaignManager';
import { EventName } from '../../core/EventName';
import { features } from '../../core/Features';
import { GameContext } from '../../core/GameContext';
import { assetHost } from '../../engine/assets';
import { type Lamp, Night } from '../../engine/night';
import { Node } from '../../engine/node';
import type { Place } from '../../engine/space';
import { screen } from '../../engine/touch';
import { vlt } from '../../framework/vlt';
import type { CampaignCamera } from '../CampaignCamera';
import { airOf, type Colour, DAY_SECONDS, type DayTime, getDayTime, getLight, isLampTime } from './daylight';
import { HouseLights } from './HouseLights';

/** The light moves on in steps of so many seconds. */
const STEP = 0.2;
const LAMP_RADIUS = 210;
/** The fire burns a little above the middle of the camp. */
const LAMP_LIFT = 15;

type MapCamera = Pick<CampaignCamera, 'toScreen' | 'zoomRatio' | 'isInView'>;

/** Day and night over the map, with a light at every camp. It fills the screen around its middle, below bars and signs. */
export class CampaignLightRender extends Node {
  private camera?: MapCamera;
  private night?: Night;
  private readonly windows = this.addChild(new HouseLights());
  private camps: readonly Place[] = [];
  private lamps: Lamp[] = [];
  /** Seconds into the day. */
  private timer = 0;
  private stepTimer = 0;
  /** Day and night follow each other. */
  private available = false;

  constructor() {
    super('light');
    this.eventMode = 'none';
  }

  get Phase(): DayTime {
    return getDayTime(this.timer);
  }
  get Light(): Colour {
    return getLight(this.timer);
  }
  get Lamps(): readonly Lamp[] {
    return this.lamps;
  }

  initRender(camera: MapCamera) {
    this.camera = camera;
    if (assetHost.isHeadless) return;
    this.night = new Night();
    // Lowest child, so the multiplying sheet darkens the map but not the lit windows, which are
    // drawn after it.
    this.addChildAt(this.night.sheet, 0);
    this.show();
  }

  release() {
    this.camera = undefined;
    this.night?.sheet.destroy();
    this.night = undefined;
  }

  /** From the third campaign on, unless the player wants it always bright. */
  resetTime() {
    const isOn = features.SettingController.getDisplaySetting().light !== 0;
    // Set before syncTime, which reads it to choose between the campaign's clock and 0.
    this.available = isOn && GameContext.hasResetCampaignTwice();
    this.syncTime();
  }

  resetCampLight() {
    const campaign = GameContext.getCampaign();
    const cells = Object.values(campaign?.member ?? {}).map(({ camp }) => camp.cellId);
    this.camps = cells.map((id) => campaign?.getGridPosition(id) ?? { x: 0, y: 0 });
    this.show();
  }

  protected override onEnable() {
    vlt.event.on(EventName.CAMPAIGN_CAMERA_DISPLAY_UPDATE, this.onCameraMoved, this);
    vlt.event.on(EventName.CAMPAIGN_REFRESH_COMPLETE, this.syncTime, this);
    vlt.event.on(EventName.DISPLAY_LIGHT_CHANGED, this.onLightDisplayChanged, this);
  }
  protected override onDisable() {
    vlt.event.offs(this);
  }

  private syncTime() {
    const time = (GameContext.getCampaign()?.getProcessTime() ?? 0) / 1000;
    // 1,900,000 ms is 1900 s, and 1900 % 1200 = 700, which is in the night.
    this.timer = this.available ? time % DAY_SECONDS : 0;
    this.show();
  }

  private onLightDisplayChanged() {
    this.resetTime();
    this.resetCampLight();
  }

  private onCameraMoved() {
    if (isLampTime(this.Phase)) this.place();
  }

  override update(dt: number) {
    if (!this.available) return;
    this.stepTimer += dt;
    if (this.stepTimer < STEP) return;
    // Adds all the time gathered, not just STEP, so long frames do not make the clock lag.
    this.timer += this.stepTimer;
    this.stepTimer = 0;
    // Both ends of the day have the same light, so the jump to 0 is not seen.
    if (this.timer > DAY_SECONDS) this.timer = 0;
    this.show();
  }

  private show() {
    if (isLampTime(this.Phase)) this.windows.refresh(CampaignManager.Page?.cells ?? []);
    this.place();
  }

  private place() {
    const isDark = isLampTime(this.Phase);
    // New lamps are made while it is dark; by day the old ones stay in the list with their last
    // number at 0, so Lamps keeps its length.
    if (isDark) this.lamps = this.camps.map((camp) => this.lampAt(camp));
    else for (const lamp of this.lamps) lamp[3] = 0;
    this.windows.visible = isDark;
    if (isDark && this.camera) this.windows.follow(this.camera);
    this.night?.show(screen.width, screen.height, airOf(this.Light), this.lamps);
  }

  private lampAt({ x, y }: Place): Lamp {
    const place = this.camera?.toScreen({ x, y: y + LAMP_LIFT }) ?? { x: 0, y: 0 };
    // toScreen counts from the middle of the screen and a lamp from the lower left corner, hence
    // the halves: (0, 0) on 1280 by 720 becomes (640, 360).
    return [place.x + screen.width / 2, place.y + screen.height / 2, LAMP_RADIUS * (this.camera?.zoomRatio ?? 1), 1];
  }
}
