import { Node } from '../../engine/node';
import { FreePicture } from '../../engine/picture';
import { ArrayUtil } from '../../framework/ArrayUtil';

type Range = readonly [least: number, most: number];
export const within = ([least, most]: Range) => least + (most - least) * ArrayUtil.random();

/** How a particle begins and moves. */
export interface ParticleLook {
  pictures: readonly string[];
  /** Seconds that one lives. */
  life: Range;
  scale: Range;
  /** Units a second. */
  speedX: Range;
  speedY: Range;
  /** Degrees. */
  angle?: Range;
  /** Degrees a second. */
  spin?: Range;
  /** Sways to both sides by so many units. */
  sway?: number;
  /** It grows to its size while it lives. */
  isGrowing?: boolean;
  /** Where one begins, from the middle of the screen. */
  from: () => { x: number; y: number };
}

interface Particle {
  picture: FreePicture;
  age: number;
  life: number;
  scale: number;
  speedX: number;
  speedY: number;
  spin: number;
  x: number;
  phase: number;
}

/** Many small pictures that come, move and fade: rain, snow, leaves. They share few nodes. */
export class Particles extends Node {
  /** New ones a second. */
  rate = 0;
  /** As many at once. */
  capacity = 100;
  simulationSpeed = 1;
  private readonly live: Particle[] = [];
  private readonly idle: FreePicture[] = [];
  private isPlaying = false;
  private due = 0;

  constructor(
    name: string,
    public look: ParticleLook,
  ) {
    super(name);
  }

  play() {
    this.isPlaying = true;
    this.due = 1; // the first comes at once
  }

  /** Those that are out finish their way. */
  stop() {
    this.isPlaying = false;
  }

  get count() {
    return this.live.length;
  }

  override update(dt: number) {
    const step = dt * this.simulationSpeed;
    this.emitDue(step);
    for (let i = this.live.length - 1; i >= 0; i--) {
      const particle = this.live[i];
      if (particle && !this.move(particle, step)) this.live.splice(i, 1);
    }
  }

  private emitDue(dt: number) {
    if (!this.isPlaying) return;
    this.due += dt * this.rate;
    for (; this.due >= 1; this.due--) if (this.live.length < this.capacity) this.live.push(this.newParticle());
  }

  private newParticle(): Particle {
    const { pictures, life, scale, speedX, speedY, angle = [0, 0], spin = [0, 0], from } = this.look;
    const picture = this.idle.pop() ?? this.addChild(new FreePicture());
    const { x, y } = from();
    picture.path = ArrayUtil.randomElement(pictures) ?? '';
    picture.posX = x;
    picture.posY = y;
    picture.angle = within(angle);
    picture.alpha = 0;
    return {
      picture,
      x,
      age: 0,
      life: within(life),
      scale: within(scale),
      speedX: within(speedX),
      speedY: within(speedY),
      spin: within(spin),
      phase: within([0, Math.PI * 2]),
    };
  }

  /** False when its life is over. */
  private move(particle: Particle, dt: number) {
    const { picture, life, scale, spin, phase } = particle;
    particle.age += dt;
    const share = particle.age / life;
    if (share >= 1) {
      picture.alpha = 0;
      this.idle.push(picture);
      return false;
    }
    particle.x += particle.speedX * dt;
    picture.posX = particle.x + (this.look.sway ?? 0) * Math.sin(particle.age * 1.8 + phase);
    picture.posY += particle.speedY * dt;
    if (spin) picture.angle += spin * dt;
    picture.uniformScale = this.look.isGrowing ? scale * (0.3 + 0.7 * share) : scale;
    picture.alpha = Math.min(1, share * 8, (1 - share) * 4);
    return true;
  }
}
