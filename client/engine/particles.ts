import { Sprite, Texture } from 'pixi.js';
import { clock } from './clock';
import { Node } from './node';
import { Showing } from './picture';

type Range = readonly [from: number, to: number];

export interface ParticleStyle {
  /** Each particle shows one of them. */
  pictures: readonly string[];
  /** How many are born in a second. */
  rate: number;
  /** How many there may be at once. */
  capacity?: number;
  /** Seconds. */
  life: Range;
  /** Design pixels a second. */
  speed: Range;
  /** Degrees against the clock, 0 is to the right. */
  direction?: number;
  /** They may leave up to half of this to each side. */
  spread?: number;
  /** They are born anywhere in this area around the node. */
  area?: { width: number; height: number };
  /** Added to the speed upwards in each second. */
  pull?: number;
  size?: Range;
  /** Degrees a second. */
  spin?: Range;
  /** Each points along its way and is this much longer for each 100 pixels a second. */
  stretch?: number;
  /** How often in a second each turns over, as paper does in the air. */
  flutter?: number;
  /** Each particle has one of them. */
  tint?: string | readonly string[];
  opacity?: number;
  /** The parts of a life in which it appears and disappears. */
  fade?: Range;
}

interface Particle {
  sprite: Sprite;
  age: number;
  life: number;
  speedX: number;
  speedY: number;
  spin: number;
}

const within = ([from, to]: Range) => from + (to - from) * clock.random();
const RADIANS = Math.PI / 180;
const FULL = 60;

/** Many small pictures that are born, fly and fade: rain, snow, sparks. */
export class Particles extends Node {
  /** Change it at any time; those already flying go on as they were. */
  readonly style: ParticleStyle;
  private readonly flying: Particle[] = [];
  private readonly idle: Sprite[] = [];
  private readonly textures: Texture[] = [];
  private readonly showings: readonly Showing[];
  private due = 0;
  private isBearing = true;

  constructor(style: ParticleStyle) {
    super('particles');
    this.style = { ...style };
    this.showings = style.pictures.map((path) => {
      const showing = new Showing((picture) => {
        if (picture) this.textures.push(picture.texture);
      });
      showing.show(path);
      return showing;
    });
  }

  protected override onDestroy() {
    for (const showing of this.showings) showing.end();
  }

  get count() {
    return this.flying.length;
  }

  start() {
    this.isBearing = true;
  }

  /** No more are born; those that live finish their way. */
  stop() {
    this.isBearing = false;
    this.due = 0;
  }

  /** All at once, as for a burst. */
  burst(count: number) {
    for (let i = 0; i < count && this.flying.length < (this.style.capacity ?? FULL); i++) this.bear();
  }

  override update(dt: number) {
    if (this.isBearing) {
      this.due += dt * this.style.rate;
      this.burst(Math.floor(this.due));
      this.due %= 1;
    }
    for (let i = this.flying.length - 1; i >= 0; i--) this.fly(i, dt);
  }

  private bear() {
    const { life, speed, direction = 90, spread = 0, area, size = [1, 1], spin = [0, 0], tint } = this.style;
    const way = (direction + (clock.random() - 0.5) * spread) * RADIANS;
    const pace = within(speed);
    const sprite = this.idle.pop() ?? this.addChild(new Sprite({ anchor: 0.5 }));
    sprite.texture = this.textures[Math.floor(clock.random() * this.textures.length)] ?? Texture.EMPTY;
    sprite.visible = true;
    sprite.posX = (clock.random() - 0.5) * (area?.width ?? 0);
    sprite.posY = (clock.random() - 0.5) * (area?.height ?? 0);
    sprite.uniformScale = within(size);
    sprite.rotation = 0;
    sprite.tint = (typeof tint === 'object' ? tint[Math.floor(clock.random() * tint.length)] : tint) ?? 0xffffff;
    this.flying.push({
      ...{ sprite, age: 0, life: within(life), spin: within(spin) },
      ...{ speedX: Math.cos(way) * pace, speedY: Math.sin(way) * pace },
    });
  }

  private fly(i: number, dt: number) {
    const one = this.flying[i];
    if (!one) return;
    const { sprite, life } = one;
    one.age += dt;
    if (one.age >= life) {
      sprite.visible = false;
      this.idle.push(sprite);
      this.flying[i] = this.flying.at(-1) ?? one;
      this.flying.pop();
      return;
    }
    const { pull = 0, stretch, flutter, fade = [0.1, 0.3], opacity = 255 } = this.style;
    one.speedY += pull * dt;
    sprite.posX += one.speedX * dt;
    sprite.posY += one.speedY * dt;
    if (stretch === undefined) sprite.angle -= one.spin * dt;
    else {
      sprite.rotation = -Math.atan2(one.speedY, one.speedX);
      sprite.scaleX = sprite.scaleY * (1 + (stretch * Math.hypot(one.speedX, one.speedY)) / 100);
    }
    if (flutter) sprite.scaleX = sprite.scaleY * Math.cos((one.age * flutter + life) * 2 * Math.PI);
    const share = one.age / life;
    sprite.opacity = opacity * Math.min(1, share / (fade[0] || 1e-6), (1 - share) / (fade[1] || 1e-6));
  }
}
