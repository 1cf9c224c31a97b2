import { getEarners } from '../../../rules/quest';
import { CampaignManager } from '../../campaign/CampaignManager';
import { CampaignProgressController } from '../../campaign/CampaignProgressController';
import { FullPage } from '../../campaign/FullPage';
import { ConfigName } from '../../core/ConfigName';
import { EventName } from '../../core/EventName';
import type { CampaignModel } from '../../core/Features';
import { GameContext } from '../../core/GameContext';
import { PageID } from '../../core/PageID';
import { column, row } from '../../engine/box';
import { settleLayouts } from '../../engine/flex';
import { label } from '../../engine/label';
import { ScrollView } from '../../engine/scroll';
import { BaseButton } from '../../framework/BaseButton';
import { i18n } from '../../framework/LanguageData';
import { ListViewCtrl } from '../../framework/ListViewCtrl';
import { text } from '../../framework/LocalizedLabel';
import { button, leave } from '../../framework/look/buttons';
import { fullPage, isBroad } from '../../framework/look/frames';
import { colours, rest } from '../../framework/look/shapes';
import { sign } from '../../framework/look/signs';
import { vlt } from '../../framework/vlt';
import { copyId } from '../../toolkit/copyId';
import { GameUtil } from '../../toolkit/GameUtil';
import { ResPath } from '../../toolkit/ResPath';
import { CampaignQuestController } from './CampaignQuestController';
import { CampaignQuestGroupView, type CampaignQuestGroupViewModel, ROW } from './CampaignQuestGroupView';
import { getLadder } from './CampaignQuestProgressBar';
import { CampaignQuestResetWidget } from './CampaignQuestResetWidget';

const tip = (name: string) => () => GameContext.showTips(i18n.t(`CampaignQuestPage.tip.${name}`));

/** In a team also who has earned how much of it; the last one stands for those who have left. */
function tellDevelopment() {
  const campaign = GameContext.getCampaign();
  if (!campaign) return;
  const shares = getEarners(campaign).map((one) => {
    const name = 'name' in one ? one.name : '…';
    return `${name} ${GameUtil.toUnitString(Math.floor(one.development.gained))}`;
  });
  const words = i18n.t('CampaignQuestPage.tip.development');
  GameContext.showTips(campaign.isCoop ? `${words}\n${GameUtil.plainText(shares.join(', '))}` : words);
}

/** The goals of the campaign, one after another along a road that ends where the next campaign begins. */
export class CampaignQuestPage extends FullPage {
  readonly pageId = PageID.CampaignQuestPage;
  private readonly developmentIcon = sign('', 76);
  private readonly developmentLabel = label('', { size: 'title' });
  private readonly developmentCaption = label('', { size: 'note', lines: 2 });
  private readonly progressValue = label('', { size: 'title' });
  private readonly ageIcon = sign('', 48);
  private readonly ageLabel = label('', rest);
  private readonly copyBtn = button('', 'sand', { small: true, icon: 'copy', size: 'note' }).addClickListener(
    this.copyTeamId,
    this,
  );

  private readonly list = new ListViewCtrl<CampaignQuestGroupViewModel, CampaignQuestGroupView>(
    () => new CampaignQuestGroupView(),
    { flexWrap: 'wrap', alignContent: 'space-between' },
  );
  private readonly scroll = new ScrollView({ fade: colours.cream }, this.list);
  private readonly resetWidget = new CampaignQuestResetWidget();
  private readonly closeBtn = leave('back', { name: 'close' }).addClickListener(() => this.closePage());
  protected override readonly board = fullPage(
    { title: '', isBroad: true, foot: [this.closeBtn, this.resetWidget] },
    row(
      { name: 'guide', gap: 12, flexShrink: 0 },
      figure(tellDevelopment, this.developmentIcon, this.developmentLabel, this.developmentCaption),
      figure(tip('percent'), sign('flag', 76), this.progressValue, text('CampaignQuestPage.title', { size: 'note' })),
    ),
    row({ gap: 10, height: 64, flexShrink: 0 }, this.ageIcon, this.ageLabel, this.copyBtn),
    this.scroll,
  );

  constructor() {
    super();
    this.list.flex?.onResize(() => this.foldRoad());
  }

  protected override addListeners() {
    const { event } = vlt;
    event.on(EventName.CAMPAIGN_RES_CHANGE, this.showProgress, this);
    event.on(EventName.CAMPAIGN_QUEST_UPDATE, this.onQuestUpdate, this);
    event.on(EventName.TUTORIAL_QUEST_WIDGET_UPDATE, this.showReset, this);
    event.on(EventName.CAMPAIGN_EXIT, () => vlt.ui.close(PageID.ClaimRewardViewLite), this);
  }

