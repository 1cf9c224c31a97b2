import { PageID } from '../../core/PageID';
import { box, row } from '../../engine/box';
import { label } from '../../engine/label';
import { MovingPicture } from '../../engine/movingPicture';
import { picture } from '../../engine/picture';
import type { Place } from '../../engine/space';
import { touchArea } from '../../engine/touch';
import { BaseButton } from '../../framework/BaseButton';
import { ListViewItemView } from '../../framework/ListViewCtrl';
import { isBroad } from '../../framework/look/frames';
import { middle } from '../../framework/look/shapes';
import { plate, sign } from '../../framework/look/signs';
import { vlt } from '../../framework/vlt';
import { ResPath } from '../../toolkit/ResPath';
import { MilestoneController } from './MilestoneController';

/** One stop of the path of culture. The last one, of what is still to come, has no milestone. */
export interface MilestoneItemViewModel {
  milestoneId?: string;
  /** From 0. */
  index: number;
  /** Where it stands on the path, and how far it is from there to the next. */
  place: Place;
  way: Place;
  name: string;
  /** In the milestones' folder. */
  icon?: string;
  /** What moves in its window instead of a picture. */
  spinePath?: string;
  /** Culture that it asks for. */
  condition?: number;
  unlocked?: boolean;
  claimed?: boolean;
  /** The farthest that the player has come. */
  current?: boolean;
  /** How much of the way to the next stop lies behind the player, from 0 to 1. */
  gone?: number;
  /** What it opens, as a sign; none when it only brings rewards. */
  opens?: string;
  decoLeft?: string;
  decoRight?: string;
}

const WIDTH = 330;
const HEIGHT = 276;
/** The stops change sides, each so much lower than the one before. */
const STEP = 172;
const SIDE = 162;
/** On a broad board they go to and fro in rows; the first row leaves room for words at its end. */
const COLUMNS = 4;
const ROW = 312;
const WAVE = 54;
const WINDOW = 200;
/** As wide are the windows in which something moves. */
const DRAWN = 230;
/** The middle of the window in its stop. */
const EYE = 110;
const STONES = [0.38, 0.46, 0.54, 0.62];

/** The upper left corner of a stop on a path so wide. */
export function getStop(index: number, width: number): Place {
  if (!isBroad(width)) return { x: (width - WIDTH) / 2 + (index % 2 ? SIDE : -SIDE), y: 20 + index * STEP };
  const turn = index < COLUMNS - 1 ? index : index + 1;
  const row = Math.floor(turn / COLUMNS);
  const column = row % 2 ? COLUMNS - 1 - (turn % COLUMNS) : turn % COLUMNS;
  return { x: (column * (width - WIDTH)) / (COLUMNS - 1), y: 20 + row * ROW + (column % 2) * WAVE };
}
export const getPathLength = (stops: number, width: number) => getStop(stops - 1, width).y + HEIGHT + WAVE;

/** The guide points at its window, but the whole stop takes the finger: gift, name and level too. */
class StopButton extends BaseButton {
  override resize(width: number, height: number) {
    super.resize(width, height);
    const below = HEIGHT - EYE;
    touchArea(this, WIDTH, 2 * below, EYE - below);
  }
}

