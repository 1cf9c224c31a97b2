/** Names of the figures of celebrities and of the lights around them. */

/** One figure for each member who brought the person along. */
export const getCelebrityIdentifier = (celebrityId: string, ownerId = 'self') => `${ownerId}_${celebrityId}`;
export const getCelebritySpinePath = (name: string) => `anim/celebrity/${name}/${name}`;
export const getSpineEffectPath = (name: string) => `anim/celebrity_effect/${name}`;
export const isSpineEffectInFront = (name: string) => name === 'gold_front';
export const getSpineEffectActionName = (name: string) => (name.startsWith('gold_') ? 'gold_01' : '01');
