import { gems } from '../../../rules/items';
import { ConfigName } from '../../core/ConfigName';
import { EventName } from '../../core/EventName';
import { GameContext } from '../../core/GameContext';
import { PageID } from '../../core/PageID';
import { column, row, space } from '../../engine/box';
import { label } from '../../engine/label';
import { richText } from '../../engine/richText';
import { ScrollView } from '../../engine/scroll';
import { stopTweens, tween } from '../../engine/tween';
import { AlertPage } from '../../framework/AlertPage';
import { i18n } from '../../framework/LanguageData';
import { text } from '../../framework/LocalizedLabel';
import { actions, leave, mainButton } from '../../framework/look/buttons';
import { empty, section } from '../../framework/look/fields';
import { popup } from '../../framework/look/frames';
import { colours, GAP, type Rank, rankColours, rankOf, rest } from '../../framework/look/shapes';
import { Plate, sign } from '../../framework/look/signs';
import { vlt } from '../../framework/vlt';
import { CountdownText } from '../../toolkit/CountdownText';
import { FilterMenuView } from '../../toolkit/filter/FilterMenuView';
import { type FilterSelection, FilterType } from '../../toolkit/filter/options';
import { ItemController } from '../../toolkit/ItemController';
import { priceButton } from '../../toolkit/items/CurrencyButton';
import { ResPath } from '../../toolkit/ResPath';
import { SuperLayout } from '../../toolkit/SuperLayout';
import { getPortrait } from './BookCelebrityView';
import { CampaignCelebrityItemView, type CampaignCelebrityItemViewModel, CELL } from './CampaignCelebrityItemView';
import { CelebrityController } from './CelebrityController';
import { CelebritySetsView } from './CelebritySetsView';
import { CelebrityStage } from './CelebrityStage';

/** From there a person comes, and there he goes. */
const ABOVE = 200;

/** Who of the player's celebrities lives in his town: one at a time. */
export class CampaignCelebrityView extends AlertPage {
  readonly pageId = PageID.CampaignCelebrityView;
  private selectedId = '';
  private readonly sets = new CelebritySetsView();

  // Everybody who could come
  private readonly typeFilter = new FilterMenuView(FilterType.CelebrityType);
  private readonly qualityFilter = new FilterMenuView(FilterType.CelebrityQuality);
  private readonly menus = row({ ...rest, gap: GAP }, this.typeFilter, this.qualityFilter);
  private readonly list = new SuperLayout<CampaignCelebrityItemViewModel, CampaignCelebrityItemView>(
    () => new CampaignCelebrityItemView(),
    { cellHeight: CELL, gap: 10, padding: 4, fade: colours.sunk },
  );
  private readonly listField = section({ ...rest, padding: 12, paddingBottom: 4 }, this.list);
  private readonly nobody = empty('crown', 'CampaignCelebrityView.tip.empty');
  private readonly hint = text('', { size: 'note', lines: 2, align: 'center' });
  private readonly restTime = new CountdownText({ size: 'note' });
  private readonly selectFace = column({ ...rest, gap: GAP }, this.nobody, this.listField, this.hint, this.restTime);

  // One of them
  private readonly level = new Plate('', { height: 52, paddingHorizontal: 18 });
  private readonly kind = { icon: sign('', 44), words: label('') };
  private readonly quality = { icon: sign('', 44), words: label('') };
  private readonly inTown = text('CampaignCelebrityView.label.activated', { look: 'title' });
  private readonly inTownSign = row({ height: 52, paddingHorizontal: 18, back: 'ui/nameplate-green' }, this.inTown);
  private readonly stage = new CelebrityStage(
    { height: 300, padding: 14, justifyContent: 'space-between' },
    row({}, this.level),
    row({}, space(), this.inTownSign),
  );
  private readonly bonus = richText('', { lines: 12 });
  private readonly scroll = new ScrollView({ flexGrow: 1, fade: colours.sunk }, this.bonus);
  private readonly changeTime = new CountdownText({ size: 'note' });
  private readonly detailFace = column(
    { ...rest, gap: GAP },
    this.stage,
    row(
      { gap: 24, justifyContent: 'center', flexShrink: 0 },
      ...[this.kind, this.quality].map(({ icon, words }) => row({ gap: 8 }, icon, words)),
    ),
    section(rest, text('CampaignCelebrityView.detail.buff', { size: 'note' }), this.scroll),
    this.changeTime,
  );

