import { richText } from '../../engine/richText';
import { stopTweens, tween } from '../../engine/tween';
import { BaseView } from '../../framework/BaseView';
import { middle } from '../../framework/look/shapes';
import { ResPath } from '../../toolkit/ResPath';

/** Tells by how much the town earns more or less now, rises a little and fades. */
export class DevChangeAnimView extends BaseView {
  private readonly value = richText('', { size: 'note', look: 'title', flexShrink: 0 });

  constructor() {
    super({ height: 46, paddingHorizontal: 18, paddingBottom: 6, ...middle });
    this.add(this.value);
    this.active = false;
  }

  playAction(text: string, up: boolean) {
    this.stop();
    this.setBack(`${ResPath.AtlasHome}${up ? 'Bg_Upgrade_01' : 'Bg_Down_01'}-2x`);
    this.value.string = text;
    this.active = true;
    this.opacity = 0;
    tween<BaseView>(this)
      .to(0.4, { opacity: 255 })
      .delay(0.8)
      .to(0.2, { opacity: 0 })
      .call(() => this.stop())
      .start();
    tween(this.pivot).to(0.4, { y: 10 }).to(0.8, { y: 30 }).start();
  }

  stop() {
    stopTweens(this);
    stopTweens(this.pivot);
    this.pivot.y = 0;
    this.active = false;
  }
}
