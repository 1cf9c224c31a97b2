import { FullPage } from '../../campaign/FullPage';
import { EventName } from '../../core/EventName';
import { GameContext } from '../../core/GameContext';
import { PageID } from '../../core/PageID';
import { row } from '../../engine/box';
import { worldPos } from '../../engine/space';
import { i18n } from '../../framework/LanguageData';
import { text } from '../../framework/LocalizedLabel';
import { leave, mainButton, Token } from '../../framework/look/buttons';
import { celebrate } from '../../framework/look/feast';
import { section } from '../../framework/look/fields';
import { fullPage } from '../../framework/look/frames';
import { equal, GAP, rest } from '../../framework/look/shapes';
import { Valley } from '../../framework/look/Valley';
import { vlt } from '../../framework/vlt';
import { CurrencyController, ResBarType } from '../../toolkit/CurrencyController';
import { ResPath } from '../../toolkit/ResPath';
import { TabView } from '../../toolkit/TabView';
import { CampaignWonderController } from './CampaignWonderController';
import { WonderAltarView } from './WonderAltarView';
import { WonderEvolveView } from './WonderEvolveView';
import { WonderStageRewardView } from './WonderStageRewardView';

const [EVOLVE, ALTAR] = [0, 1];

/** The wonder that the members of a campaign build together. */
export class WonderPage extends FullPage {
  readonly pageId = PageID.WonderPage;
  /** As last shown. */
  private isBuilding = false;
  private readonly infoBtn = new Token('icon/info', { name: 'infoBtn' }).addClickListener(() => this.explain());
  private readonly site = new Valley(
    { ...rest, minHeight: 240, padding: 14, alignItems: 'flex-end', from: 712, zoom: 0.8, least: 390 },
    this.infoBtn,
  );
  private readonly building = this.site.place('', 0, 965, 0.88);
  private readonly stages = new WonderStageRewardView();
  private readonly tabs = new TabView()
    .addClickCheck((index) => this.checkTab(index))
    .addClickListener((index) => this.showTab(index));
  private readonly evolve = new WonderEvolveView();
  private readonly altar = new WonderAltarView();
  private readonly hint = text('WonderPage.desc.exchange', { ...equal, look: 'title', lines: 2, align: 'center' });
  private readonly spinBtn = mainButton('WonderPage.btn.spin', 'gold', { name: 'spinBtn' }).addClickListener(
    () => void this.altar.spin(),
  );
  private readonly offer = row({ ...rest, gap: GAP }, this.altar.spinTimes, this.spinBtn);
  private readonly closeBtn = leave('back', { name: 'closeBtn' }).addClickListener(() => this.closePage());
  protected override readonly board = fullPage(
    { title: '', foot: [this.closeBtn, this.hint, this.offer] },
    this.site,
    this.stages,
    text('WonderPage.desc.stageReward', { size: 'note', lines: 2, align: 'center' }),
    this.tabs,
    section({ height: 380 }, this.evolve, this.altar),
  );

  protected override addListeners() {
    vlt.event.on(EventName.CAMPAIGN_RES_CHANGE, this.refresh, this);
    vlt.event.on(EventName.CAMPAIGN_DATA_REFRESH, this.refresh, this); // a claimed reward changes no stock of the campaign
  }

  override onEnter() {
    CurrencyController.showResBar(ResBarType.None);
    const { wonder } = this;
    if (!wonder) return this.closePage();
    this.showWonder();
    const tabs = ['donate', 'altar'].map((name) => ({ text: `WonderPage.tab.${name}` }));
    this.tabs.init(tabs, wonder.isComplete ? ALTAR : EVOLVE);
  }

  private get wonder() {
    return GameContext.getCampaign()?.wonder;
  }

  private refresh() {
    const wasBuilding = this.isBuilding;
    this.showWonder();
    if (wasBuilding && !this.isBuilding) celebrate(this, this.site, 'wonder');
    const isOver = this.wonder?.isComplete && this.tabs.getCurrentIndex() === EVOLVE;
    this.tabs.reset(isOver ? ALTAR : this.tabs.getCurrentIndex());
  }

  private showWonder() {
    const { wonder } = this;
    if (!wonder) return;
    this.isBuilding = !wonder.isComplete;
    const index = wonder.getCurrentStageIndex();
    if (this.board.ribbon) this.board.ribbon.string = CampaignWonderController.getWonderStageName(index);
    const image = wonder.getWonderImage() ?? wonder.getWonderImage(1);
    this.building.path = image ? ResPath.TexWonder + image : '';
    this.stages.updateContent(wonder);
  }

  private checkTab(index: number) {
    const refusal = index === EVOLVE ? this.wonder?.isComplete : (this.wonder?.getCurrentStageIndex() ?? 0) < 1;
    if (refusal) GameContext.showTips(i18n.t(`WonderPage.tip.${index === EVOLVE ? 'donateComplete' : 'altarNotOpen'}`));
    return !refusal;
  }

  private showTab(index: number) {
    if (!this.wonder) return;
    const isAltar = index === ALTAR;
    this.evolve.active = !isAltar;
    this.altar.active = isAltar;
    this.hint.active = !isAltar;
    this.offer.active = isAltar;
    if (isAltar) this.altar.updateContent(this.wonder);
    else this.evolve.updateContent(this.wonder);
  }

  private explain() {
    const [title, desc] = ['title', 'desc'].map((part) => i18n.t(`WonderPage.rule.${part}`));
    vlt.ui.open(PageID.StickerTipPage, { title, desc, worldPos: worldPos(this.infoBtn) });
  }
}
