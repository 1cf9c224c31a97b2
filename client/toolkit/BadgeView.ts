import { BadgeContext } from '../core/BadgeContext';
import { BadgeType } from '../core/BadgeType';
import { EventName } from '../core/EventName';
import { BaseView } from '../framework/BaseView';
import { alertDot } from '../framework/look/signs';
import { vlt } from '../framework/vlt';

/** These say that there is something to look at, and nothing to fetch. */
const QUIET: ReadonlySet<BadgeType> = new Set([
  BadgeType.MainUI_Setting,
  BadgeType.Setting_Avatar,
  BadgeType.MainUI_TimeJump,
  BadgeType.MainUI_Book,
  BadgeType.Book_Faction,
  BadgeType.BottomMenu_CardPack,
  BadgeType.Camp_Population_Buff,
]);

const DOT = 32;
const QUIET_DOT = 26;

/** The dot at the corner of what it stands in: red while something waits there, blue for what is only new. */
export class BadgeView extends BaseView {
  private readonly dot = alertDot({ right: 0, top: 0 });

  constructor(private type = BadgeType.None) {
    super({ width: DOT, height: DOT, right: -4, top: -4 });
    this.addChild(this.dot);
  }

  setBadge(type: BadgeType) {
    this.type = type;
    this.showState();
  }

  protected override addListeners() {
    vlt.event.on(EventName.BADGE_UPDATE, this.showState, this);
    this.showState();
  }

  private showState() {
    this.dot.active = BadgeContext.getBadgeState(this.type);
    const isQuiet = QUIET.has(this.type);
    const size = isQuiet ? QUIET_DOT : DOT;
    this.dot.path = isQuiet ? 'ui/news' : 'ui/alert';
    const edge = (DOT - size) / 2;
    this.dot.flex?.set({ width: size, height: size, right: edge, top: edge }); // a layout decides its scale
  }
}
