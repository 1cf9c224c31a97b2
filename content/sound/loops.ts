// The music of the map and the sounds of focus sessions. Every loop is a closed ring: notes, noise, filters and the
// room all run over the end into the start, so there is no seam to hide.
import { pick, type Random, seededRandom } from '../../rules/random';
import { drum, flute, harp, kalimba, pad, struck } from './instruments';
import { decibels, drift, filter, noise, note, range, type Sound, shape, swell } from './sound';
import { addRoom, master } from './studio';
import { Track } from './Track';

const LOUDNESS = -24;
const VALLEY = { seconds: 2.6, level: decibels(-9) };

interface Air {
  wander?: number;
  fastest?: number;
}

/** Noise from the left, the middle and the right, in bands that slowly wander. */
function addAir(
  track: Track,
  luck: Random,
  bands: readonly (readonly [lowest: number, highest: number, level: number])[],
  { wander = 0.15, fastest = 9 }: Air = {},
) {
  for (const pan of [-1, 0, 1]) {
    const white = noise(track.seconds, luck);
    for (const [lowest, highest, level] of bands) {
      const breath = drift(track.seconds, fastest, luck);
      const above = filter(white, 'high', lowest, { q: 0.5, loop: true });
      const band = filter(above, 'low', highest, { q: 0.5, loop: true });
      track.add(
        shape(band, (time) => 1 + wander * breath(time)),
        0,
        level,
        pan,
      );
    }
  }
}

/**
 * Holds a tone from `at` for some seconds, blending over `turn` seconds with what is held before and after.
 * Its waves fall in with those of the same note elsewhere in the ring, so the blend never cancels.
 * Add it after the room: a room makes some held tones much louder than others.
 */
function addPad(
  track: Track,
  held: { step: number; at: number; seconds: number; turn: number; level: number; pan: number },
) {
  const pitch = Math.round(note(held.step) * track.seconds) / track.seconds;
  const start = (held.at - held.turn / 2 + track.seconds) % track.seconds;
  const tone = pad(pitch, held.seconds + held.turn, held.turn);
  track.add(tone, Math.round(start * pitch) / pitch, held.level, held.pan);
}

/** Scatters `count` small sounds over the loop. */
function scatter(track: Track, luck: Random, count: number, make: () => Sound, level: number) {
  const stock = Array.from({ length: 200 }, make);
  for (let i = 0; i < count; i++) {
    const sound = pick(stock, luck);
    if (sound)
      track.add(sound, range(0, track.seconds, luck), level * range(0.2, 1, luck) ** 2, range(-0.9, 0.9, luck));
  }
}

const BEAT = 0.6;
const BARS = 16 * BEAT;
/** Two bars of eight beats to a chord. B and E never meet: that fifth is the one impure chord of the scale. */
const VERSE = [
  { chord: [-5, -2, 2], harp: '-5 . 0 . 2 . 3 . . 5 . 3 . 2 . .', kalimba: '. . . . . . . . . . . . . . . 12' },
  { chord: [-6, -3, 0], harp: '-6 . 0 . 2 . 4 . . 5 . . 2 . 0 .', kalimba: '. . . . . . . . . . 10 . . . . .' },
  {
    chord: [-3, 0, 3],
    harp: '-3 . 0 . 3 . 5 . . 7 . 5 . 3 . .',
    kalimba: '. . . . . . . . . . . . . . 13 .',
    flute: 3,
  },
  { chord: [-7, -4, 0], harp: '-7 . 0 . 1 . 3 . . 5 . . 3 . 1 .', kalimba: '. . . . . . . . . . 11 . . . . .' },
  {
    chord: [-5, -2, 2],
    harp: '-5 . 2 . 3 . 5 . . 3 . 5 . 2 . .',
    kalimba: '. . . . . . . . . . . . . . 13 .',
    flute: 2,
  },
  { chord: [-6, -3, 0], harp: '-6 . 0 . 2 . 5 . . 4 . . 2 . 0 .', kalimba: '. . . . . . . . . . 12 . . . . .' },
  {
    chord: [-5, -2, 3],
    harp: '-5 . 0 . 3 . 5 . . 7 . 3 . 2 . .',
    kalimba: '. . . . . . . . . . . . . . 12 .',
    flute: 5,
  },
  { chord: [-7, -4, 0], harp: '-7 . 1 . 3 . 5 . . 3 . . 1 . 0 .', kalimba: '. . . . . . . . . . 11 . . . . .' },
];