export class MilestoneItemView extends ListViewItemView<MilestoneItemViewModel> {
  private readonly window = picture('', { width: WINDOW, height: WINDOW });
  readonly btn = new StopButton(
    { name: 'btn', width: WINDOW, height: WINDOW, marginTop: EYE - WINDOW / 2 },
    this.window,
  );
  private readonly glow = picture('ui/glow', {
    width: 340,
    height: 340,
    top: EYE - 170,
    left: -5,
  });
  private readonly left = picture('', { width: 130, height: 130, left: -8, top: 92 });
  private readonly right = picture('', { width: 130, height: 130, right: -8, top: 92 });
  private readonly stones = STONES.map(() => picture('ui/circle', { width: 24, height: 18 }));
  private readonly level = plate('', { top: 24, left: 20 });
  private readonly opensSign = picture('', { width: 42, height: 42 });
  private readonly opens = box(
    { width: 64, height: 64, ...middle, back: 'ui/token', top: 16, right: 20 },
    this.opensSign,
  );
  private readonly gift = sign('gift', 84, { marginHorizontal: 18 });
  private readonly price = label('', { size: 'note', look: 'title' });
  private readonly priceNode = row(
    { height: 46, paddingLeft: 6, paddingRight: 14, gap: 4, back: 'ui/glass' },
    sign('trophy', 36),
    this.price,
  );
  private readonly due = box(
    { left: 6, right: 6, top: 128, height: 84, justifyContent: 'center' },
    this.gift,
    this.priceNode,
  );
  private readonly flag = sign('flag', 38);
  private readonly words = label('', { align: 'center' });
  private age?: MovingPicture;

  constructor() {
    super({ width: WIDTH, height: HEIGHT, alignItems: 'center' });
    const name = row(
      {
        height: 60,
        maxWidth: WIDTH,
        marginTop: -14,
        paddingHorizontal: 18,
        paddingBottom: 4,
        gap: 8,
        back: 'ui/plank',
      },
      this.flag,
      this.words,
    );
    const signs = [this.level, this.opens, this.due];
    this.add(this.stones, this.glow, this.left, this.right, this.btn, signs, name);
    for (const one of [...signs, name]) one.eventMode = 'none'; // they lie over the button
    this.btn.addClickListener(
      () => this.vm?.milestoneId && vlt.ui.open(PageID.MilestoneDetailView, this.vm.milestoneId),
    );
  }

  protected override showItem(vm: MilestoneItemViewModel) {
    const { index, milestoneId, unlocked = false, claimed = false, current = false } = vm;
    this.setStyle({ top: vm.place.y, left: vm.place.x });
    this.window.path = vm.icon ? ResPath.TexMilestone + vm.icon : '';
    if (vm.spinePath) this.showAge(vm.spinePath, unlocked);
    this.btn.interactable = milestoneId !== undefined;
    this.glow.visible = unlocked && !claimed;
    this.gift.active = unlocked && !claimed;
    this.left.path = vm.decoLeft ? ResPath.AtlasMilstone + vm.decoLeft : '';
    this.right.path = vm.decoRight ? ResPath.AtlasMilstone + vm.decoRight : '';
    this.opens.active = vm.opens !== undefined;
    this.opensSign.path = vm.opens ? ResPath.AtlasMilstone + vm.opens : '';
    this.level.active = milestoneId !== undefined;
    this.level.string = MilestoneController.getLevelName(index + 1);
    this.flag.active = current;
    this.priceNode.active = milestoneId !== undefined && !unlocked;
    this.price.string = String(vm.condition ?? '');
    this.due.setStyle({ alignItems: vm.decoLeft ? 'flex-end' : 'flex-start' }); // where no island lies
    this.words.string = vm.name;
    this.layStones(vm.way, milestoneId !== undefined, vm.gone);
  }

  /** The beginning of a new age. */
  private showAge(path: string, isOpen: boolean) {
    if (!this.age) {
      this.age = new MovingPicture(path);
      this.age.uniformScale = WINDOW / DRAWN;
      this.btn.addChild(this.age);
    }
    this.age.play(isOpen ? 'Unlocked' : 'Locked', true);
  }

  /** On to the next stop, golden as far as the player has come. */
  private layStones({ x, y }: Place, goesOn: boolean, gone = 0) {
    for (const [i, stone] of this.stones.entries()) {
      const part = STONES[i] ?? 0;
      stone.visible = goesOn;
      stone.tint = i < Math.floor(gone * STONES.length) ? '#FFC83D' : '#FFFFFF';
      stone.flex?.set({ left: WIDTH / 2 - 12 + x * part, top: EYE + y * part });
    }
  }
}
