import { column } from '../../engine/box';
import { picture } from '../../engine/picture';
import { BaseButton } from '../../framework/BaseButton';
import { i18n } from '../../framework/LanguageData';
import { ListViewItemView } from '../../framework/ListViewCtrl';
import { type ButtonKind, button } from '../../framework/look/buttons';
import { equal } from '../../framework/look/shapes';
import { Plate } from '../../framework/look/signs';
import { CountdownText } from '../../toolkit/CountdownText';
import { ResPath } from '../../toolkit/ResPath';

export interface TradeScoutItemViewModel {
  scoutId: string;
  name: string;
  icon: string;
  unlocked: boolean;
  /** The size of the posthouse that has this scout. */
  level: number;
  /** Milliseconds; 0 at home. */
  completeAt: number;
  /** Back, with something to tell. */
  canClaim: boolean;
  exploring: boolean;
  onClick(vm: TradeScoutItemViewModel): void;
  /** The journey has ended while the cell was shown. */
  onBack(): void;
}

const NAME = { maxWidth: 204, paddingHorizontal: 6 };
const LOOKS = {
  locked: ['grey', 'lock', ''],
  exploring: ['blue', 'gem', ''],
  back: ['gold', '', 'TradePage.label.claim'],
  home: ['green', '', 'TradePage.label.explore'],
} as const satisfies Record<string, [ButtonKind, string, string]>;

/** A scout, and on the button below what there is to be done with him. */
export class TradeScoutItemView extends ListViewItemView<TradeScoutItemViewModel> {
  private readonly portrait = picture('', { width: 204, height: 157 });
  private readonly title = new Plate('', { bottom: 8, ...NAME });
  private readonly state = new Plate('', { top: 12, ...NAME });
  private readonly card = new BaseButton(
    { name: 'card', height: 170, back: 'ui/inset-raised' },
    this.portrait,
    this.state,
    this.title,
  );
  private readonly time = new CountdownText({ look: 'title', size: 28 });
  private readonly btn = button('', 'green', { name: 'btn', icon: '', paddingHorizontal: 8, gap: 4, lines: 2 });

  constructor() {
    super({ name: 'scout', ...equal, gap: 12 });
    this.time.useRealTime(false); // a journey lasts as long as the campaign says
    this.btn.add(this.time);
    this.btn.sign?.flex?.set({ width: 44, height: 44 });
    for (const one of [this.card, this.btn]) one.addClickListener(() => this.vm?.onClick(this.vm));
    this.add(column({}, this.card), this.btn);
  }

  protected override showItem(vm: TradeScoutItemViewModel) {
    const { name, icon, unlocked, level, canClaim, exploring, completeAt, onBack } = vm;
    const [kind, mark, words] = LOOKS[!unlocked ? 'locked' : exploring ? 'exploring' : canClaim ? 'back' : 'home'];
    const isAway = unlocked && exploring;
    this.portrait.path = ResPath.AtlasTrade + icon;
    this.title.string = name;
    this.state.string = i18n.t('TradePage.label.exploring');
    this.state.active = isAway;
    this.btn.setKind(kind);
    this.btn.string = unlocked ? words && i18n.t(words) : `LV ${level}`;
    this.btn.hasAlert = unlocked && canClaim;
    if (this.btn.sign) {
      this.btn.sign.path = mark && `icon/${mark}`;
      this.btn.sign.active = mark !== '';
    }
    this.time.active = isAway;
    this.time.clearEvent();
    if (!isAway) return;
    this.time.addEndEvent(onBack);
    this.time.refreshTimer(Math.floor(completeAt / 1000));
  }
}
