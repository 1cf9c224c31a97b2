import { Mesh, PlaneGeometry, Shader, UniformGroup } from 'pixi.js';

/** What lies between the eye and a scene: shares of red, green and blue that it adds, and of the scene that it hides. */
export type Air = readonly [red: number, green: number, blue: number, thickness: number];
/** A lamp: from the lower left corner of the veil in design pixels, y up; the last number is 1 when it burns. */
export type Lamp = [x: number, y: number, radius: number, on: number];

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
uniform vec4 uAir;
uniform vec4 uLamp1, uLamp2, uLamp3;
float glow(vec4 lamp) {
  return lamp.w * smoothstep(1.0, 0.1, distance(at, lamp.xy) / max(lamp.z, 1.0));
}
void main() {
  float lit = clamp(glow(uLamp1) + glow(uLamp2) + glow(uLamp3), 0.0, 1.0);
  finalColor = mix(uAir, vec4(0.34, 0.15, 0.03, 0.5), lit);
}`;

/** A veil that colours all that lies below its sheet, but for what its lamps light up. It needs no picture of the scene. */
export class Night {
  private readonly light = new UniformGroup({
    uSize: { value: new Float32Array(2), type: 'vec2<f32>' },
    uAir: { value: new Float32Array(4), type: 'vec4<f32>' },
    uLamp1: { value: new Float32Array(4), type: 'vec4<f32>' },
    uLamp2: { value: new Float32Array(4), type: 'vec4<f32>' },
    uLamp3: { value: new Float32Array(4), type: 'vec4<f32>' },
  });
  readonly sheet = new Mesh({
    geometry: new PlaneGeometry({ width: 1, height: 1, verticesX: 2, verticesY: 2 }),
    shader: Shader.from({ gl: { vertex, fragment }, resources: { light: this.light } }),
  });

  /** It lies around the middle of its parent. */
  show(width: number, height: number, air: Air, lamps: readonly Lamp[] = []) {
    const { uniforms } = this.light;
    this.sheet.scale.set(width, height);
    this.sheet.position.set(-width / 2, -height / 2);
    uniforms.uSize.set([width, height]);
    uniforms.uAir.set(air);
    for (const [i, uniform] of [uniforms.uLamp1, uniforms.uLamp2, uniforms.uLamp3].entries()) {
      uniform.set(lamps[i] ?? [0, 0, 0, 0]);
    }
    this.light.update();
    this.sheet.visible = air.some((share) => share > 0);
  }
}