  private readonly backBtn = leave('back', { name: 'backBtn' }).addClickListener(() => this.leavePerson());
  private readonly replaceBtn = mainButton('CampaignCelebrityView.btn.replace', 'blue', {
    name: 'replaceBtn',
  }).addClickListener(() => this.leavePerson());
  private readonly activateBtn = priceButton('', 'green', { name: 'activateBtn' }).addClickListener(
    () => void this.activate(),
  );
  protected override readonly board = popup(
    { title: '', height: 900 },
    this.sets,
    this.selectFace,
    this.detailFace,
    actions(this.closeBtn, this.menus, this.backBtn, this.replaceBtn, this.activateBtn),
  );

  constructor() {
    super();
    for (const one of [this.restTime, this.changeTime]) {
      one.setStringFormat((time) => `${i18n.t('CampaignCelebrityView.label.leftTime')} ${time}`);
    }
  }

  protected override addListeners() {
    vlt.event.on(EventName.FILTER_SELECT_CHANGED, this.onFilter, this);
    vlt.event.on(EventName.CAMPAIGN_DATA_REFRESH, () => this.sets.refresh(), this); // team mates light them, too
  }

  override onEnter() {
    this.sets.refresh();
    this.typeFilter.initCustomView(CelebrityController.generateFilterTypeViewModels());
    this.qualityFilter.initCustomView(CelebrityController.generateFilterQualityViewModels());
    const activated = GameContext.getCampaign()?.getActivatedCelebrity();
    if (activated) this.showPerson(activated, false);
    else this.showList();
  }
  override onExit(_args?: unknown, done?: () => void) {
    this.stand();
    done?.();
  }

  /** Milliseconds; nothing when another one may be called now. */
  private get restUntil() {
    const campaign = GameContext.getCampaign();
    const end = campaign?.getCelebrityReplaceCDExpireTime() ?? 0;
    return campaign && end > campaign.getNowTime() ? end : undefined;
  }

  private onFilter(_name: string, { type, selectId }: FilterSelection) {
    const menu = [this.typeFilter, this.qualityFilter].find((one) => one.type === type);
    if (!menu) return;
    menu.updateView(selectId);
    this.updateList();
  }

  private showFace(face: typeof this.selectFace) {
    for (const one of [this.selectFace, this.detailFace]) one.active = one === face;
    for (const one of [this.menus, this.backBtn, this.replaceBtn, this.activateBtn]) one.active = false;
  }

  private showTitle(title: string, rank: Rank | 'red') {
    if (this.board.ribbon) Object.assign(this.board.ribbon, { string: title, rank });
  }

  private showList() {
    this.showFace(this.selectFace);
    this.showTitle(i18n.t('CampaignCelebrityView.title'), 'red');
    const hasAny = GameContext.getMember()?.ownCelebrity() ?? false;
    this.nobody.active = !hasAny;
    for (const one of [this.menus, this.listField, this.hint]) one.active = hasAny;
    const isCalled = GameContext.getCampaign()?.hasCelebrityActivated();
    this.hint.key = `CampaignCelebrityView.tip.${isCalled ? 'activated' : 'notActivated'}`;
    this.updateList();
    this.countDown(this.restTime, () => {
      this.restTime.active = false;
    });
  }

  private countDown(view: CountdownText, done: () => void) {
    const end = this.restUntil;
    view.active = end !== undefined;
    view.clearEvent();
    if (end === undefined) return;
    view.addEndEvent(done);
    view.refreshTimer(Math.floor(end / 1000));
  }

  private updateList() {
    const campaign = GameContext.getCampaign();
    const people = (GameContext.getMember()?.getCelebrityList() ?? [])
      .flatMap((id): CampaignCelebrityItemViewModel[] => {
        const vm = getPortrait(id);
        if (!vm || !this.typeFilter.isOptionValid(vm.type) || !this.qualityFilter.isOptionValid(vm.quality)) return [];
        const activated = campaign?.isCelebrityActivated(id) ?? false;
        return [{ ...vm, activated, onClick: (celebrityId) => this.showPerson(celebrityId, true) }];
      })
      .sort(byRank);
    void this.list.init(people);
    this.list.scrollToTop();
  }

