import { allowAdvancedDismantle } from '../../../rules/dismantle';
import { ItemQuality } from '../../../rules/items';
import type { IGachaSetting } from '../../../rules/member';
import { EventName } from '../../core/EventName';
import { GameContext } from '../../core/GameContext';
import { PageID } from '../../core/PageID';
import { row } from '../../engine/box';
import { richText } from '../../engine/richText';
import { AlertPage } from '../../framework/AlertPage';
import { i18n } from '../../framework/LanguageData';
import { text } from '../../framework/LocalizedLabel';
import { actions, mainButton, Toggle } from '../../framework/look/buttons';
import { raisedField } from '../../framework/look/fields';
import { popup } from '../../framework/look/frames';
import { rest } from '../../framework/look/shapes';
import { vlt } from '../../framework/vlt';
import { FilterMenuView } from '../../toolkit/filter/FilterMenuView';
import { dismantleQualityOptions, type FilterSelection, FilterType } from '../../toolkit/filter/options';
import { GameUtil } from '../../toolkit/GameUtil';
import { CardPackController } from './CardPackController';

/** Has unwanted cards dismantled as soon as they are drawn. */
export class GachaSettingView extends AlertPage {
  readonly pageId = PageID.GachaSettingView;
  /** What is chosen here; the player's own changes with the server's answer. */
  private setting: Partial<IGachaSetting> = {};
  private readonly desc = richText('', { align: 'center', lines: 4 });
  private readonly qualityFilter = new FilterMenuView(FilterType.DismantleQuality, {
    alignSelf: 'center',
    width: 400,
    flexGrow: 0,
  });
  private readonly advancedBtn = new Toggle({ name: 'advancedBtn' }).addClickListener(this.switchAdvanced, this);
  private readonly tip = richText('', { size: 'note', lines: 4 });
  private readonly advanced = raisedField(
    {},
    row({ gap: 12 }, text('GachaSettingView.label.advancedDismantle', { ...rest, lines: 2 }), this.advancedBtn),
    this.tip,
  );
  private readonly confirmBtn = mainButton('GachaSettingView.btn.confirm').addClickListener(() => void this.confirm());
  protected override readonly board = popup(
    { title: 'GachaSettingView.title' },
    this.desc,
    this.qualityFilter,
    this.advanced,
    actions(this.closeBtn, this.confirmBtn),
  );

  protected override addListeners() {
    vlt.event.on(EventName.FILTER_SELECT_CHANGED, this.onFilter, this);
  }

  override onEnter() {
    this.setting = { ...GameContext.getMember()?.gachaSetting };
    this.desc.string = i18n.t('GachaSettingView.desc');
    this.tip.string = GameUtil.handleIconString(i18n.t('GachaSettingView.tip.advanceEffect'));
    this.limit(this.setting.quailtyLimit || ItemQuality.Green);
  }

  private onFilter(_name: string, { type, selectId }: FilterSelection) {
    if (type === FilterType.DismantleQuality) this.limit(selectId);
  }
  private limit(quality: string) {
    this.setting.quailtyLimit = quality;
    this.qualityFilter.initCustomView(dismantleQualityOptions(), quality);
    this.advanced.active = allowAdvancedDismantle(quality);
    if (!this.advanced.active) this.setting.advancedDismantle = false;
    this.advancedBtn.checked = this.setting.advancedDismantle ?? false;
  }
  private switchAdvanced() {
    this.setting.advancedDismantle = !this.setting.advancedDismantle;
    this.advancedBtn.checked = this.setting.advancedDismantle;
  }

  private async confirm() {
    await CardPackController.updateGachaSetting({ ...this.setting, autoDismantle: true });
    vlt.event.emit(EventName.GACHA_SETTING_UPDATED);
    this.closePage();
  }
}
