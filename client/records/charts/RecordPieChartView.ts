import { GameContext } from '../../core/GameContext';
import { Box } from '../../engine/box';
import { Label } from '../../engine/label';
import { Node } from '../../engine/node';
import { worldPos } from '../../engine/space';
import { onTouch, type Touch } from '../../engine/touch';
import { TagController } from '../../focus/TagController';
import { colours } from '../../framework/look/shapes';
import { getFormatDurationStr, toMinutes } from '../figures';
import { getSliceAt, type Slice } from './slices';
import { smoothGraphics } from './smooth';

const RADIUS = 96;
const FULL = 2 * Math.PI;
/** What a percentage needs for itself. */
const WORDS = { width: 48, height: 26 };

/** Focus time by tag. While a finger rests on a slice, its tag is named. */
export class RecordPieChartView extends Box {
  private readonly disc = this.addChild(smoothGraphics());
  private readonly words = this.addChild(new Node('words'));
  private slices: readonly Slice[] = [];

  constructor() {
    super({ width: 290, height: 264, flexShrink: 0, alignSelf: 'flex-start' }); // many tags make a long list beside it
    onTouch(this, { start: (touch) => this.showTips(touch), end: GameContext.hidePressTips });
  }

  updateView(slices: readonly Slice[]) {
    this.slices = slices;
    for (const old of this.words.removeChildren()) old.destroy();
    this.disc.clear();
    for (const slice of slices) this.draw(slice);
    this.disc.updateCacheTexture();
  }

  private draw({ preRatio, ratio, percent, tagId }: Slice) {
    const { disc, words } = this;
    const color = TagController.getTagColorStr(tagId);
    const [from, to] = [preRatio, preRatio + ratio].map((share) => share * FULL - FULL / 4);
    if (ratio === 1) disc.circle(0, 0, RADIUS).fill(color);
    else {
      disc
        .moveTo(0, 0)
        .arc(0, 0, RADIUS, from ?? 0, to ?? 0)
        .lineTo(0, 0)
        .fill(color);
      disc.stroke({ width: 5, color: colours.raised, join: 'round' });
    }
    const angle = (preRatio + ratio * (ratio > 0.75 ? 0.25 : 0.5)) * FULL;
    const [x, y] = [Math.sin(angle) * (RADIUS + 34), Math.cos(angle) * (RADIUS + 24)];
    const isTaken = words.children.some(
      ({ posX, posY }) => Math.abs(posX - x) < WORDS.width && Math.abs(posY - y) < WORDS.height,
    );
    if (isTaken) return; // the list beside it tells
    const value = words.addChild(new Label(`${percent}%`, { size: 'note' }));
    value.posX = x;
    value.posY = y;
  }

  private showTips({ x, y }: Touch) {
    const middle = worldPos(this);
    const slice = getSliceAt(this.slices, x - middle.x, y - middle.y);
    if (!slice) return;
    const { tagId, duration } = slice;
    const time = getFormatDurationStr(toMinutes(duration));
    GameContext.showPressTips(TagController.getTagName(tagId), time, tagId, { x, y });
  }
}
