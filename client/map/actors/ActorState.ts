/** What an actor is about. Its state machine names its handlers after these. */
export enum ActorState {
  None = 'None',
  Born = 'Born',
  Idle = 'Idle',
  Move = 'Move',
  Interact = 'Interact',
  Drive = 'Drive',
  Confuse = 'Confuse',
  Angry = 'Angry',
  Exit = 'Exit',
}
