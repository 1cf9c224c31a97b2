import { isNearlyDone, isTeamFull } from '../../../rules/quest';
import { CampaignSettingType } from '../../../rules/setting';
import { isWonderComplete } from '../../../rules/wonder';
import { CampaignManager } from '../../campaign/CampaignManager';
import { EventName } from '../../core/EventName';
import { GameContext } from '../../core/GameContext';
import { PageID } from '../../core/PageID';
import { column, row } from '../../engine/box';
import { label } from '../../engine/label';
import { AlertPage } from '../../framework/AlertPage';
import { i18n } from '../../framework/LanguageData';
import { ListViewCtrl } from '../../framework/ListViewCtrl';
import { text } from '../../framework/LocalizedLabel';
import { actions, button, mainButton } from '../../framework/look/buttons';
import { section } from '../../framework/look/fields';
import { popup } from '../../framework/look/frames';
import { rest } from '../../framework/look/shapes';
import { sign } from '../../framework/look/signs';
import { vlt } from '../../framework/vlt';
import { copyId } from '../../toolkit/copyId';
import { TimeUtil } from '../../toolkit/TimeUtil';
import { CampaignQuestController } from '../quests/CampaignQuestController';
import { CampaignQuestInfoView } from '../quests/CampaignQuestInfoView';
import { CampaignCoopController, type CampaignCoopInfo } from '../settings/CampaignCoopController';
import { type CampaignResetConfirmModel, type SettingRow, SettingRowView } from '../settings/CampaignResetConfirmView';
import { LandOutlook } from '../settings/LandOutlook';
import { SeatsView } from './SeatsView';
import { getStageOf, isBelowOwn } from './stages';

const { MAP_SIZE_SINGLE, MAP_SIZE_COOP, MAP_AREA, WONDER_PROGRESS } = CampaignSettingType;
const COMPLETE = 5;

/** A team: who is in it, what its land is like, how far it has come. */
export class CampaignCoopDetailView extends AlertPage {
  readonly pageId = PageID.CampaignCoopDetailView;
  private team?: CampaignCoopInfo;

  private readonly seats = new SeatsView(104);
  private readonly outlook = new LandOutlook(
    { height: 250, flexShrink: 0, padding: 14, alignItems: 'center', justifyContent: 'flex-end' },
    row({ paddingHorizontal: 16, paddingVertical: 10, back: 'ui/plank' }, this.seats),
  );
  private readonly questInfo = new CampaignQuestInfoView();
  private readonly time = label('', { align: 'right', flexShrink: 0 });
  private readonly code = button('', 'sand', { small: true, icon: 'copy', size: 'note' }).addClickListener(
    this.copyCode,
    this,
  );
  private readonly settings = new ListViewCtrl<SettingRow, SettingRowView>(() => new SettingRowView(), { gap: 2 });
  private readonly tip = label('', { size: 'note', align: 'center', lines: 2 });
  private readonly joinBtn = mainButton('CampaignCoopDetailView.btn.join', 'green', {
    name: 'joinBtn',
  }).addClickListener(this.askToJoin, this);
  protected override readonly board = popup(
    { title: '' },
    this.outlook,
    this.questInfo,
    section(
      { paddingHorizontal: 20, gap: 2 },
      this.settings,
      row({ minHeight: 54, gap: 12 }, sign('clock', 44), text('CampaignCoopDetailView.label.time', rest), this.time),
      row({ minHeight: 72, gap: 12 }, sign('people', 44), text('CampaignQuestPage.label.teamId', rest), this.code),
    ),
    column({}, this.tip),
    actions(this.closeBtn, this.joinBtn),
  );

  protected override addListeners() {
    vlt.event.on(EventName.CAMPAIGN_EXIT, () => this.closePage(), this);
  }

  override onEnter(team: CampaignCoopInfo) {
    const stage = getStageOf(team);
    this.team = team;
    if (this.board.ribbon) this.board.ribbon.string = CampaignManager.getCampaignName(stage);
    this.seats.show(team.member);
    this.outlook.show(team.setting);
    this.questInfo.updateView(team, false);
    this.code.string = team.shortId;
    this.settings.init(getSettingRows(team));
    const hasRoom = !isTeamFull(team) && team.shortId !== GameContext.getCampaign()?.shortId;
    this.joinBtn.active = hasRoom && !isNearlyDone(team);
    const isLow = this.joinBtn.active && team.stageId !== undefined && isBelowOwn(team.stageId);
    if (isLow) this.tip.string = i18n.t('CampaignSetting.tip.lowEarning');
    else this.tip.string = hasRoom && !this.joinBtn.active ? i18n.t('CampaignCoopDetailView.tip.nearlyDone') : '';
    this.tip.active = this.tip.string !== '';
    this.schedule(this.showTime, 1);
    this.showTime();
  }

  private readonly showTime = () => {
    const seconds = Math.floor((GameContext.getUtcNowTime() - (this.team?.createdAt ?? 0)) / 1000);
    this.time.string = TimeUtil.stringCoolDownTime(Math.max(0, seconds), true, true);
  };

  private copyCode() {
    void copyId(this.team?.shortId);
  }

  private askToJoin() {
    const { team } = this;
    if (!team || !CampaignQuestController.canOpenResetPage()) return;
    const callback = () => void this.join(team.shortId);
    const model: CampaignResetConfirmModel = { creat: false, campaignInfo: team, callback };
    vlt.ui.open(PageID.CampaignResetConfirmView, model);
  }
  private async join(shortId: string) {
    const answer = await CampaignManager.join(shortId);
    this.closePage(); // not first after the whole journey
    if (answer.isSuccess) await CampaignManager.enterCampaign(answer, false);
    else CampaignManager.checkEnterCampaignFail(answer);
  }
}

function getSettingRows({ setting, wonder }: CampaignCoopInfo): SettingRow[] {
  const land = [MAP_SIZE_SINGLE, MAP_SIZE_COOP, MAP_AREA]
    .filter((type) => setting[type])
    .map((type) => ({ type, value: CampaignCoopController.getSettingOptionName(String(setting[type])) }));
  const stage = i18n.t(`CampaignSetting.wonderStage.${getWonderStage(wonder)}`);
  return [...land, { type: WONDER_PROGRESS, value: stage }];
}

/** 0 before anybody has given something for it, then 1 to 4, at last 5. */
export function getWonderStage(wonder: CampaignCoopInfo['wonder']): number {
  if (!wonder) return 0;
  if (isWonderComplete(wonder)) return COMPLETE;
  const stage = Number(wonder.stageId) % 100;
  return stage === 1 && wonder.point <= 0 ? 0 : stage;
}
