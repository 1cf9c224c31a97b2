import { CampaignType } from '../../../rules/campaign';
import { CampaignSettingType, MODE_SINGLE_ID } from '../../../rules/setting';
import { CampaignConst, SettingTypeList } from '../../campaign/CampaignConst';
import type { CampaignSetting } from '../../campaign/campaignRequests';
import { type AnswerOf, ApiMethods } from '../../core/ApiMethods';
import { ConfigName } from '../../core/ConfigName';
import { MemberController } from '../../core/MemberController';
import { NetManager } from '../../core/NetManager';
import { StorageItemKey } from '../../core/StorageItemKey';
import { i18n } from '../../framework/LanguageData';
import { vlt } from '../../framework/vlt';

/** What strangers are told of a team. */
export type CampaignCoopInfo = AnswerOf<typeof ApiMethods.CampaignCoopDetail>['campaignCoop'];

const { MODE, MAP_SIZE_SINGLE, MAP_SIZE_COOP, MAP_AREA, CAMPAIGN_LIMIT, CULTURE_LEVEL, STAGE, WONDER_PROGRESS } =
  CampaignSettingType;

const TYPE_ICONS: Readonly<Record<string, string>> = {
  [MODE]: 'Icon_TeamNumber_01-2x',
  [MAP_SIZE_SINGLE]: 'Icon_TeamTerrain_01-2x',
  [MAP_SIZE_COOP]: 'Icon_TeamTerrain_01-2x',
  [MAP_AREA]: 'Icon_TeamMap_01-2x',
  [CAMPAIGN_LIMIT]: 'Icon_TeamSearch_01-2x',
  [CULTURE_LEVEL]: 'Icon_TeamCivilization_01-2x',
  [STAGE]: 'Icon_TeamDifficulty_03-2x',
  [WONDER_PROGRESS]: 'Icon_TeamWonder_01-2x',
};
const TYPE_NAMES: Readonly<Record<string, string>> = { [STAGE]: 'stage', [WONDER_PROGRESS]: 'wonderProgress' };

const storeOf = (mode: string | number | undefined) =>
  mode === MODE_SINGLE_ID ? StorageItemKey.CREATE_SINGLE_SETTING : StorageItemKey.CREATE_COOP_SETTING;

/** What a new campaign can be like, and the teams that others have founded. */
export class CampaignCoopController {
  /** `page` from 1. */
  static list(age: string, stageId: string, count: number, page: number) {
    return NetManager.request(ApiMethods.CampaignCoopList, { age, stageId, count, page });
  }
  /** By the team's code. */
  static getDetail(campaignId: string) {
    return NetManager.request(ApiMethods.CampaignCoopDetail, { campaignId });
  }

  static getSettingTypeIcon(type: string): string | undefined {
    return TYPE_ICONS[type];
  }
  static getSettingTypeName(type: string): string {
    return i18n.t(`CampaignSetting.type.${TYPE_NAMES[type] ?? type}`);
  }
  static getSettingOptionName(id: string): string {
    return i18n.t(`CampaignSetting.option.${id}`);
  }
  /** `lower`: than the player's next stage. */
  static getStageIcon(lower: boolean): string {
    return lower ? 'Icon_TeamDifficulty_02-2x' : 'Icon_TeamDifficulty_03-2x';
  }

  /** What a page of this mode begins with: the player's last choices, else the usual ones. */
  static getSettingList(mode: string): CampaignSetting {
    const isSingle = mode === MODE_SINGLE_ID;
    const last = vlt.storage.getJson<CampaignSetting>(storeOf(mode), {});
    const rows = [...vlt.config.getAll(ConfigName.StageSetting).values()];
    const types = vlt.config.get(ConfigName.StageSetting, mode)?.ParameterA ?? [];
    const chosen = types.map((type) => {
      const usual = type === MAP_AREA ? CampaignConst.CAMPAIGN_MAP_AREA_DEFAULT_ID : undefined;
      return [type, last[type] || usual || rows.find((row) => row.Type === type)?.StageSettingID || ''];
    });
    return {
      [MODE]: mode,
      ...Object.fromEntries(chosen),
      ...(!isSingle && { [CULTURE_LEVEL]: CampaignConst.CAMPAIGN_LIMIT_CULTURE_LEVEL }),
      [STAGE]: MemberController.getNextStageId(isSingle ? CampaignType.SINGLE : CampaignType.COOP),
    };
  }
  /** Remembers them for the next time. */
  static cacheSetting(settings: CampaignSetting) {
    const types = SettingTypeList.filter((type) => type !== MODE && type !== STAGE && settings[type]);
    vlt.storage.set(storeOf(settings[MODE]), Object.fromEntries(types.map((type) => [type, settings[type] ?? ''])));
  }
}
