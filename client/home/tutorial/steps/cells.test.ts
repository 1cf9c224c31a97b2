import { expect, it, vi } from 'vitest';
import { CampaignModel } from '../../../campaign/CampaignModel';
import { TestMap } from '../../../testing/map';
import { findCheapestBuilding, isOwnBuilding } from './cells';

it('raises levels where they cost least', async () => {
  const map = await TestMap.open();
  const own = [...map.page.cells].filter(isOwnBuilding);
  const development = vi.spyOn(CampaignModel.prototype, 'developmentValue', 'get').mockReturnValue(1e12);
  for (const last of own) {
    for (const { model } of own) model.building?.updateModel({ level: model === last.model ? 2 : 12 });
    expect(findCheapestBuilding()).toBe(last);
  }
  expect(own.length).toBeGreaterThan(2);
  development.mockReturnValue(0);
  expect(findCheapestBuilding()).toBeUndefined();
});
