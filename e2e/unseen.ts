declare global {
  /** Draws all that was left out, for whoever wants to look after all. */
  var drawAgain: (() => void) | undefined;
}

/** Runs in the page before the app. Without a graphics chip, pictures cost most of the time: here they are not drawn. */
export function drawNothing() {
  const { prototype } = WebGL2RenderingContext;
  const { texImage2D, texSubImage2D, generateMipmap, clear, drawElements, drawArrays } = prototype;
  const costly = { texImage2D, texSubImage2D, generateMipmap, clear, drawElements, drawArrays };
  for (const name of Object.keys(costly)) Object.assign(prototype, { [name]: () => {} });
  globalThis.drawAgain = () => {
    Object.assign(prototype, costly);
    Object.defineProperty(globalThis, 'devicePixelRatio', { value: 1 });
    dispatchEvent(new Event('resize'));
    const { context } = globalThis.quillmoor.stage.renderer as import('pixi.js').WebGLRenderer;
    context.forceContextLoss(); // when it comes back, everything is sent to it anew
  };
}
