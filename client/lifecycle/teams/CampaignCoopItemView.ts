import { CampaignManager } from '../../campaign/CampaignManager';
import { PageID } from '../../core/PageID';
import { column, row } from '../../engine/box';
import { label } from '../../engine/label';
import { BaseButton } from '../../framework/BaseButton';
import { ListViewItemView } from '../../framework/ListViewCtrl';
import { rest } from '../../framework/look/shapes';
import { chevron, sign } from '../../framework/look/signs';
import { vlt } from '../../framework/vlt';
import { CampaignQuestInfoView } from '../quests/CampaignQuestInfoView';
import type { CampaignCoopInfo } from '../settings/CampaignCoopController';
import { SeatsView } from './SeatsView';
import { getStageIconPath, getStageOf } from './stages';

/** A team that has a free place. */
export class CampaignCoopItemView extends ListViewItemView<CampaignCoopInfo> {
  private readonly seats = new SeatsView(80);
  private readonly stageIcon = sign('', 40);
  private readonly stageName = label('', rest);
  private readonly questInfo = new CampaignQuestInfoView();

  constructor() {
    super({ name: 'team' });
    const btn = new BaseButton(
      { flexDirection: 'row', height: 128, paddingLeft: 12, paddingRight: 18, gap: 14, back: 'ui/inset-raised' },
      this.seats,
      column({ ...rest, gap: 6 }, row({ gap: 8 }, this.stageIcon, this.stageName), this.questInfo),
      chevron(),
    );
    this.add(btn.addClickListener(() => this.vm && vlt.ui.open(PageID.CampaignCoopDetailView, this.vm)));
  }

  protected override showItem(team: CampaignCoopInfo) {
    const stage = getStageOf(team);
    this.seats.show(team.member);
    this.stageIcon.path = getStageIconPath(stage);
    this.stageName.string = CampaignManager.getCampaignName(stage);
    this.questInfo.updateView(team, false);
  }
}
