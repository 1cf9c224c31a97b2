import type { IResponse } from '../../../rules/answer';
import { STEPS, TutorialType } from '../../../rules/guide';
import { type ITutorialQuest, TutorialQuestState } from '../../../rules/member';
import { TutorialQuestCondition } from '../../../rules/tutorial';
import { ApiMethods } from '../../core/ApiMethods';
import { ConfigName } from '../../core/ConfigName';
import { EventName, type Refreshed } from '../../core/EventName';
import { GameContext } from '../../core/GameContext';
import { NetManager } from '../../core/NetManager';
import { COMMON_IGNORE_CHECK_PAGE } from '../../core/PageConfigData';
import { PageID } from '../../core/PageID';
import { PageEvent } from '../../core/PageManager';
import { TimerCategory } from '../../core/TimerController';
import { Timer } from '../../framework/Timer';
import { vlt } from '../../framework/vlt';
import { isFlying } from '../../toolkit/effects/flight';
import { CurrencyButton } from '../../toolkit/items/CurrencyButton';
import { getCampaignEmptyCell } from './steps/cells';
import { getHelp, getHomeWard, isNewcomer } from './steps/help';
import { kindOf } from './steps/kinds';
import { findNode, isLand, isUncovered, type StepKind, type StepRow, type Target } from './steps/StepKind';
import { TutorialConst } from './TutorialDefines';
import { TutorialQuestModel } from './TutorialQuestModel';
import { noteWork } from './works';

/** A step as the guide shows it. */
export interface TutorialStepViewModel {
  tutorialId: string;
  row: StepRow;
  kind: StepKind;
  /** None for what is only told. */
  targetNode?: Target;
}

const REFRESH_DELAY = 100;
/** So long rewards fly and a new level shines; the guide waits until they have been seen. */
const JOY = 1400;
/** So often the guide looks by itself whether its step still fits: players do things in an order of their own. */
const LOOK_INTERVAL = 500;

const { CAMPAIGN_BUILDING, WAITING_BUILDING_PRODUCE, WAITING_RECLAIM_ENABLE, WAITING_QUEST_ALL_CLEAR } = TutorialType;

/** Leads a new player: shows the one step of the present quest that fits what is on the screen. */
export class TutorialController {
  /** Written by the guide's page. */
  static playingTutorial = false;
  private static questModel?: TutorialQuestModel;
  private static current?: TutorialStepViewModel;
  private static isWaiting = false;
  /** Until then the guide shows nothing new. */
  private static restsUntil = 0;
  /** Quests after which the way out of a building's page was shown. */
  private static readonly shownOut = new Set<string>();
  private static isIgnored = false;
  /** The map has been moved to the plot that waits for its first drawn card. */
  private static isCameraAdjusted = false;

  static init() {
    TutorialController.removeListeners();
    const record = GameContext.getMember()?.tutorialQuest;
    const isOver = !record || record.state === TutorialQuestState.CLAIMED;
    TutorialController.questModel = isOver ? undefined : new TutorialQuestModel(record);
    TutorialController.current = undefined;
  }

  /** The first screen stands. */
  static startGuide() {
    if (!TutorialController.questModel) return;
    TutorialController.removeListeners();
    const { event } = vlt;
    event.on(EventName.ResDataRefreshTutorialQuest, TutorialController.onQuestUpdate, TutorialController);
    event.on(EventName.TUTORIAL_LAND_CLAIM_ANIM_UPDATE, (_, on) => noteWork('land', on), TutorialController);
    event.on(EventName.TUTORIAL_BUILDING_ANIM_UPDATE, (_, on) => noteWork('building', on), TutorialController);
    event.on(PageEvent.PAGE_OPEN, TutorialController.onPageChange, TutorialController);
    event.on(PageEvent.PAGE_CLOSE, TutorialController.onPageChange, TutorialController);
    const timer = new Timer(TimerCategory.Tutorial, LOOK_INTERVAL);
    timer.loop = true;
    timer.onComplete = TutorialController.look;
    vlt.timer.addTimer(timer);
    // Nobody has listened since the login.
    TutorialController.onQuestUpdate('', { data: GameContext.getMember()?.tutorialQuest });
    TutorialController.refreshTutorialStep();
  }
  static removeListeners() {
    vlt.event.offs(TutorialController);
    vlt.timer.removeTimer(TimerCategory.Tutorial);
  }

  static get QuestModel() {
    return TutorialController.questModel;
  }
  /** There is no quest, or one that this client does not know. */
  static get isTutorialQuestComplete(): boolean {
    return !TutorialController.questModel?.config;
  }
  static get CurTutorialId() {
    return TutorialController.current?.tutorialId;
  }
  static isPlayingStopTutorial(stepId: string | undefined) {
    return TutorialController.playingTutorial && stepId !== undefined && stepId === TutorialController.CurTutorialId;
  }

  /** While it is set the guide shows nothing new. */
  static setIgnore(isIgnored: boolean) {
    TutorialController.isIgnored = isIgnored;
  }

