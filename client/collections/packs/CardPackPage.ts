import type { IConsumable } from '../../../rules/campaign';
import { ItemType } from '../../../rules/items';
import { FullPage } from '../../campaign/FullPage';
import { BadgeContext } from '../../core/BadgeContext';
import { ConfigName } from '../../core/ConfigName';
import { EventName } from '../../core/EventName';
import { features } from '../../core/Features';
import { GameContext } from '../../core/GameContext';
import { PageID } from '../../core/PageID';
import { row, space } from '../../engine/box';
import { i18n } from '../../framework/LanguageData';
import { text } from '../../framework/LocalizedLabel';
import { leave, Toggle, Token } from '../../framework/look/buttons';
import { section } from '../../framework/look/fields';
import { fullPage } from '../../framework/look/frames';
import { colours, GAP, rankOf, rest } from '../../framework/look/shapes';
import { Plate, sign } from '../../framework/look/signs';
import { vlt } from '../../framework/vlt';
import { CurrencyController, ResBarType } from '../../toolkit/CurrencyController';
import { GameUtil } from '../../toolkit/GameUtil';
import { qualityOf } from '../../toolkit/items/CommonItemView';
import { CurrencyButton } from '../../toolkit/items/CurrencyButton';
import { SuperLayout } from '../../toolkit/SuperLayout';
import { TimeUtil } from '../../toolkit/TimeUtil';
import { CardPackController, CardPackType, SERIES, SERIES_PACK } from './CardPackController';
import { CardPackOptionItemView, type CardPackOptionViewModel, OPTION } from './CardPackOptionItemView';
import { qualityOdds } from './odds';
import { PackStage } from './PackStage';

/** The packs that the player has: one is chosen, and one or ten cards are drawn from it. */
export class CardPackPage extends FullPage {
  readonly pageId = PageID.CardPackPage;
  private selectPackId?: string;
  private optionVMs: CardPackOptionViewModel[] = [];

  private readonly descLabel = new Plate('', { height: 48, paddingHorizontal: 20, alignSelf: 'center' });
  private readonly odds = row({ ...rest, justifyContent: 'space-between' });
  private readonly infoBtn = new Token('icon/lens', { name: 'infoBtn' }).addClickListener(
    () => this.selectPackId && vlt.ui.open(PageID.CardPackPreviewPage, this.selectPackId),
  );
  private readonly view = new PackStage(
    { name: 'view', ...rest, padding: GAP },
    this.descLabel,
    space(),
    row(
      { height: 96, paddingLeft: 18, paddingRight: 8, gap: 14, back: 'ui/inset-raised', backOpacity: 0.9 },
      this.odds,
      this.infoBtn,
    ),
  );
  private readonly optionLayout = new SuperLayout<CardPackOptionViewModel, CardPackOptionItemView>(
    () => new CardPackOptionItemView(),
    {
      cellHeight: OPTION.height,
      cellWidth: OPTION.width,
      gap: 8,
      height: OPTION.height,
      isHorizontal: true,
      fade: colours.sunk,
    },
  );
  private readonly options = section({ paddingVertical: 12, flexShrink: 0 }, this.optionLayout);

  private readonly settingBtn = new Toggle({ name: 'settingBtn' }).addClickListener(this.switchSetting, this);
  private readonly settingNode = row(
    { name: 'settingNode', height: 72, gap: 12, flexShrink: 0 },
    sign('dust', 52),
    text('CardPackPage.label.gachaSetting', rest),
    this.settingBtn,
  );

  readonly oneBtn = new CurrencyButton('', 'blue', { name: 'oneBtn', flexGrow: 1 });
  readonly tenBtn = new CurrencyButton('', 'green', { name: 'tenBtn', flexGrow: 2 });
  private readonly closeBtn = leave('back', { name: 'close' }).addClickListener(() => this.closePage());
  protected override readonly board = fullPage(
    { title: '', foot: [this.closeBtn, this.oneBtn, this.tenBtn] },
    this.view,
    this.options,
    this.settingNode,
  );

  constructor() {
    super();
    this.oneBtn.addClickListener(() => void this.draw(1));
    this.tenBtn.addClickListener(() => void this.draw(SERIES));
  }

