import { getConfig } from '../../rules/config';
import { GameContext } from '../core/GameContext';

const usual = getConfig('focus');

/** How long sessions and their parts may be: as the server says, or as usual where it says nothing. */
export const getLimits = () => ({ ...usual, ...GameContext.serverConfig });
