import { BuildingItemView, CARD } from '../../buildings/BuildingItemView';
import type { BuildingModel } from '../../campaign/BuildingModel';
import { column } from '../../engine/box';
import { MovingPicture } from '../../engine/movingPicture';
import { Node } from '../../engine/node';
import { Particles } from '../../engine/particles';
import { greyFilter, Panel } from '../../engine/picture';
import { tween } from '../../engine/tween';
import { text } from '../../framework/LocalizedLabel';
import { middle, type Rank, rankOf } from '../../framework/look/shapes';
import { sign } from '../../framework/look/signs';
import { ResPath } from '../../toolkit/ResPath';

/** One card of a draw. */
export interface BuildingAnimViewModel {
  building: BuildingModel;
  /** It was turned into goods at once. */
  dismantled: boolean;
  onClick(vm: BuildingAnimViewModel): void;
}

/** The better a card is, the longer it holds its breath, and the more it shines. */
const glories: Record<Rank, { colour: string; light: number; charge: number; sparks: number }> = {
  white: { colour: '#FFFFFF', light: 0, charge: 0, sparks: 0 },
  green: { colour: '#C9F29B', light: 0, charge: 0, sparks: 0 },
  blue: { colour: '#9BDCFF', light: 90, charge: 0.08, sparks: 0 },
  purple: { colour: '#E6B3FF', light: 170, charge: 0.25, sparks: 12 },
  gold: { colour: '#FFE07A', light: 255, charge: 0.6, sparks: 30 },
};
const FLIP = 0.28;
const SIGN = 42;

/** A drawn card: dealt face down, it turns over and stays. */
export class BuildingAnimView extends Node {
  vm?: BuildingAnimViewModel;
  /** Lies below all cards; whoever deals this one puts it there. */
  readonly light = new Node('light');
  private readonly shine = cardShine('card_shine_back');
  private readonly gleams = cardShine('card_shine_front');
  private readonly body = new Node('body');
  private readonly back = cardBack();
  private readonly face = new BuildingItemView();
  private readonly flash = new Panel('ui/flat-16');
  private readonly tip = column(
    { width: CARD.width, height: 46, paddingHorizontal: 8, ...middle },
    text('CardPackResultView.label.dismantled', { size: 'note', look: 'title', align: 'center' }),
  );
  private readonly age = sign('', SIGN);
  private sparks?: Particles;

  constructor(name = 'card') {
    super(name);
    this.light.addChild(this.shine);
    this.flash.resize(CARD.width, CARD.height);
    this.tip.posY = 22 - CARD.height / 2;
    Object.assign(this.age, { posX: 6 + (SIGN - CARD.width) / 2, posY: (CARD.height - SIGN) / 2 - 6 });
    const cover = [this.age, this.tip, this.gleams, this.flash];
    for (const one of cover) one.eventMode = 'none'; // taps are for the card
    this.body.addChild(this.back, this.face, ...cover);
    this.addChild(this.body);
  }

  initItemView(vm: BuildingAnimViewModel) {
    this.vm = vm;
    const { building, dismantled } = vm;
    const { colour, sparks } = this.glory;
    this.shine.tint = colour;
    const onClick = () => vm.onClick(vm);
    this.face.initItemView({ building, disableLevel: true, caption: building.name, onClick });
    this.age.path = ResPath.AtlasCommon + (building.getAgeIcon() ?? '');
    this.face.filters = dismantled ? [greyFilter()] : [];
    this.face.tint = dismantled ? '#DDD7E6' : '#FFFFFF';
    if (sparks && !dismantled) this.sparks = this.addChild(sparksOf(colour)); // its pictures take a moment to load
    Object.assign(this.shine, { uniformScale: 0.4, opacity: 0 });
    this.flash.visible = false;
    this.show(false);
  }

  /** Seconds until it has turned. */
  get turnTime() {
    return this.glory.charge + FLIP;
  }

  turn() {
    const { charge } = this.glory;
    tween(this.shine)
      .to(charge + FLIP, { opacity: this.brightness, uniformScale: 1 }, { easing: 'sineIn' })
      .start();
    if (charge > 0.2) this.tremble(charge);
    tween(this.body)
      .to(charge, { uniformScale: 1 + charge / 4 }, { easing: 'sineInOut' })
      .to(0.1, { scaleX: 0 }, { easing: 'sineIn' })
      .call(() => this.arrive())
      .to(FLIP - 0.1, { uniformScale: 1 }, { easing: 'backOut' })
      .start();
  }

  private get glory() {
    return glories[rankOf(this.vm?.building.quality ?? '')];
  }

  /** What was turned into goods has lost its glory. */
  private get brightness() {
    return this.vm?.dismantled ? 0 : this.glory.light;
  }

  private show(isOpen: boolean) {
    this.back.active = !isOpen;
    this.face.active = isOpen;
    this.age.active = isOpen;
    this.gleams.active = isOpen && this.brightness === 255;
    this.tip.active = isOpen && (this.vm?.dismantled ?? false);
  }

  private arrive() {
    this.show(true);
    this.body.angle = 0;
    this.flash.visible = true;
    this.flash.opacity = 230;
    tween(this.flash).to(0.35, { opacity: 0 }, { easing: 'sineOut' }).start();
    this.sparks?.burst(this.glory.sparks);
  }

  private tremble(seconds: number) {
    const shake = tween(this.body).to(0.04, { angle: 2.2 }).to(0.04, { angle: -2.2 });
    tween(this.body)
      .repeat(shake, Math.round(seconds / 0.08))
      .start();
  }
}

function cardShine(action: string) {
  const one = new MovingPicture('anim/unveiling/CardShine');
  one.play(action, true);
  return one;
}

const cardBack = () =>
  column(
    { ...CARD, padding: 9, paddingBottom: 13, back: 'ui/lipped', backTint: '#FFEFD2' },
    column({ flexGrow: 1, ...middle, back: 'ui/flat-16', backTint: '#7E5BC4' }, sign('cards', 84)),
  );

const sparksOf = (tint: string) =>
  new Particles({
    ...{ pictures: ['anim/unveiling/spark'], tint, rate: 0 },
    ...{ life: [0.5, 1.1], speed: [160, 460], spread: 360, pull: -320, size: [0.7, 1.7], spin: [-90, 90] },
  });
