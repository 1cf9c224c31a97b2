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
import { type Channel, getChannels } from './channels';
import { ServiceLogo } from './ServiceLogo';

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
    this.itemList.init(getChannels());
  }
}
