import { features } from '../../core/Features';
import { PageID } from '../../core/PageID';
import { AlertPage } from '../../framework/AlertPage';
import { actions, mainButton, wordsOf } from '../../framework/look/buttons';
import { popup } from '../../framework/look/frames';

/** The companion app has to be installed before its account can be linked. */
export class DownloadAppPage extends AlertPage {
  readonly pageId = PageID.DownloadAppPage;
  protected override readonly board = popup(
    { title: 'DownloadAppPage.title' },
    wordsOf('DownloadAppPage.desc', { lines: 6, marginVertical: 24 }),
    actions(
      this.closeBtn,
      mainButton('DownloadAppPage.btn.go', 'green', { name: 'goBtn' }).addClickListener(this.go, this),
    ),
  );

  private go() {
    features.VltAccountController.finalAuthAccount();
    this.closePage();
  }
}
