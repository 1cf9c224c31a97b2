/*
 * Draws one line of the list of openings and lets it slide and fade in after its own delay. The
 * caller staggers the delays, so that the lines follow one another, and showItem() starts the
 * movement anew whenever it is given a model.
 */
import { row } from '../../engine/box';
import { label } from '../../engine/label';
import { picture } from '../../engine/picture';
import { stopTweens, tween } from '../../engine/tween';
import { ListViewItemView } from '../../framework/ListViewCtrl';
import { ResPath } from '../../toolkit/ResPath';

/** Something that a level of culture opens. */
export interface MilestoneLevelUpItemViewModel {
  /** From 0. */
  index: number;
  desc: string;
  /** It is open now. */
  active?: boolean;
  /** Seconds. */
  delay: number;
  duration: number;
}

/** It comes in from so far to the right. */
const WAY = 80;

export class MilestoneLevelUpItemView extends ListViewItemView<MilestoneLevelUpItemViewModel> {
  private readonly icon = picture('', { width: 44, height: 44 });
  private readonly words = label('', { lines: 2, flexGrow: 1 });
  /**
   * The striped back belongs to the item itself, so it stays in place while this inner row moves.
   */
  private readonly content = row({ gap: 12, minHeight: 60, paddingHorizontal: 16 }, this.icon, this.words);

  constructor() {
    super({ flexShrink: 0 });
    this.add(this.content);
  }

  protected override showItem({ index, desc, active = false, delay, duration }: MilestoneLevelUpItemViewModel) {
    this.setBack(index % 2 ? 'ui/inset-raised' : '');
    this.icon.path = `${ResPath.AtlasMilstone}Icon_Function_0${active ? 3 : 4}-2x`;
    this.words.string = desc;
    this.words.alpha = active ? 1 : 0.7;
    const { content } = this;
    stopTweens(content);
    // Set at once and not by the tween, or the line would stand there in full until its delay is
    // over.
    content.opacity = 0;
    content.pivot.x = -WAY;
    tween(content).delay(delay).to(duration, { opacity: 255 }, { easing: 'fade' }).start();
    tween(content.pivot).delay(delay).to(duration, { x: 0 }, { easing: 'fade' }).start();
  }

  protected override onDisable() {
    super.onDisable();
    // Opacity and pivot are tweened as two separate targets, so each has to be stopped by itself.
    stopTweens(this.content);
    stopTweens(this.content.pivot);
  }
}
