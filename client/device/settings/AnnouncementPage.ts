import { ApiMethods } from '../../core/ApiMethods';
import { Global } from '../../core/Global';
import { NetManager } from '../../core/NetManager';
import { PageID } from '../../core/PageID';
import { ScrollView } from '../../engine/scroll';
import { AlertPage } from '../../framework/AlertPage';
import { actions } from '../../framework/look/buttons';
import { section } from '../../framework/look/fields';
import { popup } from '../../framework/look/frames';
import { colours } from '../../framework/look/shapes';
import { GameUtil } from '../../toolkit/GameUtil';
import { linkedText } from '../../toolkit/LinkHandler';
import { SettingController } from './SettingController';

interface IAnnouncementContent {
  title?: string;
  body?: string;
  /** Words and address of the link; `ctr` stands in for missing words. */
  cta?: string;
  ctr?: string;
  url?: string;
}

/** News from the makers, as the server has them now. */
export class AnnouncementPage extends AlertPage {
  readonly pageId = PageID.AnnouncementPage;
  private readonly descText = linkedText('', { lines: 200 });
  protected override readonly board = popup(
    { title: 'AnnouncementPage.title' },
    section({ padding: 0 }, new ScrollView({ maxHeight: 860, padding: 24, fade: colours.sunk }, this.descText)),
    actions(this.closeBtn),
  );

  override onEnter() {
    this.descText.string = '';
    void this.getAnnouncement();
  }

  private async getAnnouncement() {
    const answer = await NetManager.request(ApiMethods.AnnouncementGet);
    if (!answer.isSuccess) return;
    SettingController.showAnnouncement = false;
    if (this.isValid) this.descText.string = compose(answer.data?.announcement ?? []);
  }
}

function compose(news: readonly IAnnouncementContent[]): string {
  const text = news.map((one) => `${one.title ?? ''}\n\n${one.body ?? ''}\n${linkOf(one)}`).join('');
  return GameUtil.formatWithColor(text, Global.font.desc);
}

function linkOf({ cta, ctr, url }: IAnnouncementContent): string {
  const words = cta || ctr;
  if (!words || !url) return '';
  const address = url.replace(/["<>\s]/g, encodeURIComponent); // it must not end the tag that it stands in
  const link = `<outline color=${Global.font.greenOl} width=2><u>${words}</u></outline>`;
  return `\n<color=${Global.font.green} click="openUrl" param="${address}">${link}</color>\n`;
}
