import { wood } from './instruments';
import { decibels, note, shape } from './sound';
import { addRoom, master } from './studio';
import { Track } from './Track';

const SECONDS = 0.12;
const PARLOUR = { seconds: 0.5, level: decibels(-11) };

/** A finger on wood, heard a thousand times a day. */
export function renderClick(): Track {
  const track = new Track(SECONDS).add(wood(note(5), 0.07));
  const fade = (time: number) => Math.min(1, (SECONDS - time) / (SECONDS / 3)) ** 2;
  return master(
    addRoom(track, PARLOUR).each((sound) => shape(sound, fade)),
    -24,
  );
}
