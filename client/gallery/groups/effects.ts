// Clips that are drawn frame by frame, and whatever flashes, puffs or falls from the sky. What ends begins anew.
import type { Container } from 'pixi.js';
import { BuildingModel } from '../../campaign/BuildingModel';
import { CampaignSeason, CampaignWeather } from '../../campaign/CampaignConst';
import { RevealStage } from '../../collections/packs/RevealStage';
import { ConfigName } from '../../core/ConfigName';
import { box, column, type Piece, row } from '../../engine/box';
import { FrameAnimation } from '../../engine/frames';
import { label } from '../../engine/label';
import { Node } from '../../engine/node';
import { FreePicture } from '../../engine/picture';
import { middle, palerRankColours, ranks } from '../../framework/look/shapes';
import { vlt } from '../../framework/vlt';
import {
  CampaignBuildingHalo,
  CampaignBuildingParticle,
  CampaignBuildingUpgradeEffect,
} from '../../map/bars/buildingEffects';
import { ResBubbleView } from '../../map/bars/ResBubbleView';
import { BuildSite } from '../../map/overlays/BuildSite';
import { puff, sparkle } from '../../map/overlays/dust';
import { RuinGlow } from '../../map/overlays/RuinGlow';
import { WeatherRainView } from '../../map/weather/WeatherRainView';
import { WeatherSnowView } from '../../map/weather/WeatherSnowView';
import { WeatherWindView } from '../../map/weather/WeatherWindView';
import { ResPath } from '../../toolkit/ResPath';
import { named } from '../named';

/**
 * Side of the square frame and width of the column around it, so that a caption stays as wide as
 * its effect.
 */
const SIZE = 214;
/**
 * Seconds between two rounds unless a caller says otherwise. An effect that lasts longer is cut
 * short, as the next round destroys it.
 */
const AGAIN = 3.5;
/**
 * For effects that are over sooner, so that their frame doesn't stay empty for the whole of AGAIN.
 */
const BRIEF = 1.2;
/** One card of each quality. */
const cards = () => {
  // Spread into an array because it is searched once for each rank, and an iterator could be
  // walked only once.
  const houses = [...vlt.config.getAll(ConfigName.House).values()];
  return ranks.flatMap((_, i) => {
    // Quality is text that counts from 1 while i counts from 0, so the first rank looks for '1'.
    const house = houses.find(({ Quality }) => Quality === String(i + 1));
    // A rank without a house gives an empty array, which flatMap drops. The result may therefore
    // be shorter than ranks, and its positions needn't match them.
    return house ? [new BuildingModel({ configId: house.HouseID })] : [];
  });
};
/**
 * Without a card or an icon only the TexBuilding prefix is left, instead of a path that ends in
 * "undefined".
 */
const pictureOf = (card?: BuildingModel) => ResPath.TexBuilding + (card?.icon ?? '');

/** Made anew every few seconds, as most of these are over by then. */
function shown(name: string, make: () => Container, { scale = 0.6, seconds = AGAIN, colour = '#A5D65C' } = {}) {
  const frame = box({ width: SIZE, height: SIZE, clip: true, back: 'ui/flat-16', backTint: colour });
  // The effect gets a node of its own within the frame, so that play can empty it and scale can
  // shrink it without touching the frame.
  const stage = frame.addChild(new Node(name));
  stage.uniformScale = scale;
  const play = () => {
    // removeChildren detaches the old views and hands them back. Destroying them with their
    // children keeps finished rounds from piling up in memory.
    for (const old of stage.removeChildren()) old.destroy({ children: true });
    stage.addChild(make());
  };
  // Nothing else calls play, so the first showing hangs on this schedule as much as the later
  // ones. Callers whose effect loops by itself pass 1000 seconds, which lets it run for over 16
  // minutes before it is replaced.
  stage.schedule(play, seconds, Number.POSITIVE_INFINITY, 0);
  return column({ width: SIZE, gap: 4, ...middle }, frame, label(name, { size: 'note' }));
}
/**
 * Runs a set-up call on a new view and returns the view itself, whatever the call returns. That
 * lets the make functions below stay single expressions.
 */
const after = <View extends Container>(view: View, begin: (view: View) => void): View => {
  begin(view);
  return view;
};

/**
 * Folder, clip and scale. Two of the clips share the Camp folder, so the folder alone doesn't tell
 * which one is meant.
 */
