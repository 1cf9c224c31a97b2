/** The design tables, as the app has loaded them. */
import { tables } from '../../content/tables/all';
import { compile } from '../../content/tables/compile';
import { ConfigManager } from '../core/ConfigManager';
import { vlt } from '../framework/vlt';

export function loadTables() {
  vlt.config = new ConfigManager();
  for (const table of tables) vlt.config.add(compile(table));
}
