/** Time can stand still for a part of the scene, which stays in sight. */

interface Part {
  parent?: object | null;
}

const halted = new Set<unknown>();

/** For a node and all that lies in it: no updates, no schedules, no tweens. */
export function halt(node: Part, isStill: boolean) {
  if (isStill) halted.add(node);
  else halted.delete(node);
}

export function isHalted(one: Part): boolean {
  if (halted.size === 0) return false;
  for (let at: unknown = one; at; at = (at as Part).parent) if (halted.has(at)) return true;
  return false;
}
