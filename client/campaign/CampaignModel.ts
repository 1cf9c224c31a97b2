import type { ICampaign, ICampaignMember } from '../../rules/campaign';
import { parseItemModels } from '../../rules/items';
import { EventName } from '../core/EventName';
import { type CampaignWonderModel, features } from '../core/Features';
import { GameContext } from '../core/GameContext';
import type { EventKey } from '../framework/EventManager';
import { vlt } from '../framework/vlt';
import { CampaignQuestGroupModel } from '../lifecycle/quests/CampaignQuestGroupModel';
import { hasEnough } from '../toolkit/items/needs';
import { CampaignAgeModel } from './CampaignAgeModel';
import { CampaignCampModel } from './CampaignCampModel';
import { CampaignLand } from './CampaignLand';
import { CampaignProgressController } from './CampaignProgressController';

/**
 * The campaign that the player is in. The server owns it: each answer patches this model, which tells what has changed.
 * Between answers `CampaignManager` lets stocks and clocks run on.
 */
export class CampaignModel extends CampaignLand {
  readonly camp: CampaignCampModel;
  readonly age: CampaignAgeModel;
  /** Age id. */
  readonly beginAge: string;
  readonly quest: Record<string, CampaignQuestGroupModel> = {};
  readonly wonder?: CampaignWonderModel;
  private needCheckTutorialFog: boolean;

  constructor(record: ICampaign, selfShortId: string) {
    super(record, selfShortId);
    this.camp = new CampaignCampModel(this.oneself.camp);
    this.age = new CampaignAgeModel(record);
    this.beginAge = CampaignProgressController.getBeginAge(record);
    for (const [id, group] of Object.entries(record.quest)) {
      const model = new CampaignQuestGroupModel(id, group);
      if (model.isValid) this.quest[id] = model;
    }
    if (record.wonder) this.wonder = new features.CampaignWonderModel(record.wonder);
    this.needCheckTutorialFog = this.isTutorial() && !this.hasBuilding(false);
  }

  get trade() {
    return this.oneself.trade;
  }
  get ageId() {
    return this.age.age;
  }
  getAgeBuffList() {
    return this.age.getBuffList();
  }
  getQuestGroup(groupId: string): CampaignQuestGroupModel | undefined {
    return this.quest[groupId];
  }
  getQuestClearCount(): number {
    return Object.values(this.quest).filter((group) => group.clear).length;
  }

  canCampUpgrade(): boolean {
    const { Config, upgradeCondition } = this.camp;
    if (!Config || this.camp.reachMaxLevel() || this.populationValue < upgradeCondition) return false;
    const { UpgradeCostType, UpgradeCostID, UpgradeCostNum } = Config;
    return hasEnough(parseItemModels(UpgradeCostType, UpgradeCostID, UpgradeCostNum));
  }

  /** A claim or a build of the player is due: the next answer finishes it. */
  checkClaimComplete(now = this.getNowTime(true)): boolean {
    return this.oneself.claimQueue.some((id) => isDue(this.map[id]?.claimEndTime, now));
  }
  checkBuildComplete(now = this.getNowTime(true)): boolean {
    return this.oneself.buildQueue.some((id) => isDue(this.map[id]?.buildEndTime, now));
  }

  /** Takes in what an answer changed. Whoever hears of it finds all of it done, but for the age and the quest groups. */
  updateModel(patch: Partial<ICampaign>) {
    const own = patch.member?.[this.selfShortId];
    if (patch._id !== this._id || (patch.member && !own)) return GameContext.handleCampaignException();

    const before = { ...this };
    this.takeFields(patch);
    if (patch.member && own) {
      this.member = patch.member;
      this.oneself = own;
      this.camp.updateModel(own.camp);
    }
    const cellNews = this.updateCells(patch.map);
    for (const [id, group] of Object.entries(patch.quest ?? {})) this.quest[id]?.updateModel(group);
    this.age.updateModel(patch);
    const isWonderStageChanged = Boolean(patch.wonder && this.wonder?.updateModel(patch.wonder));

    this.checkDataRefreshAndEmit(patch);
    const newcomers = this.opening - before.opening;
    if (newcomers) vlt.event.emit(EventName.CAMPAIGN_MEMBER_CHANGED, newcomers);
    else for (const [event, cellId] of cellNews) vlt.event.emit(event, cellId);
    if (this.timeJumpExpiredAt !== before.timeJumpExpiredAt) vlt.event.emit(EventName.TIME_JUMP_BUFF_UPDATE);
    if (isWonderStageChanged) vlt.event.emit(EventName.CAMPAIGN_WONDER_STAGE_CHANGE);
    this.tellOwnChanges(before.oneself);
    if (this.clear !== before.clear) vlt.event.emit(EventName.CAMPAIGN_ALL_QUEST_CLEAR);
    vlt.event.emit(EventName.CAMPAIGN_DATA_REFRESH);
    this.checkTutorialFog();
  }

  checkDataRefreshAndEmit({ member, quest }: Partial<ICampaign>) {
    if (member) vlt.event.emit(EventName.CAMPAIGN_RES_CHANGE);
    if (quest) vlt.event.emit(EventName.CAMPAIGN_QUEST_UPDATE);
  }

  /** What the cells have to tell, in the order of the patch. */
  private updateCells(cells: ICampaign['map'] = {}) {
    const news: [event: EventKey<string>, cellId: string][] = [];
    for (const [id, cell] of Object.entries(cells)) {
      const event = this.map[id]?.updateModel(cell);
      if (event) news.push([event, id]);
    }
    return news;
  }

  private tellOwnChanges(before: ICampaignMember) {
    const { processTime, landProgress, timeJumpEarning } = this.oneself;
    if (processTime !== before.processTime) vlt.event.emit(EventName.CAMPAIGN_MEMBER_PROCESS_TIME_UPDATE);
    if (landProgress !== before.landProgress) vlt.event.emit(EventName.CAMPAIGN_MEMBER_LAND_PROGRESS_UPDATE);
    const isChanged = timeJumpEarning?.at !== before.timeJumpEarning?.at;
    if (isChanged) vlt.event.emit(EventName.CAMPAIGN_MEMBER_TIME_JUMP_UPDATE);
  }

  /** The first building of all drives the guide's fog away. */
  private checkTutorialFog() {
    if (!this.needCheckTutorialFog || !this.hasBuilding(false)) return;
    this.needCheckTutorialFog = false;
    vlt.event.emit(EventName.CAMPAIGN_CELL_TUTORIAL_FOG_CLEAR);
  }
}

/** `now` in seconds, the other in milliseconds. */
const isDue = (endTime: number | undefined, now: number) => Boolean(endTime) && (endTime ?? 0) <= now * 1000;
