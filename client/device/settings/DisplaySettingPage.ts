import { EventName } from '../../core/EventName';
import { PageID } from '../../core/PageID';
import { row } from '../../engine/box';
import { label } from '../../engine/label';
import { AlertPage } from '../../framework/AlertPage';
import { i18n } from '../../framework/LanguageData';
import { ListViewCtrl, ListViewItemView } from '../../framework/ListViewCtrl';
import { actions, button, mainButton, Toggle } from '../../framework/look/buttons';
import { section } from '../../framework/look/fields';
import { popup } from '../../framework/look/frames';
import { rest } from '../../framework/look/shapes';
import { vlt } from '../../framework/vlt';
import { SettingController } from './SettingController';
import { DisplaySettingConst, DisplaySettingType } from './SettingDefines';

const { Weather, Light, Resources, Npc } = DisplaySettingType;
const TITLES: Readonly<Record<DisplaySettingType, string>> = {
  [Weather]: 'DisplaySetting.weatherEffect',
  [Light]: 'DisplaySetting.lightEffect',
  [Resources]: 'DisplaySetting.resourcesEffect',
  [Npc]: 'DisplaySetting.npcCount',
};
/** Flying resources look up their setting by themselves. */
const EVENTS = {
  [Weather]: EventName.DISPLAY_WEATHER_CHANGED,
  [Light]: EventName.DISPLAY_LIGHT_CHANGED,
  [Resources]: undefined,
  [Npc]: EventName.DISPLAY_NPC_CHANGED,
};

interface DisplaySettingItem {
  type: DisplaySettingType;
  option: number;
  onChange(type: DisplaySettingType, option: number): unknown;
}

/** One setting: on or off, or one of some options. */
class DisplaySettingItemView extends ListViewItemView<DisplaySettingItem> {
  private readonly title = label('', { ...rest, lines: 2 });
  private readonly toggle = new Toggle().addClickListener(this.onToggle, this);
  private readonly optionBtn = button('', 'sand', { width: 180 }).addClickListener(this.choose, this);

  constructor() {
    super({});
    const style = { height: 112, paddingHorizontal: 20, gap: 12, back: 'ui/inset-raised' };
    this.add(row(style, this.title, this.toggle, this.optionBtn));
  }

  protected override showItem({ type, option }: DisplaySettingItem) {
    const isSwitch = type !== Resources && type !== Npc;
    this.title.string = i18n.t(TITLES[type]);
    this.toggle.active = isSwitch;
    this.toggle.checked = option > 0;
    this.optionBtn.active = !isSwitch;
    this.optionBtn.string = DisplaySettingConst.getAttributeDisplay(type, option);
  }

  private onToggle() {
    if (this.vm) this.change(this.vm.option > 0 ? 0 : 1);
  }

  private choose() {
    if (!this.vm) return;
    const { type, option } = this.vm;
    vlt.ui.open(PageID.SettingOptionSelectView, {
      type,
      option,
      title: i18n.t(TITLES[type]),
      optionList: DisplaySettingConst.getOptionList(type),
      onSave: (chosen) => chosen !== option && this.change(chosen),
    });
  }

  private change(option: number) {
    if (!this.vm) return;
    this.initItemView({ ...this.vm, option });
    this.vm.onChange(this.vm.type, option);
  }
}

/** How much the map shows. Slow phones do better with less. */
export class DisplaySettingPage extends AlertPage {
  readonly pageId = PageID.DisplaySettingPage;
  /** Not saved yet, in the order in which they were changed. */
  private readonly changedSetting = new Map<DisplaySettingType, number>();
  private readonly itemList = new ListViewCtrl<DisplaySettingItem>(() => new DisplaySettingItemView(), { gap: 14 });
  protected override readonly board = popup(
    { title: 'DisplaySettingPage.title' },
    section({}, this.itemList),
    actions(this.closeBtn, mainButton('Btn.save', 'green', { name: 'saveBtn' }).addClickListener(this.save, this)),
  );

  override onEnter() {
    this.changedSetting.clear();
    const setting = SettingController.getDisplaySetting();
    const onChange = (type: DisplaySettingType, option: number) => this.changedSetting.set(type, option);
    const types = Object.values(DisplaySettingType);
    this.itemList.init(types.map((type) => ({ type, option: setting[type], onChange })));
  }

  private save() {
    const { changedSetting } = this;
    if (changedSetting.size) SettingController.updateDisplaySetting(Object.fromEntries(changedSetting));
    for (const type of changedSetting.keys()) {
      const event = EVENTS[type];
      if (event) vlt.event.emit(event);
    }
    this.closePage();
  }
}
