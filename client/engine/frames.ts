import { pictureNames } from './assets';
import { guarded } from './clock';
import { Node } from './node';
import { Picture } from './picture';

const FRAME_TIME = 0.1;
/** From this many frames on their numbers tell the order, since 100 stands before 99 in the list. */
const MANY = 100;

export type FrameSignal = 'lastframe' | 'finished';

/** The pictures of a folder whose names hold the clip's name. */
function clipOf(folder: string, clip: string) {
  const frames = pictureNames().filter(
    (path) => path.startsWith(`${folder}/`) && path.slice(folder.length).includes(clip),
  );
  const number = (path: string) => Number(path.slice(path.lastIndexOf('_') + 1));
  return frames.length < MANY ? frames : frames.sort((a, b) => number(a) - number(b));
}

/** Shows the pictures of an atlas folder one after the other. */
export class FrameAnimation extends Node {
  speed = 1;
  frameTime = FRAME_TIME;
  /** Hears "lastframe" each time around, and "finished" once. */
  onSignal?: (signal: FrameSignal) => void;
  readonly picture = this.addChild(new Picture());
  private clip = '';
  private frames: string[] = [];
  private index = -1;
  private time = 0;
  private isLoop = false;

  /** `folder`: where its pictures are. */
  constructor(private readonly folder: string) {
    super('frames');
  }

  /** Without `restart` a clip that is running goes on from where it is. */
  play(clip: string, isLoop = false, restart = true) {
    if (clip !== this.clip) this.load(clip);
    else if (restart || this.index < 0) this.index = 0;
    this.time = 0;
    this.isLoop = isLoop;
    this.show();
  }

  override update(dt: number) {
    if (this.index < 0) return;
    this.time += dt * this.speed;
    if (this.time < this.frameTime) return;
    this.time -= this.frameTime; // one step a frame; what is over shows in the next ones
    this.index++;
    if (this.index < this.frames.length) return this.show();
    this.index = this.isLoop ? 0 : -1;
    this.show();
    guarded(() => this.onSignal?.(this.isLoop ? 'lastframe' : 'finished'));
  }

  private load(clip: string) {
    this.frames = clipOf(this.folder, clip);
    this.clip = this.frames.length ? clip : '';
    this.index = this.frames.length ? 0 : -1;
  }

  private show() {
    const frame = this.frames[this.index];
    if (frame) this.picture.path = frame;
  }
}