  override onEnter() {
    this.showHeader();
    this.showGoals();
    this.showReset();
    settleLayouts();
    const goals = this.list.itemViewModels;
    const unpaid = goals.findIndex(({ model, claimed }) => model.clear && !claimed);
    const first = unpaid < 0 ? goals.findLastIndex(({ model }) => model.clear) : unpaid;
    this.scroll.scrollTo((Math.max(0, first) % this.rows) * ROW, 0.1);
  }

  private get rows() {
    return Math.ceil(this.list.itemViews.length / (isBroad(this.list.boxWidth) ? 2 : 1)) || 1;
  }
  /** On a broad board the road goes on in a second column. */
  private foldRoad() {
    this.list.setStyle({ height: this.rows * ROW });
  }

  /** The guide points at its button. */
  getUnclaimedGroup(): CampaignQuestGroupView | undefined {
    return this.list.itemViews.find(({ vm }) => vm?.model.clear && !vm.claimed);
  }

  private showHeader() {
    const campaign = GameContext.getCampaign();
    if (!campaign) return;
    const { isCoop, shortId, beginAge } = campaign;
    if (this.board.ribbon) this.board.ribbon.string = CampaignManager.getCampaignName();
    this.copyBtn.active = isCoop;
    this.copyBtn.string = `${i18n.t('CampaignQuestPage.label.teamId')}: ${shortId}`;
    this.developmentIcon.path = `${ResPath.AtlasCommon}Currency_${isCoop ? 'Team' : ''}Tinder_S_01-2x`;
    this.developmentCaption.string = i18n.t(`CampaignQuestPage.label.${isCoop ? 'teamDevelopment' : 'development'}`);
    const age = vlt.config.get(ConfigName.Age, beginAge);
    this.ageIcon.path = ResPath.AtlasCommon + (age?.IconName ?? '');
    this.ageLabel.string = CampaignProgressController.getAgeName(age?.Name ?? '');
  }

  private showGoals() {
    const campaign = GameContext.getCampaign();
    if (!campaign) return;
    const groups = Object.values(campaign.quest);
    const icons = getAgeIcons(campaign);
    const onClaimBtnClick = () => void this.claim();
    this.list.init(
      groups.map((model, i) => ({
        model,
        claimed: Boolean(campaign.oneself.questReward[model.groupId]),
        isLowEarning: campaign.getStageEarningRate() < 1,
        ageIcon: icons[i],
        showLine: i < groups.length - 1,
        before: 0,
        behind: 0,
        onClaimBtnClick,
      })),
    );
    this.foldRoad();
    this.showProgress();
  }

  private showProgress() {
    const campaign = GameContext.getCampaign();
    if (!campaign) return;
    this.developmentLabel.string = GameUtil.toUnitString(campaign.getTotalDevelopmentGained());
    const { passed, value } = getLadder(campaign.quest);
    this.progressValue.string = `${Math.floor(100 * value)}%`;
    const cells = this.list.itemViews;
    const onTheWay = value * cells.length - passed;
    for (const [i, cell] of cells.entries()) {
      const { vm } = cell;
      if (!vm) continue;
      // The way to a goal begins at the stone before it; the first one is half as long.
      const walked = i < passed ? 1 : i === passed ? onTheWay : 0;
      const next = i + 1 < passed ? 1 : i + 1 === passed ? onTheWay : 0;
      vm.before = i === 0 ? walked : Math.max(0, 2 * walked - 1);
      vm.behind = Math.min(1, 2 * next);
      cell.updateRoad();
    }
  }

  private onQuestUpdate() {
    this.showGoals();
    this.resetWidget.updateView();
  }
  private showReset() {
    this.resetWidget.active = CampaignQuestController.isWayOnOpen();
    if (this.resetWidget.active) this.resetWidget.initContent();
    this.showProgress();
  }

  private async claim() {
    const { isSuccess, data } = await CampaignQuestController.claimAllRewards();
    if (isSuccess && data?.rewards?.length) CampaignQuestController.showChestReward(data.rewards);
    this.showGoals();
    this.showReset();
  }

  private copyTeamId() {
    void copyId(GameContext.getCampaign()?.shortId);
  }
}

const figure = (onClick: () => void, icon: ReturnType<typeof sign>, ...words: ReturnType<typeof label>[]) =>
  new BaseButton(
    { ...rest, flexDirection: 'row', justifyContent: 'flex-start', gap: 10 },
    icon,
    column({ ...rest }, words),
  ).addClickListener(onClick);

/** For each goal the icon of the age that it opens. */
function getAgeIcons({ quest, beginAge, cultureLevel }: CampaignModel) {
  let age = vlt.config.get(ConfigName.Age, beginAge);
  return Object.values(quest).map(({ mainQuestConfig }) => {
    const { AgeEvolve, AgeEvolveCivilizationLevel: needed = 0 } = mainQuestConfig ?? {};
    if (!age || AgeEvolve !== '1' || (cultureLevel ?? needed) < needed) return undefined;
    age = vlt.config.get(ConfigName.Age, age.RearAgeID);
    return age?.IconName;
  });
}
