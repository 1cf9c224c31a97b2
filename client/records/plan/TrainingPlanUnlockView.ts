import { EventName } from '../../core/EventName';
import { GameContext } from '../../core/GameContext';
import { PageID } from '../../core/PageID';
import { column, row } from '../../engine/box';
import { AlertPage } from '../../framework/AlertPage';
import { i18n } from '../../framework/LanguageData';
import { text } from '../../framework/LocalizedLabel';
import { actions, mainButton } from '../../framework/look/buttons';
import { section } from '../../framework/look/fields';
import { popup } from '../../framework/look/frames';
import { rest } from '../../framework/look/shapes';
import { Plate } from '../../framework/look/signs';
import { vlt } from '../../framework/vlt';
import { CountdownText } from '../../toolkit/CountdownText';
import { linkedText } from '../../toolkit/LinkHandler';
import { rewardRow, toItems } from './rewardRow';
import { TrainingPlanController } from './TrainingPlanController';

const note = (key: string) => text(key, { size: 'note', align: 'center' });

/** Sells the pass: more rewards for every completed day. */
export class TrainingPlanUnlockView extends AlertPage {
  readonly pageId = PageID.TrainingPlanUnlockView;
  private readonly desc = linkedText('', { align: 'center', lines: 5 });
  private readonly base = rewardRow(108, { justifyContent: 'center' });
  private readonly random = rewardRow(108, { justifyContent: 'center' });
  private readonly randomPart = column(
    { gap: 8 },
    note('TrainingPlanUnlockView.label.randomRewards'),
    section({}, this.random),
  );
  private readonly price = new Plate('', { height: 54, paddingHorizontal: 18 });
  private readonly buyBtn = mainButton('TrainingPlanUnlockView.btn.buy', 'green', { name: 'buyBtn' });
  private readonly time = new CountdownText({ size: 'title' });
  private readonly timeLeft = row(
    { ...rest, justifyContent: 'center', gap: 16 },
    text('TrainingPlanUnlockView.label.leftTime'),
    this.time,
  );
  protected override readonly board = popup(
    { title: 'TrainingPlanUnlockView.title', rank: 'gold' },
    this.desc,
    column({ gap: 8 }, note('TrainingPlanUnlockView.label.baseRewards'), section({}, this.base)),
    this.randomPart,
    actions(this.closeBtn, this.buyBtn, this.timeLeft),
  );

  constructor() {
    super();
    this.buyBtn.add(this.price).addClickListener(() => void this.buy());
    this.time.setTimeFormat(true);
  }

  protected override addListeners() {
    vlt.event.on(EventName.SHOP_ITEM_PRICE_UPDATE, this.showOffer, this);
  }

  override onEnter() {
    const { advancedBaseRewards, advancedRandomRewards = [] } = GameContext.serverConfig.trainingPlan;
    this.desc.string = i18n.t('TrainingPlanUnlockView.desc');
    this.base.init(toItems(advancedBaseRewards));
    this.random.init(toItems(advancedRandomRewards));
    this.randomPart.active = advancedRandomRewards.length > 0;
    this.showOffer();
  }

  private showOffer() {
    const isActive = TrainingPlanController.isActivated();
    const { unlockPrice } = TrainingPlanController;
    this.buyBtn.active = !isActive;
    this.timeLeft.active = isActive;
    this.price.string = unlockPrice;
    this.price.active = unlockPrice !== '';
    this.buyBtn.showStyle(unlockPrice !== '');
    if (!isActive) return;
    this.time.clearEvent();
    this.time.addEndEvent(() => this.showOffer());
    this.time.refreshTimer(TrainingPlanController.getActivationExpireTime());
  }

  private async buy() {
    if (TrainingPlanController.isActivated() || !TrainingPlanController.unlockPrice) return;
    await TrainingPlanController.unlock();
    this.closePage();
  }
}
