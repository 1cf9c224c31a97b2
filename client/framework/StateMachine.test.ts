import { expect, it } from 'vitest';
import { StateMachine } from './StateMachine';

it('tells its owner of every change, also to the same state, and of every update', () => {
  const told: unknown[] = [];
  const owner = {
    onConfusedEnter: () => told.push('enter'),
    onConfused: (dt: number) => told.push(dt),
  };
  const machine = new StateMachine(owner);
  machine.addStates(['Idle', 'Confused']);
  machine.update(1);
  machine.changeState('Idle');
  machine.changeState('Confused');
  machine.changeState('Confused');
  machine.update(0.5);
  expect(told).toEqual(['enter', 'enter', 0.5]);
  expect(machine.CurrentState).toBe('Confused');
});
