import { Rectangle } from 'pixi.js';
import { afterAll, beforeAll, expect, it, vi } from 'vitest';
import { MemberModel } from '../../core/MemberModel';
import { UserContext } from '../../core/UserContext';
import { assetHost, loadPicture, usePictures } from '../../engine/assets';
import { box } from '../../engine/box';
import { stage } from '../../engine/stage';
import { DayTime } from '../../map/weather/daylight';
import { FocusActionView } from './FocusActionView';

const START = Date.UTC(2027, 0, 4, 12);
let scene: FocusActionView;
const dayTimes: DayTime[] = [];

const SKY = { width: 1500, height: 1600 };
/** Few dots are enough for plain colours. */
const DENSITY = 0.01;

function paint() {
  const [width, height] = [SKY.width * DENSITY, SKY.height * DENSITY];
  const canvas = Object.assign(document.createElement('canvas'), { width: 2 * width, height });
  const context = canvas.getContext('2d');
  for (const [i, colour] of ['#ffffff', '#0000ff'].entries()) {
    if (context) context.fillStyle = colour;
    context?.fillRect(i * width, 0, width, height);
  }
  return canvas.toDataURL();
}

function setVisible(isVisible: boolean) {
  vi.spyOn(document, 'visibilityState', 'get').mockReturnValue(isVisible ? 'visible' : 'hidden');
  document.dispatchEvent(new Event('visibilitychange'));
}
const frames = (count: number) =>
  new Promise<void>((resolve) => {
    const next = (left: number) => (left ? requestAnimationFrame(() => next(left - 1)) : resolve());
    next(count);
  });
function drawnSky() {
  const frame = new Rectangle(-5, 20 - stage.height / 2, 10, 10);
  const [red = 0] = stage.renderer.extract.pixels({ target: scene, frame }).pixels;
  return red > 200 ? 'day' : 'night';
}

beforeAll(async () => {
  vi.useFakeTimers({ toFake: ['Date'], now: START + 60_000 });
  await stage.open(document.body);
  assetHost.base = '';
  const { width, height } = SKY;
  const sky = (x: number) => [0, x, 0, width, height, width, height, 0, 0] as const;
  usePictures({
    pages: [[paint(), DENSITY]],
    pictures: { 'texture/scenery/sky_day': sky(0), 'texture/scenery/sky_night': sky(width) },
  });
  await Promise.all(['sky_day', 'sky_night'].map((name) => loadPicture(`texture/scenery/${name}`)));
  const currentActivity = {
    type: 'focusSolo',
    status: 'PROGRESS',
    start: new Date(START).toISOString(),
    duration: 1500,
  };
  UserContext.current = Object.assign(Object.create(UserContext.prototype), {
    member: new MemberModel({ currentActivity }),
  });
  scene = new FocusActionView();
  stage.root.addChild(box({ width: stage.width, height: stage.height }, scene));
  scene.showOnGoingAction((dayTime) => dayTimes.push(dayTime));
});
afterAll(() => vi.useRealTimers());

it('rests while the page is hidden, and knows the hour when it is shown again', async () => {
  const draw = vi.spyOn(stage, 'draw');
  await frames(5);
  expect(draw).toHaveBeenCalled();
  expect(drawnSky()).toBe('day');

  setVisible(false);
  draw.mockClear();
  vi.setSystemTime(START + 200_000);
  await frames(20);
  expect(draw).not.toHaveBeenCalled();

  setVisible(true);
  await vi.waitFor(() => expect(dayTimes).toEqual([DayTime.DAY, DayTime.NIGHT]), { timeout: 20_000 });
  await frames(2);
  expect(draw).toHaveBeenCalled();
  expect(drawnSky()).toBe('night');
});
