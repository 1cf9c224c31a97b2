import type { Row } from '../../../content/tables/read';
import { CampaignEventType, type ICampaignEvent, type IConsumable } from '../../../rules/campaign';
import { usefulRewards } from '../../campaign/usefulRewards';
import { ConfigName } from '../../core/ConfigName';
import { EventName } from '../../core/EventName';
import { features } from '../../core/Features';
import { GameContext } from '../../core/GameContext';
import { PageID } from '../../core/PageID';
import { VideoAdType } from '../../core/VideoAdType';
import { row } from '../../engine/box';
import { label } from '../../engine/label';
import { AlertPage } from '../../framework/AlertPage';
import { BaseButton } from '../../framework/BaseButton';
import { i18n } from '../../framework/LanguageData';
import { ListViewCtrl } from '../../framework/ListViewCtrl';
import { actions, mainButton, Toggle } from '../../framework/look/buttons';
import { popup } from '../../framework/look/frames';
import { colours, GAP, rest } from '../../framework/look/shapes';
import { sign } from '../../framework/look/signs';
import { Valley } from '../../framework/look/Valley';
import { vlt } from '../../framework/vlt';
import { CountdownText } from '../../toolkit/CountdownText';
import { ItemController } from '../../toolkit/ItemController';
import { ResPath } from '../../toolkit/ResPath';
import { CampaignEventController } from './CampaignEventController';
import { CampaignEventRewardView, type CampaignEventRewardViewModel } from './CampaignEventRewardView';
import { countDown } from './countDown';

const NONE = -1;
const CHEST = `${ResPath.AtlasCampaignEvent}Icon_Chest_01-2x`;
/** Where visitors stand in the valley. */
const ROAD = { x: 20, y: 1190 };

/** One visitor and his offer: choose something, watch a video for all of it, open one of three chests, or just take it. */
export class CampaignEventDetailPage extends AlertPage {
  readonly pageId = PageID.CampaignEventDetailPage;
  private event?: ICampaignEvent;
  private kind = '';
  private selected = NONE;
  private withVideo = false;

  private readonly time = new CountdownText({ look: 'title' });
  private readonly scene = new Valley(
    { height: 360, flexShrink: 0, padding: GAP, alignItems: 'flex-end', from: 880 },
    row(
      { height: 56, paddingLeft: 10, paddingRight: 18, gap: 6, back: 'ui/flat-28', backTint: colours.glass },
      sign('hourglass', 42),
      this.time,
    ),
  );
  private readonly desc = label('', { lines: 4, align: 'center' });
  private readonly rewards = new ListViewCtrl<CampaignEventRewardViewModel, CampaignEventRewardView>(
    () => new CampaignEventRewardView(),
    { flexDirection: 'row', justifyContent: 'center', gap: GAP, marginVertical: 8 },
  );
  private readonly tip = label('', { size: 'note', align: 'center', lines: 2 });
  private readonly videoWords = label('', { ...rest, lines: 2 });
  private readonly videoToggle = new Toggle();
  private readonly videoBox = new BaseButton(
    { flexDirection: 'row', minHeight: 96, paddingHorizontal: 20, gap: GAP, back: 'ui/inset' },
    sign('video', 56),
    this.videoWords,
    this.videoToggle,
  );
  private readonly claimBtn = mainButton('CampaignEventPage.btn.get', 'green', {
    name: 'claimBtn',
  }).addClickListener(this.onClaimClick, this);
  private readonly videoMark = sign('video', 56, { right: 22, top: 16 });
  protected override readonly board = popup(
    { title: '' },
    this.scene,
    this.desc,
    this.rewards,
    this.tip,
    this.videoBox,
    actions(this.closeBtn, this.claimBtn),
  );

  protected override onLoad() {
    super.onLoad();
    this.claimBtn.add(this.videoMark);
    for (const one of [this.videoBox, this.videoToggle]) one.addClickListener(this.switchVideo, this);
  }

  override onEnter(eventId: string) {
    this.event = GameContext.getCampaign()?.oneself.event?.events.find(({ id }) => id === eventId);
    const story = vlt.config.get(ConfigName.Event, this.event?.id);
    if (!this.event || !story) return this.closePage();
    this.selected = CampaignEventController.getDrawState(this.event)?.index ?? NONE;
    this.withVideo = false;
    this.kind = story.Type;
    this.showStory(story, this.event);
    this.showOffer();
  }

