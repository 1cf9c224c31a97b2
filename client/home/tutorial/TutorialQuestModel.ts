import type { Row } from '../../../content/tables/read';
import type { IConsumable } from '../../../rules/campaign';
import type { BuildingType } from '../../../rules/card';
import { STEPS } from '../../../rules/guide';
import { parseItemModels } from '../../../rules/items';
import { type ITutorialQuest, TutorialQuestState } from '../../../rules/member';
import { getCount, getTypeAsked, QUESTS, TutorialQuestCondition } from '../../../rules/tutorial';
import { AppContext } from '../../core/AppContext';
import { ConfigName } from '../../core/ConfigName';
import { features } from '../../core/Features';
import { GameContext } from '../../core/GameContext';
import { StorageItemKey } from '../../core/StorageItemKey';
import { i18n } from '../../framework/LanguageData';
import { vlt } from '../../framework/vlt';
import { GameUtil } from '../../toolkit/GameUtil';
import { TutorialConst } from './TutorialDefines';

type QuestRow = Row<'TutorialQuest'>;

/** The second session of the focus edition, guided from its first step to its last. */
const GUIDED_SESSION = {
  TutorialID: [STEPS.openFocus, STEPS.startSession, STEPS.putPhoneDown, STEPS.endSession],
  DisplayTutorial: 1,
  StopTutorialID: STEPS.endSession,
};

function getQuestRow(id: string): QuestRow | undefined {
  const row = vlt.config.get(ConfigName.TutorialQuest, id);
  const isGuided =
    id === QUESTS.focusWhileBuilding && AppContext.IS_FOCUS_EDITION && GameContext.getMember()?.abTest3 === 'A';
  return row && isGuided ? { ...row, ...GUIDED_SESSION } : row;
}

/** What is left of the steps of the present quest. Stories are told once, also to those who close the app in between. */
const stepsLeft = {
  get(questId: string): readonly string[] | undefined {
    const [owner, ...steps] = vlt.storage.getJson<string[]>(StorageItemKey.TUTORIAL_STEPS_LEFT, []);
    return owner === questId ? steps : undefined;
  },
  set: (questId: string, steps: readonly string[]) =>
    vlt.storage.set(StorageItemKey.TUTORIAL_STEPS_LEFT, [questId, ...steps]),
};

/** The quest that leads a new player now. The server counts and advances; the client shows how. */
export class TutorialQuestModel {
  questId: string;
  state: TutorialQuestState;
  statistics: readonly number[];
  config?: QuestRow;
  /** The player asked to be shown. */
  forceDisplay = false;

  constructor({ questId, state, statistics }: ITutorialQuest) {
    this.questId = questId;
    this.state = state;
    this.statistics = statistics;
    this.config = getQuestRow(questId);
  }

  get tutorialIds(): readonly string[] {
    return stepsLeft.get(this.questId) ?? this.config?.TutorialID ?? [];
  }
  get ConditionType() {
    return this.config?.ObjectiveType;
  }
  get displayTutorial() {
    return this.config?.DisplayTutorial === 1;
  }
  get goal() {
    return this.config?.ObjectiveParameterA[0] ?? 0;
  }

  /** Tells whether there is another quest or another state. */
  updateModel({ questId, state, statistics }: Partial<ITutorialQuest>): boolean {
    const before = { questId: this.questId, state: this.state };
    if (questId !== undefined) {
      this.questId = questId;
      this.config = getQuestRow(questId);
      this.forceDisplay = false;
    }
    if (state !== undefined) this.state = state;
    if (statistics) this.statistics = statistics;
    const isFinished = before.questId !== this.questId || state === TutorialQuestState.CLAIMED;
    if (isFinished) features.TrackingManager.tutorialFinished(before.questId);
    return before.questId !== this.questId || before.state !== this.state;
  }

  isTutorialAvailable() {
    return this.state === TutorialQuestState.PROCESSING && (this.displayTutorial || this.forceDisplay);
  }
  toggleForceDisplay() {
    this.forceDisplay = !this.forceDisplay;
  }
  /** A guide that was asked for ends with this step. */
  checkStopTutorial(stepId: string) {
    if (!this.displayTutorial && stepId === this.config?.StopTutorialID) this.forceDisplay = false;
  }

  /**
   * The steps in the order in which they are tried: those after the present one, then from the first on. So the guide
   * goes on from where it was, and goes back when the player has left the path. What was told is not told again.
   */
  getTutorialSearchList(current?: string, wasTold = false): readonly string[] {
    const steps = this.tutorialIds;
    const at = current === undefined ? -1 : steps.indexOf(current);
    if (at < 0 || current === undefined) return steps;
    const isOver = wasTold || TutorialConst.TUTORIAL_DISPLAY_ONCE.includes(current);
    if (isOver) {
      stepsLeft.set(
        this.questId,
        steps.filter((id) => id !== current),
      );
    }
    return [...steps.slice(at + 1), ...steps.slice(0, isOver ? at : at + 1)];
  }

  /** Whoever comes by once more may have forgotten. */
  tellAgain(told: readonly string[]) {
    const all = this.config?.TutorialID ?? [];
    const left = all.filter((id) => this.tutorialIds.includes(id) || told.includes(id));
    if (left.length > this.tutorialIds.length) stepsLeft.set(this.questId, left);
  }

  /** "Clear a new plot (0/1)"; who has done more than is asked reads how much. */
  getQuestDesc(): string {
    const { config, ConditionType, goal } = this;
    if (!config) return '';
    const isReset = ConditionType === TutorialQuestCondition.CAMPAIGN_RESET_TIMES && goal > 1;
    const from = isReset ? goal - 1 : (config.ObjectiveParameterB?.[0] ?? 0);
    const done = getCount(this.statistics, config.ObjectiveType) - from;
    const words = GameUtil.handleIconString(i18n.t(`TutorialQuest.desc.${config.Desc}`));
    return `${words} (${Math.max(0, done)}/${goal - from})`;
  }

  /** To be shown after the claim; some quests pay quietly. */
  getRewards(): IConsumable[] | undefined {
    return this.config?.RewardType && this.config.AutomaticReward === 1 ? this.gains : undefined;
  }
  get gains(): IConsumable[] {
    const { RewardType, RewardID, RewardNum } = this.config ?? {};
    return RewardType ? parseItemModels(RewardType, RewardID, RewardNum) : [];
  }

  getQuestNeedBuildingType(): BuildingType | undefined {
    return this.config && getTypeAsked(this.config.ObjectiveType);
  }
}
