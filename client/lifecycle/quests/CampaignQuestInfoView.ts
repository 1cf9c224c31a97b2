import type { IQuestBaseGroup } from '../../../rules/campaign';
import { CampaignProgressController } from '../../campaign/CampaignProgressController';
import { ConfigName } from '../../core/ConfigName';
import { box, row } from '../../engine/box';
import { label } from '../../engine/label';
import { BaseView } from '../../framework/BaseView';
import { colours, middle, rest } from '../../framework/look/shapes';
import { sign } from '../../framework/look/signs';
import { vlt } from '../../framework/vlt';
import { ResPath } from '../../toolkit/ResPath';
import type { CampaignQuestGroupModel } from './CampaignQuestGroupModel';
import { CampaignQuestProgressBar } from './CampaignQuestProgressBar';

/** The player's campaign or that of another team. */
type Campaign = Parameters<typeof CampaignProgressController.getAgeList>[0] & {
  quest: Readonly<Record<string, CampaignQuestGroupModel | IQuestBaseGroup>>;
};

/** The ages of a campaign and how far its goals are. */
export class CampaignQuestInfoView extends BaseView {
  private readonly ageList = row({ gap: 6 });
  private readonly progressBar = new CampaignQuestProgressBar(rest);
  private readonly percent = label('', { size: 'note' });

  constructor() {
    super({ gap: 8 });
    this.add(this.ageList, row({ gap: 10 }, this.progressBar, this.percent));
  }

  updateView(campaign: Campaign, showAges = true) {
    for (const old of [...this.ageList.children]) old.destroy();
    this.ageList.active = showAges;
    const reached = typeof campaign.age === 'string' ? campaign.age : campaign.age.age;
    if (showAges) {
      this.ageList.add(CampaignProgressController.getAgeList(campaign).map((age) => ageView(age, reached)));
    }
    this.progressBar.initBar(campaign.quest);
    this.percent.string = this.progressBar.getProgressPercent();
  }
}

/** The present age has a frame, those behind it are grey. */
function ageView(age: string, reached: string) {
  const icon = sign(ResPath.AtlasCommon + (vlt.config.get(ConfigName.Age, age)?.IconName ?? ''), 44);
  icon.isGrey = Number(age) < Number(reached);
  const frame = age === reached && { back: 'ui/flat-16', backTint: colours.sand };
  return box({ width: 56, height: 56, ...middle, ...frame }, icon);
}
