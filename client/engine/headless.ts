/** Lets scenes run without a screen: texts are measured by guess, and nothing is loaded or drawn. */
export {};

Object.assign(globalThis, { navigator: globalThis.navigator ?? { userAgent: 'node', language: 'en' } }); // drawing code asks for it at once
const { DOMAdapter } = await import('pixi.js');
const { assetHost } = await import('./assets');

/** Of the letters' size. Kept apart by a joiner, two letters take a little more room. */
const guess = (letter: string) => (letter === '\u200c' ? 0.1 : letter > '\u2fff' ? 1 : 0.55);
const widthOf = (words: string, size: number) => [...words].reduce((sum, letter) => sum + guess(letter) * size, 0);

const context = {
  font: '10px x',
  measureText(words: string) {
    const width = widthOf(words, Number(/(\d+(\.\d+)?)px/.exec(this.font)?.[1] ?? 10));
    return { width, actualBoundingBoxLeft: 0, actualBoundingBoxRight: width };
  },
};

DOMAdapter.set({
  ...DOMAdapter.get(),
  createCanvas: () => ({ getContext: () => context }) as never,
  getCanvasRenderingContext2D: () => class {} as never,
});
assetHost.isHeadless = true;
