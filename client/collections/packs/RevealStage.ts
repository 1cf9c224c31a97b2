import { type Container, Text } from 'pixi.js';
import { ItemQuality } from '../../../rules/items';
import { CARD } from '../../buildings/BuildingItemView';
import { Node } from '../../engine/node';
import { FreePicture } from '../../engine/picture';
import { stopTweens, tween } from '../../engine/tween';
import { palerRankColours, rankOf } from '../../framework/look/shapes';
import { BuildingAnimView, type BuildingAnimViewModel } from './BuildingAnimView';
import { MagicCircle } from './MagicCircle';

/** Three columns, set off like the cells of the map. */
const COLUMNS = [3, 4, 3];
const STEP = { x: 214, y: 254 };
const MANY = COLUMNS.flatMap((count, column) =>
  Array.from({ length: count }, (_, i) => ({
    posX: (column - 1) * STEP.x,
    posY: ((count - 1) / 2 - i) * STEP.y,
    uniformScale: 190 / CARD.width,
  })),
);
const ONE = { posX: 0, posY: 0, uniformScale: 3 };
/** Dots of its letters for one unit: they are enlarged with it. */
const SHARP = 4;
const DEAL = 0.25;
const DEAL_STEP = 0.02;
/** Seconds until the cards can be looked at; a golden one among them takes its time. */
const USUAL = 1;
const SPECIAL = 1.6;

/** The guide finds a card that lies alone by this name. */
const LONE = 'BuildingItemView';

function sharpen(view: Container) {
  if (view instanceof Text) view.resolution = SHARP;
  for (const child of view.children) sharpen(child);
}

const qualityOf = ({ vm }: BuildingAnimView) => vm?.building.quality ?? '';

/**
 * The cards of a draw are dealt out of a magic circle and turn over together; the better one is, the longer it holds its
 * breath.
 */
export class RevealStage extends Node {
  private readonly circle = new MagicCircle();
  /** The cards come out of it. */
  private readonly flash = new FreePicture('ui/glow');
  private readonly table = new Node('table');
  private readonly lights = new Node('lights');
  private readonly cards = new Node('cards');
  private views: BuildingAnimView[] = [];
  private readonly course = { time: 0 };
  private ended?: () => void;

  constructor() {
    super('stage');
    this.table.addChild(this.lights, this.cards);
    this.flash.opacity = 0;
    this.addChild(this.circle, this.flash, this.table);
  }

  get isPlaying() {
    return this.ended !== undefined;
  }

  /** `ended` is called once, when all cards lie open. */
  play(models: readonly BuildingAnimViewModel[], ended: () => void) {
    this.clear();
    this.ended = ended;
    this.views = models.map((vm) => this.take(vm, models.length > 1 ? 'card' : LONE));
    const rank = rankOf(Math.max(1, ...this.views.map((view) => Number(qualityOf(view)))));
    this.circle.shine(rank);
    stopTweens(this.flash);
    Object.assign(this.flash, { tint: palerRankColours[rank], opacity: 255, uniformScale: 9 });
    tween(this.flash).to(0.5, { opacity: 0, uniformScale: 4 }, { easing: 'sineOut' }).start();
    for (const [i, view] of this.views.entries()) {
      const place = this.placeOf(i);
      Object.assign(view.light, place);
      tween(view)
        .delay(DEAL_STEP * i)
        .to(DEAL, place, { easing: 'backOut' })
        .start();
    }
    this.turnAll(DEAL + DEAL_STEP * models.length);
  }

  /** Leaves nothing that would turn later. */
  clear() {
    stopTweens(this.course);
    this.ended = undefined;
    for (const view of this.views) {
      view.light.destroy();
      view.destroy();
    }
    this.views = [];
  }

  private placeOf(index: number) {
    return (this.views.length > 1 && MANY[index]) || ONE;
  }

  private take(vm: BuildingAnimViewModel, name: string) {
    const view = new BuildingAnimView(name);
    view.initItemView(vm);
    if (name === LONE) sharpen(view);
    view.uniformScale = 0;
    this.cards.addChild(view);
    this.lights.addChild(view.light);
    return view;
  }

  private turnAll(start: number) {
    const golden = this.views.find((view) => qualityOf(view) === ItemQuality.Gold);
    const course = tween(this.course)
      .delay(start)
      .call(() => {
        for (const view of this.views) view.turn();
      });
    const flash = golden ? golden.turnTime - 0.18 : 0;
    if (golden) course.delay(flash).call(() => this.shake());
    course
      .delay((golden ? SPECIAL : USUAL) - start - flash)
      .call(() => {
        const { ended } = this;
        this.ended = undefined;
        ended?.();
      })
      .start();
  }

  private shake() {
    const strength = { value: 16 };
    const onUpdate = (share: number) => {
      this.table.posX = Math.sin(share * 40) * strength.value;
      this.table.posY = Math.cos(share * 31) * strength.value * 0.6;
    };
    tween(strength)
      .to(0.5, { value: 0 }, { onUpdate })
      .call(() => Object.assign(this.table, { posX: 0, posY: 0 }))
      .start();
  }
}
