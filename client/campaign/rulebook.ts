import type { TableMaps, TableName } from '../../content/tables/read';
import type { Rulebook } from '../../rules/tables';
import { AppContext } from '../core/AppContext';
import { GameContext } from '../core/GameContext';
import { vlt } from '../framework/vlt';

/** The design tables by name, as the rules read them. Each is looked up when it is asked for. */
export const tables = new Proxy({}, { get: (_, name: TableName) => vlt.config.getAll(name) }) as TableMaps;

/** All that the rules ask for besides the campaign. There from the login on. */
export function getRulebook(): Rulebook {
  const edition = AppContext.IS_FOCUS_EDITION ? 'focus' : 'game';
  return { tables, edition, config: GameContext.serverConfig.campaign };
}
