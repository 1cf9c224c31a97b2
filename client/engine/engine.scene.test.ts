import { Graphics } from 'pixi.js';
import { beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { assetHost, filesOfPictures, loadPicture, uploadPictures, usePictures } from './assets';
import { box, column, row } from './box';
import { TapBox } from './button';
import { capture } from './capture';
import { advance, tick } from './clock';
import { TextField } from './field';
import { settleLayouts } from './flex';
import { label, living } from './label';
import { Night } from './night';
import { Panel, picture } from './picture';
import { richText } from './richText';
import { ScrollView } from './scroll';
import { Skeleton } from './skeleton';
import { SkeletonData } from './skeletonData';
import { stage } from './stage';

const square = [10, 10, 10, 10, 0, 0] as const;
/** More atlases than the graphics chip is sure to take at once. */
const MANY = Array.from({ length: 24 }, (_, i) => `many/${i}`);

/** An atlas of a red and a blue square. */
function paint() {
  const canvas = Object.assign(document.createElement('canvas'), { width: 20, height: 10 });
  const context = canvas.getContext('2d');
  for (const [i, colour] of ['#ff0000', '#0000ff'].entries()) {
    if (context) context.fillStyle = colour;
    context?.fillRect(i * 10, 0, 10, 10);
  }
  return canvas.toDataURL();
}

beforeAll(async () => {
  await stage.open(document.body);
  stage.ticker.stop();
  assetHost.base = '';
  usePictures({
    pages: [
      [paint(), 1],
      [`${paint()}#other`, 1],
      [`${paint()}#late`, 1],
      [`${paint()}#slow`, 1],
      ...MANY.map((name) => [`${paint()}#${name}`, 1] as const),
    ],
    pictures: {
      'test/red': [0, 0, 0, ...square],
      'test/blue': [0, 10, 0, ...square],
      'test/panel': [0, 0, 0, ...square, [3, 3, 3, 3]],
      'other/red': [1, 0, 0, ...square],
      'late/red': [2, 0, 0, ...square],
      'slow/red': [3, 0, 0, ...square],
      ...Object.fromEntries(MANY.map((name, i) => [name, [4 + i, 0, 0, ...square] as const])),
    },
  });
  await loadPicture('test/red');
});

beforeEach(() => {
  for (const old of stage.root.removeChildren()) old.destroy();
});

test('a frame is drawn once', () => {
  const { renderer, ticker } = stage;
  const draw = vi.spyOn(renderer, 'render');
  ticker.update(ticker.lastTime + 100);
  expect(draw).toHaveBeenCalledOnce();
  draw.mockRestore();
});

test('a touch brings all frames back at once, however long nobody has touched the screen', () => {
  const { ticker } = stage;
  const now = vi.spyOn(performance, 'now').mockReturnValue(performance.now() + 70_000);
  ticker.update(ticker.lastTime + 100);
  const rates = [ticker.maxFPS];
  dispatchEvent(new PointerEvent('pointerdown'));
  rates.push(ticker.maxFPS);
  expect(rates).toEqual([20, 0]);
  now.mockRestore();
});

async function colourOf(bytes: Uint8Array<ArrayBuffer> | undefined, x: number, y: number) {
  const image = await createImageBitmap(new Blob([bytes ?? new Uint8Array()]));
  const context = new OffscreenCanvas(image.width, image.height).getContext('2d');
  context?.drawImage(image, 0, 0);
  return [image.width, image.height, ...(context?.getImageData(x, y, 1, 1).data ?? [])];
}

async function drawn(node: Parameters<typeof capture>[0]) {
  const bytes = capture(node);
  tick(0.01);
  return bytes;
}

test('a node is captured in its own size, with what it shows and without what is clipped', async () => {
  const red = box({ width: 100, height: 80, flexShrink: 0, back: 'test/panel' });
  const view = new ScrollView({ height: 60 }, red, box({ height: 100, flexShrink: 0 }));
  const page = column({ width: 100, height: 120 }, view);
  stage.root.addChild(page);
  settleLayouts();
  const bytes = await drawn(page);
  expect(await colourOf(bytes, 50, 30)).toEqual([100, 120, 255, 0, 0, 255]);
  expect(await colourOf(bytes, 50, 70)).toEqual([100, 120, 0, 0, 0, 0]);
});

test('a short word begins at the edge of a wide box, however coarse the screen', async () => {
  const page = column({ width: 700, height: 40 }, label('I', { colour: '#ff0000' }));
  stage.root.addChild(page);
  settleLayouts();
  const bytes = await drawn(page);
  const colours = await Promise.all(Array.from({ length: 10 }, (_, x) => colourOf(bytes, x, 20)));
  expect(colours.some(([, , red = 0]) => red > 200)).toBe(true);
});

test('a panel with too little room for its middle leaves it out, as it would show as a line', () => {
  const panel = stage.root.addChild(new Panel('test/panel'));
  const endsAt = (size: number) => {
    panel.resize(size, size);
    return [panel.leftWidth + panel.rightWidth, panel.topHeight + panel.bottomHeight];
  };
  expect([30, 8, 5].map(endsAt)).toEqual([
    [6, 6],
    [8, 8],
    [6, 6],
  ]);
});

test('pictures that nobody shows any more give their memory back, and come again when they are wanted', async () => {
  const paths = ['test/red', 'other/red'];
  const sources = (await Promise.all(paths.map(loadPicture))).map((one) => one?.texture.source);
  const isFree = () => sources.map((source) => source?.destroyed);
  const shown = paths.map((path) => picture(path, { width: 50, height: 50 }));
  stage.root.addChild(...shown);
  advance(40);
  expect(isFree()).toEqual([false, false]);
  shown[1]?.destroy();
  advance(40);
  await expect.poll(isFree).toEqual([false, true]);
  expect((await loadPicture('other/red'))?.texture.source.destroyed).toBe(false);
});

test('a file is here before its pictures are unpacked, which the graphics chip waits for', async () => {
  let unpack = (_picture: ImageBitmap) => {};
  const unpacked = new Promise<ImageBitmap>((done) => {
    unpack = done;
  });
  vi.spyOn(globalThis, 'createImageBitmap').mockReturnValueOnce(unpacked);
  const upload = vi.spyOn(assetHost, 'upload');
  const wanted = loadPicture('slow/red');
  await filesOfPictures();
  const uploaded = uploadPictures();
  unpack(await createImageBitmap(new ImageData(20, 10)));
  await uploaded;
  expect(upload).toHaveBeenCalledWith((await wanted)?.texture.source);
  vi.restoreAllMocks();
});

test('all is drawn again after a sleep in which the graphics chip has forgotten its pictures', async () => {
  await Promise.all(MANY.map(loadPicture));
  const scene = row({ width: 250, height: 10 }, ...MANY.map((name) => picture(name, { width: 10, height: 10 })));
  const kept = scene.addChild(new Graphics().rect(115, -5, 10, 10).fill('#ff0000'));
  kept.cacheAsTexture(true);
  stage.root.addChild(scene);
  settleLayouts();
  await drawn(scene);

  const { canvas } = stage.renderer;
  const loss = canvas.getContext('webgl2')?.getExtension('WEBGL_lose_context');
  const heard = (name: string) => new Promise((done) => canvas.addEventListener(name, done, { once: true }));
  const lost = heard('webglcontextlost');
  loss?.loseContext();
  await lost;
  const restored = heard('webglcontextrestored');
  setTimeout(() => loss?.restoreContext());
  await restored;

  const bytes = await drawn(scene);
  const colours = await Promise.all([...MANY, kept].map((_, i) => colourOf(bytes, i * 10 + 5, 5)));
  expect(new Set(colours.map(String))).toEqual(new Set(['250,10,255,0,0,255']));
});

test('a screen that stays dark asks for a new start, once', async () => {
  const { renderer, ticker } = stage;
  const { canvas, context } = renderer;
  const loss = canvas.getContext('webgl2')?.getExtension('WEBGL_lose_context');
  const heard = (name: string) => new Promise((done) => canvas.addEventListener(name, done, { once: true }));
  const onDark = vi.fn();
  stage.onDark = onDark;
  const pass = (seconds: number) => {
    for (let frame = 0; frame < 5 * seconds; frame++) ticker.update(ticker.lastTime + 200);
  };
  pass(10);
  const lost = heard('webglcontextlost');
  loss?.loseContext();
  await lost;
  pass(3);
  expect(onDark).not.toHaveBeenCalled();
  pass(20);
  expect(onDark).toHaveBeenCalledOnce();

  const restored = heard('webglcontextrestored');
  setTimeout(() => loss?.restoreContext());
  await restored;
  expect(context.isLost).toBe(false);
  stage.onDark = undefined;
});

test('a picture that a lost connection has held up comes when the connection is back', async () => {
  vi.useFakeTimers({ toFake: ['setTimeout'] });
  assetHost.base = 'nowhere/';
  const late = picture('late/red', { width: 50, height: 50 });
  expect(await loadPicture('late/red')).toBeUndefined();
  assetHost.base = '';
  await vi.advanceTimersByTimeAsync(5000);
  vi.useRealTimers();
  await expect.poll(() => late.texture.width).toBe(10);
  late.destroy();
});

test('a picture shows its last name, whatever loads later, and night colours it', async () => {
  const one = picture('test/red', { width: 50, height: 50 });
  const scene = box({ width: 50, height: 50 }, one);
  stage.root.addChild(scene);
  one.path = 'test/missing';
  one.path = 'test/blue';
  expect(await colourOf(await drawn(scene), 25, 25)).toEqual([50, 50, 0, 0, 255, 255]);
  const night = new Night();
  scene.addChild(night.sheet);
  night.show(50, 50, [0.2, 0, 0, 0.6]);
  expect(await colourOf(await drawn(scene), 25, 25)).toEqual([50, 50, 51, 0, 102, 255]);
  night.show(50, 50, [0.2, 0, 0, 0.6], [[25, 25, 500, 1]]);
  expect(await colourOf(await drawn(scene), 25, 25)).toEqual([50, 50, 87, 38, 135, 255]); // warm light of a lamp
});

test('a slot is dressed for one figure only, and only with what there is', async () => {
  const data = new SkeletonData({
    pictures: 'test',
    bones: [{ name: 'body' }],
    slots: [{ name: 'coat', bone: 'body', region: 'red' }],
    animations: {},
  });
  const figures = [new Skeleton(data), new Skeleton(data)].map((figure) => {
    const frame = box({ width: 10, height: 10 });
    frame.addChild(figure);
    return { figure, frame };
  });
  stage.root.addChild(row({}, ...figures.map(({ frame }) => frame)));
  figures[0]?.figure.changeSlotSkin('coat', 'blue');
  figures[0]?.figure.changeSlotSkin('coat', 'missing');
  figures[0]?.figure.changeSlotSkin('tail', 'red');
  const colours = [];
  for (const { frame } of figures) colours.push((await colourOf(await drawn(frame), 5, 5)).slice(2));
  expect(colours).toEqual([
    [0, 0, 255, 255],
    [255, 0, 0, 255],
  ]);
});

test("the browser's fingers tap buttons, and the end of writing is always told", async () => {
  let taps = 0;
  class Button extends TapBox {
    protected override tapped() {
      taps++;
    }
  }
  const field = new TextField({ width: 300 });
  const told: string[] = [];
  field.onEnd = (words) => told.push(words);
  stage.root.addChild(column({ width: 400, gap: 100 }, new Button({ width: 100, height: 100 }), field));
  tick(0.01);
  stage.draw();
  const touch = (type: string, node: { x: number; y: number }) =>
    stage.renderer.canvas.dispatchEvent(
      new PointerEvent(type, { bubbles: true, pointerId: 7, clientX: node.x, clientY: node.y }),
    );
  const middle = { x: innerWidth / 2 - 75, y: innerHeight / 2 - (100 + 88) / 4 };
  touch('pointerdown', middle);
  touch('pointerup', middle);
  expect(taps).toBe(1);
  field.focus();
  const input = document.querySelector('input');
  if (input) input.value = 'Ada';
  input?.dispatchEvent(new KeyboardEvent('keydown', { key: 'Enter' }));
  expect([told, field.string, document.querySelector('input')]).toEqual([['Ada'], 'Ada', null]);
  field.focus();
  field.active = false;
  expect(told).toEqual(['Ada', 'Ada']);
});

test.each([
  ['Escape calls the writing off', { key: 'Escape' }, ['before']],
  ['an Enter that chooses a character goes on with it', { key: 'Enter', isComposing: true }, []],
])('%s', (_, key, heard) => {
  const field = stage.root.addChild(new TextField({ width: 300 }));
  const told: string[] = [];
  field.string = 'before';
  field.onEnd = (words) => told.push(words);
  field.focus();
  const input = document.querySelector('input');
  if (input) input.value = 'after';
  input?.dispatchEvent(new KeyboardEvent('keydown', key));
  expect(told).toEqual(heard);
  field.destroy();
});

test('two hundred pages leave nothing behind', () => {
  const left = () => {
    const { texture } = stage.renderer;
    const textures = 'managedTextures' in texture ? texture.managedTextures : [];
    return [living.size, Array.isArray(textures) ? textures.length : 0, stage.root.children.length];
  };
  const show = (i: number) => {
    const page = column(
      { width: 750, height: 1000, back: 'test/panel' },
      label(`page ${i}`),
      new ScrollView(
        { gap: 10 },
        Array.from({ length: 10 }, (_, n) => row({}, picture('test/blue'), label(`${i}, ${n}`))),
      ),
      richText(`<color=#ff0000>${i}</color> and <u>more</u>`),
      new TextField(),
    );
    stage.root.addChild(page);
    tick(0.01);
    stage.draw();
    page.destroy();
  };
  for (let i = 100; i < 120; i++) show(i);
  const before = left();
  for (let i = 120; i < 320; i++) show(i);
  expect(left()).toEqual(before);
  expect(before[1]).toBeGreaterThan(0);
});