  private showPerson(celebrityId: string, animated: boolean) {
    const config = vlt.config.get(ConfigName.GreatPerson, celebrityId);
    const vm = getPortrait(celebrityId);
    if (!config || !vm) return;
    this.selectedId = celebrityId;
    this.showFace(this.detailFace);
    const rank = rankOf(config.Quality);
    this.stage.show(config);
    this.showTitle(vm.name, rank);
    this.level.string = `LV ${vm.level}`;
    this.level.setBackTint(rankColours[rank]);
    this.kind.icon.path = ResPath.AtlasCelebrity + vm.typeIcon;
    this.kind.words.string = CelebrityController.getCelebrityTypeName(vm.type);
    this.quality.icon.path = ResPath.AtlasCommon + (ItemController.getQualityIcon(vm.quality) ?? '');
    this.quality.words.string = CelebrityController.getCelebrityQualityName(vm.quality);
    this.bonus.string = CelebrityController.getCelebrityAttributeDesc(config, vm.level);
    this.scroll.scrollToTop();

    const activated = GameContext.getCampaign()?.isCelebrityActivated(celebrityId) ?? false;
    this.inTownSign.active = activated;
    this.replaceBtn.active = activated;
    this.backBtn.active = !activated;
    this.activateBtn.active = !activated;
    this.changeTime.active = false;
    if (!activated) this.showActivate();
    if (animated) this.enter();
    else this.stand();
  }

  /** The first one comes for nothing; another one in his place costs gems and some patience. */
  private showActivate() {
    const isCalled = GameContext.getCampaign()?.hasCelebrityActivated() ?? false;
    this.activateBtn.string = i18n.t(`CampaignCelebrityView.btn.${isCalled ? 'replace' : 'activate'}`);
    const { celebrityReplaceCost: value } = GameContext.serverConfig.campaign;
    const price = [gems(value)];
    this.activateBtn.init(isCalled && !this.restUntil ? price : []);
    this.countDown(this.changeTime, () => this.showActivate());
  }

  private async activate() {
    const isFirst = !GameContext.getCampaign()?.hasCelebrityActivated();
    if (this.restUntil) return GameContext.showTips(i18n.t('CampaignCelebrityView.tip.waitReplaceCD'));
    if (!isFirst && !this.activateBtn.getCurrency()) return this.showActivate(); // he has yet to see the price
    if (!this.activateBtn.IsActive) return GameContext.showTips(i18n.t('Currency.tip.notEnough.gem'));
    const { isSuccess } = await CelebrityController.activate(this.selectedId);
    if (isSuccess && isFirst) CelebrityController.refreshCelebrityBadgeState();
    else if (isSuccess) GameContext.showTips(i18n.t('CampaignCelebrityView.tip.replaceSuccess'));
    this.closePage();
  }

  private leavePerson() {
    this.stand();
    tween(this.detailFace).to(0.3, { opacity: 0 }).start();
    tween(this.detailFace.pivot)
      .to(0.3, { y: ABOVE }, { easing: 'backIn' })
      .call(() => this.showList())
      .start();
  }
  private enter() {
    this.stand();
    this.detailFace.opacity = 1;
    this.detailFace.pivot.y = ABOVE;
    tween(this.detailFace).to(0.3, { opacity: 255 }).start();
    tween(this.detailFace.pivot).to(0.3, { y: 0 }, { easing: 'backOut' }).start();
  }
  private stand() {
    for (const one of [this.detailFace, this.detailFace.pivot]) stopTweens(one);
    this.detailFace.opacity = 255;
    this.detailFace.pivot.y = 0;
  }
}

/** The strongest first. */
const byRank = (a: CampaignCelebrityItemViewModel, b: CampaignCelebrityItemViewModel) =>
  b.level - a.level ||
  Number(b.quality) - Number(a.quality) ||
  Number(a.type) - Number(b.type) ||
  Number(a.celebrityId) - Number(b.celebrityId);
