import { PageID } from '../core/PageID';
import { row } from '../engine/box';
import { label } from '../engine/label';
import { richText } from '../engine/richText';
import { tween } from '../engine/tween';
import { BasePage } from './BasePage';
import { middle, notch } from './look/shapes';

export interface TinyTip {
  text: string;
  hideAfterSeconds?: number;
}

const SHOWN = 1.5;
const STEP = 96;
/** Above the thumb, and above what the guide says. */
const FOOT = 480;

/** Short remarks that go by themselves; a newer one lifts the older ones, and takes the place of one like it. */
export class TinyTipsPage extends BasePage {
  readonly pageId = PageID.TinyTipsPage;

  constructor() {
    super();
    this.eventMode = 'none';
  }

  override onEnter({ text, hideAfterSeconds = SHOWN }: TinyTip) {
    if (!text) return;
    const last = this.children.at(-1);
    const isRepeated = last?.label === text;
    if (isRepeated) last?.destroy();
    else for (const older of this.children) tween(older).by(0.15, { posY: STEP }, { easing: 'sineOut' }).start();
    const remark = row(
      {
        maxWidth: 620,
        minHeight: 80,
        paddingHorizontal: 34,
        paddingVertical: 14,
        ...middle,
        back: 'ui/flat-28',
        backTint: '#3B2B45',
        backOpacity: 0.92,
      },
      (text.includes('<img') ? richText : label)(text, { look: 'title', lines: 3, align: 'center' }),
    );
    const place = row({ name: text, left: 0, right: 0, bottom: FOOT + notch.foot, justifyContent: 'center' }, remark);
    this.addChild(place);
    remark.opacity = isRepeated ? 150 : 0;
    tween(remark)
      .to(0.12, { opacity: 255 })
      .delay(hideAfterSeconds)
      .to(0.2, { opacity: 0 })
      .call(() => place.destroy())
      .start();
  }

  override onClose() {}
}
