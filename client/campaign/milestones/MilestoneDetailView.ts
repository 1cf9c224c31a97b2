/*
 * Shows one milestone of the path in a popup and lets the player claim what it brings. onEnter()
 * looks the milestone up by id and keeps it, and show() draws the whole page from that row and the
 * member's present state. claim() sends the request and then runs show() again, so the page after
 * a claim comes from the same code as the page on entry. Other pages learn of the claim through an
 * event.
 */
import { EventName } from '../../core/EventName';
import { GameContext } from '../../core/GameContext';
import { PageID } from '../../core/PageID';
import { box, column, row } from '../../engine/box';
import { label } from '../../engine/label';
import { picture } from '../../engine/picture';
import { ScrollView } from '../../engine/scroll';
import { AlertPage } from '../../framework/AlertPage';
import { i18n } from '../../framework/LanguageData';
import { ListViewCtrl } from '../../framework/ListViewCtrl';
import { text } from '../../framework/LocalizedLabel';
import { actions, mainButton } from '../../framework/look/buttons';
import { section } from '../../framework/look/fields';
import { popup } from '../../framework/look/frames';
import { colours, GAP, middle } from '../../framework/look/shapes';
import { sign } from '../../framework/look/signs';
import { vlt } from '../../framework/vlt';
import { winAt } from '../../toolkit/effects/flight';
import { ItemController } from '../../toolkit/ItemController';
import { CommonItemView, type CommonItemViewModel } from '../../toolkit/items/CommonItemView';
import { ResPath } from '../../toolkit/ResPath';
import { TabView } from '../../toolkit/TabView';
import { type Milestone, MilestoneController } from './MilestoneController';

/**
 * Position in the list given to tabs.init(); the two have to keep the same order.
 */
const REWARDS = 0;

/** One milestone: what it brings, what it opens, and its story. */
export class MilestoneDetailView extends AlertPage {
  readonly pageId = PageID.MilestoneDetailView;
  private readonly rays = picture('ui/rays', { width: 700, height: 700, top: -235, left: -39 });
  private readonly window = picture('', { width: 200, height: 200 });
  private readonly done = sign('ui/check', 72, { right: 190, bottom: 16 });
  private readonly tabs = new TabView().addClickListener((tab) => this.showTab(tab));
  private readonly items = new ListViewCtrl<CommonItemViewModel, CommonItemView>(() => new CommonItemView(96), {
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: 12,
  });
  private readonly opens = column({ gap: 8 });
  private readonly rewards = column({ gap: GAP }, text('MilestoneDetailView.label.rewards'), this.items, this.opens);
  private readonly story = label('', { lines: 8 });
  private readonly content = new ScrollView(
    { flexGrow: 1, flexBasis: 0, fade: colours.sunk },
    this.rewards,
    this.story,
  );
  private readonly claimBtn = mainButton('MilestoneDetailView.btn.claim', 'gold', {
    name: 'claimBtn',
  }).addClickListener(this.claim, this);
  /**
   * Field initialisers run from top to bottom, so the parts used here have to be declared above.
   */
  protected override readonly board = popup(
    { title: ' ', height: 900 },
    box(
      { height: 230, flexShrink: 0, clip: true, ...middle, back: 'ui/flat-22', backTint: '#BFE3F2' },
      this.rays,
      this.window,
      this.done,
    ),
    this.tabs,
    section({ flexGrow: 1, flexBasis: 0 }, this.content),
    actions(this.closeBtn, this.claimBtn),
  );
  private milestone?: Milestone;

  override onEnter(milestoneId: string) {
    // An unknown id leaves this undefined, and show() then closes the page.
    this.milestone = MilestoneController.getPath().find((row) => row.MilestoneID === milestoneId);
    this.show();
  }

  private show() {
    const row = this.milestone;
    if (!row) return this.closePage();
    // includes() compares by identity, so getReached() has to hand out the same row objects as
    // getPath(). In this method row is the milestone and hides the imported layout helper.
    const isReached = MilestoneController.getReached().includes(row);
    const isClaimed = GameContext.getMember()?.isMilestoneRewardsClaimed(row.MilestoneID) ?? false;
    if (this.board.ribbon) this.board.ribbon.string = MilestoneController.getMilestoneName(row.Name);
    this.window.path = ResPath.TexMilestone + (row.IconName[isReached ? 1 : 0] ?? '');
    this.rays.visible = isReached;
    this.done.visible = isClaimed;
    // Not reached yet, or already paid: either one switches the button off.
    this.claimBtn.active = isReached && !isClaimed;
    this.story.string = MilestoneController.getMilestoneDesc(row.Desc);
    this.items.init(
      MilestoneController.getRewards(row).map((item) => ({
        ...item,
        showMask: isClaimed,
        onClick: ItemController.handleItemClick,
      })),
    );
    this.listOpenings(MilestoneController.getAttributeTypes(row) ?? []);
    this.tabs.init([{ text: 'MilestoneDetailView.tab.reward' }, { text: 'MilestoneDetailView.tab.info' }], REWARDS);
  }

  private listOpenings(codes: readonly string[]) {
    // show() runs again after a claim; without this the same openings would be listed twice.
    for (const line of this.opens.removeChildren()) line.destroy();
    for (const code of codes) {
      const words = i18n.t(`Milestone.attributeType.${code}`);
      this.opens.add(row({ gap: 12, minHeight: 48 }, sign('key', 40), label(words, { lines: 2 })));
    }
  }

  private showTab(tab: number) {
    // Both parts sit in one ScrollView, so one goes as the other comes, and the scroll position of
    // the old tab must not carry over.
    this.rewards.active = tab === REWARDS;
    this.story.active = tab !== REWARDS;
    this.content.scrollToTop();
  }

  /** Whatever the server says, the page shows what is true then. */
  private async claim() {
    // Kept from before the request, so that the event below names the milestone claimed even if
    // this.milestone has changed meanwhile.
    const id = this.milestone?.MilestoneID;
    if (!id) return;
    const { isSuccess } = await MilestoneController.claimRewards(id);
    this.show();
    // This comes after show(), which has filled the list anew, so the effect starts from the views
    // that are there now.
    if (isSuccess) for (const reward of this.items.itemViews) winAt(reward);
    // Sent after a failure too, so a listener has to look the claim up itself, as
    // MilestonePage.onClaimed() does.
    vlt.event.emit(EventName.MILESTONE_REWARD_CLAIMED, id);
  }
}
