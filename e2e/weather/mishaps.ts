/** What befalls him, whatever he is doing: add a line. */
import { HOUR, MINUTE, SECOND, type Step } from './owner';

export const mishaps: Record<string, Step> = {
  'an answer gets lost': async ({ device }) => device.luck.push('no answer'),
  'several answers get lost in a row': async (owner) =>
    owner.device.luck.push(...Array(owner.between(2, 9)).fill('no answer')),
  'a request gets lost': async ({ device }) => device.luck.push('no request'),
  'nothing comes through for a while': async ({ device }) => device.luck.push(...Array(4).fill('no request')),
  'the line is slow': async (owner) => {
    owner.device.delay = owner.pick([500, 1500, 4000]);
  },
  'the app is closed again and again': async (owner) => {
    for (let i = 0; i < 4; i++) {
      owner.close();
      await owner.open();
      await owner.device.pass(owner.between(0, 8) * SECOND);
    }
  },
  'the app is closed for a moment': async (owner) => {
    owner.close();
    await owner.device.pass(5 * SECOND);
    await owner.open();
  },
  'the app is closed for hours': async (owner) => {
    owner.close();
    await owner.sleep(owner.between(5, 600) * MINUTE, true);
    await owner.open();
  },
  'the phone sleeps': (owner) => owner.sleep(owner.between(5, 600) * MINUTE, true),
  'the app rests in the background': (owner) => owner.sleep(owner.between(5, 600) * MINUTE, false),
  'the clock is set': async (owner) => {
    owner.device.clockError = owner.pick([-50 * HOUR, -HOUR, 0, HOUR, 50 * HOUR]);
  },
  'he flies to another land': async (owner) => {
    await owner.sleep(9 * HOUR, true);
    process.env.TZ = owner.pick([
      'Europe/Berlin',
      'America/Los_Angeles',
      'Asia/Tokyo',
      'Asia/Kolkata',
      'Pacific/Auckland',
    ]);
  },
  'it gets midnight': async (owner) => {
    const day = new Date(owner.game.time);
    const midnight = owner.pick([
      new Date(day.getFullYear(), day.getMonth(), day.getDate() + 1).getTime(),
      Date.UTC(day.getUTCFullYear(), day.getUTCMonth(), day.getUTCDate() + 1),
    ]);
    await owner.sleep(Math.max(0, midnight - owner.game.time - 10 * SECOND), owner.pick([true, false]));
    await owner.pass(20 * SECOND);
  },
};
