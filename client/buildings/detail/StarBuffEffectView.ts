import { Node } from '../../engine/node';
import { FreePicture, Panel } from '../../engine/picture';
import { localPos, worldPos } from '../../engine/space';
import { screen } from '../../engine/touch';
import { tween } from '../../engine/tween';

/** A new effect shines in the middle of the card, then flies to its place among the others. */
export class StarBuffEffectView extends Node {
  private readonly shine = new Node('shine');
  private readonly disc = new Node('disc');

  constructor(icon: string, isFirstEver: boolean) {
    super('starBuff');
    const [rays, glow, field, sign] = ['ui/rays', 'ui/glow', 'ui/circle', icon].map((path) => new FreePicture(path));
    if (rays && glow) {
      rays.tint = '#FFE48A';
      rays.uniformScale = 0.9;
      tween(rays).by(1.2, { angle: 40 }).start();
      this.shine.addChild(glow, rays);
    }
    if (field && sign) {
      field.tint = '#F1FBDD';
      field.uniformScale = 0.83;
      sign.uniformScale = 0.46;
      this.disc.addChild(field, sign);
    }
    if (isFirstEver) this.addChild(darkness());
    this.addChild(this.shine, this.disc);
  }

  /** `done` is called when it has arrived. */
  play(goal: Node, done: () => void) {
    this.disc.uniformScale = 2;
    for (const one of [this.disc, this.shine]) {
      one.opacity = 0;
      tween(one).to(0.3, { opacity: 255 }, { easing: 'fade' }).start();
    }
    tween<Node>(this)
      .delay(0.9)
      .call(() => this.fly(goal, done))
      .start();
  }

  private fly(goal: Node, done: () => void) {
    if (goal.destroyed) return this.destroy();
    const { x, y } = localPos(this, worldPos(goal));
    tween(this.shine).to(0.2, { opacity: 0 }, { easing: 'fade' }).start();
    tween(this.disc)
      .to(0.3, { posX: x, posY: y, uniformScale: 1 }, { easing: 'fade' })
      .call(() => {
        this.destroy();
        done();
      })
      .start();
  }
}

/** The first time it is worth everybody's attention. */
function darkness() {
  const dark = new Panel('ui/flat-8', { tint: '#2B1E3F' });
  dark.resize(2 * screen.width, 2 * screen.height);
  dark.opacity = 0;
  tween(dark).to(0.3, { opacity: 140 }).start();
  return dark;
}
