/*
 * Bundles the NPC exports and merges their types into the shared Features.
 */
import { NPCActor } from './actors/NPCActor';
import { NPCController } from './actors/NPCController';

export const map = { NPCController, NPCActor };

type Map = typeof map;

declare module '../core/Features' {
  interface Features extends Map {}
}
