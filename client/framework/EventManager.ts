import { Logger } from './Logger';

/** The name of an event, which also knows what travels with it. */
export type EventKey<Arg = void> = string & { readonly carries?: Arg };

/** Names an event: `event<string>('CellUpdate')` carries a text, `event('GameOnShow')` nothing. */
export function event<Arg = void>(name: string): EventKey<Arg> {
  return name as EventKey<Arg>;
}

// Declared as a method: a listener may name the type of an argument that the event leaves unknown.
type Handler<Arg> = { heard(name: string, arg: Arg): void }['heard'];
type Target = object | string;

interface Listener {
  handler: Handler<never>;
  target?: Target;
  removed?: boolean;
}

/** The app's one broadcast channel. Listeners hear an event in the order in which they were added. */
export class EventManager {
  private readonly listeners = new Map<string, Listener[]>();

  /** The handler is called with `target` as its `this`. */
  on<Arg>(name: EventKey<Arg>, handler: Handler<NoInfer<Arg>>, target?: Target) {
    const listeners = this.listeners.get(name) ?? [];
    this.listeners.set(name, [...listeners, { handler, target }]);
  }

  off<Arg>(name: EventKey<Arg>, handler: Handler<NoInfer<Arg>>, target?: Target) {
    const listener = this.listeners.get(name)?.find((one) => one.handler === handler && one.target === target);
    if (listener) this.remove(name, (one) => one === listener);
  }

  /** Removes every listener that was added with this target. */
  offs(target: Target) {
    for (const name of this.listeners.keys()) this.remove(name, (one) => one.target === target);
  }

  /** All listeners have heard it when this returns; one that fails does not keep it from the others. */
  emit<Arg>(name: EventKey<Arg>, ...[arg]: undefined extends Arg ? [arg?: Arg] : [arg: Arg]) {
    for (const listener of this.listeners.get(name) ?? []) {
      if (listener.removed) continue;
      try {
        listener.handler.call(listener.target, name, arg as never);
      } catch (error) {
        Logger.e(`a listener of ${name} failed`, error);
      }
    }
  }

  private remove(name: string, matches: (listener: Listener) => boolean) {
    const listeners = this.listeners.get(name) ?? [];
    for (const one of listeners) if (matches(one)) one.removed = true;
    this.listeners.set(
      name,
      listeners.filter((one) => !one.removed),
    );
  }
}
