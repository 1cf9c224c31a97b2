/*
 * Lets clouds drift leftwards over the map at random times. `update` counts a timer down and, when
 * it runs out, draws a new pause and may add a cloud. From then on the cloud's own tween moves,
 * fades and destroys it, which makes room for the next.
 */
import { features } from '../../core/Features';
import { Node } from '../../engine/node';
import { FreePicture } from '../../engine/picture';
import { screen } from '../../engine/touch';
import { tween } from '../../engine/tween';
import { MathUtil } from '../../toolkit/MathUtil';
import { ResPath } from '../../toolkit/ResPath';

const MOST = 2;
const FADE_SECONDS = 2;
const OPACITY = 150;
const pause = () => MathUtil.randomInt(5, 30);

/** Now and then a cloud drifts over the map. It fills the screen around its middle. */
export class CampaignCloudView extends Node {
  private timer = pause();

  constructor() {
    super('clouds');
    this.eventMode = 'none';
  }

  override update(dt: number) {
    this.timer -= dt;
    if (this.timer > 0) return;
    // Drawn anew even when no cloud comes, so a full sky or a switched-off display is looked at
    // again after the next pause.
    this.timer = pause();
    const isOff = features.SettingController.getDisplaySetting().light === 0;
    if (!isOff && this.children.length < MOST) this.createCloud();
  }

  private createCloud() {
    const speed = MathUtil.randomInt(30, 50);
    const seconds = MathUtil.randomInt(5, 20);
    const cloud = this.addChild(new FreePicture(`${ResPath.TexWeather}weather_cloud_01-2x`, 'cloud'));
    cloud.posX = MathUtil.randomInt(0, Math.floor(screen.width / 2));
    cloud.posY = MathUtil.randomInt(0, Math.floor(screen.height / 2) + 30);
    cloud.opacity = 0;
    // Each leg covers speed times its seconds, so the pace stays the same. At speed 40 with 10
    // seconds between the fades it goes 80 + 400 + 80 = 560 to the left in 14 s.
    tween(cloud)
      .to(FADE_SECONDS, { opacity: OPACITY, posX: cloud.posX - FADE_SECONDS * speed })
      .by(seconds, { posX: -seconds * speed })
      .by(FADE_SECONDS, { opacity: -OPACITY, posX: -FADE_SECONDS * speed })
      .call(() => cloud.destroy())
      .start();
  }
}
