/*
 * Draws the bronze age places where goods are gathered and made, as plans that buildings.ts merges
 * with those of bronzeTown and runs on a new Site for each drawing. Gathering places share one
 * layout: a shed filled with a ware, the source of the goods to its right at x 50 to 56, and a
 * smaller prop at the lower left. Places of production put up a workshop, kilns or both, and lay
 * their materials and products in front. The plans share no state, so one can be changed without
 * touching the others.
 */
import { kiln, shed, signpost, workshop } from '../kit/works';
import type { Plans } from './buildings';

/**
 * Since this record is spread last in the merge, an id that also stood in bronzeTown would replace
 * the plan there without any error. Seeds start again at 1 for production, so they are not unique.
 */
export const bronzeWork: Plans = {
  // gathering
  20016: [
    { seed: 1 },
    (s) => {
      shed(s, 'hay');
      s.props(['sheep', 54, 14], ['barrel', -50, 58]);
    },
  ],
  20017: [
    { seed: 2, cloth: '#4FA667' },
    (s) => {
      shed(s, 'logs');
      s.props(['cedars', 56, -8], ['logs', -42, 60]);
    },
  ],
  20018: [
    { seed: 3, cloth: '#E9A23F' },
    (s) => {
      // The shed and the prop in front are filled with the same ware, and each gets its colour
      // separately. Both need '#EBDDC0', or the stored blocks and the stacked ones would differ.
      shed(s, 'blocks', '#EBDDC0');
      s.props(['limestone', 56, 4], ['blocks', -42, 62, '#EBDDC0']);
    },
  ],
  20019: [
    { seed: 4, cloth: '#8FC0DA' },
    (s) => {
      shed(s, 'sacks', '#FFFFFF');
      s.props(['cotton', 52, 16], ['sacks', -46, 62, '#FFFFFF']);
    },
  ],
  20020: [
    { seed: 5, cloth: '#4FBFA0' },
    (s) => {
      shed(s, 'ingots');
      // The heap takes the colour of the cloth, not that of the ingots in the shed: the ore
      // outside is green, while the ingots keep the colour they have by default.
      s.props(['coppermine', 54, -10], ['heap', -44, 62, '#4FBFA0']);
    },
  ],
  20021: [
    { seed: 6, cloth: '#C98F5C' },
    (s) => {
      shed(s, 'hay');
      s.props(['cattle', 54, 14], ['hay', -52, 62]);
    },
  ],
  20022: [
    { seed: 7, cloth: '#D9574E' },
    (s) => {
      shed(s, 'planks');
      s.props(['grove', 56, -10], ['planks', -42, 62]);
    },
  ],
  20023: [
    { seed: 8, cloth: '#DE8A5A' },
    (s) => {
      shed(s, 'clay');
      s.props(['claypit', 56, 0], ['clay', -44, 62]);
    },
  ],
  20024: [
    { seed: 9, cloth: '#8FB54F' },
    (s) => {
      shed(s, 'ropes', '#B9C25A');
      s.props(['papyrus', 54, 10], ['boat', -30, 84, '#8FB54F']);
    },
  ],
  20025: [
    { seed: 10, cloth: '#8E97AB' },
    (s) => {
      shed(s, 'ingots', '#C9D6EA');
      s.props(['tinmine', 54, -10], ['ingots', -44, 62, '#C9D6EA']);
    },
  ],
  20026: [
    { seed: 11, cloth: '#F79A45' },
    (s) => {
      shed(s, 'baskets', '#FFF6E2');
      s.props(['ducks', 54, 12], ['baskets', -48, 62, '#FFF6E2']);
    },
  ],
  20027: [
    { seed: 12, cloth: '#9DB553' },
    (s) => {
      shed(s, 'jars', '#9DB553');
      s.props(['olives', 50, -8], ['jars', -44, 64]);
    },
  ],
  20028: [
    { seed: 13, cloth: '#EDB77C' },
    (s) => {
      shed(s, 'blocks', '#EDB77C');
      s.props(['sandstone', 56, 4], ['blocks', -42, 62, '#EDB77C']);
    },
  ],
  20029: [
    { seed: 14, cloth: '#6F9BEA' },
    (s) => {
      shed(s, 'hay');
      s.props(['flax', 52, 16], ['hay', -50, 62], ['cart', 0, 96, '#8FB4F4']);
    },
  ],
  20030: [
    { seed: 15, cloth: '#B583EE' },
    (s) => {
      shed(s, 'gems', '#F4F8FF');
      s.props(['silvermine', 54, -10], ['gems', -44, 62, '#E6EEFA']);
    },
  ],
  // production
  21001: [
    { seed: 1, cloth: '#8E7268' },
    (s) => {
      // Two kilns and no workshop make up this place. The scales of 1.2 and 0.9 and two close
      // browns keep them from looking like copies of each other.
      kiln(s, -40, -40, '#A98A7A', 1.2);
      kiln(s, 58, -14, '#B9978A', 0.9);
      s.props(['logs', -30, 66], ['heap', 60, 66, '#4A3F4C']);
    },
  ],
  21002: [
    { seed: 2, colour: '#E58A5C' },
    (s) => {
      workshop(s);
      kiln(s, 58, -14, '#D98256');
      s.props(['ingots', -28, 66, '#E08A5B'], ['heap', 34, 76, '#4FBFA0']);
    },
  ],
  21003: [
    { seed: 3, wallColour: '#E6A37F' },
    (s) => {
      workshop(s);
      // Without further arguments the kiln takes its default place, colour and scale; the other
      // plans here pass at least a position.
      kiln(s);
      s.props(['blocks', -40, 66, '#DC7550'], ['blocks', 30, 84, '#E98A5B']);
    },
  ],
  21004: [
    { seed: 4, colour: '#E9A23F', size: 2 },
    (s) => {
      workshop(s);
      kiln(s, 62, -40, '#C9754C');
      // Both kilns stand at x 62, one at y -40 and one at 36. The front one is scaled to 0.7,
      // which leaves more room between them.
      kiln(s, 62, 36, '#DE8A62', 0.7);
      s.props(['ingots', -44, 66], ['anvil', 10, 80]);
    },
  ],
  22001: [
    { seed: 5, colour: '#EE6A4F' },
    (s) => {
      workshop(s);
      s.props(['shields', 62, -20], ['shields', -30, 76], ['anvil', 50, 46]);
    },
  ],
  22002: [
    { seed: 6, colour: '#9C7BDB' },
    (s) => {
      workshop(s);
      s.props(
        ['cloth', 62, -30],
        ['cloth', 58, 40, '#EE6A4F'],
        ['pots', -40, 70, '#9C7BDB'],
        ['pots', 0, 90, '#EE6A4F'],
      );
    },
  ],
  22003: [
    { seed: 7, colour: '#FFCB45', wallColour: '#FFEBC6' },
    (s) => {
      workshop(s);
      signpost(s, 'flame', 46, 70);
      s.props(['torch', 66, -40], ['torch', 84, 0], ['baskets', -44, 70, '#FFF6E2']);
    },
  ],
  22004: [
    { seed: 8, colour: '#C9BDB1', walls: 'stone', wallColour: '#EBDDC0' },
    (s) => {
      workshop(s);
      s.props(['blocks', 62, -30], ['statue', 62, 34], ['blocks', -40, 70]);
    },
  ],
  22005: [
    { seed: 9, colour: '#8FC0DA' },
    (s) => {
      workshop(s);
      s.props(['cloth', 62, -30, '#FFF6E2'], ['flax', 66, 50], ['baskets', -44, 70, '#8FB4F4']);
    },
  ],
  22006: [
    { seed: 10, colour: '#E59A45' },
    (s) => {
      workshop(s);
      kiln(s, 66, -44, '#DE8A62', 0.8);
      s.props(['bell', 40, 50], ['ingots', -44, 70]);
    },
  ],
};
