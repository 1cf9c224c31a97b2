import type { Row } from '../../content/tables/read';
import type { ICampaign } from '../../rules/campaign';
import { CampaignSettingType } from '../../rules/setting';
import { ConfigName } from '../core/ConfigName';
import { EventName } from '../core/EventName';
import { GameContext } from '../core/GameContext';
import { PageID } from '../core/PageID';
import { StorageItemKey } from '../core/StorageItemKey';
import { vlt } from '../framework/vlt';
import { CurrencyController } from '../toolkit/CurrencyController';
import { ResPath } from '../toolkit/ResPath';
import { getAgeDesc, getAgeEventDesc, getAgeName } from './CampaignAgeModel';
import { beginNews, tellNews } from './news';
import { checkRemembered, hasMovedOn } from './remembered';

/** A campaign's record or its model. */
type Ages = Pick<ICampaign, 'cultureLevel' | 'setting'> & {
  age: string | { age: string };
  quest: Readonly<Record<string, { quests: object }>>;
};

const ageRow = (id: string | undefined) => vlt.config.get(ConfigName.Age, id);
const nextAge = (id: string | undefined) => {
  const next = ageRow(id)?.RearAgeID;
  return next === '0' ? undefined : next;
};

const noteAge = (id: string) => vlt.storage.set(StorageItemKey.CAMPAIGN_AGE_CURRENT, id);

/** The ages that a campaign passes, and the popups that greet them. */
export class CampaignProgressController {
  static getAgeName = getAgeName;
  static getAgeDesc = getAgeDesc;
  static getAgeEventDesc = getAgeEventDesc;

  static init() {
    checkRemembered(); // before anybody reads what is remembered
    beginNews();
    vlt.event.offs(CampaignProgressController);
    vlt.event.on(EventName.CAMPAIGN_AGE_CHANGED, CampaignProgressController.onAgeChanged, CampaignProgressController);
  }

  /** Back from the focus page, the player is told. */
  static onAgeChanged() {
    if (vlt.ui.isPageOpen(PageID.FocusPage)) return;
    CampaignProgressController.checkAgeChange();
    if (vlt.ui.isPageOpen(PageID.MainUIPage)) CurrencyController.showDefaultCampaignRes();
  }

  /** Greets each age that was reached since the last one that the player has read of. */
  static checkAgeChange() {
    if (hasMovedOn()) return; // what is remembered is no longer about this land
    const current = GameContext.getCampaign()?.ageId;
    const seen = vlt.storage.get(StorageItemKey.CAMPAIGN_AGE_CURRENT);
    if (!current || seen === current) return;
    if (!seen) return noteAge(current);
    for (let age = nextAge(seen); age; age = age === current ? undefined : nextAge(age)) {
      CampaignProgressController.showEnterAgeEvent(age);
    }
  }

  static showEnterAgeEvent(age: string | Row<'Age'>) {
    const row = typeof age === 'string' ? ageRow(age) : age;
    if (!row) return;
    const view = { icon: row.ImageName, iconPath: ResPath.TexQuest, title: getAgeName(row.Name ?? '') };
    const news = { ...view, desc: getAgeEventDesc(row.AgeID), occasion: 'age' } as const;
    tellNews(`age ${row.AgeID}`, news, () => noteAge(row.AgeID));
  }

  static getBeginAge({ setting }: Pick<ICampaign, 'setting'>): string {
    const chosen = vlt.config.get(ConfigName.StageSetting, setting?.[CampaignSettingType.AGE_BEGIN]);
    return chosen?.ParameterA?.[0] ?? '1';
  }

  static getAgeList(campaign: Ages): string[] {
    const ages = [CampaignProgressController.getBeginAge(campaign)];
    for (const { quests } of Object.values(campaign.quest)) {
      const rows = Object.keys(quests).map((id) => vlt.config.get(ConfigName.StageQuest, id));
      const evolving = rows.find((row) => row?.AgeEvolve === '1');
      const needed = evolving?.AgeEvolveCivilizationLevel ?? 0;
      const next = evolving && (campaign.cultureLevel ?? needed) >= needed && nextAge(ages.at(-1));
      if (next) ages.push(next);
    }
    const reached = Number(typeof campaign.age === 'string' ? campaign.age : campaign.age.age);
    for (let age = Number(ages.at(-1)) + 1; age <= reached; age++) ages.push(String(age));
    return ages;
  }
}
