// Small things that fly from a place and go out: sparks, steam, drops.
import type { BoneKeys, SlotKeys } from '../../../client/engine/skeletonFormat';
import { round } from './rig';

interface Flight {
  region: string;
  /** When it starts, how long it flies, and how long the animation is. */
  from: number;
  seconds: number;
  total: number;
  way: readonly [x: number, y: number];
  size?: number;
  spin?: number;
}

/** Seen only while it flies. */
function flight({ region, from, seconds, total, way: [x, y], size = 1, spin = 90 }: Flight) {
  const end = round(Math.min(total, from + seconds));
  const bone: BoneKeys = {
    move: [
      [from, 0, 0, 'out'],
      [end, x, y],
    ],
    scale: [
      [0, 0, 0],
      [from, 0, 0, 'out'],
      [round(from + (end - from) * 0.3), size, size, 'smooth'],
      [end, 0, 0],
    ],
    rotate: [
      [from, 0],
      [end, spin],
    ],
  };
  const slot: SlotKeys = {
    region: [
      [0, ''],
      [from, region],
      [end, ''],
    ],
  };
  return { bone, slot };
}

/** Several at once, for slots and bones that are called `name0`, `name1` … */
export function flights(name: string, list: readonly Flight[]) {
  const all = list.map((one, i) => ({ name: `${name}${i}`, ...flight(one) }));
  return {
    names: all.map((one) => one.name),
    bones: Object.fromEntries(all.map((one) => [one.name, one.bone])),
    slots: Object.fromEntries(all.map((one) => [one.name, one.slot])),
  };
}
