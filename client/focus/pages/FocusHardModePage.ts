import { AppContext } from '../../core/AppContext';
import { PageID } from '../../core/PageID';
import { row } from '../../engine/box';
import { richText } from '../../engine/richText';
import { AlertPage } from '../../framework/AlertPage';
import { i18n } from '../../framework/LanguageData';
import { actions, mainButton, Toggle, wordsOf } from '../../framework/look/buttons';
import { section } from '../../framework/look/fields';
import { popup } from '../../framework/look/frames';
import { rest } from '../../framework/look/shapes';
import { sign } from '../../framework/look/signs';
import { GameUtil } from '../../toolkit/GameUtil';
import { VeltariSDK } from '../../toolkit/VeltariSDK';
import { FocusController } from '../FocusController';
import { FocusType } from '../FocusDefines';
import { FocusTomatoController } from '../FocusTomatoController';
import { askScreenTime } from './screenTime';

/** What counts as leaving depends on what the device can tell. */
function getNote(): string[] {
  if (AppContext.IS_IOS_PLATFORM) return [];
  if (VeltariSDK.seesOtherApps()) return [i18n.t('FocusHardMode.whitelist.desc')];
  return [i18n.t(`FocusHardMode.screen${VeltariSDK.canKeepScreenOn() ? '' : '.dark'}.desc`)];
}

/** Staying brings more, leaving costs the session. Switched on, it closes the popup. */
export class FocusHardModePage extends AlertPage {
  readonly pageId = PageID.FocusHardModePage;
  private readonly desc = richText('', { lines: 14, align: 'center' });
  private readonly hardModeBtn = new Toggle({ name: 'hardModeBtn' }).addClickListener(this.onHardModeBtnClick, this);
  protected override readonly board = popup(
    { title: 'FocusHardMode.mainTitle' },
    row(
      { justifyContent: 'center', gap: 24, marginTop: 8 },
      sign('gem', 96),
      sign('shield', 160),
      sign('focuscoin', 96),
    ),
    this.desc,
    section({}, row({ gap: 16, minHeight: 72 }, wordsOf('FocusHardMode.mainTitle', rest), this.hardModeBtn)),
    actions(mainButton('Btn.ok', 'green', { name: 'okBtn' }).addClickListener(this.onCloseBtnClick, this)),
  );

  override onEnter() {
    const kind = FocusController.getFocusType() === FocusType.Pomodoro ? 'pomodoro.' : '';
    const text = i18n.t(`FocusHardMode.${kind}desc.${AppContext.IS_IOS_PLATFORM ? 'ios' : 'android'}`);
    const rules = GameUtil.stringFormat(text, FocusTomatoController.getRestExpireDuration() / 60);
    this.desc.string = [rules, ...getNote()].join('\n\n');
    this.hardModeBtn.checked = FocusController.getInHardMode();
  }

  private onHardModeBtnClick() {
    if (!FocusController.getInHardMode()) return askScreenTime((isGranted) => isGranted && this.askPhone());
    FocusController.setInHardMode(false);
    this.hardModeBtn.checked = false;
  }

  /** Some phones need permissions first, so that the session can be watched. */
  private askPhone() {
    const enable = () => {
      FocusController.setInHardMode(true);
      this.hardModeBtn.checked = true;
      this.closePage();
    };
    if (!FocusController.showOldPermissionPage(enable, false, true)) enable();
  }
}
