/**
 * Tells its owner which state it is in: a change to "Idle" calls `onIdleEnter()`, every update `onIdle(dt)`,
 * where the owner has them.
 */
export class StateMachine<State extends string = string> {
  CurrentState?: State;
  private readonly states = new Set<State>();

  constructor(private readonly owner: object) {}

  addState(name: State) {
    this.states.add(name);
  }
  addStates(names: readonly State[]) {
    for (const name of names) this.addState(name);
  }

  /** Enters the state anew when it is the current one already. */
  changeState(name: State) {
    if (!this.states.has(name)) throw new Error(`no state ${name}`);
    this.CurrentState = name;
    this.tell(`on${name}Enter`);
  }

  update(dt: number) {
    if (this.CurrentState) this.tell(`on${this.CurrentState}`, dt);
  }

  private tell(hook: string, ...args: number[]) {
    const method: unknown = Reflect.get(this.owner, hook);
    if (typeof method === 'function') method.apply(this.owner, args);
  }
}
