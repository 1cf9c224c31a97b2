import type { Row } from '../../../content/tables/read';
import type { IConsumable, IQuestBaseGroup } from '../../../rules/campaign';
import { parseItemModels } from '../../../rules/items';
import { ConfigName } from '../../core/ConfigName';
import { EventName } from '../../core/EventName';
import { i18n } from '../../framework/LanguageData';
import { vlt } from '../../framework/vlt';
import { CampaignQuestModel } from './CampaignQuestModel';

export const getQuestGroupName = (name: string) => i18n.t(`CampaignQuestGroup.name.${name}`);
export const getQuestGroupDesc = (desc: string) => i18n.t(`CampaignQuestGroup.desc.${desc}`);

/** A step of a campaign's ladder: its main quest, others beside it, and a reward. */
export class CampaignQuestGroupModel {
  readonly config?: Row<'StageQuestGroup'>;
  readonly quests: Record<string, CampaignQuestModel> = {};
  readonly mainQuest?: CampaignQuestModel;
  readonly mainQuestConfig?: Row<'StageQuest'>;
  readonly rewards: IConsumable[] = [];
  clear = true;

  constructor(
    readonly groupId: string,
    record: IQuestBaseGroup,
  ) {
    this.config = vlt.config.get(ConfigName.StageQuestGroup, groupId);
    if (!this.config) return;
    for (const [id, quest] of Object.entries(record.quests)) {
      const row = vlt.config.get(ConfigName.StageQuest, id);
      if (!row) continue;
      const model = new CampaignQuestModel(id, row.ObjectiveType, quest);
      this.quests[id] = model;
      this.clear &&= model.clear;
      this.mainQuest ??= model;
      this.mainQuestConfig ??= row;
    }
    const row = this.mainQuestConfig;
    this.rewards = structuredClone(record.rewards) ?? parseItemModels(row?.RewardType, row?.RewardID, row?.RewardNum);
  }

  /** The design tables know it. */
  get isValid() {
    return this.config !== undefined;
  }
  /** For the popup. */
  get resource() {
    return this.config?.ResourceName[0];
  }
  get banner() {
    return this.config?.ResourceName[1];
  }
  get name() {
    return this.config ? getQuestGroupName(this.config.Name) : '';
  }
  get desc() {
    return this.config ? getQuestGroupDesc(this.config.Desc) : '';
  }

  /** A changed group comes with all its quests. */
  updateModel({ quests }: IQuestBaseGroup) {
    let clear = true;
    for (const [id, quest] of Object.entries(quests)) {
      const model = this.quests[id];
      model?.updateModel(quest);
      clear &&= model?.clear ?? true;
    }
    if (clear === this.clear) return;
    this.clear = clear;
    if (clear) vlt.event.emit(EventName.CAMPAIGN_QUEST_GROUP_CLEAR, this.groupId);
  }

  /** Counts on between answers. Tells whether all goals are reached while the server has yet to say so. */
  refreshModel(): boolean {
    if (this.clear) return false;
    const quests = Object.values(this.quests);
    for (const quest of quests) quest.refreshProgress();
    return quests.every((quest) => quest.clear);
  }
}
