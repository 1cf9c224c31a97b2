import { gems } from '../../../rules/items';
import { AttributeController } from '../../campaign/AttributeController';
import { CampaignManager } from '../../campaign/CampaignManager';
import { CampaignMemberController } from '../../campaign/CampaignMemberController';
import { AppContext } from '../../core/AppContext';
import { ConfigName } from '../../core/ConfigName';
import { EventName } from '../../core/EventName';
import { features } from '../../core/Features';
import { GameContext } from '../../core/GameContext';
import { PageID } from '../../core/PageID';
import { column, row } from '../../engine/box';
import { label } from '../../engine/label';
import { richText } from '../../engine/richText';
import { AlertPage } from '../../framework/AlertPage';
import { i18n } from '../../framework/LanguageData';
import { ListViewCtrl, ListViewItemView } from '../../framework/ListViewCtrl';
import { actions, wordsOf } from '../../framework/look/buttons';
import { popup } from '../../framework/look/frames';
import { rest } from '../../framework/look/shapes';
import { sign } from '../../framework/look/signs';
import { vlt } from '../../framework/vlt';
import { CountdownText } from '../../toolkit/CountdownText';
import { GameUtil } from '../../toolkit/GameUtil';
import { priceButton } from '../../toolkit/items/CurrencyButton';
import { tip } from '../../toolkit/tip';
import { GainersView } from './GainersView';

/** One thing that the bonus after a jump does. */
class EffectView extends ListViewItemView<string> {
  private readonly words = richText('', { ...rest, size: 'note', look: 'title', lines: 2 });

  constructor() {
    super({ flexDirection: 'row', alignItems: 'center', gap: 12 });
    this.add(sign('rise', 36), this.words);
  }

  protected override showItem(words: string) {
    this.words.string = words;
  }
}

/** Buys time: the player gains most of it, his team a part, and in the game edition a bonus works on for some hours. */
export class TimeJumpPage extends AlertPage {
  readonly pageId = PageID.TimeJumpPage;
  private limit = 0;

  private readonly gainers = new GainersView();
  private readonly desc = richText('', { size: 'note', lines: 4, align: 'center' });
  private readonly timeLeft = new CountdownText({ look: 'title' });
  private readonly bonuses = new ListViewCtrl<string, EffectView>(() => new EffectView(), { gap: 8 });
  private readonly buff = column(
    { padding: 20, paddingBottom: 24, gap: 12, back: 'ui/flat-22', backTint: '#A9694F' },
    row(
      { justifyContent: 'space-between' },
      wordsOf('TimeJumpPage.label.buff', { look: 'gold', flexShrink: 1 }),
      row({ gap: 6, flexShrink: 0 }, sign('hourglass', 40), this.timeLeft),
    ),
    this.bonuses,
  );
  private readonly times = label('', { align: 'center' });
  private readonly jumpBtn = priceButton('TimeJumpPage.btn.jump', 'blue', { name: 'jumpBtn' }).addClickListener(
    this.jump,
    this,
  );
  protected override readonly board = popup(
    { title: 'TimeJumpPage.title' },
    this.gainers,
    this.desc,
    this.buff,
    this.times,
    actions(this.closeBtn, this.jumpBtn),
  );

  protected override onLoad() {
    super.onLoad();
    this.timeLeft.useRealTime(false);
  }

  protected override addListeners() {
    vlt.event.on(EventName.TIME_JUMP_BUFF_UPDATE, this.show, this);
    vlt.event.on(EventName.DAY_CHANGE, this.show, this);
    vlt.event.on(EventName.CAMPAIGN_DATA_REFRESH, () => this.gainers.show(), this);
  }

  override onEnter() {
    this.limit = CampaignMemberController.getTimeJumpLimit();
    this.gainers.show();
    this.show();
  }

  /** Jumps made today. */
  private get used() {
    return GameContext.getMember()?.timeJumpTimes ?? 0;
  }

  private show() {
    const isFocus = AppContext.IS_FOCUS_EDITION;
    this.desc.string = isFocus ? describeFocusJump() : describeJump();
    this.buff.active = !isFocus;
    if (!isFocus) this.showBuff();
    this.times.string = `${i18n.t('TimeJumpPage.desc.times')}  ${this.used}/${this.limit}`;
    this.jumpBtn.init([gems(CampaignMemberController.getTimeJumpPrice())], this.used >= this.limit);
  }

  private showBuff() {
    const campaign = GameContext.getCampaign();
    const isRunning = campaign?.isTimeJumpBuffEnable() ?? false;
    this.buff.setBackTint(isRunning ? '#A9694F' : '#94807A');
    const ids = vlt.config.getFirst(ConfigName.TimeJump)?.AttributeID ?? [];
    const rows = ids.flatMap((id) => vlt.config.get(ConfigName.Attribute, id) ?? []);
    this.bonuses.init(rows.map((one) => AttributeController.getAttributeDesc(one)));
    this.timeLeft.setText('00:00:00');
    if (!isRunning || !campaign) return;
    this.timeLeft.addEndEvent(() => this.show());
    this.timeLeft.refreshTimer(campaign.timeJumpExpiredAt);
  }

  private async jump() {
    if (this.used >= this.limit) return tip('TimeJumpPage.tip.reachMax');
    if (!this.jumpBtn.IsActive) return tip('Currency.tip.notEnough.gem');
    const times = this.used + 1;
    const price = CampaignMemberController.getTimeJumpPrice();
    const answer = await CampaignManager.timeJump();
    if (!answer.isSuccess) return this.show();
    vlt.ui.openOrderly(PageID.TimeJumpResultView, { self: true, rewards: answer.data?.rewards ?? [] });
    features.TrackingManager.timeJump(times);
    if (price > 0) features.TrackingManager.gemSpentTimeJump(times);
    this.closePage();
  }
}

function describeFocusJump() {
  const { timeJumpEarningTime: own, timeJumpTeammateEarningTime: team } = GameContext.serverConfig.campaign;
  return GameUtil.stringFormat(GameUtil.handleIconString(i18n.t('TimeJumpPage.desc.focus')), own, team);
}
function describeJump() {
  const { timeJumpEarningTime, timeJumpTeammateEarningTime, timeJumpBuffDuration } = GameContext.serverConfig.campaign;
  const [own, team, bonus] = [timeJumpEarningTime, timeJumpTeammateEarningTime, timeJumpBuffDuration].map(
    (minutes) => minutes / 60,
  );
  const earning = GameUtil.stringFormat(i18n.t('TimeJumpPage.desc.earning'), own, team);
  return `${earning}\n${GameUtil.stringFormat(i18n.t('TimeJumpPage.desc.duration'), bonus)}`;
}
