// A figure that moves: the art build writes it as JSON, `Skeleton` plays it. All measures are design pixels and
// seconds, y points up, angles are degrees against the clock.

export interface SkeletonFile {
  /** The folder of its pictures, such as "anim/npc": a region is the name of a picture in it. */
  readonly pictures: string;
  /** Parents stand before their children. */
  readonly bones: readonly Bone[];
  /** From the back to the front. */
  readonly slots: readonly Slot[];
  readonly animations: Readonly<Record<string, Animation>>;
}

export interface Bone {
  readonly name: string;
  /** Without one it stands on the figure's own point. */
  readonly parent?: string;
  readonly x?: number;
  readonly y?: number;
  readonly angle?: number;
  readonly scaleX?: number;
  readonly scaleY?: number;
}

/** A place for one picture. The middle of the picture's box lies on the place, so draw each part around its joint. */
export interface Slot {
  readonly name: string;
  readonly bone: string;
  /** What it shows at first; without one it is empty. */
  readonly region?: string;
  /** Seen from the bone. */
  readonly x?: number;
  readonly y?: number;
  readonly angle?: number;
  /** "#rrggbb", multiplied with the picture. */
  readonly tint?: string;
  readonly alpha?: number;
}

/** From one key to the next: evenly, softly, faster and faster, slower and slower, or not before the next. */
export type Curve = 'linear' | 'smooth' | 'in' | 'out' | 'step';
export type Key<Value extends readonly unknown[]> = readonly [time: number, ...value: Value, curve?: Curve];

/** Keys are in the order of time. Bones and slots without keys keep what they have at first. */
export interface Animation {
  readonly seconds: number;
  /** Poses a second. Without one it has as many as a small figure on the map needs. */
  readonly rate?: number;
  readonly bones?: Readonly<Record<string, BoneKeys>>;
  readonly slots?: Readonly<Record<string, SlotKeys>>;
  /** Slots from the back to the front; those not named keep their place behind them. */
  readonly order?: readonly (readonly [time: number, slots: readonly string[]])[];
  readonly events?: readonly (readonly [time: number, name: string])[];
}

export interface BoneKeys {
  /** Added to the bone's own angle. */
  readonly rotate?: readonly Key<[degrees: number]>[];
  /** Added to the bone's own place. */
  readonly move?: readonly Key<[x: number, y: number]>[];
  /** Multiplied with the bone's own scale. */
  readonly scale?: readonly Key<[x: number, y: number]>[];
}

export interface SlotKeys {
  /** "" shows nothing. */
  readonly region?: readonly (readonly [time: number, region: string])[];
  readonly tint?: readonly Key<[colour: string]>[];
  readonly alpha?: readonly Key<[alpha: number]>[];
}
