import { getFocused } from '../../../rules/session';
import { GameContext } from '../../core/GameContext';
import { Node } from '../../engine/node';
import { NodePool } from '../../engine/pool';
import { screen } from '../../engine/touch';
import { stopTweens, tween } from '../../engine/tween';
import { BaseView } from '../../framework/BaseView';
import type { DayTime } from '../../map/weather/daylight';
import { MathUtil } from '../../toolkit/MathUtil';
import { getRunningActivity } from '../activity';
import { FocusPauseController } from '../FocusPauseController';
import { FocusActorController } from './FocusActorController';
import { FocusLightStar } from './FocusLightStar';
import { Landscape } from './Landscape';
import { brightened, DAYLIGHT, getLight, type Light } from './light';

const STEP = 0.2;
const SLIDE = 0.5;
const BRIGHTEN = 1;
/** How far the land sinks, to leave the sky to the result. */
const SUNK = -212;

const stars = new NodePool(() => new FocusLightStar(), 12);

/** The land behind the focus screens. While a session runs, days pass over it and villagers go by. */
export class FocusActionView extends BaseView {
  private readonly land = new Landscape();
  private readonly sceneNode = new Node('scene');
  private readonly passers = new FocusActorController(this.land.road);
  private light: Light = DAYLIGHT;
  private isSessionShown = false;
  private onDayTimeChanged?: (dayTime: DayTime) => void;
  private sinceStep = 0;
  private sinceStar = 0;

  constructor() {
    super({ name: 'scene', left: 0, top: 0, right: 0, bottom: 0 });
    this.sceneNode.addChild(this.land);
    this.addChild(this.sceneNode);
    this.land.shine(DAYLIGHT);
  }

  showPrepareAction() {
    this.shineByDay();
    this.passers.playPrepareAction();
    if (this.sceneNode.posY < 0) this.slide(0);
  }

  /** `onDayTimeChanged` hears at once what time of day it is. */
  showOnGoingAction(onDayTimeChanged: (dayTime: DayTime) => void) {
    stopTweens(this.land);
    this.isSessionShown = true;
    this.onDayTimeChanged = onDayTimeChanged;
    this.followSession();
    onDayTimeChanged(this.light.dayTime);
    this.passers.playOnGoingAction();
    if (this.sceneNode.posY < 0) this.slide(0); // after a failure: or the moon would hang behind the time
  }

  /** The session has just ended before the player's eyes. */
  playExitAction() {
    this.isSessionShown = false;
    const from = this.light;
    const onUpdate = (part: number) => this.shine(brightened(from, part));
    stopTweens(this.land);
    tween(this.land).to(BRIGHTEN, {}, { onUpdate }).start();
    this.passers.playExitAction();
    this.slide(SUNK);
  }

  /** It had ended before. */
  showResultAction() {
    this.shineByDay();
    this.passers.playExitAction();
    stopTweens(this.sceneNode);
    this.sceneNode.posY = SUNK;
  }

  override update(dt: number) {
    this.sinceStep += dt;
    if (this.isSessionShown && this.sinceStep >= STEP) this.followSession();
    this.rollStar(dt);
    this.passers.update(dt);
  }

  protected override onResize() {
    this.land.fit();
  }

  protected override onDisable() {
    super.onDisable();
    this.passers.dispose();
  }

  private slide(posY: number) {
    stopTweens(this.sceneNode);
    tween(this.sceneNode).to(SLIDE, { posY }, { easing: 'fade' }).start();
  }

  private shineByDay() {
    stopTweens(this.land);
    this.isSessionShown = false;
    this.onDayTimeChanged = undefined;
    this.shine(DAYLIGHT);
  }

  /** By the session's own time: it is right again at once when the player comes back, and stands still in a pause. */
  private followSession() {
    this.sinceStep = 0;
    const activity = getRunningActivity();
    if (!activity) return;
    const focused = getFocused(activity, GameContext.getUtcNowTime(), FocusPauseController.getFocusPausedDuration());
    const before = this.light.dayTime;
    this.shine(getLight(Math.max(0, focused)));
    if (this.light.dayTime !== before) this.onDayTimeChanged?.(this.light.dayTime);
  }

  private shine(light: Light) {
    if (light === this.light) return;
    this.light = light;
    this.land.shine(light);
  }

  private rollStar(dt: number) {
    const { starChance, starInterval } = this.light;
    if (!starChance) return;
    this.sinceStar += dt;
    if (this.sinceStar < starInterval) return;
    this.sinceStar = 0;
    if (!MathUtil.probability(starChance)) return;
    const wide = Math.floor(screen.width / 2) - 20;
    const place = { x: MathUtil.randomInt(-wide, wide), y: MathUtil.randomInt(50, 500) };
    this.land.stars.addChild(stars.get()).display(place, stars);
  }
}
