import { getCelebrityPrice } from '../../../rules/celebrity';
import { tables } from '../../campaign/rulebook';
import { ConfigName } from '../../core/ConfigName';
import { EventName } from '../../core/EventName';
import { GameContext } from '../../core/GameContext';
import { PageID } from '../../core/PageID';
import { row } from '../../engine/box';
import { richText } from '../../engine/richText';
import { ScrollView } from '../../engine/scroll';
import { AlertPage } from '../../framework/AlertPage';
import { i18n } from '../../framework/LanguageData';
import { ListViewCtrl } from '../../framework/ListViewCtrl';
import { actions, mainButton } from '../../framework/look/buttons';
import { section } from '../../framework/look/fields';
import { popup } from '../../framework/look/frames';
import { GAP, middle, rankColours, rankOf } from '../../framework/look/shapes';
import { Plate, sign } from '../../framework/look/signs';
import { vlt } from '../../framework/vlt';
import { ItemController } from '../../toolkit/ItemController';
import { CommonItemView, type CommonItemViewModel } from '../../toolkit/items/CommonItemView';
import { amountOfNeeded, hasEnough } from '../../toolkit/items/needs';
import { CelebrityController } from './CelebrityController';
import { CelebrityStage } from './CelebrityStage';

/** What it costs to invite a celebrity, or to raise the level. */
export class BookCelebrityUnlockView extends AlertPage {
  readonly pageId = PageID.BookCelebrityUnlockView;
  private celebrityId = '';
  private level = 0;
  private enough = false;
  private readonly stage = new CelebrityStage({ height: 280 });
  private readonly current = new Plate('', { height: 52, paddingHorizontal: 18 });
  private readonly next = new Plate('', { height: 52, paddingHorizontal: 18 });
  private readonly levels = row({ gap: GAP, ...middle, flexShrink: 0 }, this.current, sign('arrow', 44), this.next);
  private readonly desc = richText('', { lines: 12 });
  private readonly scroll = new ScrollView({ maxHeight: 220 }, this.desc);
  private readonly price = new ListViewCtrl<CommonItemViewModel, CommonItemView>(() => new CommonItemView(124), {
    flexDirection: 'row',
    justifyContent: 'center',
    alignItems: 'flex-end',
    gap: GAP,
    flexShrink: 0,
  });
  private readonly btn = mainButton('', 'green', { name: 'btn' }).addClickListener(() => void this.pay());
  protected override readonly board = popup(
    { title: '' },
    this.stage,
    this.levels,
    section({}, this.scroll),
    this.price,
    actions(this.closeBtn, this.btn),
  );

  override onEnter(celebrityId: string) {
    this.celebrityId = celebrityId;
    const config = vlt.config.get(ConfigName.GreatPerson, this.celebrityId);
    if (!config) return this.closePage();
    this.level = GameContext.getMember()?.getCelebrityLevel(this.celebrityId) ?? 0;
    this.stage.show(config);

    const price = (getCelebrityPrice(config, this.level, tables) ?? []).map((item) => ({
      ...item,
      ...amountOfNeeded(item),
      onClick: () => ItemController.handleItemClick(item),
    }));
    this.enough = hasEnough(price);
    this.price.init(price);
    for (const [i, cell] of this.price.itemViews.entries()) {
      const isOuter = price.length > 2 && (i === 0 || i === price.length - 1);
      cell.setStyle({ marginBottom: isOuter ? 16 : 0 });
    }
    this.btn.showStyle(this.enough);

    const isJoining = this.level === 0;
    if (this.board.ribbon) {
      this.board.ribbon.string = i18n.t(isJoining ? 'BookCelebrityUnlockView.title' : 'BookCelebrityUpgradeView.title');
      this.board.ribbon.rank = rankOf(config.Quality);
    }
    this.btn.string = i18n.t(isJoining ? 'BookCelebrityUnlockView.btn.unlock' : 'BookCelebrityUpgradeView.btn.upgrade');
    this.levels.active = !isJoining;
    for (const [i, plate] of [this.current, this.next].entries()) {
      plate.string = `LV ${this.level + i}`;
      plate.setBackTint(rankColours[rankOf(config.Quality)]);
    }
    this.desc.string = isJoining
      ? i18n.t('BookCelebrityUnlockView.desc')
      : CelebrityController.getCelebrityAttributeDesc(config, this.level + 1);
    this.scroll.scrollToTop();
  }

  private async pay() {
    if (!this.enough) return;
    const { celebrityId, level } = this;
    const { isSuccess } = await CelebrityController[level ? 'upgrade' : 'unlock'](celebrityId);
    if (isSuccess) {
      if (level) GameContext.showTips(i18n.t('BookCelebrityUpgradeView.tip.success'));
      else vlt.ui.open(PageID.BookCelebrityResultView, celebrityId);
      vlt.event.emit(EventName.CELEBRITY_BOOK_UPDATE, celebrityId);
    }
    this.closePage();
  }
}
