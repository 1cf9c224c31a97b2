import { Node } from '../../engine/node';
import type { Particles } from './Particles';

const LAST_SECONDS = 2;

/** A weather that comes and goes. Stopped, it lets what is in the air come down, then it is gone. */
export abstract class WeatherEffectView extends Node {
  private isLeaving = false;

  protected abstract readonly systems: readonly Particles[];

  play() {
    for (const system of this.systems) system.play();
  }

  stop() {
    for (const system of this.systems) system.stop();
    this.isLeaving = true;
    this.scheduleOnce(() => this.release(), LAST_SECONDS);
  }

  release() {
    this.isLeaving = false;
    this.destroy();
  }

  protected override onDisable() {
    if (this.isLeaving) this.release();
  }
}