  /** Newcomers are also led back to where their reward waits. */
  private static get isWanted(): boolean {
    const { questModel } = TutorialController;
    if (questModel?.state === TutorialQuestState.ACHIEVED) return isNewcomer();
    return questModel?.isTutorialAvailable() ?? false;
  }

  /** Looks for the step that fits now. `wasTold`: the player has read the present one. */
  static refreshTutorialStep(wasTold = false) {
    const { questModel } = TutorialController;
    if (!questModel || vlt.ui.isPageOpen(PageID.LoadingPage)) return; // nothing below the splash can be tapped yet
    if (TutorialController.isIgnored || !TutorialController.isWanted) return vlt.ui.close(PageID.TutorialPage);
    const step = (!wasTold && TutorialController.unread) || TutorialController.getNextTutorialStepViewModel(wasTold);
    TutorialController.noteWayOut(step?.tutorialId);
    TutorialController.current = step;
    if (!step) return vlt.ui.close(PageID.TutorialPage);
    vlt.ui.open(PageID.TutorialPage, step);
    const { tutorialId, row, kind } = step;
    if (!kind.isDetour?.({ row, quest: questModel })) questModel.checkStopTutorial(tutorialId);
    questModel.tellAgain(step.kind.tellsAgain ?? []);
  }

  /** The player taps his task: a guide that comes by itself turns to its target, any other comes and goes. */
  static askGuide() {
    const { questModel, current, playingTutorial } = TutorialController;
    if (!questModel) return;
    const isOwn = current !== undefined && questModel.tutorialIds.includes(current.tutorialId);
    if (playingTutorial && questModel.displayTutorial && isOwn) {
      const { targetNode } = current;
      if (targetNode && isLand(targetNode)) vlt.event.emit(EventName.CAMPAIGN_CELL_FOCUS, targetNode.model.id);
      return;
    }
    if (!TutorialController.isPlayingStopTutorial(questModel.config?.StopTutorialID)) questModel.toggleForceDisplay();
    vlt.ui.close(PageID.TutorialPage);
    TutorialController.refreshTutorialStep();
    // The board over a building hides the land that the task is about.
    if (!playingTutorial && !TutorialController.playingTutorial) vlt.ui.close(PageID.BuildingOperationView);
  }

  /** After something that a step may have waited for. */
  static checkTutorialRefresh(closeFirst = true) {
    if (!TutorialController.questModel) return;
    if (closeFirst) vlt.ui.close(PageID.TutorialPage);
    if (TutorialController.isWaiting) return;
    TutorialController.isWaiting = true;
    TutorialController.refreshLater(REFRESH_DELAY);
  }

  private static refreshLater(delay: number) {
    setTimeout(() => {
      const rest = TutorialController.restsUntil - GameContext.getUtcNowTime();
      if (rest > 0) return TutorialController.refreshLater(Math.min(rest, JOY));
      if (isFlying()) return TutorialController.refreshLater(REFRESH_DELAY); // slow phones take longer
      TutorialController.isWaiting = false;
      TutorialController.refreshTutorialStep();
    }, delay);
  }

  /** Something is to be seen first. */
  private static rest() {
    TutorialController.restsUntil = GameContext.getUtcNowTime() + JOY;
  }

  static claimQuestRewards(): Promise<IResponse> {
    return NetManager.request(ApiMethods.TutorialQuestClaim);
  }

  /** Others keep their back key and all else while the guide is there. */
  static get isLeadingNewcomer(): boolean {
    return TutorialController.playingTutorial && isNewcomer();
  }

  static needCheckBuildingClick(cellId: string) {
    return TutorialController.isPlaying(CAMPAIGN_BUILDING) && TutorialController.isPointingAt(cellId);
  }
  static needCheckBuildingDevBar(cellId: string) {
    return TutorialController.isPlaying(WAITING_BUILDING_PRODUCE) && TutorialController.isPointingAt(cellId);
  }
  static get needCheckResourcesCollect() {
    return TutorialController.isPlaying(WAITING_RECLAIM_ENABLE, WAITING_QUEST_ALL_CLEAR);
  }
  static get needCheckSeriesDrawTimes() {
    const { questModel } = TutorialController;
    return (
      questModel?.ConditionType === TutorialQuestCondition.SERIES_DRAW_TIMES &&
      questModel.state === TutorialQuestState.PROCESSING
    );
  }
  static get needCheckQuestGroupClear() {
    return TutorialController.questModel?.ConditionType === TutorialQuestCondition.STAGE_QUEST_GROUP_CLEAR_COUNT;
  }
  static get needCheckWaitingClaimAnim() {
    return TutorialController.asks(TutorialQuestCondition.START_BUILD_TIMES) && hasStep(WAITING_RECLAIM_COMPLETE_ID);
  }
  static get needCheckWaitingBuildAnim() {
    return TutorialController.asks(TutorialQuestCondition.BUILDING_DESTROY) || hasStep(WAITING_BUILDING_COMPLETE_ID);
  }
  static get needCheckStartBuildCameraAdjust() {
    const isQuest = TutorialController.questModel?.questId === TutorialConst.START_BUILD_QUEST_ID;
    return isQuest && !TutorialController.isCameraAdjusted;
  }
  static adjustStartBuildQuestCamera() {
    const plot = getCampaignEmptyCell();
    if (plot) vlt.event.emit(EventName.CAMPAIGN_CELL_FOCUS, plot.model.id);
    TutorialController.isCameraAdjusted = true;
  }

