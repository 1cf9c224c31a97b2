import { Color, Mesh, PlaneGeometry, Shader, UniformGroup } from 'pixi.js';

const LAMPS = 3;
/** The colour of full day: it changes nothing. */
const DAY = 128;

const vertex = `
in vec2 aPosition;
out vec2 at;
uniform mat3 uProjectionMatrix, uWorldTransformMatrix, uTransformMatrix;
void main() {
  at = aPosition;
  gl_Position = vec4((uProjectionMatrix * uWorldTransformMatrix * uTransformMatrix * vec3(at, 1.0)).xy, 0.0, 1.0);
}`;

// A lamp is x, y, radius, and how much it shines.
const fragment = `
in vec2 at;
out vec4 finalColor;
uniform vec3 uLight;
uniform vec4 uLamp[${LAMPS}];
void main() {
  float bright = 0.0;
  for (int i = 0; i < ${LAMPS}; i++) {
    bright = max(bright, uLamp[i].w * smoothstep(1.0, 0.2, distance(at, uLamp[i].xy) / max(uLamp[i].z, 1.0)));
  }
  finalColor = vec4(mix(uLight, vec3(1.0), bright), 1.0);
}`;

/** Colours everything below it: lay it over the map and under the bars. It needs no picture of the map. */
export class Night extends Mesh<PlaneGeometry, Shader> {
  private readonly values: { uLight: Float32Array; uLamp: Float32Array };

  constructor(width: number, height: number) {
    const uLight = new Float32Array([1, 1, 1]);
    const uLamp = new Float32Array(4 * LAMPS);
    const light = new UniformGroup({
      uLight: { value: uLight, type: 'vec3<f32>' },
      uLamp: { value: uLamp, type: 'vec4<f32>', size: LAMPS },
    });
    super({
      geometry: new PlaneGeometry({ width, height, verticesX: 2, verticesY: 2 }),
      shader: Shader.from({ gl: { vertex, fragment }, resources: { light } }),
    });
    this.values = { uLight, uLamp };
    this.pivot.set(width / 2, height / 2);
    this.blendMode = 'multiply';
  }

  /** "#808080" is full day. */
  set light(colour: string) {
    const parts = new Color(colour).toUint8RgbArray();
    this.values.uLight.set(parts.map((part) => Math.min(1, part / DAY)));
  }

  /** Lights a place up: design pixels from the middle, y up. */
  setLamp(lamp: number, x: number, y: number, radius: number, isOn: boolean) {
    this.values.uLamp.set([this.pivot.x + x, this.pivot.y - y, radius, isOn ? 1 : 0], lamp * 4);
  }

  resizeTo(width: number, height: number) {
    Object.assign(this.geometry, { width, height });
    this.geometry.build({ width, height });
    this.pivot.set(width / 2, height / 2);
  }
}
