import { Box, row } from '../../engine/box';
import { picture } from '../../engine/picture';
import { richText } from '../../engine/richText';
import { worldPos } from '../../engine/space';
import { stopTweens, tween } from '../../engine/tween';
import { notch } from '../../framework/look/shapes';
import { sign } from '../../framework/look/signs';

/** With two lines of words. */
const HEIGHT = 130;
/** Where it stands above the lower edge: menu and task are below it. */
export const boardFoot = () => 296 + notch.foot;
/** Where a button stands above it, with room for the hand below the button. */
export const boardHead = () => boardFoot() + HEIGHT + 92;

/** Somebody from the town says one sentence. */
export class GuideBoard extends Box {
  private readonly speaker = picture('atlas/tutorial/speaker', { marginLeft: 24, marginBottom: -16 });
  private readonly words = richText('', { lines: 5, flexGrow: 1, flexShrink: 1, flexBasis: 0 });
  private readonly onward = sign('ui/chevron', 28);
  /** Whoever speaks may cover something, the words may not. */
  readonly plank: Box;

  constructor() {
    super({ left: 0, right: 0, bottom: 0, alignItems: 'center' });
    this.plank = row(
      { minHeight: HEIGHT, paddingHorizontal: 32, paddingTop: 22, paddingBottom: 30, gap: 12, back: 'ui/plank' },
      this.words,
      this.onward,
    );
    this.add(new Box({ width: 690, alignItems: 'stretch' }, row({}, this.speaker), this.plank));
  }

  /** The same with another figure in it. */
  correct(words: string) {
    this.words.string = words;
  }

  /** Where a tap is asked for, on the screen. */
  get wayOn() {
    return worldPos(this.onward);
  }

  /** `waits`: for a tap. */
  say(words: string, speaker: 'near' | 'far' | 'absent', waits: boolean) {
    this.words.string = words;
    this.speaker.active = speaker !== 'absent';
    const size = speaker === 'near' ? 1 : 0.65;
    this.speaker.flex?.set({ width: 230 * size, height: 236 * size });
    this.onward.active = waits;
    stopTweens(this);
    stopTweens(this.onward);
    stopTweens(this.onward.pivot);
    this.opacity = 0;
    this.pivot.y = -30;
    tween(this.pivot).to(0.2, { y: 0 }, { easing: 'sineOut' }).start();
    tween<Box>(this).to(0.15, { opacity: 255 }).start();
    const nod = tween(this.onward.pivot)
      .to(0.4, { x: -6 }, { easing: 'sineInOut' })
      .to(0.4, { x: 0 }, { easing: 'sineInOut' });
    if (waits) tween(this.onward.pivot).repeatForever(nod).start();
  }
}
