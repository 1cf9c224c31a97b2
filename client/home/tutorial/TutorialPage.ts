import { CampaignManager } from '../../campaign/CampaignManager';
import { EventName } from '../../core/EventName';
import { PageID } from '../../core/PageID';
import { Node } from '../../engine/node';
import { picture } from '../../engine/picture';
import { localPos, type Place, worldPos } from '../../engine/space';
import { onTap, onTouch, scene, screen } from '../../engine/touch';
import { tween } from '../../engine/tween';
import { BasePage } from '../../framework/BasePage';
import { i18n } from '../../framework/LanguageData';
import { vlt } from '../../framework/vlt';
import { GameUtil } from '../../toolkit/GameUtil';
import { boardFoot, GuideBoard } from './GuideBoard';
import { GuideCycleAnim } from './GuideCycleAnim';
import { isNewLesson } from './lessons';
import { type Area, Spotlight } from './Spotlight';
import { isLand, type Target, wordsOf } from './steps/StepKind';
import { TutorialController, type TutorialStepViewModel } from './TutorialController';
import { TutorialConst } from './TutorialDefines';

/** From the middle of the hand's picture to its fingertip. */
const FINGERTIP = { x: -85, y: 90 };
const HAND = { width: 190, height: 220 };
const GROUND = 35;
/** Of a cell on the map, at full size. */
const CELL = { width: 448, height: 300 };
const GAP = 40;

/** The guide itself: over everything, one step at a time. Whatever is not told by it stays open to taps. */
export class TutorialPage extends BasePage {
  readonly pageId = PageID.TutorialPage;
  private readonly spotlight = new Spotlight();
  private readonly ripple = new GuideCycleAnim();
  private readonly finger = picture('atlas/tutorial/hand');
  private readonly hand = new Node('hand');
  readonly words = new GuideBoard();
  private step?: TutorialStepViewModel;
  /** The step whose words stand there. Another target does not bring them back. */
  private said = '';
  /** And not only pointed at. */
  private isExplained = true;
  /** Of the board, above the lower edge. */
  private foot = 0;

  constructor() {
    super();
    Object.assign(this.finger, { posX: -FINGERTIP.x, posY: -FINGERTIP.y });
    this.hand.addChild(this.finger);
    this.addChild(this.spotlight, this.ripple, this.words, this.hand);
    onTouch(this, {
      end: () => this.isTold && setTimeout(() => TutorialController.refreshTutorialStep(true)),
      cancel: () => {},
    });
    onTap(
      this.words.plank,
      () => (this.words.active = false), // the player needs the room
      () => !this.isTold,
    );
  }

  protected override addListeners() {
    vlt.event.on(EventName.CAMPAIGN_RES_CHANGE, this.correctWords, this);
  }

  override onEnter(step: TutorialStepViewModel) {
    if (this.step && (this.step.tutorialId !== step.tutorialId || this.step.targetNode !== step.targetNode))
      this.leave();
    const isNew = !this.step;
    const isSaid = this.said === step.tutorialId;
    this.step = step;
    TutorialController.playingTutorial = true;
    if (!isNew) return;
    const { kind, row, targetNode: target } = step;
    this.eventMode = kind.isTold ? 'static' : 'passive';
    this.hand.active = row.DisplayFocus === 1 && target !== undefined && target !== CampaignManager.Page;
    if (this.hand.active) this.beckon();
    const quest = TutorialController.QuestModel;
    const isDetour = quest && kind.isDetour?.({ row, quest });
    const isPlain = this.hand.active && !kind.isTold && !kind.getAmount && !isDetour;
    if (!isSaid) this.isExplained = !isPlain || isNewLesson(step.tutorialId);
    const isBright = kind.isBright || TutorialConst.FREE_CHOICE_IDS.includes(step.tutorialId);
    this.spotlight.active = this.isExplained && target !== undefined && !isLand(target) && !isBright;
    if (this.spotlight.active) this.spotlight.appear();
    this.ripple.active = kind.hasRipple ?? false;
    if (this.ripple.active) this.ripple.play();
    if (!isSaid) this.words.active = row.DisplayBoard === 1 && this.isExplained;
    if (!isSaid && this.words.active) this.speak(step);
    this.said = step.tutorialId;
    if (target) kind.enter?.(target);
    if (target && isLand(target)) CampaignManager.Page?.pointAt(target);
    this.follow();
  }

  override onExit(_args?: unknown, done?: () => void) {
    this.leave();
    this.said = '';
    TutorialController.playingTutorial = false;
    done?.();
  }