  private static asks(condition: TutorialQuestCondition) {
    return TutorialController.questModel?.ConditionType === condition;
  }
  private static isPointingAt(cellId: string) {
    const target = TutorialController.current?.targetNode;
    return target !== undefined && isLand(target) && target.model.id === cellId;
  }
  private static isPlaying(...types: TutorialType[]) {
    const type = TutorialController.playingTutorial && TutorialController.current?.row.Type;
    return types.some((one) => one === type);
  }

  /** What the player has not read yet waits for him, whatever else happens. */
  private static get unread(): TutorialStepViewModel | undefined {
    const { current, questModel } = TutorialController;
    if (!current?.kind.isTold || !questModel?.tutorialIds.includes(current.tutorialId)) return undefined;
    return TutorialController.getStep(current.tutorialId);
  }

  private static getNextTutorialStepViewModel(wasTold: boolean): TutorialStepViewModel | undefined {
    const { questModel } = TutorialController;
    if (!questModel) return undefined;
    const isReached = questModel.state === TutorialQuestState.ACHIEVED;
    const own = isReached ? [] : questModel.getTutorialSearchList(TutorialController.CurTutorialId, wasTold);
    const isShownOut = TutorialController.shownOut.has(questModel.questId);
    const ways = isReached ? getHomeWard(questModel, isShownOut) : getHelp(questModel);
    for (const id of [...own, ...ways]) {
      const step = TutorialController.getStep(id);
      if (step) return step;
    }
    return undefined;
  }

  /** Whoever looks at another building after he was shown the way out wants to. */
  private static noteWayOut(next?: string) {
    const { CurTutorialId, questModel } = TutorialController;
    const isPassed = CurTutorialId === STEPS.closeDetails && next !== CurTutorialId;
    if (isPassed && questModel?.state === TutorialQuestState.ACHIEVED)
      TutorialController.shownOut.add(questModel.questId);
  }

  /** Nothing when the step does not fit now, or when what it points at is not there or would refuse a tap. */
  private static getStep(id: string): TutorialStepViewModel | undefined {
    const row = vlt.config.get(ConfigName.Tutorial, id);
    const kind = row && kindOf(row.Type);
    const quest = TutorialController.questModel;
    if (!row || !kind || !quest || kind.isDue?.({ row, quest }) === false) return undefined;
    if (row.Type === TutorialType.ANY_CLICK) return { tutorialId: id, row, kind };
    const targetNode = kind.find ? kind.find({ row, quest }) : findNode(row.TargetPath);
    const isGrey = targetNode instanceof CurrencyButton && (!targetNode.IsActive || targetNode.IsDisable);
    const canTap = targetNode && !isGrey && (isLand(targetNode) || isUncovered(targetNode));
    return canTap ? { tutorialId: id, row, kind, targetNode } : undefined;
  }

  private static readonly look = () => {
    const { questModel, current, isWaiting } = TutorialController;
    if (isWaiting || TutorialController.isIgnored || !questModel) return;
    const isShown = vlt.ui.isPageOpen(PageID.TutorialPage);
    if (!isShown && !TutorialController.isWanted) return;
    const now = current && TutorialController.getStep(current.tutorialId);
    const isOwn = current && questModel.tutorialIds.includes(current.tutorialId); // help ends as soon as the quest goes on
    if (isShown && isOwn && now?.targetNode === current.targetNode && now) return;
    TutorialController.refreshTutorialStep();
  };

  private static onPageChange(_name: string, id: PageID) {
    if (id === PageID.ClaimRewardViewLite) TutorialController.rest();
    if (id !== PageID.CampaignPage && !COMMON_IGNORE_CHECK_PAGE.has(id)) TutorialController.checkTutorialRefresh();
  }

  private static onQuestUpdate(_name: string, { data }: Refreshed) {
    const { questModel } = TutorialController;
    if (!questModel) return;
    const isChanged = questModel.updateModel((data ?? {}) as Partial<ITutorialQuest>);
    if (questModel.state === TutorialQuestState.CLAIMED) TutorialController.end();
    vlt.event.emit(EventName.TUTORIAL_QUEST_WIDGET_UPDATE);
    if (!isChanged) return;
    TutorialController.rest();
    TutorialController.checkTutorialRefresh();
  }

  private static end() {
    TutorialController.questModel = undefined;
    TutorialController.current = undefined;
    TutorialController.removeListeners();
    vlt.ui.destroy(PageID.TutorialPage);
  }
}

const { WAITING_RECLAIM_COMPLETE_ID, WAITING_BUILDING_COMPLETE_ID } = TutorialConst;
const hasStep = (id: string) => TutorialController.QuestModel?.tutorialIds.includes(id) ?? false;
