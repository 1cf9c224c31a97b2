import type { CommonAlertArgs } from '../core/Alerts';
import { PageID } from '../core/PageID';
import { ScrollView } from '../engine/scroll';
import { AlertPage } from '../framework/AlertPage';
import { actions, button } from '../framework/look/buttons';
import { popup } from '../framework/look/frames';
import { equal } from '../framework/look/shapes';
import { linkedText } from './LinkHandler';

/** The one dialog that tells or asks something. Opened anew, it shows only the newer words. */
export class CommonAlert extends AlertPage {
  readonly pageId = PageID.CommonAlert;
  private alert: CommonAlertArgs = {};
  private readonly desc = linkedText('', { align: 'center', name: 'desc' });
  private readonly leftBtn = button('', 'sand', { name: 'leftBtn', ...equal }).addClickListener(this.onLeft, this);
  private readonly rightBtn = button('', 'green', { name: 'rightBtn', ...equal }).addClickListener(this.onRight, this);
  protected override readonly board = popup(
    { title: '' },
    new ScrollView({ maxHeight: 760, paddingVertical: 24 }, this.desc),
    actions(this.closeBtn, this.leftBtn, this.rightBtn),
  );

  protected override onLoad() {
    super.onLoad();
    this.blockBtn.addClickListener(this.onBlock, this);
  }

  override onEnter(alert: CommonAlertArgs) {
    this.alert = alert;
    const { title = '', desc = '', leftBtnLabel = '', rightBtnLabel = '', oneBtn, isLoss } = this.alert;
    if (this.board.ribbon) this.board.ribbon.string = title;
    this.desc.string = desc;
    this.leftBtn.string = leftBtnLabel;
    this.leftBtn.active = !oneBtn && leftBtnLabel !== '';
    this.rightBtn.string = rightBtnLabel;
    this.rightBtn.setKind(isLoss ? 'red' : 'green');
    this.rightBtn.words.restyle({ size: this.leftBtn.active ? 'text' : 'title' }); // alone it is the main one
    this.closeBtn.active = !this.alert.noCloseBtn;
    this.blockBtn.isQuiet = this.alert.blockNoClick ?? false;
  }

  override onCloseBtnClick() {
    this.answer(this.alert.oncloseBtnClick);
  }

  private onBlock() {
    if (!this.alert.blockNoClick) this.closePage();
  }

  /** The back key does what the cross does; an alert without one waits for its answer. */
  override onClose() {
    if (!this.alert.noCloseBtn) this.onCloseBtnClick();
    else this.onBlock();
  }

  private onLeft() {
    this.answer(this.alert.onLeftBtnClick);
  }

  private onRight() {
    this.answer(this.alert.onRightBtnClick);
  }

  /** Who hands in a callback closes the alert himself, or keeps it. */
  private answer(callback?: () => void) {
    if (callback) callback();
    else this.closePage();
  }
}
