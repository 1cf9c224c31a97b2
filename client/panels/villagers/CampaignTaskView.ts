import { CurrencyType, gems } from '../../../rules/items';
import { REFUSALS } from '../../../rules/refusals';
import { CampaignCampController } from '../../campaign/CampaignCampController';
import type { CampaignModel } from '../../campaign/CampaignModel';
import { usefulRewards } from '../../campaign/usefulRewards';
import { ConfigName } from '../../core/ConfigName';
import { features } from '../../core/Features';
import { GameContext } from '../../core/GameContext';
import { PageID } from '../../core/PageID';
import { column, row } from '../../engine/box';
import { picture } from '../../engine/picture';
import { ScrollView } from '../../engine/scroll';
import { AlertPage } from '../../framework/AlertPage';
import { i18n } from '../../framework/LanguageData';
import { ListViewCtrl } from '../../framework/ListViewCtrl';
import { actions } from '../../framework/look/buttons';
import { section } from '../../framework/look/fields';
import { popup } from '../../framework/look/frames';
import { colours, middle, rest } from '../../framework/look/shapes';
import { sign } from '../../framework/look/signs';
import { vlt } from '../../framework/vlt';
import { CountdownText } from '../../toolkit/CountdownText';
import { CurrencyController } from '../../toolkit/CurrencyController';
import { GameUtil } from '../../toolkit/GameUtil';
import { priceButton } from '../../toolkit/items/CurrencyButton';
import { hasEnough } from '../../toolkit/items/needs';
import { ResPath } from '../../toolkit/ResPath';
import { tip } from '../../toolkit/tip';
import { CampaignTaskItemView, type LockedRequest, type Request } from './CampaignTaskItemView';

/** Seconds between two questions for new requests. */
const PAUSE = 10;

/** What the villagers ask for, what they give for it, and when they will have new wishes. */
export class CampaignTaskView extends AlertPage {
  readonly pageId = PageID.CampaignTaskView;
  private askedAt = 0;

  private readonly countdown = new CountdownText({ size: 'note' });
  readonly list = new ListViewCtrl<Request | LockedRequest, CampaignTaskItemView>(() => new CampaignTaskItemView(), {
    gap: 12,
  });
  private readonly scroll = new ScrollView({ fade: colours.sunk }, this.list);
  private readonly nobody = column(
    { ...rest, ...middle },
    picture(`${ResPath.AtlasHome}Bg_Camp_Pic-2x`, { width: 448, height: 360 }),
  );
  private readonly refreshBtn = priceButton('CampaignTaskView.btn.refresh', 'blue', {
    name: 'refreshBtn',
    size: 'text',
  }).addClickListener(this.buyRenewal, this);
  protected override readonly board = popup(
    { title: 'CampaignTaskView.title', height: 1090 },
    row({ gap: 12, ...middle }, sign('hourglass', 44), this.countdown),
    section({ ...rest, paddingBottom: 4 }, this.scroll, this.nobody),
    actions(this.closeBtn, this.refreshBtn),
  );

  protected override onLoad() {
    super.onLoad();
    this.countdown.useRealTime(false);
  }

  override onEnter() {
    const { npcQuestRefreshCost: value } = GameContext.serverConfig.campaign;
    this.refreshBtn.init([gems(value)]);
    this.build();
  }

  override onExit(_args?: unknown, done?: () => void) {
    this.countdown.clearEvent();
    this.unschedule(this.askForNew);
    done?.();
  }

  private build() {
    const campaign = GameContext.getCampaign();
    if (!campaign) return;
    const requests = this.getRequests(campaign);
    this.list.init(requests);
    this.scroll.scrollToTop();
    this.scroll.active = requests.length > 0;
    this.nobody.active = requests.length === 0;
    const text = i18n.t(`CampaignTaskView.desc.${requests.length > 0 ? 'refresh' : 'complete'}`);
    this.countdown.setStringFormat((time) => GameUtil.stringFormat(text, time));
    this.waitForNew(campaign);
  }

  private getRequests({ oneself: { npcQuest }, camp }: CampaignModel): (Request | LockedRequest)[] {
    const quests = npcQuest?.quest ?? {};
    const open = Object.entries(quests)
      .sort(([a], [b]) => Number(a) - Number(b))
      .flatMap(([index, { id, resIndex, rewards, materials, claimed }]): Request[] => {
        const row = vlt.config.get(ConfigName.NPCQuest, id);
        if (claimed || !row) return [];
        const enough = hasEnough(materials);
        const villager = row.NPCResourceName[resIndex] ?? '';
        const onSubmit = (request: Request) => void this.deliver(request);
        const request = { index: Number(index), quality: row.Quality, villager, materials, enough, onSubmit };
        return [{ ...request, rewards: usefulRewards(rewards) }];
      });
    const next = vlt.config.get(ConfigName.TownHall, camp.level + 1);
    const isMoreToCome = next !== undefined && next.NPCQuestLimit > Object.keys(quests).length;
    return isMoreToCome ? [...open, { locked: true }] : open;
  }

  /** When the time is over already, the server has nothing new yet: it is asked again after a while. */
  private waitForNew(campaign: CampaignModel) {
    const end = Math.floor(Date.parse(campaign.oneself.npcQuest?.refresh ?? '') / 1000);
    if (Number.isNaN(end)) return this.countdown.setText('');
    this.unschedule(this.askForNew);
    this.countdown.clearEvent();
    if (end > campaign.getNowTime(true)) this.countdown.addEndEvent(this.askForNew);
    else this.scheduleOnce(this.askForNew, Math.max(0, PAUSE - (Date.now() - this.askedAt) / 1000));
    this.countdown.refreshTimer(end);
  }

  private readonly askForNew = async () => {
    this.askedAt = Date.now();
    await CampaignCampController.getTasks();
    CampaignCampController.updateCacheTaskRefreshTime();
    if (this.isEnabled) this.build(); // it may have been closed meanwhile
  };

  private async deliver({ index, rewards, enough }: Request) {
    if (!enough) return tip(`Error.${REFUSALS.notEnoughToDeliver}`);
    const answer = await CampaignCampController.completeTask(index);
    if (answer.isSuccess) {
      vlt.ui.open(PageID.ClaimRewardViewLite, { rewards, showEffect: true });
    }
    this.build();
  }

  private async buyRenewal() {
    const { npcQuestRefreshCost, npcQuestRefreshLimit } = GameContext.serverConfig.campaign;
    const bought = GameContext.getCampaign()?.oneself.npcQuest?.refreshTimes ?? 0;
    if (bought >= npcQuestRefreshLimit) return tip(`Error.${REFUSALS.noVillagerQuestRefreshLeft}`);
    if (!CurrencyController.affordCurrency(CurrencyType.Gem, npcQuestRefreshCost))
      return tip('Currency.tip.notEnough.gem');
    const answer = await CampaignCampController.refreshTask();
    if (answer.isSuccess) features.TrackingManager.gemSpentNpcQuestRefresh();
    this.build();
  }
}
