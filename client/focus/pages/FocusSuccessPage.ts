import { CurrencyType, ItemType } from '../../../rules/items';
import type { IActivity } from '../../../rules/member';
import { getTutorialBonus } from '../../../rules/session';
import { CampaignMemberController } from '../../campaign/CampaignMemberController';
import { features } from '../../core/Features';
import { GameContext } from '../../core/GameContext';
import { PageID } from '../../core/PageID';
import { column } from '../../engine/box';
import { picture } from '../../engine/picture';
import { ListViewCtrl } from '../../framework/ListViewCtrl';
import { actions, mainButton, wordsOf } from '../../framework/look/buttons';
import { equal } from '../../framework/look/shapes';
import { FocusController } from '../FocusController';
import { type FocusReward, FocusRewardItemView, showRewardDetail } from './FocusRewardItemView';
import { ResultPage } from './ResultPage';
import { headline, meadow, murmur, Sky } from './Sky';

/** Something won shines in the sky. */
class ShiningReward extends FocusRewardItemView {
  constructor() {
    super({ iconSize: 140, words: { size: 'title', look: 'title' }, ...equal });
    this.addChildAt(picture('ui/glow', { left: '50%', top: -70, marginLeft: -140, width: 280, height: 280 }), 0);
  }
}

/** What a session has brought. */
export class FocusSuccessPage extends ResultPage {
  readonly pageId = PageID.FocusSuccessPage;
  private readonly rewardList = new ListViewCtrl<FocusReward, ShiningReward>(() => new ShiningReward(), {
    flexDirection: 'row',
    alignSelf: 'stretch',
    marginTop: 30,
  });
  private readonly startBtn = mainButton('Btn.ok', 'gold', { name: 'startBtn' }).addClickListener(
    () => void this.claim(),
  );
  protected override readonly board = column(
    { name: 'root', width: '100%', height: '100%' },
    new Sky(
      headline('TrainingPage.congratulation', 'gold'),
      murmur('FocusSuccessPage.desc.reward'),
      wordsOf('FocusSuccessPage.title.reward', { look: 'title', marginTop: 50 }),
      this.rewardList,
    ),
    meadow(actions(this.startBtn)),
  );

  protected override updateContent() {
    const activity = FocusController.getCurrentActivity();
    const rewards = activity?.rewards ?? [];
    this.rewardList.init(
      rewards.map(({ type, id, value }) => {
        const isTime = type === ItemType.Currency && id === CurrencyType.DevelopTime;
        const valueStr = isTime && activity ? FocusController.formatDevelopTime(withoutBonus(activity, value)) : '';
        return { type, id, value, valueStr, onClick: showRewardDetail };
      }),
    );
  }

  private async claim() {
    await FocusController.claimReward();
    CampaignMemberController.initDevelopCache(true);
    features.TrainingPlanController.checkStreakWeekChange();
    if (!FocusController.getCurrentActivity()) this.closePage();
  }
}

/** A newcomer's present is not told: the time that he has focused is. */
function withoutBonus({ type, duration }: IActivity, value: number): number {
  if (type !== 'focusSolo') return value;
  const focused = value - getTutorialBonus(GameContext.getMember()?.focusSoloTimes ?? 0);
  return focused < 0 ? duration : focused;
}
