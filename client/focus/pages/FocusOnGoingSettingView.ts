import { features } from '../../core/Features';
import { GameContext } from '../../core/GameContext';
import { PageID } from '../../core/PageID';
import { row } from '../../engine/box';
import { label } from '../../engine/label';
import { BaseButton } from '../../framework/BaseButton';
import { BaseView } from '../../framework/BaseView';
import { i18n } from '../../framework/LanguageData';
import { ListViewCtrl, ListViewItemView } from '../../framework/ListViewCtrl';
import { equal, MARGIN, notch } from '../../framework/look/shapes';
import { sign } from '../../framework/look/signs';
import { vlt } from '../../framework/vlt';
import { ResPath } from '../../toolkit/ResPath';
import { VeltariSDK } from '../../toolkit/VeltariSDK';
import { FocusController } from '../FocusController';
import { FocusOnGoingSettingType } from '../FocusDefines';

interface Setting {
  type: FocusOnGoingSettingType;
  name: string;
  iconName: string;
  onItemClick(vm: Setting): void;
}

class FocusOnGoingSettingItemView extends ListViewItemView<Setting> {
  private readonly icon = sign('', 56);
  private readonly words = label('', { size: 'note', lines: 2, align: 'center' });

  constructor() {
    super({ ...equal });
    const btn = new BaseButton({ height: 116, gap: 4 }, this.icon, this.words);
    this.add(btn.addClickListener(() => this.vm?.onItemClick(this.vm)));
  }

  protected override showItem({ name, iconName }: Setting) {
    this.icon.path = ResPath.AtlasFocus + iconName;
    this.words.string = name;
  }
}

/** What can be changed while a session runs: it lies above the buttons at the foot. */
export class FocusOnGoingSettingView extends BaseView {
  private onHide?: () => void;
  private readonly blockBtn = new BaseButton({ left: 0, top: 0, right: 0, bottom: 0 }).addClickListener(
    this.hideView,
    this,
  );
  private readonly settingList = new ListViewCtrl<Setting, FocusOnGoingSettingItemView>(
    () => new FocusOnGoingSettingItemView(),
    { ...equal, flexDirection: 'row' },
  );

  constructor() {
    super({
      left: 0,
      right: 0,
      top: 0,
      bottom: 0,
      justifyContent: 'flex-end',
      paddingHorizontal: MARGIN,
      paddingBottom: 40 + 96 + 16 + notch.foot,
    });
    this.blockBtn.isQuiet = true;
    this.add(this.blockBtn, row({ paddingHorizontal: 12, back: 'ui/plank' }, this.settingList));
    this.active = false;
  }

  showView(onHide: () => void) {
    this.onHide = onHide;
    this.active = true;
    const setting = (type: FocusOnGoingSettingType, name: string, icon: string): Setting => ({
      type,
      name,
      iconName: `Icon_Focus${icon}-2x`,
      onItemClick: onSettingItemClick,
    });
    const { focusBgm, notice, whitelist, tag } = FocusOnGoingSettingType;
    this.settingList.init([
      setting(focusBgm, i18n.t('MusicSettingPage.label.whiteNoise'), 'Music'),
      setting(notice, i18n.t('TrainingPage.notifyView.title'), 'Notice'),
      ...(VeltariSDK.seesOtherApps() ? [setting(whitelist, FocusController.getWhitelistTitleName(), 'Whitelist')] : []),
      setting(tag, i18n.t('TagManagerPage.title'), 'Tag'),
    ]);
  }

  hideView() {
    this.onHide?.();
    this.active = false;
  }
}

function onSettingItemClick({ type }: Setting) {
  switch (type) {
    case FocusOnGoingSettingType.focusBgm:
      features.TrackingManager.focusWhiteNoiseClick();
      return vlt.ui.open(PageID.MusicSelectView, 'whiteNoise');
    case FocusOnGoingSettingType.notice:
      return vlt.ui.open(PageID.FocusNoticeSettingPage);
    case FocusOnGoingSettingType.whitelist:
      return GameContext.showTips(i18n.t(`FocusOnGoingView.whitelist.${getWhitelistState()}.tip`), 1);
    case FocusOnGoingSettingType.tag:
      return vlt.ui.open(PageID.TagManagerPage);
  }
}

function getWhitelistState() {
  if (!FocusController.getInHardMode()) return 'needHardMode';
  return FocusController.getUseWhiteList() ? 'alreadyOpen.android' : 'notEnabled';
}
