import { pick } from '../../rules/random';
import { ProgressBar } from '../engine/bar';
import { column, type Piece } from '../engine/box';
import { label } from '../engine/label';
import { MovingPicture } from '../engine/movingPicture';
import { stage } from '../engine/stage';
import { screen, touchArea } from '../engine/touch';
import { tween } from '../engine/tween';
import { actions, type ButtonKind, button } from '../framework/look/buttons';
import { popup, shade } from '../framework/look/frames';
import { equal } from '../framework/look/shapes';
import { Valley } from '../framework/look/Valley';

/** What the stand-in for the phone asks and shows. */
export interface HostDialogs {
  /** Plays a clip in place of an advertisement. True when it was watched to its end. */
  playClip(seconds: number): Promise<boolean>;
  /** The test store's question. */
  buy(productId: string, price: string): Promise<'buy' | 'cancel' | 'fail'>;
}

/** Lies above all pages: meanwhile the back key is its own. */
export const onTop: { close?: () => void } = {};

/** The first one leaves the board. */
type Answers<Answer> = readonly (readonly [answer: Answer, words: string, kind: ButtonKind])[];

const VIEW = { width: 600, height: 360 };
const WALKERS = ['Deer', 'Horse', 'Sheep', 'Cow'];

/** A look at the valley, where somebody crosses the meadow. */
function playMeadow(seconds: number) {
  const valley = new Valley({ ...VIEW, from: 820, alignSelf: 'center', clip: true });
  const animal = pick(WALKERS, Math.random);
  const walker = valley.addChild(new MovingPicture(`anim/animal/${animal}/Animal_${animal}`));
  const edge = VIEW.width / 2 + 60;
  Object.assign(walker, { uniformScale: 2, posX: edge, posY: -118 });
  walker.playInto('walk_side', 'walk_side');
  tween(walker).to(seconds, { posX: -edge }).start();
  return valley;
}

/** Boards above everything else, also above the waiting picture. The store's words are for those who test the app. */
export const testDialogs: HostDialogs = {
  playClip(seconds) {
    const bar = new ProgressBar({ filling: 'ui/bar-gold' });
    return ask('VideoAd.title', [playMeadow(seconds), bar], [[false, 'CardPackPage.btn.close', 'sand']], (end) => {
      tween(bar)
        .to(seconds, { progress: 1 })
        .call(() => end(true))
        .start();
    });
  },
  buy(productId, price) {
    const words = label(`${productId} for ${price}. Nothing is paid.`, {
      lines: 3,
      align: 'center',
      marginVertical: 24,
    });
    return ask(
      'Test store',
      [words],
      [
        ['cancel', 'Cancel', 'sand'],
        ['fail', 'Fail', 'red'],
        ['buy', 'Buy', 'green'],
      ],
    );
  },
};

function ask<Answer>(
  title: string,
  inner: Piece[],
  answers: Answers<Answer>,
  begin?: (end: (answer: Answer) => void) => void,
) {
  return new Promise<Answer>((resolve) => {
    const end = (answer: Answer) => {
      onTop.close = undefined;
      cover.destroy();
      resolve(answer);
    };
    const buttons = answers.map(([answer, words, kind]) =>
      button(words, kind, equal).addClickListener(() => end(answer)),
    );
    const { width, height } = screen;
    const dark = shade();
    dark.resize(width, height);
    const cover = column(
      { width, height, justifyContent: 'flex-end', alignItems: 'center' },
      dark,
      popup({ title }, ...inner, actions(...buttons)),
    );
    touchArea(cover, width, height);
    stage.root.addChild(cover);
    const [[leave] = []] = answers;
    if (leave !== undefined) onTop.close = () => end(leave);
    begin?.(end);
  });
}
