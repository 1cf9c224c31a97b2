import type { Row } from '../../content/tables/read';
import type { ICampaign } from '../../rules/campaign';
import { CampaignQuestCondition } from '../../rules/quest';
import { ConfigName } from '../core/ConfigName';
import { EventName } from '../core/EventName';
import { i18n } from '../framework/LanguageData';
import { vlt } from '../framework/vlt';
import { CampaignQuestModel } from '../lifecycle/quests/CampaignQuestModel';

export const getAgeName = (name: string) => i18n.t(`CampaignAge.name.${name}`);
export const getAgeDesc = (desc: string) => i18n.t(`CampaignAge.desc.${desc}`);
export const getAgeEventDesc = (age: string) => i18n.t(`CampaignAge.event.desc.${age}`);

/** The first counts development, the others count people. */
const buildQuests = (records: ICampaign['ageQuest'] = []) =>
  records.map((record, i) => {
    const type = i === 0 ? CampaignQuestCondition.DEVELOPMENT_TOTAL : CampaignQuestCondition.POPULATION_TOTAL;
    return record && new CampaignQuestModel(String(i), type, record);
  });

/** The age in which the campaign stands. */
export class CampaignAgeModel {
  age: string;
  config?: Row<'Age'>;
  quests: (CampaignQuestModel | null)[];

  constructor({ age, ageQuest }: Pick<ICampaign, 'age' | 'ageQuest'>) {
    this.age = age;
    this.config = vlt.config.get(ConfigName.Age, age);
    this.quests = buildQuests(ageQuest);
  }

  /** No age follows. */
  get isEnd() {
    return this.config?.RearAgeID === '0';
  }
  get icon() {
    return this.config?.IconName;
  }
  get image() {
    return this.config?.ImageName;
  }
  get buffIcon() {
    return this.config?.BuffIconName;
  }
  get name() {
    return this.config?.Name ? getAgeName(this.config.Name) : '';
  }
  get desc() {
    return this.config?.Desc ? getAgeDesc(this.config.Desc) : '';
  }
  /** No age asks for happiness. */
  get HappinessBuffCondition() {
    return 0;
  }
  getBuffList(): readonly string[] {
    return this.config?.AttributeID ?? [];
  }

  /** The new age is announced at once: the rest of the answer is still being taken in. */
  updateModel({ age = this.age, ageQuest }: Partial<ICampaign>) {
    const isChanged = age !== this.age;
    this.age = age;
    if (isChanged) this.config = vlt.config.get(ConfigName.Age, age);
    if (isChanged && ageQuest) this.quests = buildQuests(ageQuest);
    else for (const [i, quest] of (ageQuest ?? []).entries()) if (quest) this.quests[i]?.updateModel(quest);
    if (isChanged) vlt.event.emit(EventName.CAMPAIGN_AGE_CHANGED);
  }
}