const clips = [
  ['anim/loading_fire/LoadingFire', 'Anim_Loading_Fire', 1],
  ['anim/camp/Camp', 'camp_task', 1.5],
  ['anim/camp/Camp', 'camp_arrow', 0.8],
  ['anim/remains/Remains', 'Remains', 1.5],
] as const;

/**
 * Functions rather than views, because shown destroys the old view at each round and needs a new
 * one. They only configure the view; play() is called where effects() puts them into the row.
 */
const weathers: Record<string, () => Node & { play(): void }> = {
  LightRain: () => after(new WeatherRainView(), (one) => one.initConfig(CampaignWeather.LightRain)),
  Rainstorm: () => after(new WeatherRainView(), (one) => one.initConfig(CampaignWeather.Rainstorm)),
  // Wind is configured with a season besides the weather, unlike rain and snow.
  LightWind: () =>
    after(new WeatherWindView(), (one) => one.initConfig(CampaignSeason.Spring, CampaignWeather.LightWind)),
  HighWind: () =>
    after(new WeatherWindView(), (one) => one.initConfig(CampaignSeason.Autumn, CampaignWeather.HighWind)),
  LightSnow: () => after(new WeatherSnowView(), (one) => one.initConfig(CampaignWeather.LightSnow)),
  GreatSnow: () => after(new WeatherSnowView(), (one) => one.initConfig(CampaignWeather.GreatSnow)),
};

function reveal() {
  const stage = new RevealStage();
  // cards() makes new models at each call, so no round takes over a model from the one before. The
  // click handler is empty because nothing here follows from a click.
  const models = cards().map((building) => ({ building, dismantled: false, onClick() {} }));
  // The callback does nothing, as the schedule in shown starts the next round by time and not by
  // the end of this one.
  stage.play(models, () => {});
  return stage;
}

/**
 * Reads the house configs as soon as it is called, so they must be loaded by then.
 */
export function effects(): Piece[] {
  // The last card has the highest quality for which a house was found. With no cards at(-1) is
  // undefined, which pictureOf accepts. The path is worked out once and used by both BuildSite and
  // UpgradeEffect.
  const house = pictureOf(cards().at(-1));
  return [
    named("new FrameAnimation(folder).play('camp_task', true)"),
    row(
      { flexWrap: 'wrap', gap: 10 },
      ...clips.map(([folder, clip, scale]) =>
        shown(clip, () => after(new FrameAnimation(folder), (one) => one.play(clip, true)), {
          scale,
          seconds: 1000,
          colour: '#C96A5C',
        }),
      ),
    ),
    named('on the map; claims and buildings from start to end: /gallery/map.html'),
    row(
      { flexWrap: 'wrap', gap: 10 },
      shown('BuildSite', () => after(new BuildSite(house, false), (one) => one.finish(2.6))),
      shown('UpgradeEffect', () =>
        after(new Node(), (one) =>
          one.addChild(
            new FreePicture(house),
            after(new CampaignBuildingUpgradeEffect(), (effect) => effect.playEffect(house)),
          ),
        ),
      ),
      shown('Halo', () => after(new CampaignBuildingHalo(), (one) => one.updateContent('5', true)), { scale: 0.42 }),
      shown('Particle', () => new CampaignBuildingParticle(), { seconds: 1000 }),
      shown('ResBubble', () => after(new ResBubbleView(), (one) => one.showBubble()), { scale: 1.2, seconds: 1000 }),
      shown('collected', () => after(new ResBubbleView(), (one) => one.playCollectAction('+12')), {
        scale: 1.2,
        seconds: BRIEF,
      }),
      shown('RuinGlow', () => new RuinGlow(), { seconds: 1000 }),
      shown('puff', () => after(new Node(), (one) => puff(one, { x: 0, y: 0 })), { seconds: BRIEF }),
      shown('sparkle', () => after(new Node(), (one) => sparkle(one, { x: 0, y: 0 })), { seconds: BRIEF }),
    ),
    named('weather'),
    row(
      { flexWrap: 'wrap', gap: 10 },
      ...Object.entries(weathers).map(([name, make]) =>
        shown(name, () => after(make(), (one) => one.play()), { scale: 0.4, seconds: 1000 }),
      ),
    ),
    named('cards turn over'),
    shown('RevealStage', reveal, { scale: 0.2, seconds: 7, colour: palerRankColours.purple }),
  ];
}
