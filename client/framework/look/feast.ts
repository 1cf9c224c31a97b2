import type { Box } from '../../engine/box';
import { clock } from '../../engine/clock';
import { settleLayouts } from '../../engine/flex';
import { Node } from '../../engine/node';
import { type ParticleStyle, Particles } from '../../engine/particles';
import { FreePicture } from '../../engine/picture';
import { localPos, worldPos } from '../../engine/space';
import { tween } from '../../engine/tween';

const PAPER = ['#F0624D', '#FFC83D', '#7ACB3F', '#4FA9E8', '#B583EE'];
const EMBERS = ['#FFE07A', '#FFB347', '#FF8A3D', '#FFF3C9'];
const ROCKETS = ['#FFE07A', '#FF9A8A', '#9BDCFF', '#C9F29B', '#E6B3FF'];
/** Seconds: by then the last spark has gone out. */
const OVER = 6;

const paper = (direction: number): ParticleStyle => ({
  ...{ pictures: ['ui/pixel'], tint: PAPER, rate: 0, life: [2, 3.6] },
  ...{ speed: [420, 1080], direction, spread: 50, pull: -620 },
  ...{ size: [1.6, 3], spin: [-260, 260], flutter: 1.3, fade: [0, 0.2] },
});
const embers: ParticleStyle = {
  ...{ pictures: ['ui/circle'], tint: EMBERS, rate: 50, capacity: 130, life: [1.4, 2.8] },
  ...{ speed: [260, 700], spread: 24, area: { width: 700, height: 20 }, size: [0.08, 0.24], fade: [0.1, 0.6] },
};
const rocket = (tint?: string): ParticleStyle => ({
  ...{ pictures: ['ui/circle'], tint, rate: 0, life: [0.7, 1.3] },
  ...{ speed: [120, 430], spread: 360, pull: -210, size: [0.06, 0.13], stretch: 0.3, fade: [0, 0.6] },
});

/** Paper flies over a goal that was reached, embers rise into a new age, and rockets burst over a wonder. */
const shows = {
  goal(stage: Node) {
    for (const side of [-1, 1]) {
      const pipe = stage.addChild(new Particles(paper(90 + side * 22)));
      Object.assign(pipe, { posX: side * 330, posY: -60 });
      pipe.burst(46);
    }
  },
  age(stage: Node) {
    const light = stage.addChild(new FreePicture('ui/glow'));
    light.tint = '#FFD27A';
    tween(light).to(0.8, { uniformScale: 8, opacity: 0 }, { easing: 'sineOut' }).start();
    const fire = stage.addChild(new Particles(embers));
    fire.posY = -420;
    fire.burst(30);
    fire.scheduleOnce(() => fire.stop(), 2.6);
  },
  wonder(stage: Node) {
    let fired = 0;
    const fire = () => {
      const burst = stage.addChild(new Particles(rocket(ROCKETS[fired % ROCKETS.length])));
      burst.posX = (fired % 2 ? 1 : -1) * (70 + 220 * clock.random());
      burst.posY = 40 + 230 * clock.random();
      burst.burst(34);
      fired++;
    };
    fire();
    stage.schedule(fire, 0.32, 8);
  },
};
export type Occasion = keyof typeof shows;

/** Pages that were closed are kept: whoever opens one again shall not find the end of what he left. */
class Fleeting extends Node {
  protected override onDisable() {
    this.destroy();
  }
}

/** Once, around the upper rim of a board that has just opened on this page. */
export function celebrate(page: Node, board: Box, occasion: Occasion) {
  if (!page.isEnabled) return;
  settleLayouts(); // it may have no height yet
  const rim = localPos(page, worldPos(board, { x: 0, y: board.boxHeight / 2 }));
  const stage = page.addChild(new Fleeting('feast'));
  stage.eventMode = 'none';
  Object.assign(stage, { posX: rim.x, posY: rim.y });
  shows[occasion](stage);
  stage.scheduleOnce(() => stage.destroy(), OVER);
}

/** A few sparks where something has just appeared. */
export function sparkle(place: Node, tint: string | readonly string[] = EMBERS) {
  if (!place.isEnabled) return;
  const sparks = new Particles({
    ...{ pictures: ['ui/circle'], tint, rate: 0, life: [0.3, 0.6] },
    ...{ speed: [160, 380], spread: 360, size: [0.07, 0.15], fade: [0, 0.6] },
  });
  const stage = place.addChild(new Fleeting('sparks'));
  stage.eventMode = 'none';
  stage.addChild(sparks);
  sparks.burst(10);
  stage.scheduleOnce(() => stage.destroy(), 0.7);
}