  protected override addListeners() {
    const { event } = vlt;
    event.on(EventName.CURRENCY_GEM_CHANGE, this.refresh, this);
    event.on(EventName.CARD_PACK_PAGE_REFRESH, this.refresh, this);
    event.on(EventName.GACHA_SETTING_UPDATED, this.showSetting, this);
  }

  override onEnter() {
    CurrencyController.showResBar(ResBarType.CardPack);
    const draw = i18n.t('CardPackPage.btn.draw');
    this.oneBtn.string = draw;
    this.tenBtn.string = `${draw} x${SERIES}`;
    this.rebuild();
    this.showSetting();
  }
  override onExit(args?: unknown, done?: () => void) {
    this.unscheduleAll();
    super.onExit(args, done);
    vlt.ui.destroy(PageID.CardPackResultView);
    BadgeContext.updateCardPackBadge();
  }

  // What the guide asks
  isCardPackSelect(packId: string) {
    return this.selectPackId === packId;
  }
  getOptionView(packId: string) {
    return this.optionLayout.reveal(this.optionVMs.findIndex(({ id }) => id === packId));
  }

  private rebuild() {
    const packs = Object.keys(GameContext.getMember()?.cardPack ?? {});
    this.optionVMs = packs.flatMap((id) => this.getOption(id) ?? []).sort(byUrgency);
    const isTutorial = features.TutorialController.needCheckSeriesDrawTimes;
    const first = (isTutorial && this.optionVMs.find(({ id }) => id === SERIES_PACK)) || this.optionVMs[0];
    void this.optionLayout.init(this.optionVMs);
    this.optionLayout.scrollToTop();
    this.select(first?.id);
  }
  /** Nothing for a pack that is locked, used up or over; then it is no news either. */
  private getOption(id: string): CardPackOptionViewModel | undefined {
    const row = vlt.config.get(ConfigName.Gacha, id);
    if (!row || !CardPackController.isCardPackUnlock(id)) return undefined;
    const { expiredAt, leftDrawCount } = GameContext.getMember()?.getCardPack(id) ?? {};
    const isNew = CardPackController.getCacheNewList().includes(id);
    const isOver = expiredAt !== undefined && expiredAt <= GameContext.getUtcNowTime();
    if (isOver || (leftDrawCount !== undefined && leftDrawCount <= 0)) {
      if (isNew) CardPackController.removeFromNewList(id);
      return undefined;
    }
    const { LimitType: type, IconName: icon } = row;
    const onClick = (vm: CardPackOptionViewModel) => this.choose(vm);
    return { id, type, value: expiredAt ?? leftDrawCount, icon, selected: false, showBadge: isNew, onClick };
  }

  private choose(vm: CardPackOptionViewModel) {
    if (vm.id === this.selectPackId && !vm.showBadge) return;
    if (vm.showBadge) CardPackController.removeFromNewList(vm.id);
    vm.showBadge = false;
    if (!CardPackController.canDraw(vm.id, 1)) return this.rebuild();
    this.select(vm.id);
    const { TutorialController } = features;
    if (TutorialController.playingTutorial) TutorialController.checkTutorialRefresh();
  }
  private select(packId: string | undefined) {
    this.selectPackId = packId;
    for (const vm of this.optionVMs) vm.selected = vm.id === packId;
    for (const cell of this.optionLayout.cells.values()) {
      cell.refreshSelect();
      cell.refreshBadge();
    }
    this.showPack();
  }

  /** The same pack with fresh prices, or the next one when it is used up. */
  private refresh() {
    if (!this.selectPackId || !CardPackController.canDraw(this.selectPackId, 1)) return this.rebuild();
    const vm = this.optionVMs.find(({ id }) => id === this.selectPackId);
    const { expiredAt, leftDrawCount } = GameContext.getMember()?.getCardPack(this.selectPackId) ?? {};
    if (vm) vm.value = expiredAt ?? leftDrawCount;
    this.optionLayout.refreshCells();
    this.showPack();
  }

