import { ConfigName } from '../../core/ConfigName';
import { EventName } from '../../core/EventName';
import { GameContext } from '../../core/GameContext';
import { AvatarType, MemberController } from '../../core/MemberController';
import { PageID } from '../../core/PageID';
import { row } from '../../engine/box';
import { picture } from '../../engine/picture';
import { AlertPage } from '../../framework/AlertPage';
import { BaseButton } from '../../framework/BaseButton';
import { ListViewItemView } from '../../framework/ListViewCtrl';
import { actions, mainButton } from '../../framework/look/buttons';
import { section } from '../../framework/look/fields';
import { popup } from '../../framework/look/frames';
import { colours, middle, rest } from '../../framework/look/shapes';
import { chosenMark, sign } from '../../framework/look/signs';
import { vlt } from '../../framework/vlt';
import { PlayerAvatarView } from '../../toolkit/PlayerAvatarView';
import { ResPath } from '../../toolkit/ResPath';
import { SuperLayout } from '../../toolkit/SuperLayout';
import { TabView } from '../../toolkit/TabView';
import { nameTag } from './nameTag';

const PARTS = [AvatarType.Totem, AvatarType.Flag, AvatarType.Frame, AvatarType.Color] as const;

interface AvatarSettingItemViewModel {
  id: string;
  /** In the avatar folder. */
  icon: string;
  /** Of banners, which are drawn white. */
  colour?: string;
  selected: boolean;
  onClick(id: string): void;
}

/** A part to choose. */
class AvatarSettingItemView extends ListViewItemView<AvatarSettingItemViewModel> {
  private readonly mark = chosenMark();
  private readonly icon = sign('', 108);
  /** Hangs down farther than its size. */
  private readonly flag = sign('', 84, { left: 24, top: 10 });

  constructor() {
    super({ width: 132, height: 132 });
    const btn = new BaseButton({ width: 132, height: 132, ...middle, back: 'ui/inset-raised' }, this.icon, this.flag);
    this.add(
      btn.addClickListener(() => this.vm?.onClick(this.vm.id)),
      this.mark,
    );
  }

  protected override showItem({ icon, colour, selected }: AvatarSettingItemViewModel) {
    const [shown, other] = colour ? [this.flag, this.icon] : [this.icon, this.flag];
    shown.path = ResPath.AtlasAvatar + icon;
    if (colour) shown.tint = colour;
    shown.active = true;
    other.active = false;
    this.mark.active = selected;
  }
}

/** The player's portrait, put together from the parts that he owns. */
export class AvatarSettingPage extends AlertPage {
  readonly pageId = PageID.AvatarSettingPage;
  private selectAvatar: Record<AvatarType, string> = { 1: '', 2: '', 3: '', 4: '' };
  private readonly avatarPreview = new PlayerAvatarView(216);
  private readonly preview = row(
    { height: 260, flexShrink: 0, ...middle, clip: true, back: 'ui/flat-22', backTint: colours.sand },
    picture('ui/rays', { width: 700, height: 700, left: -39, top: -220 }),
    this.avatarPreview,
    nameTag('AvatarSettingPage.label.example', { left: 16, top: 16 }),
  );
  private readonly tabView = new TabView().addClickListener(() => this.openPart());
  private readonly itemList = new SuperLayout<AvatarSettingItemViewModel, AvatarSettingItemView>(
    () => new AvatarSettingItemView(),
    { cellHeight: 132, columns: 4, gap: 14, padding: 16, fade: colours.sunk },
  );
  protected override readonly board = popup(
    { title: 'AvatarSettingPage.title', height: 1090 },
    this.preview,
    this.tabView,
    section({ ...rest, padding: 0 }, this.itemList),
    actions(
      this.closeBtn,
      mainButton('AvatarSettingPage.btn.save', 'green', { name: 'saveBtn' }).addClickListener(() => void this.save()),
    ),
  );

  protected override onLoad() {
    super.onLoad();
    this.blockBtn.removeClickListener(); // a stray tap must not cost the choices
    this.blockBtn.isQuiet = true;
  }

  override onEnter() {
    this.selectAvatar = { ...this.selectAvatar, ...GameContext.getMember()?.current.avatar };
    this.tabView.init(PARTS.map((part) => ({ text: `Avatar.type.name.${part}` })));
    this.showPreview();
  }

  private get part() {
    return PARTS[this.tabView.getCurrentIndex()] ?? AvatarType.Totem;
  }

  private showPreview() {
    this.avatarPreview.initItemView(MemberController.generateAvatarViewModel(this.selectAvatar));
  }

  private openPart() {
    this.showParts();
    this.itemList.scrollToIndex(this.itemList.itemViewModels.findIndex(({ selected }) => selected));
  }

  private showParts() {
    const { part } = this;
    const rows = Object.keys(GameContext.getMember()?.avatar ?? {}).map((id) => vlt.config.get(ConfigName.Avatar, id));
    const parts = rows.filter((row) => row?.Type === part).sort((a, b) => Number(a?.AvatarID) - Number(b?.AvatarID));
    const selected = this.selectAvatar[part];
    const { color } = MemberController.generateAvatarViewModel(this.selectAvatar);
    const colour = part === AvatarType.Flag ? color : undefined;
    const onClick = (id: string) => this.choose(part, id);
    void this.itemList.init(
      parts.flatMap((row) =>
        row ? { id: row.AvatarID, icon: row.ResourceName, colour, selected: row.AvatarID === selected, onClick } : [],
      ),
    );
  }

  private choose(part: AvatarType, id: string) {
    this.selectAvatar[part] = id;
    this.showParts();
    this.showPreview();
  }

  private async save() {
    const worn = Object.entries(GameContext.getMember()?.current.avatar ?? {});
    const chosen = new Map(Object.entries(this.selectAvatar));
    if (worn.some(([part, id]) => chosen.get(part) !== id)) {
      const { isSuccess } = await MemberController.updateField({ avatar: this.selectAvatar });
      if (isSuccess) vlt.event.emit(EventName.MEMBER_AVATAR_CHANGED);
    }
    this.closePage();
  }
}
