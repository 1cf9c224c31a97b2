import { Box } from '../../engine/box';
import { Panel } from '../../engine/picture';
import { sign } from '../../framework/look/signs';

const SIZE = 96;
const atlas = (name: string) => `atlas/setting/${name}`;

/** The mark of another service on a field of its colour. */
export class ServiceLogo extends Box {
  private readonly field = new Panel('', { left: 0, top: 0, right: 0, bottom: 0 });
  private readonly logo = sign('', 64, { left: 16, top: 13 });

  constructor() {
    super({ width: SIZE, height: SIZE, flexShrink: 0 });
    this.add(this.field, this.logo);
  }

  show(logo: string, frame: string) {
    this.logo.path = atlas(logo);
    this.field.path = atlas(frame);
  }
}
