import { ConfigName } from '../../core/ConfigName';
import { PageID } from '../../core/PageID';
import { stopTweens, tween } from '../../engine/tween';
import { AlertPage } from '../../framework/AlertPage';
import { text } from '../../framework/LocalizedLabel';
import { actions, mainButton } from '../../framework/look/buttons';
import { popup } from '../../framework/look/frames';
import { rankOf } from '../../framework/look/shapes';
import { vlt } from '../../framework/vlt';
import { CelebrityController } from './CelebrityController';
import { CelebrityStage } from './CelebrityStage';

/** Somebody great has joined the player's people. */
export class BookCelebrityResultView extends AlertPage {
  readonly pageId = PageID.BookCelebrityResultView;
  private isReady = false;
  private readonly stage = new CelebrityStage({ height: 520 });
  private readonly okBtn = mainButton('BookCelebrityResultView.btn.confirm', 'gold', {
    name: 'okBtn',
  }).addClickListener(this.onCloseBtnClick, this);
  protected override readonly board = popup(
    { title: '' },
    this.stage,
    text('BookCelebrityResultView.tip', { align: 'center', lines: 2 }),
    actions(this.okBtn),
  );

  override onEnter(celebrityId: string) {
    const config = vlt.config.get(ConfigName.GreatPerson, celebrityId);
    if (!config) return this.closePage();
    const { ribbon } = this.board;
    if (ribbon) {
      stopTweens(ribbon);
      ribbon.uniformScale = 0;
      tween(ribbon).to(0.5, { scaleX: 1.25, scaleY: 1 }, { easing: 'cubicOut' }).to(0.2, { scaleX: 1 }).start();
      ribbon.string = CelebrityController.getCelebrityName(config.Name);
      ribbon.rank = rankOf(config.Quality);
    }
    this.stage.unveil(config);
    this.isReady = false;
    this.okBtn.opacity = 0;
    const { figure } = this.stage;
    stopTweens(figure);
    figure.uniformScale = 0;
    tween(figure)
      .to(0.5, { uniformScale: 1.5 }, { easing: 'cubicOut' })
      .to(0.2, { uniformScale: 1 })
      .call(() => this.end())
      .start();
  }

  private end() {
    this.isReady = true;
    tween(this.okBtn).to(0.15, { opacity: 255 }).start();
  }

  /** Not while the greeting runs. */
  override onCloseBtnClick() {
    if (this.isReady) super.onCloseBtnClick();
  }
  override onClose() {
    this.onCloseBtnClick();
  }
}
