import { CurrencyType, ItemType } from '../../../rules/items';
import type { IActivity } from '../../../rules/member';
import { getTutorialBonus } from '../../../rules/session';
import { features } from '../../core/Features';
import { GameContext } from '../../core/GameContext';
import { PageID } from '../../core/PageID';
import { column } from '../../engine/box';
import { label } from '../../engine/label';
import { i18n } from '../../framework/LanguageData';
import { ListViewCtrl } from '../../framework/ListViewCtrl';
import { actions, mainButton, wordsOf } from '../../framework/look/buttons';
import { celebrate } from '../../framework/look/feast';
import { section } from '../../framework/look/fields';
import { Board } from '../../framework/look/frames';
import { equal } from '../../framework/look/shapes';
import { getFormatDurationStr, toMinutes } from '../../records/figures';
import { getStretch } from '../activity';
import { FocusController } from '../FocusController';
import { type FocusReward, FocusRewardItemView, showRewardDetail } from './FocusRewardItemView';
import { ResultPage } from './ResultPage';
import { Sky } from './Sky';

/** What a session has brought. */
export class FocusSuccessPage extends ResultPage {
  readonly pageId = PageID.FocusSuccessPage;
  private readonly focusedLabel = label('', { lines: 2, align: 'center' });
  private readonly rewardList = new ListViewCtrl<FocusReward, FocusRewardItemView>(
    () => new FocusRewardItemView({ iconSize: 110, words: { size: 'title' }, ...equal }),
    { flexDirection: 'row' },
  );
  private readonly startBtn = mainButton('Btn.ok', 'gold', { name: 'startBtn' }).addClickListener(
    () => void this.claim(),
  );
  private readonly praise = new Board(
    { title: 'TrainingPage.congratulation', rank: 'gold', width: 620, marginTop: 38 },
    wordsOf('FocusSuccessPage.desc.reward', { lines: 2, align: 'center' }),
    this.focusedLabel,
    section({}, wordsOf('FocusSuccessPage.title.reward', { size: 'note', align: 'center' }), this.rewardList),
    actions(this.startBtn),
  );
  /** In the sky: below it people go on walking by. */
  protected override readonly board = column({ name: 'root', width: '100%', height: '100%' }, new Sky(this.praise));
  /** The session that was celebrated: the page may be drawn again. */
  private celebrated = '';

  protected override updateContent() {
    const activity = FocusController.getCurrentActivity();
    const rewards = activity?.rewards ?? [];
    this.rewardList.init(
      rewards.map(({ type, id, value }) => {
        const shown = isTime({ type, id }) && activity ? withoutBonus(activity, value) : 0;
        const valueStr = shown ? FocusController.formatDevelopTime(shown) : '';
        return { type, id, value, valueStr, onClick: showRewardDetail };
      }),
    );
    this.showFocused(activity);
  }

  /** Only where the town gets less of it: a stopwatch pays for some hours. */
  private showFocused(activity: IActivity | null) {
    const { focused = 0, rewards = [] } = activity ?? {};
    this.focusedLabel.active = focused > (rewards.find(isTime)?.value ?? focused);
    this.focusedLabel.string = `${i18n.t('TrainingPage.insistedDesc')}\n${getFormatDurationStr(toMinutes(focused))}`;
  }

  protected override onShown() {
    if (this.celebrated === getStretch()) return;
    this.celebrated = getStretch();
    celebrate(this, this.praise, 'goal');
  }

  private async claim() {
    await FocusController.claimReward();
    features.TrainingPlanController.checkStreakWeekChange();
    if (!FocusController.getCurrentActivity()) this.closePage();
  }
}

const isTime = ({ type, id }: FocusReward) => type === ItemType.Currency && id === CurrencyType.DevelopTime;

/** A newcomer's present is not told: the time that he has focused is. */
function withoutBonus({ type, duration }: IActivity, value: number): number {
  if (type !== 'focusSolo') return value;
  const focused = value - getTutorialBonus(GameContext.getMember()?.focusSoloTimes ?? 0);
  return focused < 0 ? duration : focused;
}
