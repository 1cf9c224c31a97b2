import type { ICampaignRemains } from '../../../rules/campaign';
import { AttributeController } from '../../campaign/AttributeController';
import { CampaignMemberController } from '../../campaign/CampaignMemberController';
import { BadgeContext } from '../../core/BadgeContext';
import { BadgeType } from '../../core/BadgeType';
import { ConfigName } from '../../core/ConfigName';
import { EventName } from '../../core/EventName';
import { features } from '../../core/Features';
import { GameContext } from '../../core/GameContext';
import { Global } from '../../core/Global';
import { PageID } from '../../core/PageID';
import { VideoAdType } from '../../core/VideoAdType';
import { column, row } from '../../engine/box';
import { stopTweens, tween } from '../../engine/tween';
import { i18n } from '../../framework/LanguageData';
import { ListViewCtrl } from '../../framework/ListViewCtrl';
import { text } from '../../framework/LocalizedLabel';
import { actions, button, mainButton, wordsOf } from '../../framework/look/buttons';
import { panel } from '../../framework/look/frames';
import { middle, rest } from '../../framework/look/shapes';
import { sign } from '../../framework/look/signs';
import { vlt } from '../../framework/vlt';
import { GameUtil } from '../../toolkit/GameUtil';
import { ItemController } from '../../toolkit/ItemController';
import { ResPath } from '../../toolkit/ResPath';
import { explain, tip } from '../../toolkit/tip';
import { MapPanelPage } from '../land/MapPanelPage';
import { CampaignRemainsController } from './CampaignRemainsController';
import { CampaignRuneController } from './CampaignRuneController';
import {
  CampaignRemainsOptionState,
  CampaignRemainsOptionView,
  type RemainsOptionViewModel,
} from './RemainsOptionView';
import { RuneItemView, type RuneItemViewModel, runeRows } from './RuneItemView';

const NONE = -1;

/** A ruin offers some runes, of which the player takes one. */
export class CampaignRemainsView extends MapPanelPage {
  readonly pageId = PageID.CampaignRemainsView;
  private ruin?: ICampaignRemains;
  private selected = NONE;
  private refreshLimit = 0;

  readonly options = new ListViewCtrl<RemainsOptionViewModel, CampaignRemainsOptionView>(
    () => new CampaignRemainsOptionView(),
    { gap: 12 },
  );
  private readonly runes = new ListViewCtrl<RuneItemViewModel, RuneItemView>(() => new RuneItemView(), runeRows);
  private readonly refreshBtn = button('', 'blue', {
    name: 'refreshBtn',
    icon: 'again',
    minWidth: 130,
  }).addClickListener(this.drawAnew, this);
  private readonly claimBtn = mainButton('CampaignRemainsView.btn.claim', 'green', {
    name: 'claimBtn',
  }).addClickListener(this.claim, this);
  protected override readonly board = column(
    { name: 'root', width: '100%', height: '100%' },
    row(
      { ...rest, alignItems: 'flex-end', justifyContent: 'center', paddingBottom: 10 },
      row({ height: 60, paddingHorizontal: 28, paddingBottom: 4, ...middle, back: 'ui/plank' }, wordsOf('Cell.name.8')),
    ),
    panel(
      { height: 890 },
      this.options,
      column(
        { flexGrow: 1, justifyContent: 'center', gap: 8 },
        text('CampaignRemainsView.desc.current', { size: 'note' }),
        this.runes,
      ),
      actions(this.closeBtn, this.refreshBtn, this.claimBtn),
    ),
  );

  protected override onLoad() {
    super.onLoad();
    this.refreshBtn.addChild(sign('video', 52, { right: -14, top: -16 }));
  }

  override onEnter(cellId: string) {
    this.focusPlace(cellId);
    this.refreshLimit = CampaignMemberController.getRemainsRefreshLimit();
    this.runes.init(CampaignRuneController.getSlots(showRune));
    this.updateContent();
  }

  private updateContent() {
    this.ruin = GameContext.getCampaign()?.getRemains(this.cellId);
    const refreshed = this.ruin?.refresh ?? 0;
    this.refreshBtn.active = refreshed < this.refreshLimit;
    this.refreshBtn.string =
      this.refreshLimit > 1 ? `${refreshed}/${this.refreshLimit}` : i18n.t('CampaignRemainsView.btn.refresh');
    this.select(NONE);
  }

