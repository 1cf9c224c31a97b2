/*
 * Builds rain from two particle systems, falling drops and ripples that spread where they stand,
 * which the base class starts and stops together. initConfig sets their strength and belongs
 * before play.
 */
import { CampaignWeather } from '../../campaign/CampaignConst';
import { screen } from '../../engine/touch';
import { ResPath } from '../../toolkit/ResPath';
import { Particles, within } from './Particles';
import { WeatherEffectView } from './WeatherEffectView';

/** Each particle is a handful of drops, so that few of them make a shower. */
const drops = `${ResPath.TexWeather}weather_drops-2x`;
const ripple = `${ResPath.TexWeather}weather_ripple-2x`;
/** Light rain, and a storm: the drops are longer and faster, and there are more. */
const strengths = {
  [CampaignWeather.LightRain]: { stretch: 0.06, rate: 6 },
  [CampaignWeather.Rainstorm]: { stretch: 0.1, rate: 30 },
};
const FALL = 1500;

const anywhere = () => ({
  x: within([-screen.width / 2, screen.width / 2]),
  y: within([-screen.height / 2, screen.height / 2]),
});

export class WeatherRainView extends WeatherEffectView {
  private readonly rainDrops = this.addChild(
    new Particles('drops', {
      pictures: [drops],
      life: [0.5, 0.9],
      scale: [0.8, 1.3],
      speedX: [-FALL * 0.28, -FALL * 0.24],
      speedY: [-FALL * 1.1, -FALL],
      // Starts lie towards the right because drops drift left, up to 420 × 0.9 = 378 units in
      // their life.
      from: () => ({ x: within([-0.4, 0.75]) * screen.width, y: within([0, 0.75]) * screen.height }),
    }),
  );
  private readonly rainRipples = this.addChild(
    new Particles('ripples', {
      pictures: [ripple],
      life: [0.5, 0.8],
      scale: [0.7, 1.1],
      speedX: [0, 0],
      speedY: [0, 0],
      isGrowing: true,
      from: anywhere,
    }),
  );
  /**
   * Has to stand below the two fields, as initialisers run from top to bottom.
   */
  protected readonly systems = [this.rainRipples, this.rainDrops];

  initConfig(weather: CampaignWeather) {
    const { stretch, rate } = strengths[weather === CampaignWeather.Rainstorm ? weather : CampaignWeather.LightRain];
    this.rainDrops.rate = rate;
    // Gives 1.08 for light rain and 1.4 for a storm. It stretches the whole node, so the paths
    // grow with the drops and they fall faster too.
    this.rainDrops.scaleY = 0.6 + stretch * 8;
    this.rainRipples.rate = rate;
  }
}