  override onClose() {}

  override lateUpdate() {
    this.follow();
  }

  private leave() {
    const { kind, targetNode: target } = this.step ?? {};
    this.step = undefined;
    CampaignManager.Page?.pointAt();
    if (target && (isLand(target) || target.isValid)) kind?.exit?.(target);
  }

  private get isTold(): boolean {
    return this.step?.kind.isTold ?? false;
  }

  private speak(step: TutorialStepViewModel) {
    const speaker = step.targetNode === undefined ? 'near' : step.kind.isBright ? 'far' : 'absent';
    this.words.say(describe(step), speaker, this.isTold);
    scene.turn(); // a hurried second tap leaves the sentence unread
  }
  private correctWords() {
    if (this.step?.kind.getAmount && this.words.active) this.words.correct(describe(this.step));
  }

  private beckon() {
    this.finger.opacity = 0;
    tween(this.finger).to(0.2, { opacity: 255 }).start();
    const tap = tween(this.finger.pivot)
      .to(0.45, { x: -14, y: -14 }, { easing: 'sineInOut' })
      .to(0.25, { x: 0, y: 0 }, { easing: 'sineIn' })
      .delay(0.3);
    tween(this.finger.pivot).repeatForever(tap).start();
  }

  /** Things move: lists scroll, the map is dragged, boards open. */
  private follow() {
    const { kind, targetNode } = this.step ?? {};
    const area = targetNode && areaOf(targetNode);
    if (area) {
      const { x, y } = localPos(this, area);
      Object.assign(this.ripple, { posX: x, posY: y });
      if (this.spotlight.active) this.spotlight.follow(area);
      this.point(kind?.isHandOnBoard ? localPos(this, this.words.wayOn) : { x, y });
    }
    const about = kind?.about?.();
    const foot = Math.round(this.footOfBoard(area, about && areaOf(about)));
    if (foot !== this.foot) this.words.setStyle({ bottom: foot });
    this.foot = foot;
  }

  private point({ x, y }: Place) {
    Object.assign(this.hand, { posX: x, posY: y });
    const isSeen = Math.abs(x) < screen.width / 2 && Math.abs(y) < screen.height / 2;
    this.hand.visible = isSeen && this.hand.active;
    this.hand.scaleX = x > screen.width / 2 - HAND.width ? -1 : 1; // it always comes from within the screen
    this.hand.scaleY = y < HAND.height / 2 - screen.height / 2 ? -1 : 1; // from below it hides nothing that is to be read
  }

  /** The board never covers what it speaks of. */
  private footOfBoard(area: Area | undefined, about?: Area): number {
    const high = this.words.plank.boxHeight;
    const usual = boardFoot();
    if (!area || (!about && area.height > screen.height / 2)) return usual;
    const foot = area.y - area.height / 2 + screen.height / 2;
    const above = headOf(about ?? area) + GAP;
    if (above < usual || foot - GAP > usual + high) return usual;
    if (above + this.words.boxHeight < screen.height - 120) return above;
    const belowHand = area.y + screen.height / 2 - HAND.height - high; // in a wide window popups stand in the middle
    if (about && belowHand > 20) return belowHand;
    return about ? this.footOfBoard(area) : Math.max(20, foot - high - GAP);
  }
}

function describe({ tutorialId, row, kind }: TutorialStepViewModel): string {
  const quest = TutorialController.QuestModel;
  const usual = wordsOf(row.Desc || tutorialId);
  const amount = quest && kind.getAmount?.(quest);
  const words = i18n
    .t((quest && kind.getTextKey?.({ row, quest })) ?? usual)
    .replace('{0}', GameUtil.toUnitString(amount ?? 0));
  return GameUtil.handleIconString(words);
}

/** Above the lower edge. */
const headOf = ({ y, height }: Area) => y + height / 2 + screen.height / 2;

function areaOf(target: Target): Area | undefined {
  if (isLand(target)) {
    const camera = CampaignManager.Page?.camera;
    if (!camera) return undefined;
    const { x, y } = target.GroundPosition;
    const zoom = camera.zoomRatio;
    return { ...camera.toScreen({ x, y: y + GROUND }), width: CELL.width * zoom, height: CELL.height * zoom };
  }
  if (!target.isValid) return undefined;
  const { width = 0, height = 0 } = target.flex ?? {};
  const { x, y } = worldPos(target);
  const corner = worldPos(target, { x: width / 2, y: height / 2 });
  return { x, y, width: 2 * Math.abs(corner.x - x), height: 2 * Math.abs(corner.y - y) };
}
