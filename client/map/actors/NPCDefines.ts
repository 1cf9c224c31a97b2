/** The villagers' words: what they do, how they move, what they wear. */
import { NPCGender, NPCSort } from '../../campaign/villagers';
import { AnimDirection } from './AnimDefines';

export { NPCGender, NPCSort };

export enum NPCBehavior {
  WALK = 0,
  /** Has a work place. */
  STAY = 1,
}

export enum NPCSkin {
  A = 'A',
  B = 'B',
  C = 'C',
}

/** Places of the villager skeletons that each villager fills with clothes of its own. */
export enum NPCSlot {
  Head = 'head',
  HeadSideLeft = 'head_side_left',
  HeadSideRight = 'head_side_right',
  Body = 'body',
  HandLeft = 'hand_left',
  HandRight = 'hand_right',
  FootLeft = 'foot_left',
  FootRight = 'foot_right',
}

/** Names of animations. */
export enum NPCActionType {
  Idle = 'standby',
  Walk = 'walk',
  Run = 'run',
  Sick = 'sick',
  Trolley = 'trolley',
  Horse = 'horse',
  Cheer = 'cheer',
  Confuse = 'confuse',
  SitDown = 'sit_down',
  LieDown = 'lie_down',
  Glance = 'glance',
  Angry = 'angry',
  Mining = 'mining',
  ChopWood = 'chop_wood',
  DriveAway = 'drive_away',
  Collection = 'collection',
  Work = 'work',
  Logging = 'logging',
  Spear = 'spear',
  PickFruit = 'PickFruit',
  Cutting = 'cutting',
  Archery = 'archery',
  Bless = 'bless',
  CelebrityIdle = 'idle',
}

const { FRONT, SIDE, BACK } = AnimDirection;
const EVERYWHERE = [FRONT, SIDE, BACK] as const;
const A = NPCActionType;
/** All others are drawn from the front alone. The first is taken when the wanted one is missing. */
const views: Partial<Record<string, readonly AnimDirection[]>> = {
  [A.Idle]: EVERYWHERE,
  [A.Walk]: EVERYWHERE,
  [A.Run]: EVERYWHERE,
  [A.Sick]: EVERYWHERE,
  [A.Trolley]: EVERYWHERE,
  [A.Horse]: EVERYWHERE,
  [A.Cheer]: [FRONT, SIDE],
  [A.Confuse]: [FRONT, BACK],
  [A.Mining]: [SIDE, BACK],
  [A.ChopWood]: [SIDE, BACK],
  [A.DriveAway]: [SIDE, BACK],
  [A.Collection]: [SIDE],
  [A.Work]: [BACK],
};
const FRONT_ONLY = [FRONT] as const;

export const NPCConst = {
  SORT_COUNT: 6,
  NPC_GENDER_LIST: [NPCGender.Man, NPCGender.Woman],
  NPC_SLOT_LIST: Object.values(NPCSlot),
  /** The views in which a villager may play an action. */
  getNPCActionDir: (action: string): readonly AnimDirection[] => views[action] ?? FRONT_ONLY,
} as const;
