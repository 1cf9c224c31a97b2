import { ConfigName } from '../../core/ConfigName';
import { EventName } from '../../core/EventName';
import { PageID } from '../../core/PageID';
import { row } from '../../engine/box';
import { label } from '../../engine/label';
import { richText } from '../../engine/richText';
import { ScrollView } from '../../engine/scroll';
import { AlertPage } from '../../framework/AlertPage';
import { actions, mainButton } from '../../framework/look/buttons';
import { section } from '../../framework/look/fields';
import { popup } from '../../framework/look/frames';
import { colours, rankColours, rankOf, rest } from '../../framework/look/shapes';
import { Plate, sign } from '../../framework/look/signs';
import { vlt } from '../../framework/vlt';
import { ItemController } from '../../toolkit/ItemController';
import { ResPath } from '../../toolkit/ResPath';
import { TabView } from '../../toolkit/TabView';
import { getPortrait } from './BookCelebrityView';
import { CelebrityController } from './CelebrityController';
import { CelebrityStage } from './CelebrityStage';

const BONUS = 0;

/** Something to know, on a light plate over the picture. */
function fact() {
  const icon = sign('', 44);
  const words = label('');
  const style = { height: 56, gap: 8, paddingLeft: 8, paddingRight: 16, back: 'ui/flat-16', backTint: colours.raised };
  return { icon, words, view: row(style, icon, words) };
}

/** One person of history: what he or she brings, and who that was. */
export class BookCelebrityDetailView extends AlertPage {
  readonly pageId = PageID.BookCelebrityDetailView;
  private celebrityId = '';
  private readonly level = new Plate('', { height: 52, paddingHorizontal: 18 });
  private readonly kind = fact();
  private readonly quality = fact();
  private readonly stage = new CelebrityStage(
    { height: 330, padding: 14, justifyContent: 'space-between' },
    row({}, this.level),
    row({ justifyContent: 'space-between' }, this.kind.view, this.quality.view),
  );
  private readonly tabs = new TabView().addClickListener((index) => this.showTab(index));
  private readonly words = richText('', { lines: 40 });
  private readonly scroll = new ScrollView({ flexGrow: 1, fade: colours.sunk }, this.words);
  private readonly unlockBtn = mainButton('BookCelebrityDetailView.btn.unlock', 'green', { name: 'unlockBtn' });
  private readonly upgradeBtn = mainButton('BookCelebrityDetailView.btn.upgrade', 'green', { name: 'upgradeBtn' });
  private readonly maxBtn = mainButton('BookCelebrityDetailView.btn.max', 'grey', { name: 'maxBtn' });
  protected override readonly board = popup(
    { title: '', height: 940 },
    this.stage,
    this.tabs,
    section(rest, this.scroll),
    actions(this.closeBtn, this.unlockBtn, this.upgradeBtn, this.maxBtn),
  );

  constructor() {
    super();
    for (const button of [this.unlockBtn, this.upgradeBtn]) {
      button.addClickListener(() => vlt.ui.open(PageID.BookCelebrityUnlockView, this.celebrityId));
    }
  }

  protected override addListeners() {
    vlt.event.on(EventName.CELEBRITY_BOOK_UPDATE, this.onBookUpdate, this);
  }

  override onEnter(celebrityId: string) {
    this.celebrityId = celebrityId;
    this.showPerson();
    this.tabs.init(['buff', 'info'].map((name) => ({ text: `BookCelebrityDetailView.tab.${name}` })));
  }

  private onBookUpdate(_name: string, celebrityId: string) {
    if (celebrityId !== this.celebrityId) return;
    this.showPerson();
    if (this.tabs.getCurrentIndex() === BONUS) this.showTab(BONUS);
  }

  private showPerson() {
    const vm = getPortrait(this.celebrityId);
    const config = vlt.config.get(ConfigName.GreatPerson, this.celebrityId);
    if (!vm || !config) return this.closePage();
    const { level, unlocked, name, type, quality, typeIcon } = vm;
    const { ribbon } = this.board;
    if (ribbon) {
      ribbon.string = name;
      ribbon.rank = rankOf(quality);
    }
    this.stage.show(config);
    this.level.active = unlocked;
    this.level.string = `LV ${level}`;
    this.level.setBackTint(rankColours[rankOf(quality)]);
    this.kind.icon.path = ResPath.AtlasCelebrity + typeIcon;
    this.kind.words.string = CelebrityController.getCelebrityTypeName(type);
    this.quality.icon.path = ResPath.AtlasCommon + (ItemController.getQualityIcon(quality) ?? '');
    this.quality.words.string = CelebrityController.getCelebrityQualityName(quality);
    this.unlockBtn.active = !unlocked;
    this.upgradeBtn.active = unlocked && level < config.MaxLevel;
    this.maxBtn.active = unlocked && level >= config.MaxLevel;
  }

  private showTab(index: number) {
    const config = vlt.config.get(ConfigName.GreatPerson, this.celebrityId);
    if (!config) return;
    const level = Math.max(1, getPortrait(this.celebrityId)?.level ?? 1);
    this.words.string =
      index === BONUS
        ? CelebrityController.getCelebrityAttributeDesc(config, level)
        : CelebrityController.getCelebrityDesc(config.Desc);
    this.scroll.scrollToTop();
  }
}