  private select(index: number) {
    this.selected = index;
    this.options.init(this.getOptions());
    this.claimBtn.showStyle(index !== NONE);
  }

  private getOptions(): RemainsOptionViewModel[] {
    const offer = this.ruin?.options ?? [];
    const offered = offer.length > 0 ? offer.flatMap((id, index) => describeRune(id, index) ?? []) : [describeGift()];
    return offered.map((one) => ({ ...one, state: this.stateOf(one.index), onClick: (vm) => this.choose(vm) }));
  }
  private stateOf(index: number) {
    const { DEFAULT, SELECT, DISABLE } = CampaignRemainsOptionState;
    if (this.selected === NONE) return DEFAULT;
    return index === this.selected ? SELECT : DISABLE;
  }
  private choose({ index }: RemainsOptionViewModel) {
    if (index !== this.selected) this.select(index);
  }

  private async claim() {
    const { ruin, cellId } = this;
    if (!ruin || ruin.claimed) return;
    if (this.selected === NONE) return this.pointAtOptions();
    const answer = await CampaignRemainsController.claim(cellId, ruin.options.length > 0 ? this.selected : NONE);
    if (answer.isSuccess) {
      tip('CampaignRemains.tip.claimSuccess');
      BadgeContext.updateBadgeState(BadgeType.Camp_Rune, true);
    }
    this.closePage();
    vlt.event.emit(EventName.CAMPAIGN_REMAINS_UPDATE, cellId);
  }

  /** One of them has to be tapped first. */
  private pointAtOptions() {
    for (const [i, view] of this.options.itemViews.entries()) {
      stopTweens(view);
      tween(view)
        .set({ uniformScale: 1 })
        .delay(i * 0.06)
        .to(0.1, { uniformScale: 1.04 })
        .to(0.15, { uniformScale: 1 })
        .start();
    }
  }

  private drawAnew() {
    const { cellId } = this;
    if ((this.ruin?.refresh ?? 0) >= this.refreshLimit) return;
    features.AdsManager.showVideoAd(VideoAdType.RemainsRefresh, async () => {
      const answer = await CampaignRemainsController.refresh(cellId);
      if (answer.isSuccess) this.updateContent();
      else this.closePage();
      vlt.event.emit(EventName.CAMPAIGN_REMAINS_UPDATE, cellId);
    });
  }
}

type Offered = Omit<RemainsOptionViewModel, 'state' | 'onClick'>;

/** At the level that it would have then; nothing beyond the last. */
function describeRune(runeId: string, index: number): Offered | undefined {
  const row = vlt.config.get(ConfigName.Rune, runeId);
  const level = CampaignRuneController.getLevel(runeId) + 1;
  const gain = vlt.config.get(ConfigName.Attribute, row?.AttributeID[level - 1]);
  if (!row || !gain) return undefined;
  const name = CampaignRuneController.getRuneName(row.Name);
  const rune = { icon: ResPath.AtlasHome + row.IconName, level };
  return { index, name, desc: AttributeController.getAttributeDesc(gain), rune };
}

/** Where no rune is left. */
function describeGift(): Offered {
  const reward = GameContext.serverConfig.campaign.remainsGuaranteeReward;
  const { type, id } = reward;
  return { index: 0, name: ItemController.getItemName(type, id), desc: ItemController.getItemDesc(type, id), reward };
}

function showRune(runeId: string, view: RuneItemView) {
  const { gold, goldOl, gray, grayOl } = Global.font;
  const lines = CampaignRuneController.getLevels(runeId).map(({ level, desc, active }) => {
    const tag = GameUtil.formatWithColor(`[LV ${level}]`, active ? gold : gray, active ? goldOl : grayOl);
    return `${tag} ${active ? desc : GameUtil.formatWithColor(GameUtil.withoutColours(desc), '#8a8393')}`;
  });
  const name = vlt.config.get(ConfigName.Rune, runeId)?.Name ?? '';
  explain(view, i18n.t(`CampaignRune.name.${name}`), ...lines);
}
