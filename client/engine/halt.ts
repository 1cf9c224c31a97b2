/** Time can stand still for a part of the scene, which stays in sight. */

interface Part {
  parent?: object | null;
}

const halted = new Set<unknown>();
/** A set takes long to tell its size, and thousands of nodes ask in every frame. */
let isAny = false;

/** For a node and all that lies in it: no updates, no schedules, no tweens. */
export function halt(node: Part, isStill: boolean) {
  if (isStill) halted.add(node);
  else halted.delete(node);
  isAny = halted.size > 0;
}

export function isHalted(one: Part): boolean {
  if (!isAny) return false;
  for (let at: unknown = one; at; at = (at as Part).parent) if (halted.has(at)) return true;
  return false;
}
