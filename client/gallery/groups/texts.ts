/*
 * Shows labels, rich text and plates with words chosen to strain them: long sentences, one very
 * long word, nested tags and text without spaces. The link sample is the only one that changes, as
 * it replaces its own words when clicked.
 */
import type { Piece } from '../../engine/box';
import { type Look, label, looks } from '../../engine/label';
import { richText } from '../../engine/richText';
import { raisedField } from '../../framework/look/fields';
import { plate } from '../../framework/look/signs';
import { named } from '../named';

/**
 * Puts outline inside colour, and pictures with and without an offset, into one line. The >_< near
 * the end has angle brackets that form no tag and must come out as typed.
 */
const rich = `Gives <color=#bbf778><outline color=#2c514f width=2>+12</outline></color> <img src='icon/apple' height=34 offset=0,2 /> to <color=#ffcf5c><outline color=#7d3822 width=2>all neighbours</outline></color> and costs <size=44>5</size> <img src='icon/gem' height=34 />. <u>Underlined</u> and >_< stay what they are.`;
/**
 * Has no spaces, so lines can't be broken at blanks alone, and a coloured stretch sits in the
 * middle.
 */
const eastern = '森の中の小さな村で、<color=#C0392B>木を集める</color>人々が、夜が明けるまで歌い続けています。';

function links() {
  const words = richText('Read the <on click="privacy"><color=#3F83BF><u>privacy policy</u></color></on> first.', {
    lines: 2,
  });
  // Receives the value of the click attribute, here privacy, and not the words that are shown.
  words.onLink = (click) => {
    // Replaces the whole text, link included, so it can be followed only once.
    words.string = `You chose "${click}".`;
  };
  return words;
}

/**
 * In the raised field the German word has no space to wrap at, and the last sentence must fit one
 * line, so wrapping can help neither of them.
 */
export const texts = (): Piece[] => [
  named(
    "label(words, { size: 'title' | 'text' | 'note' })",
    label('Title 44', { size: 'title' }),
    label('Text 30'),
    label('Note 24', { size: 'note' }),
  ),
  named(
    'label(words, { look })',
    ...(Object.keys(looks) as Look[]).map((look) => label(look, { look, size: 'title' })),
  ),
  named('label(words, { lines: 2 }): wraps, shrinks, is cut'),
  raisedField(
    { width: 420 },
    label('The card goes back to your storage. The cell stays yours.', { lines: 2 }),
    label('Donaudampfschifffahrtsgesellschaft'),
    label('This sentence has no chance at all to find its room in one line'),
  ),
  named('richText(words, { size, look, align, lines })'),
  raisedField({}, richText(rich), richText(rich, { size: 'note', align: 'center' }), richText(eastern), links()),
  named('plate(words)', plate(12), plate('x 3', { colour: '#7F57B3' })),
];
