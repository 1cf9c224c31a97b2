import { AppContext } from '../../core/AppContext';
import { BGMType } from '../../core/BGMType';
import { EventName } from '../../core/EventName';
import { GameContext } from '../../core/GameContext';
import { PageID } from '../../core/PageID';
import { Slider } from '../../engine/bar';
import { column, row } from '../../engine/box';
import { label } from '../../engine/label';
import { AlertPage } from '../../framework/AlertPage';
import { BaseButton } from '../../framework/BaseButton';
import { actions, wordsOf } from '../../framework/look/buttons';
import { section } from '../../framework/look/fields';
import { popup } from '../../framework/look/frames';
import { rest } from '../../framework/look/shapes';
import { chevron, sign } from '../../framework/look/signs';
import { vlt } from '../../framework/vlt';
import { SettingController } from '../settings/SettingController';
import { AudioController } from './AudioController';

const { MAIN, FOCUS } = BGMType;
const ICONS = { [MAIN]: 'note', [FOCUS]: 'wave' };

/** How loud everything is, and which music plays. */
export class MusicSettingPage extends AlertPage {
  readonly pageId = PageID.MusicSettingPage;
  private readonly sliders = { sound: new Slider(rest), [MAIN]: new Slider(rest), [FOCUS]: new Slider(rest) };
  private readonly names = { [MAIN]: label('', { size: 'note' }), [FOCUS]: label('', { size: 'note' }) };
  /** White noise is heard in focus sessions alone. */
  private readonly kinds = AppContext.IS_FOCUS_EDITION ? [MAIN, FOCUS] : [MAIN];
  protected override readonly board = popup(
    { title: 'MusicSettingPage.title' },
    section(
      {},
      wordsOf('MusicSettingPage.subtitle.sound'),
      row({ gap: 12 }, sign('bell'), this.sliders.sound),
      this.kinds.map((type) => row({ gap: 12 }, sign(ICONS[type]), this.sliders[type])),
    ),
    section(
      {},
      wordsOf('MusicSettingPage.subtitle.music'),
      this.kinds.map((type) => this.piece(type)),
    ),
    actions(this.closeBtn),
  );

  /** What is chosen, and the way to the others. */
  private piece(type: BGMType) {
    const kind = wordsOf(`MusicSettingPage.label.${type === MAIN ? 'bgm' : 'whiteNoise'}`);
    return new BaseButton(
      { flexDirection: 'row', minHeight: 112, paddingHorizontal: 20, gap: 16, back: 'ui/inset-raised', name: type },
      sign(ICONS[type], 64),
      column(rest, kind, this.names[type]),
      chevron(),
    ).addClickListener(() => vlt.ui.open(PageID.MusicSelectView, type));
  }

  protected override onLoad() {
    super.onLoad();
    this.sliders.sound.onSlide = SettingController.setSoundVolume;
    this.sliders[FOCUS].onSlide = (volume) => SettingController.setMusicVolume(FOCUS, volume);
    this.sliders[MAIN].onSlide = (volume) => {
      SettingController.setMusicVolume(MAIN, volume); // first: silent music starts at what is stored
      AudioController.setBGMVolume(MAIN, volume);
    };
  }

  protected override addListeners() {
    vlt.event.on(EventName.MUSIC_BGM_CHANGED, this.onChanged, this);
  }

  override onEnter() {
    this.sliders.sound.progress = SettingController.getSoundVolume();
    for (const type of this.kinds) this.sliders[type].progress = SettingController.getMusicVolume(type);
    this.showNames();
  }

  private showNames() {
    const chosen = GameContext.getMember()?.current;
    for (const type of this.kinds) this.names[type].string = SettingController.getMusicName(chosen?.[type] ?? '');
  }

  /** What was tried has replaced the music of the map. */
  private onChanged() {
    this.showNames();
    if (!vlt.ui.isPageOpen(PageID.FocusPage)) AudioController.changeMainBgm();
  }
}
