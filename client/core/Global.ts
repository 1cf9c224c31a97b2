import { looks } from '../engine/label';

const { brown, title, green, gold, red, grey } = looks;

/** Colours of the labels; names that end in Ol are outlines. */
export const Global = {
  font: {
    desc: brown.fill,
    white: '#FFFFFF',
    blackOl: '#46404E',
    blackOl2: '#3E324F',
    title: title.fill,
    titleOl: title.edge,
    brownOl: '#8D6B40',
    red: red.fill,
    redOl: red.edge,
    red02: '#F36B6D',
    green: green.fill,
    greenOl: green.edge,
    gray: grey.fill,
    grayOl: grey.edge,
    gold: gold.fill,
    goldOl: gold.edge,
  },
};
