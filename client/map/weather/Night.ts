import { Mesh, PlaneGeometry, Shader, UniformGroup } from 'pixi.js';
import { MathUtil } from '../../toolkit/MathUtil';
import type { Colour } from './daylight';

/** A lamp on the screen: from its lower left corner in design pixels, y up; the last number is 1 when it burns. */
export type Lamp = [x: number, y: number, radius: number, on: number];

const NEUTRAL = 128;
/** The bluer the light, the darker it gets: the night has to be deep, or no window would shine. */
const darkness = ([red, , blue]: Colour) => MathUtil.clamp((blue - red) / 56, 0, 1);
function tintOf(colour: Colour) {
  const dark = darkness(colour);
  const strength = 0.6 + 0.4 * dark; // an evening is warm, not orange
  return colour.map((value) => Math.min(1, (1 + (value / NEUTRAL - 1) * strength) * (1 - 0.32 * dark)));
}

const vertex = `
in vec2 aPosition;
out vec2 at;
uniform mat3 uProjectionMatrix, uWorldTransformMatrix, uTransformMatrix;
uniform vec2 uSize;
void main() {
  at = vec2(aPosition.x, 1.0 - aPosition.y) * uSize;
  gl_Position = vec4((uProjectionMatrix * uWorldTransformMatrix * uTransformMatrix * vec3(aPosition, 1.0)).xy, 0.0, 1.0);
}`;
const fragment = `
in vec2 at;
out vec4 finalColor;
uniform vec3 uLight;
uniform vec4 uLamp1, uLamp2, uLamp3;
float glow(vec4 lamp) {
  return lamp.w * smoothstep(1.0, 0.1, distance(at, lamp.xy) / max(lamp.z, 1.0));
}
void main() {
  float lit = clamp(glow(uLamp1) + glow(uLamp2) + glow(uLamp3), 0.0, 1.0);
  finalColor = vec4(mix(uLight, vec3(1.0, 0.96, 0.84), lit), 1.0);
}`;

/** A sheet over the map that multiplies: what lies below gets the colour of the hour, but for the light of the lamps. */
export class Night {
  private readonly light = new UniformGroup({
    uSize: { value: new Float32Array(2), type: 'vec2<f32>' },
    uLight: { value: new Float32Array([1, 1, 1]), type: 'vec3<f32>' },
    uLamp1: { value: new Float32Array(4), type: 'vec4<f32>' },
    uLamp2: { value: new Float32Array(4), type: 'vec4<f32>' },
    uLamp3: { value: new Float32Array(4), type: 'vec4<f32>' },
  });
  readonly sheet = new Mesh({
    geometry: new PlaneGeometry({ width: 1, height: 1, verticesX: 2, verticesY: 2 }),
    shader: Shader.from({ gl: { vertex, fragment }, resources: { light: this.light } }),
  });

  constructor() {
    this.sheet.blendMode = 'multiply';
  }

  show(width: number, height: number, colour: Colour, lamps: readonly Lamp[]) {
    const { uniforms } = this.light;
    this.sheet.scale.set(width, height);
    this.sheet.position.set(-width / 2, -height / 2);
    uniforms.uSize.set([width, height]);
    uniforms.uLight.set(tintOf(colour));
    for (const [i, uniform] of [uniforms.uLamp1, uniforms.uLamp2, uniforms.uLamp3].entries()) {
      uniform.set(lamps[i] ?? [0, 0, 0, 0]);
    }
    this.light.update();
    this.sheet.visible = colour.some((value) => Math.abs(value - NEUTRAL) > 0.5);
  }
}
