/*
 * Plays the start of the focus edition in Firefox and WebKit, in real time and against a game of
 * its own for each. Engine drives the browser, Hands taps in it, and look tells from within the
 * page what the guide points at and how much land there is. After the first session the page's
 * storage is emptied, so that only the cookie can bring the player back.
 */
import { setTimeout as pause } from 'node:timers/promises';
import { describe, inject, it } from 'vitest';
import { Engine, type EngineName, isInstalled } from './engines';
import { Hands } from './hands';
import { look } from './newcomer';
import { startGame } from './running';
import { openEyes } from './sight';

const LONG = 600_000;
const PACE = 700;

describe.concurrent.each<EngineName>(['Firefox', 'WebKit'])('%s', (name) => {
  const isMissing = !isInstalled(name);
  if (isMissing) console.warn(`${name} is not installed: the app is not tried in it.`);

  it.skipIf(isMissing)(
    'leads a newcomer to the end of his first session, and finds him again by its cookie',
    async ({ expect, onTestFinished }) => {
      const game = await startGame('focus', inject('app'));
      onTestFinished(() => game.stop());
      const engine = await Engine.open(name);
      const newcomer = new Hands(engine, `newcomer in ${name}`);
      onTestFinished(async ({ task }) => {
        if (task.result?.state === 'fail') console.error(await newcomer.report().catch(String));
        await engine.close();
      });
      const open = async () => {
        await engine.open(game.address);
        // A newly loaded page has lost what was set in the one before, so both are put in after
        // each opening.
        await newcomer.evaluate(watch);
        await newcomer.evaluate(openEyes);
      };
      /** Does what the guide shows until so much land is his. */
      const play = async (lands: number) => {
        for (;;) {
          const sight = await newcomer.wait('the game', () => newcomer.evaluate(look));
          // Looked at before tapping: a player who already has the land returns without touching
          // anything.
          if (sight.lands >= lands) return;
          if (sight.tap) await newcomer.tap(sight.tap);
          await pause(PACE);
        }
      };

      await open();
      await play(2); // the second one comes with the session
      expect(await newcomer.evaluate(() => faults)).toEqual([]);
      for (let i = 0; i < 2; i++) await engine.goBack(); // the app hears of it and stays
      expect(await newcomer.evaluate(() => location.href)).toBe(`${game.address}/`);

      await engine.open(`${game.address}/privacy`); // the game would store again what it knows
      await newcomer.evaluate(() => localStorage.clear());
      await open();
      await play(1);
      // A stranger would stop at one land after play(1); two can only be the player from before.
      expect((await newcomer.evaluate(look))?.lands).toBe(2);
    },
    LONG,
  );
});

declare global {
  /** What the page has told on its console. */
  var faults: string[];
}

/** Runs in the page. */
function watch() {
  const tell = console.error;
  globalThis.faults = [];
  console.error = (...words) => {
    faults.push(words.join(' '));
    tell(...words);
  };
}
