import { MathUtil } from '../../toolkit/MathUtil';
import { ActorAIController } from './ActorAIController';
import type { ActorState } from './ActorState';
import type { NPCActor } from './NPCActor';

const moodPause = () => MathUtil.randomInt(30, 120);

/** What all villagers of the map do: now and then they show their mood, and they answer taps. */
export abstract class NPCAIController extends ActorAIController<NPCActor> {
  private moodTimer = moodPause();

  constructor(actor: NPCActor, states: readonly ActorState[]) {
    super(actor, states);
    actor.setClickListener(() => this.onActorClick());
  }

  override update(dt: number) {
    super.update(dt);
    this.moodTimer -= dt;
    if (this.moodTimer > 0) return;
    this.moodTimer = moodPause();
    if (MathUtil.probability(0.5)) this.actor.showMoodLog();
  }
}
