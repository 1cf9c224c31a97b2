/** A countdown with a name. `durationMilliseconds` may be changed before a restart. */
export class Timer {
  loop = false;
  onComplete?: () => void;

  constructor(
    readonly id: string,
    public durationMilliseconds: number,
  ) {}
}
