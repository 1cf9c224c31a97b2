/** Every picture that the tables need, for the painters: `npx tsx content/tables/pictures.ts` prints folder and name. */
import { fileURLToPath } from 'node:url';
import { allRows, type Row, readTables } from './read';
import { PICTURES, UNSEEN } from './relations';

export function neededPictures(): string[] {
  const { Attribute, Cell, CollectionProgress, Wonder } = readTables();
  const fixed = allRows().flatMap(({ table, id, row }) =>
    Object.entries(UNSEEN[table]?.(id) ? {} : (PICTURES[table] ?? {})).flatMap(([field, folder]) =>
      [Reflect.get(row, field) ?? []].flat().map((picture) => picture && folder + picture),
    ),
  );
  const attributes = [...Attribute.values()].map(({ Type, IconName }) =>
    Type.startsWith('4') && Type.length === 3 ? `atlas/material/${IconName}` : `atlas/common/${IconName}`,
  );
  const bonuses = [...CollectionProgress.values()].flatMap(({ EffectiveConditionType, IconName }) =>
    IconName.map((name) => `atlas/${Number(EffectiveConditionType) > 4 ? 'celebrity' : 'book'}/${name}`),
  );
  const wonders = [...Wonder.values()].flatMap(({ ResourceName }) =>
    [1, 2, 3, 4].map((stage) => `texture/wonder/${ResourceName}_0${stage}-2X`),
  );
  const all = [...fixed, ...attributes, ...bonuses, ...[...Cell.values()].flatMap(ofCell), ...wonders];
  return [...new Set(all.filter(Boolean))].sort();
}

function ofCell({ Type, CellResourceName: name, CellParameterA = [], Height }: Row<'Cell'>): string[] {
  switch (Type) {
    case '1':
      return CellParameterA.map((picture) => `texture/terrain/${picture}`);
    case '2':
    case '3':
    case '4':
      return [(Height < 1 ? 'texture/terrain/' : 'texture/environment/') + name];
    case '5':
    case '6': {
      const base = name.split(name.includes('Forest') ? '-' : '_')[0];
      return [
        `texture/environment/${name}`,
        ...[1, 2, 3, 4].map((step) => `texture/reclaim/Reclamation_${base}_0${step}-2x`),
      ];
    }
    case '8':
      return [name, ...CellParameterA].map((picture) => `texture/environment/${picture}`);
    default:
      return []; // animals are skeletons, the wonder has pictures of its own
  }
}

if (process.argv[1] === fileURLToPath(import.meta.url)) console.log(neededPictures().join('\n'));
