// Buildings of the stone age: straw roofs, hides, logs and rough stones.
import { paint } from '../kit/colour';
import { boneHut, cave, house, huts, longhouse, mound, stilts, tent } from '../kit/homes';
import { meetingTree, stones } from '../kit/landmarks';
import { kiln, shed, signpost, stall, workshop } from '../kit/works';
import type { Plans } from './buildings';

/**
 * Each key is the number of a building, and each value a pair: first the style of the site, then a
 * function that puts the building and its surroundings on it. An empty style leaves everything to
 * the defaults. In the functions the main building comes first and `s.props` last. A prop is given
 * as its kind, its place across and down, and for some a colour; the place 0, 0 is used for what
 * stands in the middle, such as the fire of 13001. Numbers are grouped by use and not strictly in
 * order, so look for 10002 and 10003 further down.
 */
export const stoneAge: Plans = {
  // homes
  10001: [
    {},
    (s) => {
      tent(s);
      s.props(['fire', 30, 84], ['rack', -70, 66]);
    },
  ],
  10004: [
    { seed: 2 },
    (s) => {
      huts(s);
      s.props(['fire', -14, 88], ['bush', -86, 40]);
    },
  ],
  10005: [
    { walls: 'stone' },
    (s) => {
      cave(s);
      s.props(['fire', 20, 92], ['hides', -84, 74]);
    },
  ],
  10006: [
    {},
    (s) => {
      boneHut(s);
      s.props(['bones', -84, 56], ['fire', 44, 84]);
    },
  ],
  10007: [
    { seed: 4, colour: '#D9AE5C' },
    (s) => {
      // The same builder makes the stone-covered mound of 13007, so a change to `mound` has to be
      // checked in both.
      mound(s, { thatch: true });
      s.props(['logs', -70, 84]);
    },
  ],
  10008: [
    { wallColour: '#DDC27E', colour: '#B9C27A' },
    (s) => {
      huts(s, 1, { roof: 'cone' });
      s.props(['papyrus', 86, 40], ['baskets', -60, 78]);
    },
  ],
  10009: [
    { walls: 'logs', seed: 3 },
    (s) => {
      // Door and pane are given as numbers between 0 and 1. Here they are 0.52 apart; keep such a
      // distance when moving either.
      house(s, { panes: [0.82], doorAt: 0.3 });
      s.props(['logs', -64, 84], ['pine', -100, 0], ['fire', 40, 84]);
    },
  ],
  10010: [
    { walls: 'logs', colour: '#E0B355' },
    (s) => {
      longhouse(s);
      s.props(['fence', 30, 80], ['barrel', -84, 60]);
    },
  ],
  10011: [
    { wallColour: '#E39A6A', colour: '#F0B486' },
    (s) => {
      huts(s, 3, { roof: 'dome' });
      s.props(['clay', 40, 78]);
    },
  ],
  10012: [
    { walls: 'planks', wallColour: '#C58752' },
    (s) => {
      stilts(s);
      s.props(['fishrack', -90, 70]);
    },
  ],
  10013: [
    { walls: 'stone', seed: 5 },
    (s) => {
      house(s, { rise: 0.7, panes: [0.82], doorAt: 0.36 });
      // This kiln gets its own place, colour and size beside the house, while 11004 takes the
      // defaults with a plain `kiln(s)`.
      kiln(s, 84, 0, '#B9ADA3', 0.8);
      s.props(['logs', 10, 90]);
    },
  ],
  10014: [
    { seed: 6, colour: '#F2D27A' },
    (s) => {
      huts(s, 2);
      s.props(['totem', -84, 44, paint.red], ['banner', 70, 58, paint.red], ['fire', -4, 96]);
    },
  ],
  // gathering
  10002: [
    { seed: 1 },
    (s) => {
      // The gathering places with a shed follow one pattern: the shed names its goods, the place
      // they come from stands at 46 to 56 across, and a pile or rack stands opposite at -42 to
      // -50. Keep to these ranges in a new one, so that it matches its neighbours.
      shed(s, 'logs');
      s.props(['grove', 56, -10], ['logs', -42, 58]);
    },
  ],
  10015: [
    {},
    (s) => {
      // Unlike the plain `tent(s)` of 10001, this one is moved aside and given 0.72, which leaves
      // room for the hides and the rack on the other side.
      tent(s, -40, -30, 0.72);
      s.props(['hides', 50, -40], ['rack', 62, 40], ['fire', -20, 74]);
    },
  ],
  10016: [
    { seed: 2 },
    (s) => {
      shed(s, 'stones');
      s.props(['quarry', 56, -10], ['stones', -42, 58]);
    },
  ],
  10017: [
    { seed: 3, colour: '#E7C56C' },
    (s) => {
      shed(s, 'hay');
      s.props(['flax', 52, 16], ['baskets', -50, 62, '#8FB4F4']);
    },
  ],
  10018: [
    { seed: 4, walls: 'mud' },
    (s) => {
      shed(s, 'heap', '#E2A23C');
      s.props(['ochrepit', 56, -6], ['heap', -44, 58, '#D9714A'], ['pots', 6, 84, '#E2A23C']);
    },
  ],
  10019: [
    { seed: 5 },
    (s) => {
      shed(s, 'baskets', '#8FC0DA');
      s.props(['pond', 50, 10], ['fishrack', -50, 62]);
    },
  ],
  10020: [
    { seed: 6, colour: '#EBD08A' },
    (s) => {
      shed(s, 'planks');
      s.props(['birches', 46, -12], ['logs', -42, 58]);
    },
  ],
  10021: [
    { seed: 7 },
    (s) => {
      tent(s, -56, -34, 0.6);
      s.props(['flint', 48, -16], ['stones', -20, 60, '#6F6C84'], ['fire', 54, 66]);
    },
  ],
  10022: [
    { seed: 8 },
    (s) => {
      // The colour is written twice, for the ropes in the shed and for those outside; change both
      // together.
      shed(s, 'ropes', '#A9C27A');
      s.props(['nettles', 50, 14], ['ropes', -50, 62, '#A9C27A']);
    },
  ],
  10023: [
    { seed: 9 },
    (s) => {
      shed(s, 'ingots');
      s.props(['copper', 54, -10], ['heap', -44, 58, '#4FBFA0']);
    },
  ],
  // production
  10003: [
    { walls: 'logs', seed: 2 },
    (s) => {
      // A kind may occur more than once in a call, as the planks do, each with its own place.
      workshop(s);
      s.props(['planks', 60, -30], ['planks', 44, 40], ['logs', -44, 66]);
    },
  ],
  11001: [
    { roof: 'round', seed: 3 },
    (s) => {
      // The round roof is named in the style and again in the options of `workshop`, as in 11005.
      // Keep the two alike.
      workshop(s, { roof: 'round' });
      s.props(['flint', 62, 0], ['stones', -36, 66, '#6F6C84']);
    },
  ],
  11002: [
    { seed: 4, walls: 'mud' },
    (s) => {
      workshop(s);
      s.props(['hides', 62, -30], ['hides', 60, 38, '#C9763B'], ['barrel', -50, 62]);
    },
  ],
  11003: [
    { seed: 5, colour: '#E8CE86' },
    (s) => {
      // Width, height and door are set here, while the home 10010 uses the defaults of
      // `longhouse`.
      longhouse(s, { w: 150, h: 34, doors: [0.5] });
      s.props(['ropes', -56, 66], ['ropes', 44, 66, '#C9A05C'], ['ropes', 96, 10]);
    },
  ],
  11004: [
    { seed: 6, walls: 'stone' },
    (s) => {
      workshop(s);
      kiln(s);
      signpost(s, 'axe', -30, 76);
      s.props(['logs', 40, 74]);
    },
  ],
  11005: [
    { seed: 7, roof: 'round', colour: '#F0D58E' },
    (s) => {
      workshop(s, { roof: 'round' });
      s.props(['baskets', 58, -24, '#D9A468'], ['baskets', 44, 44, '#C9B45C'], ['papyrus', -70, 70]);
    },
  ],
  11006: [
    { seed: 8, walls: 'logs' },
    (s) => {
      workshop(s, { rise: 0.9 });
      s.props(['rack', 58, -30], ['fishrack', 62, 34], ['fire', -34, 72]);
    },
  ],
  11007: [
    { seed: 9, cloth: '#E2A23C' },
    (s) => {
      workshop(s);
      s.props(['millstone', 62, -20], ['heap', 60, 46, '#E2A23C'], ['heap', -34, 68, '#D9714A']);
    },
  ],
  // business
  12001: [
    { seed: 1 },
    (s) => {
      // The plain stall and signpost: no wares are named, so the default of `stall` applies. The
      // other stalls each pass four colours.
      stall(s);
      signpost(s, 'trade');
      s.props(['sacks', -44, 78], ['baskets', 82, -10]);
    },
  ],
  12002: [
    { seed: 2, cloth: '#F58FA5' },
    (s) => {
      stall(s, { wares: ['#FFE2EC', '#F7B0C0', '#FFF6E2', '#F58FA5'] });
      s.props(['heap', 78, 0, '#FFE7EC'], ['pots', -40, 78, paint.pink], ['pond', 20, 100]);
    },
  ],
  12003: [
    { seed: 3, cloth: '#B9794A' },
    (s) => {
      stall(s, { wares: ['#B9794A', '#8A5640', '#E0AE7C', '#6F5A52'] });
      s.props(['hides', 86, -6], ['hides', -50, 78, '#8A5640']);
    },
  ],
  12004: [
    { seed: 4, cloth: '#5DA9D9' },
    (s) => {
      stall(s, { wares: ['#8FC0DA', '#F2A98A', '#8FC0DA', '#C9D6EA'] });
      s.props(['fishrack', 88, -6], ['barrels', -46, 80]);
    },
  ],
  12005: [
    { seed: 5, cloth: '#D9D2E6' },
    (s) => {
      stall(s, { wares: ['#FFFFFF', '#F4EEF6', '#FFFFFF', '#E9E2EE'] });
      s.props(['heap', 84, 0, '#FFFFFF'], ['heap', 44, 72, '#F6F0F4'], ['sacks', -44, 78, '#FFFFFF']);
    },
  ],
  12006: [
    { seed: 6, cloth: '#F6A93A' },
    (s) => {
      stall(s, { wares: ['#F6A93A', '#FFC95A', '#E9862E', '#F6A93A'] });
      s.props(['gems', 80, 6, '#F6A93A'], ['totem', -84, 30, '#F6A93A']);
    },
  ],
  12007: [
    { seed: 7, cloth: '#D9476A' },
    (s) => {
      stall(s, { wares: ['#D9476A', '#7A49C4', '#D9476A', '#5C6FD6'] });
      s.props(['baskets', 80, 4, '#D9476A'], ['baskets', -44, 78, '#7A49C4'], ['bush', 98, -50, '#D9476A']);
    },
  ],
  12008: [
    { seed: 8, cloth: '#43B9AE' },
    (s) => {
      // Wares and props take their colours from `paint` and follow a change there; the `cloth` of
      // the style is a fixed value and does not.
      stall(s, { wares: [paint.teal, paint.gold, paint.red, paint.violet] });
      s.props(['cloth', 88, -10, paint.teal], ['gems', -42, 76, paint.teal]);
    },
  ],
  12009: [
    { seed: 9, cloth: '#6C5C8E' },
    (s) => {
      stall(s, { wares: ['#3F3854', '#5A4F78', '#3F3854', '#8377A6'] });
      s.props(['stones', 84, 0, '#4B4466'], ['stones', -44, 78, '#3F3854'], ['torch', 46, 74]);
    },
  ],
  12010: [
    { seed: 10, cloth: '#7CC24B' },
    (s) => {
      stall(s, { wares: ['#7CC24B', '#A9D65C', '#F7F0A8', '#5FAE4E'] });
      s.props(['nettles', 92, 10], ['pots', -44, 78, '#7CC24B']);
    },
  ],
  // public
  13001: [
    { seed: 1 },
    (s) => {
      // No builder is called: the place is made of props alone, set around the fire in the middle.
      // 13006 is made the same way, from totems.
      s.props(
        ['fire', 0, 0],
        ['logs', -74, -10],
        ['logs', 70, 20],
        ['stones', 0, -70],
        ['stones', -20, 78],
        ['banner', 74, -60, paint.red],
      );
    },
  ],
  13002: [
    { seed: 2 },
    (s) => {
      stones(s);
      s.props(['fire', 0, 4], ['bush', -30, 84]);
    },
  ],
  13003: [
    { seed: 3, colour: '#D9E08A' },
    (s) => {
      huts(s, 1);
      signpost(s, 'heart', 46, 66);
      s.props(['pots', -60, 70, '#7CC24B'], ['nettles', 90, -50]);
    },
  ],
  13004: [
    { seed: 4 },
    (s) => {
      meetingTree(s);
      s.props(['fire', 30, 76]);
    },
  ],
  13005: [
    { seed: 5 },
    (s) => {
      // The same cave as the home 10005, but painted and with a colour of its own.
      cave(s, { painted: true, colour: '#CDB49A' });
      s.props(['torch', -70, 76], ['torch', 50, 86], ['pots', 4, 104, '#D9714A']);
    },
  ],
  13006: [
    { seed: 6 },
    (s) => {
      s.props(
        ['totem', -50, -40, paint.red],
        ['totem', 34, -50, paint.violet],
        ['totem', -4, 24, paint.orange],
        ['fire', 70, 30],
        ['stones', -78, 30],
      );
    },
  ],
  13007: [
    { seed: 7 },
    (s) => {
      mound(s, { stones: true });
      s.props(['stones', -84, 60], ['torch', 64, 76], ['bush', 90, -40, '#FFFFFF']);
    },
  ],
  13008: [
    { seed: 8, yard: '#E9C98E' },
    (s) => {
      // Uses the builder of 13002 without its gate. The three banners stand around the fire, which
      // keeps the place it has there, 0, 4.
      stones(s, { gate: false, colour: '#D9A06A' });
      s.props(
        ['banner', -40, -60, paint.orange],
        ['banner', 50, -40, paint.teal],
        ['fire', 0, 4],
        ['banner', 20, 84, paint.red],
      );
    },
  ],
  13009: [
    { seed: 9, wallColour: '#E9B37A' },
    (s) => {
      // No roof is named, unlike in 10011, which also passes 3 but asks for domes; here the
      // default of `huts` decides.
      huts(s, 3);
      s.props(['sacks', 50, 70], ['hay', -20, 92]);
    },
  ],
};
