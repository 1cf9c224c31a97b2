import { harp, kalimba } from './instruments';
import { decibels, note, shape } from './sound';
import { addRoom, master } from './studio';
import { Track } from './Track';

const SECONDS = 6;
const STEPS = [5, 7, 8, 10]; // D F# A D
const PACE = 0.17;
/** The phrase comes again: the phone may lie in the next room. */
const PHRASES = [0, 1.7, 3.4];
const HALL = { seconds: 1.1, level: decibels(-12) };

/** Time is up: the only sound that is meant to be heard from afar. It still is a kalimba, and in no hurry. */
export function renderRingtone(): Track {
  const track = new Track(SECONDS);
  for (const start of PHRASES) {
    for (const [i, step] of STEPS.entries()) {
      const at = start + i * PACE;
      track.add(kalimba(note(step), 1.6), at, 1, (i - 1.5) / 4).add(harp(note(step - 5), 1.4), at, 0.35);
    }
  }
  const fade = (time: number) => Math.min(1, SECONDS - time) ** 2;
  return master(
    addRoom(track, HALL).each((sound) => shape(sound, fade)),
    -15,
  );
}
