import { CampaignType } from '../../../rules/campaign';
import { CampaignConst } from '../../campaign/CampaignConst';
import { CampaignManager } from '../../campaign/CampaignManager';
import { ConfigName } from '../../core/ConfigName';
import { MemberController } from '../../core/MemberController';
import { i18n } from '../../framework/LanguageData';
import { vlt } from '../../framework/vlt';
import { ALL, type FilterOption } from '../../toolkit/filter/options';
import { ResPath } from '../../toolkit/ResPath';
import { CampaignCoopController, type CampaignCoopInfo } from '../settings/CampaignCoopController';

const getNextStage = () => MemberController.getNextStageId(CampaignType.COOP);

/** The player has outgrown this stage: it pays him less. */
export const isBelowOwn = (stageId: string) => Number(stageId) < Number(getNextStage());

export const getStageIconPath = (stageId: string) =>
  ResPath.AtlasCommon + CampaignCoopController.getStageIcon(isBelowOwn(stageId));

export const getStageOf = ({ stageId }: CampaignCoopInfo) => stageId ?? CampaignConst.DEFAULT_STAGE_COOP_ID;

/** All stages that the player has come to know, and his next one. */
export function getStageOptions(): FilterOption[] {
  const options: FilterOption[] = [{ id: ALL, name: i18n.t('CampaignCoopView.label.stageSelect') }];
  let id: string | undefined = CampaignConst.DEFAULT_STAGE_COOP_ID;
  while (id && Number(id) <= Number(getNextStage())) {
    const icon = CampaignCoopController.getStageIcon(isBelowOwn(id));
    options.push({ id, name: CampaignManager.getCampaignName(id), icon, iconPath: ResPath.AtlasCommon });
    const next: string | undefined = vlt.config.get(ConfigName.Stage, id)?.RearStageID;
    id = next === id ? undefined : next;
  }
  return options;
}
