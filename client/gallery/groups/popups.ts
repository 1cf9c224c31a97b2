/*
 * Shows one popup laid out within the group like any other piece, not opened through a page
 * manager. It joins a title and rank with a picture, a raised text and a row of actions, and no
 * listener is attached to its buttons here.
 */
import { box, type Piece } from '../../engine/box';
import { label } from '../../engine/label';
import { actions, button, leave, mainButton } from '../../framework/look/buttons';
import { raisedField } from '../../framework/look/fields';
import { popup } from '../../framework/look/frames';
import { sign } from '../../framework/look/signs';
import { named } from '../named';

/**
 * The empty box adds a height of 20 between the caption and the popup.
 */
export const popups = (): Piece[] => [
  named('popup({ title, rank }, …pieces, actions(…))'),
  box({ height: 20 }),
  popup(
    { title: 'Timber Yard', rank: 'purple', width: 660 },
    box({ alignItems: 'center' }, sign('house', 180)),
    raisedField({}, label('The card goes back to your storage. The cell stays yours.', { lines: 3, align: 'center' })),
    actions(leave(), button('+5', 'blue'), mainButton('Level up')),
  ),
];
