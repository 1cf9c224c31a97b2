/** How far the road of the season pass is coloured, in steps: each step has its stone in the middle. */
export function getRoadLength(point: number, conditions: readonly number[]) {
  const reached = conditions.filter((condition) => condition <= point).length;
  const next = conditions[reached];
  if (next === undefined) return conditions.length;
  const last = conditions[reached - 1];
  if (last === undefined) return (point / next) * 0.5;
  return reached - 0.5 + (point - last) / (next - last);
}
