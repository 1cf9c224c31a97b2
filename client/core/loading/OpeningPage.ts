import { column } from '../../engine/box';
import { FreePicture, picture } from '../../engine/picture';
import { type RichText, richText } from '../../engine/richText';
import { stopTweens, tween } from '../../engine/tween';
import { AlertPage } from '../../framework/AlertPage';
import { i18n } from '../../framework/LanguageData';
import { features } from '../Features';
import { PageID } from '../PageID';

const PICTURE = { width: 750, height: 1624 };
const CAPTIONS = [1, 2, 3];
const PAUSE = 3;
const FADE = 0.5;
/** How far below its place the first caption begins, and how much nearer each later one does. */
const RISE = { first: 300, less: 100 };

/** Tells a new player of the focus edition what this place is. A tap tells the rest at once, the next goes on. */
export class OpeningPage extends AlertPage {
  readonly pageId = PageID.OpeningPage;
  private readonly landscape = new FreePicture('texture/loading/opening', 'bg');
  private readonly captions = CAPTIONS.map(() =>
    richText('', { colour: '#2c514f', lines: 4, align: 'center', width: 620, name: 'caption' }),
  );
  /** Here a tap leads on. */
  private readonly onward = picture('ui/chevron', { width: 40, height: 40 });
  protected override readonly board = column(
    { name: 'board', width: '100%', height: '100%', alignItems: 'center', paddingTop: 300, gap: 40 },
    ...this.captions,
    this.onward,
  );
  private readonly entrance = { zoom: 1 };
  /** The scale at which the landscape fills the page. */
  private cover = 1;
  private onClosed?: () => void;
  private shown = 0;

  constructor() {
    super();
    this.addChildAt(this.landscape, 0);
    super.isDark = false;
  }

  /** It covers everything: nothing lies below it that would have to step back. */
  override set isDark(_on: boolean) {}

  override onEnter(onClosed?: () => void) {
    this.onClosed = onClosed;
    this.shown = 0;
    this.captions.forEach((caption, i) => {
      caption.string = i18n.t(`OpeningPage.desc.${CAPTIONS[i]}`);
      caption.opacity = 0;
    });
    this.onward.active = false;
    features.TrackingManager.introEnter();
    tween(this)
      .delay(FADE + 0.8)
      .call(() => this.showNext())
      .start();
  }

  override onExit() {
    stopTweens(this);
    stopTweens(this.landscape);
    stopTweens(this.entrance);
    this.captions.forEach(stopTweens);
    stopTweens(this.onward.pivot);
    const { onClosed } = this;
    this.onClosed = undefined;
    onClosed?.();
  }

  override onClose() {}

  override onCloseBtnClick() {
    const last = this.captions.at(-1);
    if (last && last.opacity >= 255) return this.closePage(true);
    while (this.shown < this.captions.length) {
      stopTweens(this);
      this.showNext();
    }
  }

  /** It opens over the splash. */
  override appear() {
    const { landscape, entrance } = this;
    entrance.zoom = 1.2;
    landscape.opacity = 1;
    const onUpdate = () => this.fitLandscape();
    tween(entrance).to(FADE, { zoom: 1 }, { easing: 'fade', onUpdate }).start();
    tween(landscape).to(FADE, { opacity: 255 }, { easing: 'fade' }).start();
  }

  protected override onResize(width: number, height: number) {
    super.onResize(width, height);
    this.cover = Math.max(width / PICTURE.width, height / PICTURE.height, 1);
    this.fitLandscape();
  }

  private fitLandscape() {
    this.landscape.uniformScale = this.cover * this.entrance.zoom;
  }

  private showNext() {
    const way = RISE.first - RISE.less * this.shown;
    const caption: RichText | undefined = this.captions[this.shown++];
    if (!caption) return;
    caption.posY -= way;
    tween(caption).by(FADE, { posY: way }, { easing: 'fade' }).start();
    tween(caption).to(FADE, { opacity: 255 }, { easing: 'fade' }).start();
    if (this.shown < this.captions.length) {
      tween(this)
        .delay(FADE + PAUSE)
        .call(() => this.showNext())
        .start();
    } else this.showWayOn();
  }

  private showWayOn() {
    this.onward.active = true;
    const nod = tween(this.onward.pivot)
      .to(0.4, { x: -8 }, { easing: 'sineInOut' })
      .to(0.4, { x: 0 }, { easing: 'sineInOut' });
    tween(this.onward.pivot).repeatForever(nod).start();
  }
}
