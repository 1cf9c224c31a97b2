/*
 * Lets leaves go in gusts: play only arms a countdown, and update starts the particle system
 * whenever it runs out and schedules its calm. Leaves in the air fly on through the pauses,
 * because the particle system moves them by itself.
 */
import { CampaignSeason, CampaignWeather } from '../../campaign/CampaignConst';
import { screen } from '../../engine/touch';
import { MathUtil } from '../../toolkit/MathUtil';
import { ResPath } from '../../toolkit/ResPath';
import { Particles, within } from './Particles';
import { WeatherEffectView } from './WeatherEffectView';

const leaves = (row: number) => [1, 2, 3].map((i) => `${ResPath.TexWeather}weather_leaf_${row}${i}-2x`);
const FRESH = leaves(0);
const DRY = leaves(1);
/** A gust lets leaves go for so long. */
const GUST_SECONDS = 5;

/** Leaves that come in gusts. */
export class WeatherWindView extends WeatherEffectView {
  private readonly windLeaf = this.addChild(
    new Particles('leaves', {
      pictures: FRESH,
      life: [3.5, 5],
      scale: [0.7, 1.2],
      speedX: [-330, -220],
      speedY: [-90, -20],
      angle: [0, 360],
      spin: [-160, 160],
      sway: 40,
      from: () => ({ x: screen.width * within([0.35, 0.6]), y: within([-0.2, 0.5]) * screen.height }),
    }),
  );
  protected readonly systems = [this.windLeaf];
  private isBlowing = false;
  private wait = 0;

  initConfig(season: CampaignSeason, weather: CampaignWeather) {
    const isHigh = weather === CampaignWeather.HighWind;
    const isFresh = season === CampaignSeason.Spring || season === CampaignSeason.Summer;
    this.windLeaf.look = { ...this.windLeaf.look, pictures: isFresh ? FRESH : DRY };
    this.windLeaf.capacity = isHigh ? 7 : 5;
    this.windLeaf.rate = isHigh ? 2 : 1;
    // Speeds up the letting go as well as the flight: 2 × 1.5 = 3 leaves a second in high wind,
    // until 7 are out.
    this.windLeaf.simulationSpeed = isHigh ? 1.5 : 1;
  }

  override play() {
    this.isBlowing = true;
    // The first gust comes with the next update.
    this.wait = 0;
  }

  override stop() {
    this.isBlowing = false;
    super.stop();
  }

  override update(dt: number) {
    if (!this.isBlowing) return;
    this.wait -= dt;
    if (this.wait > 0) return;
    // Longer than GUST_SECONDS, so each gust is calmed before the next, with 5 to 7 s between
    // them.
    this.wait = MathUtil.randomInt(10, 12);
    this.windLeaf.play();
    this.scheduleOnce(this.calm, GUST_SECONDS);
  }

  /**
   * An arrow function, so it keeps this when the scheduler calls it.
   */
  private readonly calm = () => this.windLeaf.stop();
}
