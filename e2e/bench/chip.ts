declare global {
  /** Bytes that textures take on the graphics chip now. */
  var getTextureBytes: () => number;
}

/** Runs in the page before the app: counts what is handed to the graphics chip and taken back. */
export function countTextures() {
  const { prototype } = WebGL2RenderingContext;
  const { bindTexture, texImage2D, texStorage2D, compressedTexImage2D, generateMipmap, deleteTexture } = prototype;
  const sizes = new Map<WebGLTexture, number>();
  let bound: WebGLTexture | null = null;
  const DOT = 4;
  const SMALLER_COPIES = 4 / 3;
  const count = (bytes: number) => void (bound && sizes.set(bound, bytes));

  /** Does the same as before, and tells of it. */
  const listen = (name: keyof WebGL2RenderingContext, call: object, hear: (given: readonly unknown[]) => void) =>
    Object.assign(prototype, {
      [name](this: WebGL2RenderingContext, ...given: unknown[]) {
        hear(given);
        return Reflect.apply(call as () => unknown, this, given);
      },
    });

  listen('bindTexture', bindTexture, ([, texture]) => {
    bound = texture as WebGLTexture | null;
  });
  listen('texImage2D', texImage2D, ([, level, , width, height]) => {
    if (level === 0) count(Number(width) * Number(height) * DOT);
  });
  listen('texStorage2D', texStorage2D, ([, levels, , width, height]) =>
    count(Number(width) * Number(height) * DOT * (Number(levels) > 1 ? SMALLER_COPIES : 1)),
  );
  listen('compressedTexImage2D', compressedTexImage2D, (given) => {
    const { byteLength } = given.at(-1) as ArrayBufferView;
    count(given[1] === 0 ? byteLength : byteLength + ((bound && sizes.get(bound)) ?? 0));
  });
  listen('generateMipmap', generateMipmap, () => count(((bound && sizes.get(bound)) ?? 0) * SMALLER_COPIES));
  listen('deleteTexture', deleteTexture, ([texture]) => sizes.delete(texture as WebGLTexture));
  globalThis.getTextureBytes = () => [...sizes.values()].reduce((sum, bytes) => sum + bytes, 0);
}
