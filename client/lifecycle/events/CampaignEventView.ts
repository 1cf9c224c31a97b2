import { PageID } from '../../core/PageID';
import { box } from '../../engine/box';
import { label } from '../../engine/label';
import { picture } from '../../engine/picture';
import { stopTweens, tween } from '../../engine/tween';
import { AlertPage } from '../../framework/AlertPage';
import { actions, mainButton } from '../../framework/look/buttons';
import { celebrate, type Occasion } from '../../framework/look/feast';
import { popup } from '../../framework/look/frames';
import { middle } from '../../framework/look/shapes';

/** Something that the whole town has achieved: a goal, or a new age. */
export interface CampaignEventModel {
  icon?: string;
  /** Folder of the icon. */
  iconPath: string;
  title: string;
  desc: string;
  occasion?: Occasion;
}

const TURN = 16;

/** Greets an achievement. A tap anywhere closes it. */
export class CampaignEventView extends AlertPage {
  readonly pageId = PageID.CampaignEventView;
  private readonly rays = picture('ui/rays', { width: 760, height: 760, left: -69, top: -200, tint: '#FFE9A8' });
  private readonly image = picture('', { width: 480, height: 411 });
  private readonly desc = label('', { lines: 5, align: 'center' });
  protected override readonly board = popup(
    { title: '', rank: 'gold' },
    box(
      { height: 360, flexShrink: 0, clip: true, ...middle, back: 'ui/flat-22', backTint: '#F2B45A' },
      this.rays,
      this.image,
    ),
    this.desc,
    actions(mainButton('Btn.ok', 'gold', { name: 'okBtn' }).addClickListener(this.onCloseBtnClick, this)),
  );

  override onEnter({ icon, iconPath, title, desc, occasion }: CampaignEventModel) {
    if (this.board.ribbon) this.board.ribbon.string = title;
    this.desc.string = desc;
    this.image.path = icon ? iconPath + icon : '';
    this.image.uniformScale = 0.5;
    tween(this.image).delay(0.1).to(0.3, { uniformScale: 1 }, { easing: 'backOut' }).start();
    stopTweens(this.rays);
    tween(this.rays)
      .repeat(tween(this.rays).by(TURN, { angle: -360 }))
      .start();
    if (occasion) celebrate(this, this.board, occasion);
  }

  override onExit(_args?: unknown, done?: () => void) {
    stopTweens(this.rays);
    done?.();
  }
}
