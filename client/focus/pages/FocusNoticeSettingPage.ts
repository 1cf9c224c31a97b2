import { features } from '../../core/Features';
import { GameContext } from '../../core/GameContext';
import { PageID } from '../../core/PageID';
import { label } from '../../engine/label';
import { AlertPage } from '../../framework/AlertPage';
import { BaseButton } from '../../framework/BaseButton';
import { i18n } from '../../framework/LanguageData';
import { ListViewCtrl, ListViewItemView } from '../../framework/ListViewCtrl';
import { actions } from '../../framework/look/buttons';
import { section } from '../../framework/look/fields';
import { popup } from '../../framework/look/frames';
import { rest } from '../../framework/look/shapes';
import { chosenMark } from '../../framework/look/signs';
import { VeltariSDK } from '../../toolkit/VeltariSDK';
import { FocusController } from '../FocusController';
import { FocusNoticeType } from '../FocusDefines';
import { InFocusFunctionController } from '../InFocusFunctionController';

const { no_remind, bell, shock, bell_and_shock } = FocusNoticeType;
const getTypes = () => [no_remind, bell, ...(VeltariSDK.canVibrate() ? [shock, bell_and_shock] : [])];

interface Notice {
  type: FocusNoticeType;
  noticeName: string;
  isSelected: boolean;
  onItemClick(type: FocusNoticeType): void;
}

class FocusNoticeItemView extends ListViewItemView<Notice> {
  private readonly words = label('', rest);
  private readonly light = chosenMark();

  constructor() {
    super({});
    const btn = new BaseButton(
      { flexDirection: 'row', height: 96, paddingHorizontal: 24, back: 'ui/inset-raised' },
      this.words,
    );
    this.add(
      btn.addClickListener(() => this.vm?.onItemClick(this.vm.type)),
      this.light,
    );
  }

  protected override showItem({ noticeName, isSelected }: Notice) {
    this.words.string = noticeName;
    this.light.active = isSelected;
  }
}

/** How the player is told that a phase is over. */
export class FocusNoticeSettingPage extends AlertPage {
  readonly pageId = PageID.FocusNoticeSettingPage;
  private readonly noticeList = new ListViewCtrl<Notice, FocusNoticeItemView>(() => new FocusNoticeItemView(), {
    gap: 12,
  });
  protected override readonly board = popup(
    { title: 'TrainingPage.notifyView.title' },
    section({}, this.noticeList),
    actions(this.closeBtn),
  );

  override onEnter() {
    this.noticeList.init(
      getTypes().map((type) => ({
        type,
        noticeName: InFocusFunctionController.getFocusNoticeDesc(type),
        isSelected: type === InFocusFunctionController.getCurrentNotifySelectId(),
        onItemClick: (chosen) => this.choose(chosen),
      })),
    );
  }

  private choose(type: FocusNoticeType) {
    const save = () => {
      InFocusFunctionController.setCurrentNotifySelectId(type);
      features.NotificationController.handleSuccessNotification();
      this.onEnter();
    };
    if (type === no_remind || !FocusController.needCheckExactAlarmAuth()) return save();
    const refuse = () => GameContext.showTips(i18n.t('TrainNotifyView.save.fail.tips'));
    FocusController.exactAlarmAuthPopup(save, refuse, refuse);
  }
}
