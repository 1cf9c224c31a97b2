import { CurrencyType } from '../../../rules/items';
import { CampaignManager } from '../../campaign/CampaignManager';
import { GameContext } from '../../core/GameContext';
import { PageID } from '../../core/PageID';
import { StorageItemKey } from '../../core/StorageItemKey';
import { Slider } from '../../engine/bar';
import { column, row } from '../../engine/box';
import { label } from '../../engine/label';
import { richText } from '../../engine/richText';
import { AlertPage } from '../../framework/AlertPage';
import { AwaitTo } from '../../framework/AwaitTo';
import { i18n } from '../../framework/LanguageData';
import { actions, mainButton, Toggle, wordsOf } from '../../framework/look/buttons';
import { raisedField, section } from '../../framework/look/fields';
import { popup } from '../../framework/look/frames';
import { middle, rest } from '../../framework/look/shapes';
import { sign } from '../../framework/look/signs';
import { vlt } from '../../framework/vlt';
import { CalendarWidgetView } from '../../home/overlay/CalendarWidgetView';
import { CurrencyController } from '../../toolkit/CurrencyController';
import { GameUtil } from '../../toolkit/GameUtil';
import { FocusFastForwardController } from '../FocusFastForwardController';

const MOST_TICKETS = 1000;
const date = (words: string, calendar: CalendarWidgetView) =>
  column({ alignItems: 'center', gap: 6 }, wordsOf(words, { size: 'note' }), calendar);

/** Saved focus time lets whole days pass in town. */
export class FocusFastForwardPage extends AlertPage {
  readonly pageId = PageID.FocusFastForwardPage;
  private owned = 0;
  private chosen = 0;
  private readonly currentCalendar = new CalendarWidgetView();
  private readonly targetCalendar = new CalendarWidgetView();
  private readonly desc = richText('', { align: 'center' });
  private readonly jumpTip = label('', { align: 'center' });
  private readonly jumpSlider = new Slider();
  private readonly jumpValue = label('', { size: 'note', align: 'center' });
  private readonly skipAnimBtn = new Toggle().addClickListener(this.onSkipAnimBtnClick, this);
  private readonly skipOption = row(
    { gap: 16 },
    wordsOf('FocusFastForwardPage.label.skipAnim', rest),
    this.skipAnimBtn,
  );
  protected override readonly board = popup(
    { title: 'FocusFastForwardPage.title' },
    raisedField(
      { flexDirection: 'row', gap: 30, ...middle },
      date('FocusFastForwardPage.label.current', this.currentCalendar),
      sign('arrow', 56),
      date('FocusFastForwardPage.label.target', this.targetCalendar),
    ),
    this.desc,
    section({}, this.jumpTip, this.jumpSlider, this.jumpValue),
    this.skipOption,
    actions(
      this.closeBtn,
      mainButton('FocusFastForwardPage.btn.fastForward', 'green', { name: 'btn' }).addClickListener(this.jump, this),
    ),
  );

  protected override onLoad() {
    super.onLoad();
    this.jumpSlider.onSlide = (part) => this.choose(Math.floor((this.owned - this.least) * part) + this.least);
  }

  override onEnter() {
    this.owned = Math.floor(CurrencyController.getCurrencyValue(CurrencyType.DevelopTime));
    const most = GameContext.getMember()?.fastForwardCoinLimit ?? MOST_TICKETS;
    const ticket = "<img src='Currency_FastForward_S_02-2x' height=30 offset=0,-2 />";
    this.desc.string = `${i18n.t('FocusFastForwardPage.desc')} ${ticket} ${this.owned}/${most}`;
    const chosen = Math.min(FocusFastForwardController.getRate(), this.owned);
    const reach = this.owned - this.least;
    this.jumpSlider.progress = reach > 0 ? (chosen - this.least) / reach : this.least;
    this.choose(chosen);
    this.skipOption.active = GameContext.hasResetCampaignOnce();
    this.skipAnimBtn.checked = vlt.storage.getBoolean(StorageItemKey.FAST_FORWARD_SKIP_ANIM);
  }

  private get least() {
    return Math.min(this.owned, 1);
  }

  private choose(days: number) {
    this.chosen = days;
    this.jumpValue.string = `${days}/${this.owned}`;
    this.jumpTip.string = GameUtil.stringFormat(i18n.t('FocusFastForwardPage.tip.jumpDays'), days);
    const campaign = GameContext.getCampaign();
    if (!campaign) return;
    const today = CampaignManager.getCampaignDays(campaign);
    this.currentCalendar.showDay(today);
    this.targetCalendar.showDay(today + days);
  }

  private onSkipAnimBtnClick() {
    this.skipAnimBtn.checked = !this.skipAnimBtn.checked;
    vlt.storage.set(StorageItemKey.FAST_FORWARD_SKIP_ANIM, this.skipAnimBtn.checked);
  }

  private jump() {
    if (this.chosen <= 0) return GameContext.showTips(i18n.t('Currency.tip.notEnough.fastForward'));
    AwaitTo.wait(FocusFastForwardController.handleFastForward(this.chosen, this.skipAnimBtn.checked));
    this.closePage();
  }
}
