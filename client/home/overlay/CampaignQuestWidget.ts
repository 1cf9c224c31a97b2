import { CampaignManager } from '../../campaign/CampaignManager';
import { EventName } from '../../core/EventName';
import { GameContext } from '../../core/GameContext';
import { PageID } from '../../core/PageID';
import { row } from '../../engine/box';
import { label } from '../../engine/label';
import { picture } from '../../engine/picture';
import { stopTweens, tween } from '../../engine/tween';
import { BaseButton } from '../../framework/BaseButton';
import { BaseView } from '../../framework/BaseView';
import { rest } from '../../framework/look/shapes';
import { sign } from '../../framework/look/signs';
import { vlt } from '../../framework/vlt';
import { CampaignQuestController } from '../../lifecycle/quests/CampaignQuestController';
import type { CampaignQuestGroupModel } from '../../lifecycle/quests/CampaignQuestGroupModel';
import { CampaignQuestProgressBar } from '../../lifecycle/quests/CampaignQuestProgressBar';
import { ResPath } from '../../toolkit/ResPath';

const CHEST = `${ResPath.AtlasHome}Chest_01-2x`;
const MOVE_ON = `${ResPath.AtlasHome}Icon_Play_02-2x`;

/** The campaign's goals: how far they are, a chest to fetch, or the way on to the next campaign. */
export class CampaignQuestWidget extends BaseView {
  private readonly nameLabel = label('', { size: 'note', ...rest });
  private readonly percentLabel = label('', { size: 'note', flexShrink: 0 });
  private readonly progressBar = new CampaignQuestProgressBar();
  private readonly processing = new BaseButton(
    {
      alignItems: 'stretch',
      width: 300,
      height: 96,
      paddingHorizontal: 20,
      paddingBottom: 8,
      gap: 2,
      back: 'ui/plank',
    },
    row({ gap: 8 }, this.nameLabel, this.percentLabel),
    this.progressBar,
  );
  private readonly effect = picture('ui/glow', { left: -42, top: -50, width: 200, height: 200, tint: '#FFE58A' });
  private readonly iconSprite = sign('', 80);
  private readonly complete = new BaseButton(
    { width: 116, height: 100, paddingBottom: 8, back: 'ui/plank' },
    this.iconSprite,
  );
  private group?: CampaignQuestGroupModel;

  constructor() {
    super({ name: 'questWidget' }); // as wide as what it shows: the guide points at its middle
    this.processing.addClickListener(() => vlt.ui.open(PageID.CampaignQuestPage));
    this.complete.addClickListener(this.onCompleteClick, this);
    this.complete.addChildAt(this.effect, 0);
    this.add(this.processing, this.complete);
  }

  protected override addListeners() {
    vlt.event.on(EventName.CAMPAIGN_QUEST_UPDATE, this.updateContent, this);
    vlt.event.on(EventName.TUTORIAL_QUEST_WIDGET_UPDATE, this.updateContent, this);
    vlt.event.on(EventName.Language_Changed, this.showName, this);
    vlt.event.on(EventName.CAMPAIGN_RES_CHANGE, this.showProgress, this);
  }

  updateContent() {
    const campaign = GameContext.getCampaign();
    if (!campaign) return;
    const { quest, oneself, clear } = campaign;
    this.group = Object.entries(quest).find(([id]) => !oneself.questReward[id])?.[1];
    this.showName();
    if (campaign.isLowStageEarning()) return clear ? this.showComplete(MOVE_ON) : this.showProcessing();
    if (!this.group && CampaignQuestController.isWayOnOpen()) this.showComplete(MOVE_ON);
    else if (this.group?.clear) this.showComplete(CHEST);
    else this.showProcessing();
  }

  private showName() {
    this.nameLabel.string = CampaignManager.getCampaignName();
  }

  private showProcessing() {
    this.processing.active = true;
    this.complete.active = false;
    this.progressBar.initBar(GameContext.getCampaign()?.quest ?? {});
    this.showProgress();
  }
  private showProgress() {
    if (!this.processing.active) return;
    this.progressBar.updateProgress(GameContext.getCampaign()?.quest ?? {});
    this.percentLabel.string = this.progressBar.getProgressPercent();
  }

  private showComplete(icon: string) {
    this.processing.active = false;
    this.complete.active = true;
    this.iconSprite.path = icon;
    this.effect.visible = icon === MOVE_ON;
    stopTweens(this.effect);
    const breath = tween(this.effect)
      .to(0.8, { opacity: 90 }, { easing: 'sineInOut' })
      .to(0.8, { opacity: 255 }, { easing: 'sineInOut' });
    if (icon === MOVE_ON) tween(this.effect).repeatForever(breath).start();
  }

  private onCompleteClick() {
    vlt.ui.open(PageID.CampaignQuestPage);
    if (this.group || !GameContext.hasResetCampaignTwice()) return;
    if (CampaignQuestController.canOpenResetPage(false)) CampaignQuestController.checkOpenResetPage();
  }
}
