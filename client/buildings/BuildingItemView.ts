import type { BuildingModel } from '../campaign/BuildingModel';
import { row } from '../engine/box';
import { Node } from '../engine/node';
import { picture } from '../engine/picture';
import type { Touch } from '../engine/touch';
import { BaseButton } from '../framework/BaseButton';
import { ListViewItemView } from '../framework/ListViewCtrl';
import { LocalizedLabel } from '../framework/LocalizedLabel';
import { middle, rankColours, rankOf } from '../framework/look/shapes';
import { chosenFrame, Plate, StarListView, sign } from '../framework/look/signs';
import { ResPath } from '../toolkit/ResPath';

/** A building card in a list, and how its cell shows it. */
export interface BuildingItemViewModel {
  building: BuildingModel;
  /** A sash tells that the card stands on the map, or how far it is there. */
  isBuilt?: boolean;
  /** Words on the sash in place of that. */
  caption?: string;
  locked?: boolean;
  /** A green frame and a tick. */
  selected?: boolean;
  /** The frame alone. */
  showLight?: boolean;
  /** Faded: it cannot be chosen. */
  showMask?: boolean;
  /** For cards that nobody owns. */
  disableLevel?: boolean;
  /** A bonus that it would have here: a picture of the home atlas, and how much. */
  buffIcon?: string;
  buffValue?: string;
  index?: number;
  onClick?(vm: BuildingItemViewModel): void;
  /** A long press; no tap follows it. */
  onPress?(vm: BuildingItemViewModel): void;
}

export const CARD = { width: 150, height: 188 };
const PRESS_SECONDS = 0.5;
const FADED = 150 / 255;
const HOUSE = 138;
/** How far down its picture a house reaches. */
const FOOT = 0.78;
const SASH = 45;

/** The cell of a building card, in every list of cards. It is drawn at one size and scales to the room it is given. */
export class BuildingItemView extends ListViewItemView<BuildingItemViewModel> {
  private readonly light = chosenFrame();
  private readonly card = picture('', { left: 0, top: 0, ...CARD });
  private readonly house = picture('', { left: 5, top: 0, width: HOUSE, height: HOUSE });
  private readonly stars = new StarListView(26, { left: 0, right: 0, bottom: 15, justifyContent: 'center' });
  private readonly level = new Plate('', { left: 6, top: 6 });
  private readonly kind = sign('', 42, { right: 7, top: 6 });
  private readonly state = new LocalizedLabel('', { size: 'note', look: 'title', align: 'center' });
  private readonly sash = row(
    { left: 3, right: 3, bottom: SASH, minHeight: 34, paddingHorizontal: 3, ...middle, back: 'ui/pixel' },
    this.state,
  );
  private readonly lock = sign('lock', 48, { right: 4, bottom: 40 });
  private readonly buff = new Plate('', { left: 6, bottom: 44, gap: 4, paddingHorizontal: 6 });
  private readonly buffIcon = sign('', 30);
  private readonly tick = sign('check', 72, { right: -14, bottom: -6 });
  readonly btn = new BaseButton(
    { ...CARD },
    ...[this.light, this.card, this.house, this.stars, this.level, this.kind],
    ...[this.sash, this.lock, this.buff, this.tick],
  );
  /** Keeps the scale of the cell apart from that of the button, which sinks under the finger. */
  private readonly face = new Node('face');
  private touch?: Touch;

  constructor(width = CARD.width) {
    super({ width, height: (width / CARD.width) * CARD.height, flexShrink: 0 });
    this.buff.addChildAt(this.buffIcon, 1);
    this.sash.flex?.onResize(() => this.makeRoom());
    this.face.addChild(this.btn);
    this.addChild(this.face);
    this.btn.addClickListener(() => this.vm?.onClick?.(this.vm));
    this.btn.addTouchStartListener(this.waitForPress, this);
    this.btn.addTouchEndListener(this.endPress, this);
  }

  protected override showItem(vm: BuildingItemViewModel) {
    const {
      building,
      caption,
      isBuilt = caption !== undefined,
      locked = false,
      showMask = false,
      disableLevel = false,
    } = vm;
    const rank = rankOf(building.quality ?? '');
    this.card.path = `ui/card-${rank}`;
    this.house.path = building.icon ? ResPath.TexBuilding + building.icon : '';
    if (caption === undefined) this.house.flex?.set({ top: isBuilt ? 23 : 38 });
    this.kind.path = ResPath.AtlasBag + (building.getTypeIcon() ?? '');
    this.sash.active = isBuilt;
    if (isBuilt) {
      this.state.key = caption === undefined ? stateOf(building) : '';
      if (caption !== undefined) this.state.string = caption;
      this.state.restyle(caption === undefined ? { size: 'note', lines: 1 } : { size: 22, lines: 2 });
      this.sash.setBack('ui/pixel', rankColours[rank], 0.92);
    }
    this.btn.alpha = showMask ? FADED : 1;
    this.lock.active = locked;
    this.lock.flex?.set({ bottom: isBuilt ? 78 : 40 });
    this.showBuff(vm);
    this.level.active = !disableLevel;
    this.level.setBackTint(rankColours[rank]);
    this.refreshLevel();
    this.refreshStar();
    this.refreshSelect();
    this.btn.interactable = vm.onClick !== undefined || vm.onPress !== undefined;
  }

  /** A name may take two lines: the house stands above them. */
  private makeRoom() {
    if (this.vm?.caption === undefined) return;
    const top = 14;
    const size = Math.min(HOUSE, (CARD.height - SASH - this.sash.boxHeight + 6 - top) / FOOT);
    this.house.flex?.set({ left: (CARD.width - size) / 2, top, width: size, height: size });
  }

  refreshLevel() {
    if (this.vm) this.level.string = this.vm.building.level;
  }
  refreshStar() {
    const { star = 0, maxStarLevel = 0 } = this.vm?.building ?? {};
    this.stars.showStar(star, maxStarLevel);
  }
  /** After the owner has changed `selected` or `showLight`. */
  refreshSelect() {
    const { selected = false, showLight = false } = this.vm ?? {};
    this.light.active = selected || showLight;
    this.tick.active = selected;
  }

  private showBuff({ buffIcon, buffValue = '' }: BuildingItemViewModel) {
    this.buff.active = buffIcon !== undefined;
    this.buffIcon.path = buffIcon ? ResPath.AtlasHome + buffIcon : '';
    this.buff.string = buffValue;
  }

  private waitForPress(touch: Touch) {
    this.touch = touch;
    if (this.vm?.onPress) this.scheduleOnce(this.press, PRESS_SECONDS);
  }
  private endPress() {
    this.unschedule(this.press);
  }
  private readonly press = () => {
    this.touch?.claim();
    this.vm?.onPress?.(this.vm);
  };

  protected override onDisable() {
    super.onDisable();
    this.endPress();
  }

  protected override onResize(width: number) {
    if (width) this.face.uniformScale = width / CARD.width;
  }
}

function stateOf(building: BuildingModel) {
  if (building.isInBuild()) return 'Building.label.inBuild';
  return building.isPreBuild() ? 'Building.label.preBuild' : 'Building.label.isBuilt';
}
