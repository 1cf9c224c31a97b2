import { AppContext } from '../../core/AppContext';
import { GameIdentifier } from '../../core/GameIdentifier';
import { PageID } from '../../core/PageID';
import { label } from '../../engine/label';
import { AlertPage } from '../../framework/AlertPage';
import { BaseButton } from '../../framework/BaseButton';
import { i18n } from '../../framework/LanguageData';
import { ListViewCtrl, ListViewItemView } from '../../framework/ListViewCtrl';
import { actions } from '../../framework/look/buttons';
import { cell, section } from '../../framework/look/fields';
import { popup } from '../../framework/look/frames';
import { chevron } from '../../framework/look/signs';
import { VeltariSDK } from '../../toolkit/VeltariSDK';
import { ServiceLogo } from './ServiceLogo';

interface Channel {
  /** In the keys of its texts. */
  name: string;
  /** Numbers of its pictures. */
  frame: string;
  icon: string;
  getUrl(): string;
}

const inChina: readonly Channel[] = [
  { name: 'qqGroup', frame: '02', icon: '06', getUrl: GameIdentifier.getQQUrl },
  { name: 'taptap', frame: '08', icon: '10', getUrl: GameIdentifier.getTapUrl },
];
const worldwide: readonly Channel[] = [
  { name: 'veltari', frame: '06', icon: '08', getUrl: () => GameIdentifier.COMMUNITY_URL_VELTARI },
  { name: 'discord', frame: '07', icon: '09', getUrl: GameIdentifier.getDiscordUrl },
  { name: 'facebook', frame: '01', icon: '01', getUrl: () => GameIdentifier.COMMUNITY_URL_FACEBOOK },
];

class CommunityItemView extends ListViewItemView<Channel> {
  private readonly logo = new ServiceLogo();
  private readonly title = label('');
  private readonly desc = label('', { size: 'note', lines: 2 });

  constructor() {
    super({});
    const btn = new BaseButton({ alignItems: 'stretch' }, cell(this.logo, this.title, this.desc, chevron()));
    this.add(btn.addClickListener(() => this.vm && VeltariSDK.openUrl(this.vm.getUrl())));
  }

  protected override showItem({ name, frame, icon }: Channel) {
    this.logo.show(`Bg_SetConnectLogo_${icon}-2x`, `Bg_SetConnectBoard_${frame}-2x`);
    this.title.string = i18n.t(`CommunityView.${name}.title`);
    this.desc.string = i18n.t(`CommunityView.${name}.desc`);
  }
}

/** Where players of this region meet. */
export class CommunityPage extends AlertPage {
  readonly pageId = PageID.CommunityPage;
  private readonly itemList = new ListViewCtrl<Channel>(() => new CommunityItemView(), { gap: 14 });
  protected override readonly board = popup(
    { title: 'CommunityView.title' },
    section({}, this.itemList),
    actions(this.closeBtn),
  );

  override onEnter() {
    const channels = AppContext.isChinaServer ? inChina : worldwide;
    this.itemList.init(channels.filter(({ getUrl }) => getUrl() !== ''));
  }
}