  private showStory({ Name, Desc, IconName }: Row<'Event'>, { infoIndex, expiredAt }: ICampaignEvent) {
    if (this.board.ribbon) this.board.ribbon.string = CampaignEventController.getEventName(Name, infoIndex);
    this.desc.string = CampaignEventController.getEventDesc(Desc, infoIndex);
    this.scene.clear();
    this.scene.place(ResPath.AtlasCampaignEvent + IconName, ROAD.x, ROAD.y, 1.7, 60);
    countDown(this.time, expiredAt, () => this.closePage(), 'title');
  }

  private get isPicked() {
    return this.selected !== NONE;
  }

  private showOffer() {
    const { ALTERNATIVE, WHOLE, DRAW } = CampaignEventType;
    const mustPick = this.kind === ALTERNATIVE || this.kind === DRAW;
    const isOpen = !mustPick || this.isPicked;
    if (this.kind === WHOLE) this.withVideo = true;
    this.rewards.init(this.event ? this.getRewards(this.event) : []);
    this.tip.string = isOpen ? '' : i18n.t(`CampaignEventPage.tip.${this.kind === DRAW ? 'draw' : 'alternative'}`);
    this.tip.active = !isOpen;
    this.videoBox.active = this.kind === ALTERNATIVE || (this.kind === DRAW && this.isPicked);
    this.videoWords.string = i18n.t(`CampaignEventPage.label.${this.kind === DRAW ? 'all' : 'double'}`);
    this.videoToggle.checked = this.withVideo;
    this.videoMark.active = this.kind === WHOLE; // elsewhere the box above says it
    this.claimBtn.showStyle(isOpen);
  }

  private getRewards({ rewards }: ICampaignEvent): CampaignEventRewardViewModel[] {
    const onClick = (index: number) => this.pick(index);
    if (this.kind === CampaignEventType.DRAW) return this.getChests(rewards).map((one) => ({ ...one, onClick }));
    const isChoice = this.kind === CampaignEventType.ALTERNATIVE;
    const isTwice = isChoice && this.withVideo;
    return rewards.map((reward, index) => {
      const selected = !isChoice || index === this.selected;
      const goods = show({ ...reward, value: reward.value * (isTwice ? 2 : 1) });
      const showMask = this.isPicked && !selected;
      return { index, ...goods, double: isTwice, selected, active: selected, showMask, onClick };
    });
  }

  /** Whichever chest is picked holds the first of the rewards; then all may be looked into. */
  private getChests(rewards: readonly IConsumable[]) {
    const [won, ...others] = rewards;
    const inside = won && others.toSpliced(this.selected, 0, won);
    return rewards.map((_, index) => {
      const reward = this.isPicked && inside?.[index];
      const selected = this.isPicked && (this.withVideo || index === this.selected);
      const goods = reward ? show(reward) : { icon: CHEST, value: '' };
      return { index, ...goods, selected, active: selected || !this.isPicked, showMask: this.isPicked && !selected };
    });
  }

  private pick(index: number) {
    if (!this.event || index === this.selected) return;
    if (this.kind === CampaignEventType.DRAW) {
      if (this.isPicked) return;
      CampaignEventController.saveDrawState(this.event, index);
    } else if (this.kind !== CampaignEventType.ALTERNATIVE) return;
    this.selected = index;
    this.showOffer();
  }
  private switchVideo() {
    this.withVideo = !this.withVideo;
    this.showOffer();
  }

  private onClaimClick() {
    const { ALTERNATIVE, DRAW } = CampaignEventType;
    if ((this.kind === ALTERNATIVE || this.kind === DRAW) && !this.isPicked) {
      return GameContext.showTips(this.tip.string);
    }
    if (this.withVideo) features.AdsManager.showVideoAd(VideoAdType.CampaignEvent, () => void this.claim());
    else void this.claim();
  }

  private async claim() {
    const id = this.event?.id;
    if (!id) return;
    const { isSuccess, data } = await CampaignEventController.claim(id, this.withVideo, this.selected);
    if (isSuccess) {
      CampaignEventController.removeDrawState(id);
      vlt.event.emit(EventName.CAMPAIGN_EVENT_CLAIMED, undefined);
      if (data?.rewards) {
        vlt.ui.open(PageID.ClaimRewardViewLite, { rewards: data.rewards, showEffect: true });
      }
    }
    this.closePage();
  }
}

function show(reward: IConsumable) {
  const [{ type, id, value } = reward] = usefulRewards([reward]);
  const icon = ItemController.getItemIconPath(type, id) + (ItemController.getItemIcon(type, id) ?? '');
  return { icon, value: ItemController.getItemValue(value, type, id) };
}
