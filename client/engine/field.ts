import { assetHost } from './assets';
import { Box, type BoxStyle } from './box';
import { type Label, label } from './label';
import { face } from './measure';
import { worldPos } from './space';
import { onTap, screen } from './touch';

export interface FieldStyle extends BoxStyle {
  placeholder?: string;
  maxLength?: number;
  align?: 'left' | 'center';
}

/** One line that the player writes: the browser's own input lies over it while it has the focus. */
export class TextField extends Box {
  /** Hears the end of editing, whatever ended it: another tap, the enter key, or the page that closed. */
  onEnd?: (words: string) => void;
  private readonly words: Label;
  private readonly hint: Label;
  private readonly maxLength: number;
  private readonly align: 'left' | 'center';
  private input?: HTMLInputElement;
  private isEditing = false;

  constructor({ placeholder = '', maxLength = 100, align = 'left', ...style }: FieldStyle = {}) {
    super({ height: 88, paddingHorizontal: 20, justifyContent: 'center', back: 'ui/inset', ...style });
    this.maxLength = maxLength;
    this.align = align;
    this.words = label('', { align });
    this.hint = label(placeholder, { align });
    this.hint.alpha = 0.5;
    this.add(this.words, this.hint);
    this.words.active = false;
    onTap(this, () => this.focus());
  }

  get string() {
    return this.input?.value ?? this.words.string;
  }

  set string(words: string) {
    this.words.string = words;
    if (this.input) this.input.value = words;
    this.words.active = words !== '';
    this.hint.active = words === '';
  }

  set placeholder(words: string) {
    this.hint.string = words;
  }

  focus() {
    if (this.isEditing) return;
    this.isEditing = true;
    if (!assetHost.isHeadless) this.openInput();
  }

  /** Ends editing, as a tap beside it does. */
  blur() {
    if (!this.isEditing) return;
    this.isEditing = false;
    const { input, string } = this;
    this.input = undefined;
    input?.remove();
    this.string = string;
    this.onEnd?.(string);
  }

  protected override onDisable() {
    this.blur();
  }

  /** Some browsers make the window lower for their keyboard: the input stays over the field. */
  override lateUpdate() {
    if (!this.input) return;
    const { x, y } = worldPos(this);
    const unit = innerWidth / screen.width;
    const { boxWidth: width, boxHeight: height } = this;
    Object.assign(this.input.style, {
      left: `${(x + screen.width / 2 - width / 2 + 20) * unit}px`,
      top: `${(screen.height / 2 - y - height / 2) * unit}px`,
      width: `${(width - 40) * unit}px`,
      height: `${height * unit}px`,
      font: `${face.weight} ${30 * unit}px ${face.family}`,
    });
  }

  private openInput() {
    const input = document.createElement('input');
    Object.assign(input, { value: this.words.string, maxLength: this.maxLength, enterKeyHint: 'done' });
    Object.assign(input.style, {
      ...{ position: 'fixed', color: '#643d3d', textAlign: this.align },
      ...{ padding: '0', border: '0', outline: '0', background: 'none' },
    });
    input.addEventListener('blur', () => this.blur());
    input.addEventListener('keydown', (event) => {
      if (event.key === 'Escape') input.value = this.words.string; // called off
      const isDone = event.key === 'Enter' && !event.isComposing; // else it chooses a character
      if (isDone || event.key === 'Escape') this.blur();
      event.stopPropagation(); // it is no back key while the player writes
    });
    this.input = input;
    this.lateUpdate();
    this.words.visible = false;
    this.hint.active = false;
    document.body.append(input);
    input.focus();
  }
}
