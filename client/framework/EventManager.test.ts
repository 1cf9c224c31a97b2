import { describe, expect, it, vi } from 'vitest';
import { EventManager, event } from './EventManager';

const Changed = event<number>('Changed');

describe('the event bus', () => {
  it('calls listeners in order, with the name, the argument and their target', () => {
    const bus = new EventManager();
    const heard: unknown[] = [];
    const view = {
      onChange(this: unknown, name: string, value: number) {
        heard.push(this, name, value);
      },
    };
    bus.on(Changed, (_, value) => heard.push(value + 1));
    bus.on(Changed, view.onChange, view);
    bus.emit(Changed, 1);
    expect(heard).toEqual([2, view, 'Changed', 1]);
  });

  it('lets a listener remove itself and its group while the others still hear', () => {
    const bus = new EventManager();
    const [inGroup, after] = [vi.fn(), vi.fn()];
    bus.on(Changed, () => bus.offs('group'), 'group');
    bus.on(Changed, inGroup, 'group');
    bus.on(Changed, after);
    bus.emit(Changed, 1);
    bus.emit(Changed, 2);
    expect(inGroup).not.toHaveBeenCalled();
    expect(after).toHaveBeenCalledTimes(2);
  });

  it('removes the one listener that is named, and lets no failing one silence the rest', () => {
    vi.spyOn(console, 'error').mockImplementation(() => {});
    const bus = new EventManager();
    const handler = vi.fn();
    const [a, b] = [{}, {}];
    bus.on(Changed, () => {
      throw new Error('broken view');
    });
    bus.on(Changed, handler, a);
    bus.on(Changed, handler, b);
    bus.off(Changed, handler, a);
    bus.emit(Changed, 1);
    expect(handler.mock.contexts).toEqual([b]);
    expect(console.error).toHaveBeenCalledOnce();
  });
});
