import { EventName } from '../../core/EventName';
import { PageID } from '../../core/PageID';
import { type Box, column, row } from '../../engine/box';
import { settleLayouts } from '../../engine/flex';
import { label } from '../../engine/label';
import { ScrollView } from '../../engine/scroll';
import type { Place } from '../../engine/space';
import { onTap, screen, touchArea } from '../../engine/touch';
import { tween } from '../../engine/tween';
import { BaseButton } from '../../framework/BaseButton';
import { BasePage } from '../../framework/BasePage';
import { colours } from '../../framework/look/shapes';
import { chevron, sign } from '../../framework/look/signs';
import { vlt } from '../../framework/vlt';
import { type FilterOption, type FilterType, iconPathOf } from './options';

export interface FilterOptions {
  type?: FilterType;
  selectId: string;
  vms: readonly FilterOption[];
  /** The middle of the menu on the screen. */
  worldPos: Place;
  /** Of the menu. */
  width: number;
}

const ROW = 60;
const MENU = 76;
const MOST = 7;
const WIDEST = 420;
const EDGE = 12;

/** The open list of a menu. It grows upwards from it; the last row covers the menu itself. */
export class FilterOptionView extends BasePage {
  readonly pageId = PageID.FilterOptionView;
  private open?: FilterOptions;
  private list?: Box;
  private readonly rows = new Map<string, BaseButton>();

  constructor() {
    super();
    onTap(this, () => this.closePage());
  }

  override onEnter(open: FilterOptions) {
    this.open = open;
    this.list?.destroy();
    this.rows.clear();
    const chosen = open.vms.find(({ id }) => id === open.selectId);
    const room = { minWidth: open.width, maxWidth: Math.max(WIDEST, open.width) };
    this.list = column(
      { left: 0, top: 0, ...room, padding: EDGE, paddingBottom: 6, back: 'ui/plank' },
      new ScrollView(
        { maxHeight: MOST * ROW },
        open.vms.map((option) => this.rowFor(option, option === chosen)),
      ),
      row({ height: MENU, paddingHorizontal: EDGE, gap: 8 }, ...faceOf(chosen), chevron(90)),
    );
    this.addChild(this.list);
    settleLayouts();
    this.place(this.list, open);
  }

  /** The row of an option; the guide points at it. */
  getOptionView(id: string) {
    return this.rows.get(id);
  }

  getFilterType() {
    return this.open?.type;
  }

  protected override onResize(width: number, height: number) {
    touchArea(this, width, height);
  }

  private rowFor(option: FilterOption, isChosen: boolean) {
    const style = { flexDirection: 'row', height: ROW, paddingHorizontal: EDGE, gap: 8 } as const;
    const [icon, words] = faceOf(option, isChosen);
    const one = new BaseButton(
      { ...style, ...(isChosen && { back: 'ui/flat-16', backTint: colours.green }) },
      icon,
      !option.disableName && words,
    );
    this.rows.set(option.id, one);
    return one.addClickListener(() => this.pick(option.id));
  }

  private pick(selectId: string) {
    const { open } = this;
    this.closePage();
    if (open && selectId !== open.selectId) {
      vlt.event.emit(EventName.FILTER_SELECT_CHANGED, { type: open.type, selectId });
    }
  }

  private place(list: Box, { worldPos, width }: FilterOptions) {
    const { boxWidth, boxHeight } = list;
    const reach = { x: (screen.width - boxWidth) / 2 - EDGE, y: (screen.height - boxHeight) / 2 - EDGE };
    list.posX = within(reach.x, worldPos.x - width / 2 + boxWidth / 2);
    list.posY = within(reach.y, worldPos.y - MENU / 2 - 6 + boxHeight / 2);
    list.opacity = 0;
    tween(list).to(0.1, { opacity: 255 }).start();
  }
}

const within = (reach: number, value: number) => Math.max(-reach, Math.min(reach, value));

const faceOf = (option?: FilterOption, isChosen = false) => [
  option?.icon ? sign(iconPathOf(option), 42) : undefined,
  label(option?.name, { size: 'note', look: isChosen ? 'title' : 'brown', flexGrow: 1 }),
];
