/*
 * Builds a gallery group of buttons, toggles and tokens, each row headed by the code that makes
 * it. Everything is made inside the exported function, so a second call gives fresh pieces. The
 * toggles are the only ones with a click listener attached here, and each keeps its state in its
 * own checked field.
 */
import type { Piece } from '../../engine/box';
import {
  ActionButton,
  actions,
  button,
  IconButton,
  leave,
  mainButton,
  Toggle,
  Token,
} from '../../framework/look/buttons';
import { named } from '../named';

/**
 * The const assertion keeps the literal types, so one entry can serve both as the words and as the
 * kind of a button.
 */
const kinds = ['green', 'blue', 'gold', 'red', 'grey', 'sand'] as const;

function toggle(isOn: boolean) {
  const one = new Toggle();
  one.checked = isOn;
  // Each click writes the opposite of the present value: toggle(true) goes to false on the first
  // click and back to true on the second.
  return one.addClickListener(() => {
    one.checked = !one.checked;
  });
}

function alerted() {
  const one = new ActionButton('Claim', 'gold');
  one.hasAlert = true;
  return one;
}

export const buttons = (): Piece[] => [
  named('button(words, kind)', ...kinds.map((kind) => button(kind, kind))),
  named('button(words, kind, { small: true })', ...kinds.map((kind) => button(kind, kind, { small: true }))),
  named('button(words, kind, { icon }), .hasAlert', button('Hurry', 'blue', { icon: 'icon/gem' }), alerted()),
  named('actions(leave(), button(…), mainButton(…))'),
  actions(leave(), button('Later', 'blue'), mainButton('Build')),
  named(
    "leave('close'), leave('back'), new IconButton(icon, kind)",
    leave(),
    leave('back'),
    new IconButton('gem', 'blue'),
  ),
  named('new Token(icon)', new Token('mail'), new Token('gear')),
  named('new Toggle()', toggle(true), toggle(false)),
];
