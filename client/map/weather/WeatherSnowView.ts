/*
 * Fills the air with swaying flurries from one particle system; initConfig makes the snow light or
 * great before the base class plays it.
 */
import { CampaignWeather } from '../../campaign/CampaignConst';
import { screen } from '../../engine/touch';
import { ResPath } from '../../toolkit/ResPath';
import { Particles, within } from './Particles';
import { WeatherEffectView } from './WeatherEffectView';

/** Each particle is a flurry of flakes. */
const flurries = ['weather_flakes_01-2x', 'weather_flakes_02-2x'].map((name) => ResPath.TexWeather + name);

export class WeatherSnowView extends WeatherEffectView {
  private readonly snow = this.addChild(
    new Particles('snow', {
      pictures: flurries,
      life: [4.5, 6.5],
      scale: [0.7, 1.3],
      speedX: [-50, 10],
      speedY: [-230, -120],
      sway: 24,
      from: () => ({ x: within([-0.55, 0.65]) * screen.width, y: within([-0.25, 0.62]) * screen.height }),
    }),
  );
  protected readonly systems = [this.snow];

  initConfig(weather: CampaignWeather) {
    const isGreat = weather === CampaignWeather.GreatSnow;
    // The capacity sets how dense the snow is: at 30 a second and at least 4.5 s of life, 135
    // would be out at once, but 50 are reached in under 2 s.
    this.snow.capacity = isGreat ? 50 : 20;
    this.snow.rate = isGreat ? 30 : 10;
  }
}