function valley(track: Track, luck: Random) {
  const play = (line: string, start: number, instrument: (pitch: number) => Sound, level: number, pan: number) =>
    line.split(' ').forEach((step, beat) => {
      if (step === '.') return;
      const loose = range(0, 0.03, luck);
      track.add(instrument(note(Number(step))), start + beat * BEAT + loose, level * range(0.85, 1, luck), pan);
    });
  VERSE.forEach((part, i) => {
    const start = i * BARS;
    play(part.harp, start, (pitch) => harp(pitch, 3), 0.3, -0.2);
    play(part.kalimba, start, kalimba, 0.1, 0.35);
    if (part.flute) track.add(flute(note(part.flute), 5, luck), start + 8 * BEAT, 0.035, 0.1);
    track.add(drum(note(-5), 0.5), start, 0.06);
  });
  addRoom(track, VALLEY);
  VERSE.forEach(({ chord }, i) => {
    for (const step of chord) {
      addPad(track, { step, at: i * BARS, seconds: BARS, turn: 4, level: 0.08, pan: step % 2 ? -0.3 : 0.3 });
    }
  });
}

function thunder(seconds: number, luck: Random) {
  const roll = drift(seconds, 1.5, luck);
  const rise = swell(seconds, seconds * 0.35);
  const far = filter(noise(seconds, luck), 'low', (time) => 330 - (200 * time) / seconds);
  return shape(far, (time) => rise(time) * (1 + 0.6 * roll(time)));
}

function rain(track: Track, luck: Random) {
  addAir(track, luck, [
    [250, 900, 0.45],
    [400, 2000, 0.14],
  ]);
  const drop = () => struck(range(700, 2400, luck), [[1, 1, range(0.015, 0.05, luck)]]);
  scatter(track, luck, 140 * track.seconds, drop, 0.05);
  track.add(thunder(13, luck), 8, 0.6, -0.4).add(thunder(16, luck), 35, 0.45, 0.5).add(thunder(12, luck), 60, 0.5, 0);
}

/** D, A, D, A stand still; only the colour between them changes. No seconds: they would growl. */
const EMBERS = [-5, 3, -2, 2, 0, -5, 3, -2, 6, 0, -5, 3, -2, 2, 0];

function fire(track: Track, luck: Random) {
  // Far crickets: short soft pulses, blurred by the room.
  const cricket = () => {
    const pulse = struck(range(1900, 2500, luck), [[1, 1, 0.05]], { attack: 0.012 });
    const chirp = new Track(0.2);
    for (const at of [0, 0.035, 0.07]) chirp.add(pulse, at, 1, -1);
    return chirp.left;
  };
  scatter(track, luck, 6 * track.seconds, cricket, 0.02);
  addRoom(track, { ...VALLEY, level: 1 });
  EMBERS.forEach((step, i) => {
    const at = (i * track.seconds) / EMBERS.length;
    addPad(track, { step, at, seconds: 13, turn: 13, level: step > 5 ? 0.03 : 0.07, pan: (i % 5) / 4 - 0.5 });
  });
  addAir(
    track,
    luck,
    [
      [80, 400, 0.3],
      [300, 1100, 0.06],
    ],
    { wander: 0.35, fastest: 5 },
  );
  // Wood that cracks: many small clicks, few loud ones.
  const crack = () => {
    const pitch = range(500, 1900, luck);
    const partials = [
      [1, 1, range(0.015, 0.05, luck)],
      [1.73, 0.5, 0.02],
    ] as const;
    return struck(pitch, partials, { bend: 0.3, settle: 0.004 });
  };
  scatter(track, luck, 16 * track.seconds, crack, 0.1);
}

function brook(track: Track, luck: Random) {
  const steps = [0, 3, 5, 2, 4, 0, 7, 5, 3, -2, 2, 5, 4, 0];
  steps.forEach((step, i) => {
    const at = ((i + range(0.1, 0.7, luck)) * track.seconds) / steps.length;
    track.add(kalimba(note(step), 3), at, range(0.06, 0.08, luck), range(-0.4, 0.4, luck));
  });
  addRoom(track, VALLEY);
  addAir(
    track,
    luck,
    [
      [200, 600, 0.16],
      [400, 1500, 0.06],
    ],
    { wander: 0.25, fastest: 6 },
  );
  // A bubble sings higher as it rises; small ones are high and short.
  const bubble = (lowest: number, highest: number) => () => {
    const pitch = range(lowest, highest, luck);
    return struck(pitch, [[1, 1, 45 / pitch + 0.02]], { attack: 0.005, bend: -0.25, settle: 0.025 });
  };
  scatter(track, luck, 60 * track.seconds, bubble(700, 1700), 0.07);
  scatter(track, luck, 12 * track.seconds, bubble(320, 700), 0.12);
}

/** By the names that the rows of the table `Sound` call for. */
export const loops: Record<string, { seconds: number; play(track: Track, luck: Random): void }> = {
  landMusic01: { seconds: VERSE.length * BARS, play: valley },
  focusMusic01: { seconds: 80, play: brook },
  focusMusic02: { seconds: 80, play: rain },
  focusMusic05: { seconds: 80, play: fire },
};

export function renderLoop(name: string, { seconds, play }: (typeof loops)[string]): Track {
  const track = new Track(seconds, true);
  play(track, seededRandom(name));
  return master(track, LOUDNESS);
}
