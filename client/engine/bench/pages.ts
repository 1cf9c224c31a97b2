import { Container } from 'pixi.js';
import { row } from '../box';
import { tick } from '../clock';
import { stage } from '../stage';
import { type Bench, ratio } from './bench';
import { CARD, Card, cardByHand } from './cards';

const CARDS = 20;

function page() {
  const cards = Array.from({ length: CARDS }, (_, i) => {
    const card = new Card();
    card.setStyle(CARD);
    card.show(i);
    return card;
  });
  return row({ width: 700, height: 1000, flexWrap: 'wrap', gap: 14 }, cards);
}

function drawnOnce(one: Container) {
  stage.root.addChild(one);
  tick(1 / 60);
  stage.draw();
  one.destroy({ children: true });
}

/** Opening and closing a page that lays itself out, against the renderer's own things with every place given. */
export const pages: Bench = {
  name: 'pages',
  goal: { atMost: 1.6 },
  run() {
    const byHand = () => {
      const cards = Array.from({ length: CARDS }, (_, i) => cardByHand(i));
      for (const [i, card] of cards.entries()) card.position.set((i % 4) * 174, Math.floor(i / 4) * 202);
      return new Container({ children: cards });
    };
    return ratio(
      () => drawnOnce(page()),
      () => drawnOnce(byHand()),
      100,
    );
  },
};