  private showPack() {
    const { selectPackId: packId } = this;
    for (const one of [this.view, this.options, this.oneBtn]) one.active = packId !== undefined;
    this.tenBtn.active = false;
    this.unschedule(this.countDown);
    if (!packId) return;
    if (this.board.ribbon) this.board.ribbon.string = CardPackController.getCardPackName(packId);

    const chances = CardPackController.getChances(packId);
    this.view.show(packId, chances);
    for (const old of [...this.odds.children]) old.destroy();
    this.odds.add(qualityOdds(chances));
    this.showLimit(packId);
    this.tenBtn.active = CardPackController.isSeriesOpen(packId) && CardPackController.canDraw(packId, SERIES);
    this.oneBtn.setKind(this.tenBtn.active ? 'blue' : 'green');
    this.oneBtn.words.restyle({ size: this.tenBtn.active ? 'text' : 'title' });
    this.showPrice(this.oneBtn, packId, 1);
    this.showPrice(this.tenBtn, packId, SERIES);
  }

  private showLimit(packId: string) {
    const type = vlt.config.get(ConfigName.Gacha, packId)?.LimitType;
    const left = GameContext.getMember()?.getCardPack(packId)?.leftDrawCount;
    this.descLabel.active = type !== CardPackType.REPEAT;
    this.descLabel.string = GameUtil.stringFormat(i18n.t(`CardPackPage.limitDesc.${type}`), left);
    if (type !== CardPackType.TIME_LIMIT) return;
    this.schedule(this.countDown, 1);
    this.countDown();
  }
  private readonly countDown = () => {
    const { expiredAt = 0 } = GameContext.getMember()?.getCardPack(this.selectPackId ?? '') ?? {};
    const left = expiredAt - GameContext.getUtcNowTime();
    if (left < 0) return this.rebuild();
    const time = TimeUtil.stringCoolDownTime(Math.floor(left / 1000));
    this.descLabel.string = GameUtil.stringFormat(i18n.t('CardPackPage.limitDesc.2'), time);
  };

  private showPrice(button: CurrencyButton, packId: string, count: number) {
    const price = CardPackController.getPrice(packId, count);
    button.init(price && [price], !CardPackController.checkDrawCostEnough(price, count));
  }

  private async draw(count: number) {
    const { selectPackId: cardPackId } = this;
    if (!cardPackId || !CardPackController.drawComplete || !CardPackController.canDraw(cardPackId, count)) return;
    if (!CardPackController.checkDraw(cardPackId, count)) return;
    CardPackController.drawComplete = false;
    this.view.rattle();
    const price = CardPackController.getPrice(cardPackId, count);
    const { isSuccess, data } = await CardPackController[count === 1 ? 'drawOnce' : 'drawSeries'](cardPackId, price);
    if (!isSuccess) {
      CardPackController.drawComplete = true;
      return this.refresh(); // whoever tries again means the same pack
    }
    const result = data?.rewards ?? [];
    const model = { cardPackId, result, drawOnce: count === 1 };
    void this.view.tearOpen(bestRank(result)).then(() =>
      vlt.ui.open(PageID.CardPackResultView, model, undefined, () => {
        CardPackController.drawComplete = !vlt.ui.isPageOpen(PageID.CardPackResultView); // it may fail to load
      }),
    );
  }

  private showSetting() {
    this.settingNode.active = GameContext.isFunctionOpen_Dismantle();
    this.settingBtn.checked = GameContext.getMember()?.gachaSetting.autoDismantle ?? false;
    this.showPack();
  }
  private async switchSetting() {
    if (!this.settingBtn.checked) return vlt.ui.open(PageID.GachaSettingView);
    await CardPackController.updateGachaSetting({ autoDismantle: false });
    this.showSetting();
  }
}

const bestRank = (drawn: readonly IConsumable[]) =>
  rankOf(Math.max(1, ...drawn.map(({ type, id }) => (type === ItemType.Building ? Number(qualityOf(type, id)) : 1))));

/** Those that run out come first. */
const byUrgency = (a: CardPackOptionViewModel, b: CardPackOptionViewModel) =>
  Number(b.type) - Number(a.type) || Number(a.id) - Number(b.id);
