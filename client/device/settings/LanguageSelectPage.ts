import type { Language } from '../../../rules/profile';
import { AppContext } from '../../core/AppContext';
import { EventName } from '../../core/EventName';
import { GameContext } from '../../core/GameContext';
import { MemberController } from '../../core/MemberController';
import { PageID } from '../../core/PageID';
import { ScrollView } from '../../engine/scroll';
import { AlertPage } from '../../framework/AlertPage';
import { i18n } from '../../framework/LanguageData';
import { readTextsAgain } from '../../framework/LocalizedLabel';
import { actions, mainButton } from '../../framework/look/buttons';
import { section } from '../../framework/look/fields';
import { popup } from '../../framework/look/frames';
import { colours } from '../../framework/look/shapes';
import { vlt } from '../../framework/vlt';
import { SelectList } from './SelectList';
import { SettingController } from './SettingController';

/** Languages by their numbers, those of most players first. */
const ORDER = [0, 1, 2, 7, 9, 10, 8, 3, 4, 5, 11, 12, 6];

/** Chooses the language. The app speaks it once the server has noted it. */
export class LanguageSelectPage extends AlertPage {
  readonly pageId = PageID.LanguageSelectPage;
  private currentLanguageIndex = -1;
  readonly languageList = new SelectList<number>(2);
  protected override readonly board = popup(
    { title: 'LanguageSelectPage.title' },
    section({ padding: 0 }, new ScrollView({ maxHeight: 820, padding: 16, fade: colours.sunk }, this.languageList)),
    actions(
      this.closeBtn,
      mainButton('Btn.save', 'green', { name: 'saveBtn' }).addClickListener(() => void this.save()),
    ),
  );

  override onEnter() {
    const isActive = (index: number) => SettingController.getLanguageByIndex(index) === AppContext.language;
    this.currentLanguageIndex = ORDER.find(isActive) ?? -1;
    const nameOf = (index: number) => i18n.t(`LanguageSelectView.language.${index}`);
    this.languageList.show(ORDER, this.currentLanguageIndex, nameOf, (index) => {
      this.currentLanguageIndex = index;
      this.languageList.select(index);
    });
  }

  private async save() {
    const language = SettingController.getLanguageByIndex(this.currentLanguageIndex);
    GameContext.showWaitingAlert(); // some languages bring many letters along
    const isDone = !language || language === AppContext.language || (await speak(language));
    GameContext.closeWaitingAlert();
    if (isDone) this.closePage();
  }
}

async function speak(language: Language): Promise<boolean> {
  const { isSuccess } = await MemberController.updateField({ language });
  if (!isSuccess) return false;
  if (!(await i18n.init(language))) {
    GameContext.showTips(i18n.t('Network.generic_error'));
    return false;
  }
  AppContext.language = language;
  readTextsAgain();
  vlt.event.emit(EventName.Language_Changed);
  return true;
}
