import { beforeEach, expect, it } from 'vitest';
import { EventName } from '../core/EventName';
import { advance, tick } from '../engine/clock';
import { Node, Root } from '../engine/node';
import { vlt } from '../framework/vlt';
import { CampaignCamera } from './CampaignCamera';

let camera: CampaignCamera;
let scene: Node;
let moves = 0;

beforeEach(() => {
  scene = new Node();
  camera = new CampaignCamera([scene]);
  new Root().addChild(scene, camera);
  camera.init(6);
  vlt.event.offs('test');
  moves = 0;
  vlt.event.on(EventName.CAMPAIGN_CAMERA_DISPLAY_UPDATE, () => moves++, 'test');
});

const at = () => [camera.getCameraPosition()].flatMap(({ x, y }) => [Math.round(x) + 0, Math.round(y) + 0]);

it('shows a map point where the scene draws it', () => {
  camera.move({ x: -130, y: 65 });
  const place = camera.toScreen({ x: 448, y: 270 });
  expect(place.x).toBeCloseTo(scene.posX + 448 * scene.uniformScale);
  expect(place.y).toBeCloseTo(scene.posY + 270 * scene.uniformScale);
  expect(camera.toMap(place)).toEqual({ x: expect.closeTo(448), y: expect.closeTo(270) });
});

it('stays over the map', () => {
  camera.move({ x: 9000, y: -9000 });
  expect(at()).toEqual([-5 * 448, 5 * 270]);
  camera.init(1);
  camera.move({ x: 10, y: 10 });
  expect(at()).toEqual([0, 0]);
});

it('keeps the point under the fingers', () => {
  const anchor = { x: 200, y: -300 };
  const point = camera.toMap(anchor);
  camera.zoom(0.9, anchor);
  expect(camera.toMap(anchor)).toEqual({ x: expect.closeTo(point.x), y: expect.closeTo(point.y) });
});

it('springs back from where only a pinch can go', () => {
  camera.zooming = true;
  camera.zoom(0.2);
  expect(camera.zoomRatio).toBe(0.35);
  moves = 0;
  camera.zoom(0.3);
  expect(moves).toBe(0);
  camera.zooming = false;
  advance(0.6);
  expect(camera.zoomRatio).toBe(0.45);
  camera.zoom(1.2);
  expect(camera.getPreferenceZoomRatio()).toBe(1.1);
});

it('arrives exactly, sooner when the goal is near', () => {
  const goal = { x: 672, y: 0 };
  expect(camera.getTargetPositionRatio(goal)).toBeCloseTo(0.5);
  let arrivals = 0;
  camera.display(undefined, goal, 0.5, 1, true, () => arrivals++);
  advance(0.45);
  expect(arrivals).toBe(0);
  advance(0.1);
  expect([at(), arrivals]).toEqual([[672, 0], 1]);
  camera.display(undefined, { x: -100, y: 50 }, 1);
  tick(1 / 60);
  expect(at()).toEqual([-100, 50]);
});

it('lets a finger break off only what may be broken off', () => {
  camera.display(1, { x: 900, y: 0 }, 0, 1);
  tick(1 / 60);
  const before = at();
  camera.move({ x: 50, y: 0 });
  expect(at()).toEqual(before);

  camera.display(1, { x: 900, y: 0 }, 0, 1, true);
  camera.move({ x: 0, y: 0 });
  advance(1.1);
  expect(at()).toEqual(before);
  expect(camera.zoomRatio).toBe(1);
});
