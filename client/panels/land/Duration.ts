import { AppContext } from '../../core/AppContext';
import { Box, type BoxStyle } from '../../engine/box';
import { label } from '../../engine/label';
import { onButton, sign } from '../../framework/look/signs';
import { ResPath } from '../../toolkit/ResPath';
import { TimeUtil } from '../../toolkit/TimeUtil';

/** How long some work takes: by the clock, or in the focus edition while the player focuses. */
export class Duration extends Box {
  private readonly icon = sign('', 44);
  private readonly time = label('', { look: 'title', flexShrink: 0 });

  constructor(style: BoxStyle = {}) {
    super({ ...onButton, ...style });
    this.add(this.icon, this.time);
  }

  /** Seconds. */
  show(seconds: number) {
    this.icon.path = AppContext.IS_FOCUS_EDITION
      ? `${ResPath.AtlasCommon}Currency_DevelopTime_S_01-2x`
      : 'icon/hourglass';
    this.time.string = TimeUtil.stringCoolDownTime(seconds);
  }
}
