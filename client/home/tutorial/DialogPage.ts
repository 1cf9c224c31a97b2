import { PageID } from '../../core/PageID';
import { AlertPage } from '../../framework/AlertPage';
import { boardFoot, GuideBoard } from './GuideBoard';

export interface DialogPageModel {
  desc: string;
  /** "2": the speaker keeps in the background. */
  boardType?: string;
  onEnter?(): void;
  onExit?(): void;
}

/** Somebody says something about the new land. A tap anywhere closes it. */
export class DialogPage extends AlertPage {
  readonly pageId = PageID.DialogPage;
  private readonly words = new GuideBoard();
  private model?: DialogPageModel;

  constructor() {
    super();
    this.add(this.words);
    this.words.setStyle({ bottom: boardFoot() });
    this.words.eventMode = 'none';
  }

  override onEnter(model: DialogPageModel) {
    this.model = model;
    this.words.say(this.model.desc, this.model.boardType === '2' ? 'far' : 'near', true);
    this.model.onEnter?.();
  }

  override onExit(_args?: unknown, done?: () => void) {
    this.model?.onExit?.();
    done?.();
  }
}
