import type { ICampaign } from '../../rules/campaign';
import type { CampaignModel } from '../campaign/CampaignModel';

/** Both sides note the focus edition's clock now and then: it is the same when it shows the same time now. */
export function runOn(campaign: Pick<ICampaign, 'processTime' | 'checkTime'>) {
  if (campaign.processTime === undefined || campaign.checkTime === undefined) return;
  campaign.processTime += Date.now() - campaign.checkTime;
  campaign.checkTime = Date.now();
}

/** A model in the server's words, with the fields of its record. */
export function recordOf(model: CampaignModel, fields: string[]) {
  const { processTime, checkTime } = model;
  return {
    ...Object.fromEntries(fields.map((field) => [field, Reflect.get(model, field)])),
    processTime,
    checkTime,
    wonder: undefined, // a model that keeps less
    age: model.ageId,
    ageQuest: model.age.quests,
    map: Object.fromEntries(Object.entries(model.map).map(([id, cell]) => [id, cellOf(cell)])),
    quest: Object.fromEntries(
      Object.entries(model.quest).map(([id, { quests }]) => [
        id,
        Object.fromEntries(Object.entries(quests).map(([quest, { progress, goal }]) => [quest, { progress, goal }])),
      ]),
    ),
  };
}

function cellOf({
  groundId,
  cellId,
  groundConfig,
  cellConfig,
  cellTypeConfig,
  building,
  ...cell
}: CampaignModel['map'][string]) {
  const { config, ...card } = building ?? {};
  return { ...cell, ground: groundId, cell: cellId, building: building && card };
}
