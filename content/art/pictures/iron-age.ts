// Buildings of the iron age: tiled roofs, timber frames, columns and arches.
import { paint } from '../kit/colour';
import { house, row, tower } from '../kit/homes';
import { aqueduct, arena, keep, rotunda, roundTower, temple } from '../kit/landmarks';
import { forge, kiln, shed, signpost, stall, workshop } from '../kit/works';
import type { Plans } from './buildings';

/**
 * Pairs each building number with the settings of its look and a function that draws it on s. The
 * helpers from the kit are handed s and at times a few options, but not the settings, so what they
 * take from the look has to reach them through s. Each function calls its helpers for the
 * structure first and ends with s.props, which sets the small things around it. Making this object
 * draws nothing: the work is done when a function is called. Whole-number keys are walked in
 * ascending order, so moving an entry does not change its turn.
 */
export const ironAge: Plans = {
  // homes
  30001: [
    { seed: 5, walls: 'timber' },
    (s) => {
      // Set before the call to house, so that the colour is already there while the house is
      // drawn; an assignment after the call would come too late for it.
      s.bloom = paint.red;
      house(s);
      // Each entry is a name, an x and a y, with a colour as an optional fourth value. The signs
      // of x put things on both sides of the middle: here the barrel at 40 and the bush at -86.
      s.props(['barrel', 40, 64], ['bush', -86, 52]);
    },
  ],
  30002: [
    { seed: 2, walls: 'stone', colour: '#F08A45' },
    (s) => {
      s.bloom = '#FFFFFF';
      house(s, { wing: true });
      s.props(['pots', 94, 6], ['bush', -86, 52]);
    },
  ],
  30003: [
    { seed: 3, walls: 'timber' },
    (s) => {
      // The 3 and the list belong together, with three colours for a row of three; change both
      // when the row grows or shrinks.
      row(s, 3, ['#EE6A4F', '#F0A04A', '#C9574E']);
      s.props(['bush', -40, 78, paint.pink], ['barrel', 30, 76]);
    },
  ],
  30004: [
    { seed: 4, walls: 'plaster', wallColour: '#FFF1DC', colour: '#F08A45', size: 2 },
    (s) => {
      house(s, { w: 150, wing: true, roof: 'hip' });
      s.props(['fountain', -44, 90], ['pine', -104, 10], ['bush', 96, 30, paint.pink]);
    },
  ],
  30005: [
    { seed: 5, walls: 'brick', wallColour: '#E6A37F', roof: 'hip' },
    (s) => {
      // The roof is named in the settings above and again in this call, so a new shape has to be
      // entered in both places to keep them in agreement.
      tower(s, { w: 104, storeys: 3, roof: 'hip' });
      s.props(['barrel', 50, 60], ['cloth', -70, 66]);
    },
  ],
  30006: [
    { seed: 6, walls: 'planks', colour: '#D9574E' },
    (s) => {
      s.bloom = paint.pink;
      house(s, { w: 110 });
      s.props(['corn', 92, 20], ['well', -84, 56], ['hay', 30, 90]);
    },
  ],
  31001: [
    { seed: 7, walls: 'timber', colour: '#C9573F', size: 2 },
    (s) => {
      s.bloom = paint.red;
      house(s, { wing: true, storeys: 2, w: 140 });
      s.props(['pine', -104, 30], ['statue', -50, 92], ['bush', 98, 10]);
    },
  ],
  31002: [
    { seed: 8, walls: 'plaster', wallColour: '#FFEFD6', colour: '#7CC24B', size: 2 },
    (s) => {
      tower(s, { w: 112, storeys: 2, roof: 'flat' });
      // The three plants are joined into one piece and laid over the tower by a single call, which
      // comes after the tower itself. They are joined by rising y, -40, -20 and 10, so that the
      // nearer ones are painted later. All share the third value 126, so if the roof changes
      // height, change it in all three.
      s.over(
        0,
        0,
        s.onRoof(-30, -40, 126, 'tree') + s.onRoof(20, -20, 126, 'bush') + s.onRoof(-20, 10, 126, 'bush'),
        2,
      );
      s.props(['bush', 60, 60, paint.pink], ['barrel', -64, 66]);
    },
  ],
  // gathering
  31003: [
    { seed: 1, colour: '#EE6A4F' },
    (s) => {
      // The sheds of this group follow one layout: the second argument names the goods in the
      // shed, then the first prop, at x 52 to 56 and y -10 to 16, shows where they come from, and
      // further props start on the left with a negative x. Keep to these ranges when adding one,
      // so that the group looks alike.
      shed(s, 'hay');
      s.props(['cattle', 54, 14], ['barrels', -50, 64]);
    },
  ],
  31004: [
    { seed: 2, colour: '#4FA667' },
    (s) => {
      shed(s, 'logs');
      s.props(['cedars', 56, -8], ['planks', -42, 62]);
    },
  ],
  32001: [
    { seed: 3, colour: '#F08A45' },
    (s) => {
      shed(s, 'blocks', '#FFFFFF');
      s.props(['marble', 56, 4], ['blocks', -42, 62, '#FAF3EC']);
    },
  ],
  32002: [
    { seed: 4, colour: '#D9574E' },
    (s) => {
      shed(s, 'ropes');
      s.props(['hemp', 52, 16], ['ropes', -50, 62]);
    },
  ],
  32003: [
    { seed: 5, colour: '#C9574E' },
    (s) => {
      // The same grey goes to the shed and to the ingots in front of it, so that both show one
      // metal; change the two together.
      shed(s, 'ingots', '#8E97AB');
      s.props(['ironmine', 54, -10], ['ingots', -44, 62, '#8E97AB']);
    },
  ],
  32004: [
    { seed: 6, colour: '#E9A23F' },
    (s) => {
      shed(s, 'hay');
      s.props(['deer', 54, 14], ['tree', -70, 60]);
    },
  ],
  33001: [
    { seed: 3, colour: '#EE6A4F' },
    (s) => {
      shed(s, 'planks');
      s.props(['grove', 56, -10], ['logs', -42, 60], ['planks', 10, 92]);
    },
  ],
  33002: [
    { seed: 8, colour: '#5A6FB8' },
    (s) => {
      shed(s, 'gems', '#FFCB45');
      s.props(['deepmine', 54, -10], ['cart', -34, 72, '#FFCB45']);
    },
  ],
  // production
  33003: [
    { seed: 2, walls: 'stone' },
    (s) => {
      workshop(s);
      // With no position given, the forge takes its default place. Entries 33005 and 34001 pass an
      // x and y of their own, and 34001 a colour as well.
      forge(s);
      s.props(['ingots', -26, 66, '#8E97AB'], ['anvil', 30, 72]);
    },
  ],
  33004: [
    { seed: 3, walls: 'planks', colour: '#F0A04A' },
    (s) => {
      workshop(s);
      s.props(['wheels', 62, -24], ['wheels', -30, 76], ['planks', 56, 46]);
    },
  ],
  33005: [
    { seed: 4, walls: 'timber', colour: '#B5473F' },
    (s) => {
      workshop(s);
      forge(s, 62, -34);
      s.props(['shields', 50, 50], ['anvil', -30, 70]);
    },
  ],
  33006: [
    { seed: 5, walls: 'stone', colour: '#E9B27A' },
    (s) => {
      // The kiln is called before the workshop, whereas the forges of this group come after it.
      // Both calls work on the same s, so compare the picture before and after if you swap them.
      kiln(s, 58, -30, '#EFE6DC', 1.1);
      workshop(s);
      s.props(['heap', -34, 70, '#FFFFFF'], ['sacks', 44, 66, '#FFFFFF']);
    },
  ],
  34001: [
    { seed: 6, walls: 'brick', wallColour: '#E6A37F', colour: '#5FC4D6' },
    (s) => {
      workshop(s);
      forge(s, 60, -24, '#DE8A62');
      s.props(['jars', -40, 72, '#8FE0EA'], ['jars', 40, 72, '#B6F0DA']);
    },
  ],
  34002: [
    { seed: 7, walls: 'timber', colour: '#A9653F' },
    (s) => {
      workshop(s);
      s.props(['hides', 62, -30, '#A9653F'], ['hides', 58, 40, '#C98F5C'], ['wheels', -36, 76]);
    },
  ],
  34003: [
    { seed: 8, walls: 'plaster', colour: '#9C5BC0' },
    (s) => {
      workshop(s);
      s.props(['cloth', 62, -34, '#9C5BC0'], ['cloth', 60, 30, '#D9473F'], ['cloth', -36, 80, '#4F9FE0']);
    },
  ],
  34004: [
    { seed: 9, walls: 'stone', colour: '#F08A45' },
    (s) => {
      workshop(s);
      s.props(['statue', 62, -20], ['statue', 46, 50, '#FFF9F0'], ['blocks', -40, 72, '#FAF3EC']);
    },
  ],
  34005: [
    { seed: 10, walls: 'planks', colour: '#4F9FE0' },
    (s) => {
      workshop(s);
      s.props(['boat', 70, 30, '#4F9FE0'], ['planks', -36, 72], ['pond', 100, 60]);
    },
  ],
  // business
  34006: [
    { seed: 1, cloth: paint.red, size: 2 },
    (s) => {
      temple(s);
      s.props(['fruit', -60, 94], ['crates', 0, 100], ['sacks', 60, 94], ['barrels', 108, 30]);
    },
  ],
  34007: [
    { seed: 2, cloth: '#FFC13B', walls: 'stone' },
    (s) => {
      // The wares are a list of colours and may repeat: gold is both the first and the fourth.
      stall(s, { wares: [paint.gold, '#E9EEF6', paint.bronze, paint.gold] });
      signpost(s, 'coin');
      s.props(['gems', 84, -6, paint.gold], ['gems', -42, 80, paint.gold]);
    },
  ],
  34008: [
    { seed: 3, walls: 'timber', colour: '#C9574E', cloth: '#4FA667' },
    (s) => {
      s.bloom = paint.red;
      stall(s, { storeys: 2 });
      signpost(s, 'cup');
      s.props(['barrels', 88, -4], ['barrel', -50, 80]);
    },
  ],
  35001: [
    { seed: 4, walls: 'timber', cloth: '#5B72E0' },
    (s) => {
      stall(s, { wares: ['#5B72E0', '#D9473F', '#4FA667', '#FFCB45'] });
      signpost(s, 'book');
      s.props(['crates', 86, -6], ['crates', -44, 82]);
    },
  ],
  35002: [
    { seed: 5, walls: 'plaster', colour: '#B5473F', size: 2 },
    (s) => {
      // The colour passed here equals the one in the settings, but it is a separate value:
      // changing the settings alone leaves it as it was. In 35008 the two differ on purpose of the
      // call, blue for the rotunda and red in the settings.
      rotunda(s, { colour: '#B5473F' });
      signpost(s, 'hammer', 88, 68);
      s.props(['crates', -92, 60], ['statue', 92, 10]);
    },
  ],
  35003: [
    { seed: 6, walls: 'timber', cloth: '#F79A45', colour: '#E9783F' },
    (s) => {
      stall(s, { storeys: 2 });
      signpost(s, 'mail');
      s.props(['cart', -30, 92], ['hay', 92, 0]);
    },
  ],
  35004: [
    { seed: 7, walls: 'stone', cloth: '#43B9AE', size: 2 },
    (s) => {
      // Without options the stall falls back on its defaults, while 34008 and 35003 ask for two
      // storeys and 35001 lists its wares.
      stall(s);
      s.props(
        ['boat', 84, 70, paint.red],
        ['pond', 112, 20],
        ['crates', -44, 86],
        ['barrels', 16, 92],
        ['boat', 124, 4, '#43B9AE'],
      );
    },
  ],
  // public
  35005: [
    { seed: 1, walls: 'stone', wallColour: '#EBD9BC', size: 3 },
    (s) => {
      aqueduct(s);
      s.props(['bush', -70, 56], ['bush', 40, 60, paint.pink], ['pine', -100, -60]);
    },
  ],
  35006: [
    { seed: 2, wallColour: '#F3D3A4', size: 3 },
    (s) => {
      arena(s, { storeys: 2 });
      s.props(['banner', -100, 60, paint.red], ['banner', 70, 104, paint.red]);
    },
  ],
  35007: [
    { seed: 3, walls: 'plaster', colour: '#F08A45', size: 2 },
    (s) => {
      temple(s, { entrance: paint.blue });
      signpost(s, 'scroll', 96, 56);
      s.props(['olives', -110, 50], ['statue', 0, 100]);
    },
  ],
  35008: [
    { seed: 4, walls: 'brick', wallColour: '#EDB08A', colour: '#EE6A4F', size: 3 },
    (s) => {
      rotunda(s, { colour: '#5FC4D6' });
      s.props(['pond', 10, 112], ['fountain', 100, 30], ['jars', -92, 70, '#6FDCE6']);
    },
  ],
  35009: [
    { seed: 5, walls: 'stone', colour: '#4F72C4', wallColour: '#E9DDCF', size: 3 },
    (s) => {
      keep(s);
      s.props(['bush', 0, 92], ['torch', -34, 88]);
    },
  ],
  35010: [
    { seed: 6, walls: 'plaster', wallColour: '#FFF9F0', colour: '#43B9AE', size: 2 },
    (s) => {
      // This call turns the smoke off explicitly; the other houses here leave the option out and
      // so get the default of house.
      house(s, { w: 156, storeys: 2, roof: 'hip', smoke: false });
      signpost(s, 'heart', 54, 78);
      s.props(['nettles', 100, 20], ['bush', -70, 84, '#FFFFFF']);
    },
  ],
  35011: [
    { seed: 7, wallColour: '#F6DDB0', colour: '#EE6A4F', size: 3 },
    (s) => {
      arena(s, { storeys: 1, radius: 116, sand: '#E9BE86' });
      // The banners follow the radius of 116 given to the arena: the one at 0, 116 is exactly that
      // far from the middle, and those at -104, 50 and 104, -50 are about 115.4 away. The wheels
      // at 70, 100 are about 122 away, just beyond. A new radius needs new positions, since
      // nothing here derives them from it.
      s.props(
        ['banner', -104, 50, paint.blue],
        ['banner', 0, 116, paint.red],
        ['banner', 104, -50, paint.gold],
        ['wheels', 70, 100],
      );
    },
  ],
  35012: [
    { seed: 8, walls: 'plaster', wallColour: '#FFF6EA', colour: '#EE6A4F', size: 2 },
    (s) => {
      // The belt repeats the colour of the settings by hand, so recolouring this tower means
      // changing both values.
      roundTower(s, { h: 214, radius: 44, top: 'light', belt: '#EE6A4F' });
      s.props(['boat', 80, 56], ['stones', -80, 30], ['pond', 96, 10]);
    },
  ],
};
