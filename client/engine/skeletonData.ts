import { loadJson } from './assets';
import type { Pose } from './poses';
import type { Animation, Bone, SkeletonFile, Slot } from './skeletonFormat';
import { type Track, tintTrackOf, trackOf } from './tracks';

export interface SlotTracks {
  region?: { times: number[]; names: string[] };
  tint?: Track;
  alpha?: Track;
}

/** An animation with its keys in the order of bones and slots. */
export interface Motion {
  seconds: number;
  /** Poses a second. */
  rate: number;
  bones: readonly ({ rotate?: Track; move?: Track; scale?: Track } | undefined)[];
  slots: readonly (SlotTracks | undefined)[];
  order?: { times: number[]; slots: number[][] };
  events: readonly (readonly [time: number, name: string])[];
  /** Those that somebody has shown already. */
  poses: Pose[];
}

/** A skeleton as the player needs it. Any number of figures share one. */
export class SkeletonData {
  readonly pictures: string;
  readonly bones: readonly Bone[];
  readonly parents: readonly number[];
  readonly slots: readonly Slot[];
  /** The bone of each slot. */
  readonly carriers: readonly number[];
  readonly motions: ReadonlyMap<string, Motion>;
  /** How it stands without an animation. */
  readonly still: Motion = { seconds: 0, rate: 1, bones: [], slots: [], events: [], poses: [] };

  constructor({ pictures, bones, slots, animations }: SkeletonFile) {
    const indexOf = (name?: string) => bones.findIndex((bone) => bone.name === name);
    this.pictures = pictures;
    this.bones = bones;
    this.parents = bones.map(({ parent }) => indexOf(parent));
    this.slots = slots;
    this.carriers = slots.map(({ bone }) => indexOf(bone));
    this.motions = new Map(Object.entries(animations).map(([name, one]) => [name, this.motionOf(one)]));
  }

  private motionOf({ seconds, bones = {}, slots = {}, order, events = [], ...more }: Animation): Motion {
    // More poses would not be seen on figures of the map, and their long motions are calm ones.
    const { rate = seconds > 2 ? 20 : 30 } = more;
    return {
      seconds,
      rate,
      bones: this.bones.map(({ name }) => {
        const keys = bones[name];
        return keys && { rotate: trackOf(keys.rotate), move: trackOf(keys.move), scale: trackOf(keys.scale) };
      }),
      slots: this.slots.map(({ name }) => {
        const keys = slots[name];
        const region = keys?.region && {
          times: keys.region.map(([time]) => time),
          names: keys.region.map(([, picture]) => picture),
        };
        return keys && { region, tint: tintTrackOf(keys.tint), alpha: trackOf(keys.alpha) };
      }),
      order: order && { times: order.map(([time]) => time), slots: order.map(([, names]) => this.ordered(names)) },
      events,
      poses: [],
    };
  }

  private ordered(names: readonly string[]) {
    const all = this.slots.map(({ name }, i) => ({ name, i }));
    const rank = ({ name }: { name: string }) => names.indexOf(name);
    return all.sort((a, b) => rank(a) - rank(b)).map(({ i }) => i);
  }
}

const loading = new Map<string, Promise<SkeletonData | undefined>>();

/** The skeleton of a path, such as "anim/npc/NPC_front"; nothing when it can't be had. */
export function loadSkeleton(path: string): Promise<SkeletonData | undefined> {
  let found = loading.get(path);
  if (!found) {
    found = loadJson<SkeletonFile>(`${path}.json`).then((file) => {
      if (!file) loading.delete(path); // the next one who asks tries again
      return file && new SkeletonData(file);
    });
    loading.set(path, found);
  }
  return found;
}
