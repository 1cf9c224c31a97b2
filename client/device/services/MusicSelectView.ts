import { BGMType } from '../../core/BGMType';
import { ConfigName } from '../../core/ConfigName';
import { EventName } from '../../core/EventName';
import { GameContext } from '../../core/GameContext';
import { MemberController } from '../../core/MemberController';
import { PageID } from '../../core/PageID';
import { ScrollView } from '../../engine/scroll';
import { AlertPage } from '../../framework/AlertPage';
import { i18n } from '../../framework/LanguageData';
import { actions } from '../../framework/look/buttons';
import { section } from '../../framework/look/fields';
import { popup } from '../../framework/look/frames';
import { colours } from '../../framework/look/shapes';
import { vlt } from '../../framework/vlt';
import { SelectList } from '../settings/SelectList';
import { SettingController } from '../settings/SettingController';
import { AudioController } from './AudioController';

/** Chooses a piece among those that the player owns. A tap plays it, closing keeps it. */
export class MusicSelectView extends AlertPage {
  readonly pageId = PageID.MusicSelectView;
  private type = BGMType.MAIN;
  private selectedId = '';
  /** Clips loaded here, the one in use first; none but it when nothing was tried. */
  private readonly loadedPaths = new Set<string>();
  private hasPlayed = false;
  private readonly musicList = new SelectList<string>();
  protected override readonly board = popup(
    { title: '' },
    section({ padding: 0 }, new ScrollView({ maxHeight: 820, padding: 16, fade: colours.sunk }, this.musicList)),
    actions(this.closeBtn),
  );

  override onEnter(type: `${BGMType}`) {
    this.type = type === BGMType.FOCUS ? BGMType.FOCUS : BGMType.MAIN;
    this.hasPlayed = false;
    this.selectedId = this.current;
    this.loadedPaths.clear();
    this.loadedPaths.add(SettingController.getMusicResourcePath(this.current));
    const title = this.type === BGMType.MAIN ? 'bgm' : 'whiteNoise';
    if (this.board.ribbon) this.board.ribbon.string = i18n.t(`MusicSettingPage.label.${title}`);
    const owned = Object.keys(GameContext.getMember()?.[this.type] ?? {});
    const known = owned.filter((id) => vlt.config.get(ConfigName.Sound, id));
    this.musicList.show(known, this.current, SettingController.getMusicName, (id) => void this.play(id));
  }

  private get current(): string {
    return GameContext.getMember()?.current[this.type] ?? '';
  }

  private async play(id: string) {
    const path = SettingController.getMusicResourcePath(id);
    this.hasPlayed = true;
    this.selectedId = id;
    this.musicList.select(id);
    vlt.event.emit(EventName.MUSIC_BGM_TEMP_PLAYED, this.type);
    GameContext.showWaitingAlert();
    const clip = await vlt.res.loadAudio(path);
    GameContext.closeWaitingAlert();
    if (!clip) return;
    this.loadedPaths.add(path);
    AudioController.playTempBGM(this.type, path);
  }

  override async onCloseBtnClick() {
    const { hasPlayed } = this;
    await this.keepChoice();
    if (hasPlayed) vlt.event.emit(EventName.MUSIC_BGM_CHANGED, this.type); // whoever played before takes over
    this.closePage();
  }

  /** A session may end, and close it, while the player still tries what he hears. */
  override onExit(args?: unknown, done?: () => void) {
    void this.keepChoice();
    super.onExit(args, done);
  }

  /** Ends the trial. What is chosen now is played from here on. */
  private async keepChoice() {
    if (!this.hasPlayed) return;
    this.hasPlayed = false;
    AudioController.stopBGM();
    if (this.selectedId !== this.current) await MemberController.setCurrent({ [this.type]: this.selectedId });
    if (this.type === BGMType.FOCUS) AudioController.changeWhiteNoise();
    const inUse = SettingController.getMusicResourcePath(this.current);
    for (const path of this.loadedPaths) if (path !== inUse) vlt.res.release(path);
  }
}
