import { discard } from '../../engine/assets';
import { column, row } from '../../engine/box';
import { label } from '../../engine/label';
import { FreePicture, Panel } from '../../engine/picture';
import { BasePage } from '../../framework/BasePage';
import { i18n } from '../../framework/LanguageData';
import { Horizon } from '../../framework/look/Horizon';
import { colours } from '../../framework/look/shapes';
import { VTProgressBar } from '../../framework/look/signs';
import { vlt } from '../../framework/vlt';
import { AppContext } from '../AppContext';
import { EventName, type LoadingUpdate } from '../EventName';
import { GameContext } from '../GameContext';
import { PageID } from '../PageID';
import { signInView } from './SignInView';

/** Of the bar, in a second at most. */
const PACE = 1.2;
/** `sky`: above the name. */
const SPLASH = { width: 750, height: 1624, sky: 165 };
/** Of the splash's edges on what surrounds them. */
const SHADOW = 60;

/** The splash with its bar, until the first screen stands. */
export class LoadingPage extends BasePage {
  readonly pageId = PageID.LoadingPage;
  private readonly splash = new FreePicture('', 'splash');
  /** In a wide window the splash stands in its middle, as every page does. Phones don't wait for its pictures. */
  private valley?: Horizon;
  private readonly shadows = [-1, 1].map((side) => {
    const shadow = new Panel('ui/fade', { tint: colours.dark, opacity: 70 });
    return Object.assign(shadow, { angle: 90 * side, posX: (side * (SPLASH.width + SHADOW)) / 2 });
  });
  private readonly bar = new VTProgressBar({ width: 560, colour: 'gold', name: 'bar' });
  private readonly percentage = label('', { look: 'title', align: 'center', name: 'percentage' });
  private readonly info = label('', { size: 'note', look: 'title', align: 'center', width: 700, name: 'info' });
  protected override readonly board = column(
    { name: 'board', flexGrow: 1, justifyContent: 'flex-end', alignItems: 'center', paddingBottom: 70, gap: 10 },
    AppContext.customLogin ? signInView() : undefined,
    this.percentage,
    this.bar,
    row({ height: 50 }, this.info),
  );
  private current = 0;
  private target = 0;
  private isUpdating = false;

  constructor() {
    super();
    this.addChild(...this.shadows, this.splash);
  }

  protected override addListeners() {
    vlt.event.on(EventName.UPDATE_LOADING, this.onProgress, this);
    vlt.event.on(EventName.MEMBER_LOGIN_SUCCESS, this.showInfo, this);
  }

  override onEnter(splash = '') {
    this.splash.path = splash;
    this.current = 0;
    this.target = 0;
    this.isUpdating = false;
    this.showBar();
  }

  override onExit() {
    const { path } = this.splash;
    this.splash.path = '';
    discard(path);
  }

  override update(dt: number) {
    if (this.current >= this.target) return;
    this.current = Math.min(this.target, this.current + PACE * dt);
    this.showBar();
  }

  protected override onResize(width: number, height: number) {
    const isWide = width > height;
    const cover = Math.max(width / SPLASH.width, height / SPLASH.height, 1);
    const scale = isWide ? 1 : cover;
    const over = (SPLASH.height * scale - height) / 2;
    this.splash.uniformScale = scale;
    this.splash.posY = Math.min(0, SPLASH.sky * scale - over); // low screens cut the foot, not the name
    if (isWide) this.valley ??= this.addChildAt(new Horizon(), 0);
    if (this.valley) this.valley.active = isWide;
    this.valley?.setStyle({ width, height });
    for (const shadow of this.shadows) shadow.visible = isWide;
    for (const shadow of this.shadows) shadow.resize(height, SHADOW);
  }

  private onProgress(_name: string, { progress, hotUpdateProgress }: LoadingUpdate) {
    this.isUpdating = hotUpdateProgress !== undefined;
    if (!this.isUpdating) {
      this.target = progress ?? this.target;
      return;
    }
    this.info.string = i18n.t('HotUpdate.desc.updating');
    this.percentage.string = hotUpdateProgress ?? '';
    if (progress === undefined) return;
    this.current = progress;
    this.target = progress;
    this.showBar();
  }

  private showBar() {
    this.bar.progress = this.current;
    if (!this.isUpdating) this.percentage.string = `${Math.round(this.current * 100)}%`;
  }

  private showInfo() {
    const id = GameContext.getMember()?.shortId;
    const server = AppContext.isChinaServer ? 'china' : 'ww';
    this.info.string = `Ver:${AppContext.version}${id ? `  ID: ${id}` : ''} server: ${server}`;
  }
}
