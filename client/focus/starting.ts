/** How a session begins, whatever its kind. A start that got lost is the player's to repeat: he may have left. */

import type { BodyOf } from '../core/ApiMethods';
import { features } from '../core/Features';
import { NetManager } from '../core/NetManager';
import { getRunningActivity } from './activity';
import { getStartBody } from './choices';
import type { FocusType } from './FocusDefines';
import { startWithPermission } from './permissions';

export function handleStart<Kind extends FocusType>(kind: Kind, plan: BodyOf<`/${Kind}/start`>) {
  if (!getRunningActivity()) startWithPermission(() => void start(kind, plan));
}

async function start(kind: FocusType, plan: object) {
  if (getRunningActivity()) return;
  await NetManager.request(`/${kind}/start`, { ...plan, ...getStartBody() }, ({ isSuccess }) => {
    if (!isSuccess) return;
    features.TrackingManager.focusStart();
    features.TrackingManager.focusStartHardMode();
  });
}
