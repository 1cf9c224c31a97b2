// Where people of the bronze age live, trade and meet: mud bricks, flat roofs, bright cloth and palms.
import { paint } from '../kit/colour';
import { courtyard, flatHouse, huts, row, tower } from '../kit/homes';
import { rotunda, roundTower, temple, ziggurat } from '../kit/landmarks';
import { kiln, signpost, stall } from '../kit/works';
import type { Plans } from './buildings';

/**
 * A build function runs when its picture's draw is called, on a new Site each time, so no plan can
 * lean on what another one left behind. The code in buildings.ts sets the age to 'bronze' and
 * spreads the style over it, so a style here states only what sets the site apart. It also merges
 * this record with bronzeWork, whose plan would silently win if one id stood in both; the ids
 * 20016 to 20030 are taken there. The id ends up in the picture's name: 20001 becomes
 * House_20001-2x.
 */
export const bronzeTown: Plans = {
  // homes
  20001: [
    { seed: 1, colour: '#E58A5C' },
    (s) => {
      flatHouse(s, { shade: true });
      // A prop is a tuple of a name, x, y and sometimes a colour. The finished site is moved by
      // 160/160 into a box of 320, so 0/0 of the site is the middle of the picture and a negative
      // x lies to the left.
      s.props(['palm', -84, 30], ['barrel', 40, 64]);
    },
  ],
  20002: [
    { seed: 2, colour: '#3FB0A6' },
    (s) => {
      courtyard(s);
      s.props(['pots', 84, 70]);
    },
  ],
  20003: [
    { seed: 3, colour: '#E9A23F' },
    (s) => {
      // Width and depth are given as a pair here; plans that leave them out, such as 20001, take
      // the sizes that flatHouse has by itself.
      flatHouse(s, { w: 150, d: 118, room: true });
      s.props(['bush', -90, 56, paint.pink], ['jars', 60, 78]);
    },
  ],
  20004: [
    { seed: 4, walls: 'mud', colour: '#E58A5C' },
    (s) => {
      tower(s, { w: 86, storeys: 3 });
      s.props(['palm', -78, 30], ['pots', 40, 66]);
    },
  ],
  20005: [
    { seed: 5, walls: 'plaster', colour: '#5B8FD6' },
    (s) => {
      flatHouse(s, { room: true });
      signpost(s, 'scroll', 40, 76);
      // The jars repeat the style's colour by hand, so giving this house another colour means
      // changing both places.
      s.props(['jars', -84, 40, '#5B8FD6']);
    },
  ],
  20006: [
    { seed: 6, colour: '#C9573F', cloth: '#C9573F' },
    (s) => {
      flatHouse(s, { storeys: 2 });
      s.props(['crates', 54, 66], ['sacks', -40, 84], ['palm', -92, 10]);
    },
  ],
  20007: [
    { seed: 7, wallColour: '#EBC07E', colour: '#B9C25A' },
    (s) => {
      flatHouse(s, { w: 104, d: 84 });
      s.props(['corn', 86, 30], ['hay', -60, 70]);
    },
  ],
  20008: [
    { seed: 8, wallColour: '#F6D9A0', colour: '#7CC24B' },
    (s) => {
      flatHouse(s, { w: 110, d: 90, shade: true });
      s.props(['palms', 84, 0], ['palm', -92, 20]);
    },
  ],
  20009: [
    { seed: 9, colour: '#45B4DC' },
    (s) => {
      flatHouse(s, { w: 118, d: 86, shade: true });
      s.props(['pond', 44, 84], ['papyrus', -96, 56]);
    },
  ],
  20010: [
    { seed: 10, walls: 'stone', wallColour: '#E9CFA0' },
    (s) => {
      flatHouse(s, { w: 104, d: 86, room: true });
      // The fences stand at x -96, -40 and 40. The steps between them are 56 and 80, so the wider
      // gap is the one around the middle, in front of the house.
      s.props(['fence', -40, 88], ['fence', 40, 88], ['fence', -96, 88], ['torch', 92, 70]);
    },
  ],
  20011: [
    { seed: 11, colour: '#F58FA5', walls: 'plaster' },
    (s) => {
      flatHouse(s, { w: 110, d: 90, shade: true });
      s.props(['orchard', 88, 0], ['bush', -40, 82, paint.pink], ['bush', 4, 92, '#FFFFFF']);
    },
  ],
  20012: [
    { seed: 12, colour: paint.gold, walls: 'plaster' },
    (s) => {
      // The number of storeys need not be whole: 1.4 lies between the default and the two full
      // storeys of 20006 and 20013.
      flatHouse(s, { w: 150, d: 112, room: true, storeys: 1.4 });
      s.props(['statue', -60, 92], ['statue', 40, 96], ['palm', 98, 0]);
    },
  ],
  20013: [
    { seed: 13, colour: '#9C7BDB', cloth: '#9C7BDB' },
    (s) => {
      flatHouse(s, { storeys: 2 });
      signpost(s, 'moon', 44, 78);
      // One violet is written three times for this site, as colour, cloth and well, and has to be
      // changed in all three.
      s.props(['well', -86, 52, '#9C7BDB']);
    },
  ],
  20014: [
    { seed: 14 },
    (s) => {
      // The style names no colour because the row brings its own: three of them for a count of 3.
      // They are the colours of the homes 20001, 20002 and 20003, so the row looks like those
      // houses side by side.
      row(s, 3, ['#E58A5C', '#3FB0A6', '#E9A23F'], { roof: 'flat' });
      s.props(['pots', -50, 76], ['barrel', 20, 78]);
    },
  ],
  20015: [
    { seed: 15, colour: paint.gold, walls: 'plaster', wallColour: '#FFF1D6', size: 2 },
    (s) => {
      // The landmark takes its colour as an option, and it is the same gold as in the style.
      // Taking it from paint keeps both in step when the palette changes.
      rotunda(s, { colour: paint.gold });
      s.props(['palm', -104, 30], ['palm', 96, -30], ['fountain', 10, 112]);
    },
  ],
  // business
  23001: [
    { seed: 1, cloth: paint.red },
    (s) => {
      stall(s, { open: true });
      s.props(['fruit', 84, -6], ['sacks', -44, 78], ['crates', 30, 84]);
    },
  ],
  23002: [
    { seed: 2, cloth: '#E9A23F' },
    (s) => {
      // Each list of wares in this record holds four colours, and a colour is repeated where fewer
      // tones are wanted: here '#F5C445' fills two of the four places. Keep to four when adding a
      // stall.
      stall(s, { wares: ['#F5C445', '#EBD08A', '#F5C445', '#D9A468'] });
      signpost(s, 'wheat');
      s.props(['sacks', 86, -10, '#F5D98A'], ['sacks', -44, 78]);
    },
  ],
  23003: [
    { seed: 3, cloth: '#9DB553' },
    (s) => {
      stall(s, { wares: ['#9DB553', '#6F8A3C', '#9DB553', '#C9D27A'] });
      s.props(['millstone', 88, -10], ['jars', -44, 80], ['olives', 80, 70]);
    },
  ],
  23004: [
    { seed: 4, cloth: '#8E4A7A' },
    (s) => {
      stall(s, { wares: ['#8E5BD8', '#7A49C4', '#B5476A', '#8E5BD8'] });
      s.props(['barrels', 88, -8], ['jars', -44, 80, '#A95A7A'], ['vines', 70, 84]);
    },
  ],
  23005: [
    { seed: 5, cloth: '#F08A45' },
    (s) => {
      stall(s, { wares: ['#F08A45', '#D9473F', '#F5C445', '#8FB54F'] });
      // The heaps beside the stall use the first three colours of its wares, so that the goods
      // outside match those on the counter. Change them together.
      s.props(['heap', 84, -16, '#F08A45'], ['heap', 92, 30, '#D9473F'], ['heap', -44, 78, '#F5C445']);
    },
  ],
  23006: [
    { seed: 6, cloth: '#5B72E0' },
    (s) => {
      stall(s, { wares: [paint.gold, '#7FE0D2', '#F2678A', '#B78CF2'] });
      signpost(s, 'gem');
      // Both piles pick up a colour from the wares: the violet is the fourth of them and the gold
      // is the first.
      s.props(['gems', 84, -6, '#B78CF2'], ['gems', -42, 78, paint.gold]);
    },
  ],
  23007: [
    { seed: 7, cloth: '#F2678A' },
    (s) => {
      stall(s, { wares: ['#F2678A', '#5DB7F2', '#FFCB45', '#7CC24B'] });
      s.props(['cloth', 90, -30, '#F2678A'], ['cloth', 88, 34, '#4F9FE0'], ['cloth', -40, 86]);
    },
  ],
  23008: [
    { seed: 8, cloth: '#D9A0E0' },
    (s) => {
      stall(s, { wares: ['#F7B0C0', '#D9A0E0', '#A9E6F2', '#F7B0C0'] });
      s.props(['pots', 84, -6, '#D9A0E0'], ['bush', -44, 82, paint.pink], ['bush', 94, 40, '#FFFFFF']);
    },
  ],
  23009: [
    { seed: 9, cloth: '#DE8A5A' },
    (s) => {
      stall(s, { wares: ['#E08A5B', '#D4744F', '#F0A86E', paint.teal] });
      s.props(['clay', 84, -10], ['jars', -44, 80], ['pots', 50, 84]);
    },
  ],
  23010: [
    { seed: 10, cloth: '#F2C98A' },
    (s) => {
      stall(s, { wares: ['#E9A95A', '#D98F4A', '#F2C98A', '#E9A95A'] });
      // Position, colour and scale are all spelled out here, since the kiln is only an extra
      // beside the stall. At 0.75 it is smaller than the kilns of the workshops that pass no
      // scale.
      kiln(s, 92, -20, '#DE8A62', 0.75);
      s.props(['sacks', -44, 80, '#FFFFFF'], ['logs', 60, 84]);
    },
  ],
  23011: [
    { seed: 11, cloth: '#E9B93E' },
    (s) => {
      stall(s, { wares: ['#F5C445', '#FFF3C0', '#F5C445', '#E9B93E'] });
      signpost(s, 'cup');
      s.props(['barrels', 88, -6], ['barrels', -44, 82, '#C98F5C']);
    },
  ],
  23012: [
    { seed: 12, cloth: '#45A6D9' },
    (s) => {
      stall(s, { open: true, wares: ['#8FC0DA', '#F2A98A', '#C9D6EA', '#8FC0DA'] });
      s.props(['fishrack', 88, -20], ['pond', 70, 74], ['barrels', -50, 80]);
    },
  ],
  23013: [
    { seed: 13, cloth: '#C9573F', colour: '#C9573F', size: 2 },
    (s) => {
      courtyard(s, { inner: 'palm' });
      s.props(['cart', -4, 108, '#C9573F'], ['sacks', 84, 64]);
    },
  ],
  23014: [
    { seed: 14, cloth: '#43B9AE', size: 2 },
    (s) => {
      stall(s);
      s.props(['boat', 82, 64], ['crates', -44, 84], ['pond', 110, 20], ['barrels', 20, 88]);
    },
  ],
  // public
  24001: [
    { seed: 6, size: 3 },
    (s) => {
      // The same age, seed, size, landmark and torches make up the 'BronzeAge' picture in
      // goals.ts. A change here has to be made there too if the sign of the age should go on
      // showing this building.
      ziggurat(s);
      s.props(['torch', -54, 100], ['torch', 42, 100]);
    },
  ],
  25001: [
    { seed: 1 },
    (s) => {
      // No builder of the kit is called, so this place consists of its props alone. That is
      // allowed, as a plan only has to put something on the site.
      s.props(
        ['well', 0, -10, '#3FB0A6'],
        ['palm', -76, -20],
        ['palm', 70, -50],
        ['jars', 56, 40],
        ['fence', -40, 66],
        ['bush', 80, 10],
      );
    },
  ],
  25002: [
    { seed: 2, colour: '#5B8FD6', walls: 'plaster' },
    (s) => {
      flatHouse(s, { w: 150, d: 104 });
      signpost(s, 'pencil', 46, 78);
      s.props(['statue', -56, 88], ['palm', 100, -10]);
    },
  ],
  25003: [
    { seed: 3, colour: '#E58A5C' },
    (s) => {
      temple(s);
      s.props(
        ['palms', 108, 10],
        ['bush', -50, 92, paint.pink],
        ['bush', 0, 98, '#FFFFFF'],
        ['bush', 46, 94, paint.red],
      );
    },
  ],
  25004: [
    { seed: 4, colour: '#6FDCE6', walls: 'plaster' },
    (s) => {
      // The landmark gets a blue of its own, a little different from the style's colour, which the
      // jars repeat instead.
      rotunda(s, { colour: '#5FC4D6', porch: false });
      s.props(['pond', 26, 96], ['jars', -76, 84, '#6FDCE6']);
    },
  ],
  25005: [
    { seed: 5, colour: '#C9573F', wallColour: '#FFF1D6', walls: 'plaster' },
    (s) => {
      temple(s, { entrance: paint.blue });
      signpost(s, 'shield', 92, 60);
      s.props(['torch', -64, 88], ['torch', 26, 90]);
    },
  ],
  25006: [
    { seed: 6, colour: '#5B6FD6', wallColour: '#F6DDB0' },
    (s) => {
      // The belt repeats the style's colour, so the two have to change together.
      roundTower(s, { h: 178, radius: 42, top: 'dome', belt: '#5B6FD6' });
      signpost(s, 'star', 54, 60);
      s.props(['palm', -70, 30], ['jars', 66, -20]);
    },
  ],
  25007: [
    { seed: 7, colour: '#D9709A' },
    (s) => {
      rotunda(s, { colour: '#D9709A' });
      signpost(s, 'note', 88, 66);
      s.props(['banner', -92, 56, paint.pink], ['banner', 88, -40, paint.gold]);
    },
  ],
  25008: [
    { seed: 8, colour: '#43A98E', walls: 'plaster', size: 2 },
    (s) => {
      // This is almost the home 20012: width, depth and room are equal, and the height differs by
      // a tenth of a storey. The sign, the colours and the larger size tell them apart.
      flatHouse(s, { w: 150, d: 112, room: true, storeys: 1.5 });
      signpost(s, 'book', 48, 84);
      s.props(['statue', -60, 92], ['bush', 98, 20]);
    },
  ],
  25009: [
    { seed: 9, wallColour: '#F2C98A', colour: '#E9A23F' },
    (s) => {
      huts(s, 3, { roof: 'dome' });
      s.props(['sacks', 44, 74], ['cart', -20, 100, '#F5C445']);
    },
  ],
};
