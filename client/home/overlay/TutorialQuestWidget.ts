import { TutorialQuestState } from '../../../rules/member';
import { AppContext } from '../../core/AppContext';
import { EventName } from '../../core/EventName';
import { PageID } from '../../core/PageID';
import { row } from '../../engine/box';
import { picture } from '../../engine/picture';
import { richText } from '../../engine/richText';
import { stopTweens, tween } from '../../engine/tween';
import { BaseButton } from '../../framework/BaseButton';
import { BaseView } from '../../framework/BaseView';
import { chevron, sign } from '../../framework/look/signs';
import { vlt } from '../../framework/vlt';
import { flyToPurse } from '../../toolkit/effects/flight';
import { TutorialController } from '../tutorial/TutorialController';

const PROCESSING = '#643D3D';
const ACHIEVED = '#739c00';
/** Above the menu, which is higher on long phones. */
const FOOT = { focus: { short: 150, long: 180 }, game: { short: 176, long: 206 } };

/** The task of a new player, above the menu. A tap claims its reward or shows how it is done. */
export class TutorialQuestWidget extends BaseView {
  private readonly words = richText('', { lines: 2, flexGrow: 1, maxWidth: 372 });
  private readonly arrow = chevron();
  private readonly tick = sign('ui/check', 60);
  private readonly hand = picture('atlas/tutorial/hand', {
    width: 95,
    height: 110,
    right: -52,
    bottom: -52,
    name: 'hand',
  });
  private readonly btn = new BaseButton(
    {
      flexDirection: 'row',
      minWidth: 360,
      minHeight: 104,
      paddingLeft: 44,
      paddingRight: 22,
      paddingBottom: 8,
      gap: 14,
      back: 'ui/plank',
    },
    this.words,
    row({ width: 60, justifyContent: 'center' }, this.arrow, this.tick),
    this.hand,
  );

  constructor() {
    super({ name: 'tutorialWidget', left: -16 });
    this.btn.addClickListener(() => void this.onTap());
    this.add(this.btn);
  }

  protected override onLoad() {
    const { short, long } = AppContext.IS_FOCUS_EDITION ? FOOT.focus : FOOT.game;
    this.setStyle({ bottom: AppContext.IS_FULL_SCREEN ? long : short });
  }

  protected override addListeners() {
    vlt.event.on(EventName.Language_Changed, this.updateContent, this);
    vlt.event.on(EventName.TUTORIAL_QUEST_WIDGET_UPDATE, this.updateContent, this);
    this.updateContent();
  }

  private updateContent() {
    const quest = TutorialController.QuestModel;
    this.btn.active = !TutorialController.isTutorialQuestComplete;
    if (!quest || !this.btn.active) return;
    const isAchieved = quest.state === TutorialQuestState.ACHIEVED;
    this.words.restyle({ colour: isAchieved ? ACHIEVED : PROCESSING });
    this.words.string = quest.getQuestDesc();
    this.arrow.active = !isAchieved;
    this.tick.active = isAchieved;
    this.hand.active = isAchieved;
    this.beckon(isAchieved);
  }

  /** Something waits here, and nothing else of the guide moves meanwhile. */
  private beckon(isOn: boolean) {
    const { pivot } = this.hand;
    stopTweens(pivot);
    Object.assign(pivot, { x: 0, y: 0 });
    const tap = tween(pivot)
      .to(0.45, { x: -14, y: -14 }, { easing: 'sineInOut' })
      .to(0.25, { x: 0, y: 0 }, { easing: 'sineIn' })
      .delay(0.3);
    if (isOn) tween(pivot).repeatForever(tap).start();
  }

  private async onTap() {
    const quest = TutorialController.QuestModel;
    if (!quest) return;
    if (quest.state === TutorialQuestState.ACHIEVED) return this.claim();
    TutorialController.askGuide();
  }

  /** The next quest is there when the rewards are shown; those without a pop-up fly off at once. */
  private async claim() {
    const quest = TutorialController.QuestModel;
    const [rewards, gains] = [quest?.getRewards(), quest?.gains ?? []];
    const answer = await TutorialController.claimQuestRewards();
    if (!answer.isSuccess) return;
    if (rewards?.length) vlt.ui.open(PageID.ClaimRewardViewLite, { rewards, showEffect: true });
    else for (const gain of gains) flyToPurse(gain, this.tick);
  }
}
