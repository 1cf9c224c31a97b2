import type { ICampaignMapCell } from '../../rules/campaign';
import { CellCategory, getCellCategory, hasOutput } from '../../rules/cell';
import { CampaignResource, ItemType } from '../../rules/items';
import { FOCUS_PRE_LAND_CLAIM_LIMIT, getPreClaimLandCount, getReclaimPrice } from '../../rules/land';
import { claimLand, collectCell, finishClaim, markLand, unmarkLand } from '../../rules/site';
import { report } from '../deeds';
import { owned, spendGems } from '../grant';
import { inCampaign } from '../in-campaign';
import { Id, post } from '../path';
import { fail } from '../refusal';
import type { State } from '../state';

export const campaignLand = {
  '/campaignLand/claim': post({ cellId: Id }, (state, { cellId }) => {
    const { own, member, tables, edition } = state;
    if (edition === 'focus') fail('notAvailable'); // there land is marked
    checkClaimable(state, cellOf(state, cellId));
    const price = getReclaimPrice(own, member.campaignClearTimes, tables);
    if (owned(state, ItemType.CampaignRes, CampaignResource.Development) < price) fail('notEnoughDevelopment');
    inCampaign(state, (realm) => claimLand(realm, state.id, cellId));
  }),

  '/campaignLand/preClaim': post({ cellId: Id }, (state, { cellId }) => {
    if (state.edition !== 'focus') fail('notAvailable');
    const cell = cellOf(state, cellId);
    checkClaimable(state, cell);
    if (cell.preClaimTimestamp?.[state.id]) fail('landAlreadyMarked');
    if (getPreClaimLandCount(state.campaign, state.id) >= FOCUS_PRE_LAND_CLAIM_LIMIT) fail('tooManyLandsMarked');
    inCampaign(state, (realm) => markLand(realm, state.id, cellId));
    report(state, 'landMarked');
  }),

  '/campaignLand/cancelPreClaim': post({ cellId: Id }, (state, { cellId }) => {
    inCampaign(state, (realm) => unmarkLand(realm, state.id, cellId));
  }),

  '/campaignLand/completeClaim': post({ cellId: Id }, (state, { cellId }) => {
    const cell = cellOf(state, cellId);
    if (cell.ownerId !== state.id) fail('notYourLand');
    if (!cell.claimEndTime) return; // it has come to its end meanwhile
    spendGems(state, state.config.campaign.completeClaimCost);
    inCampaign(state, (realm) => finishClaim(realm, cellId));
  }),

  '/campaignLand/collect': post({ cellId: Id }, (state, { cellId }) => {
    const cell = cellOf(state, cellId);
    if (!state.campaign.manualCollect || cell.fog) fail('invalidLand');
    if (cell.ownerId !== state.id) fail('notYourLand');
    const isSeen = hasOutput(cell);
    if (!isSeen && !cell.cachePopulation) return; // a second tap is no fault
    inCampaign(state, (realm) => collectCell(realm, state.id, cellId));
    if (isSeen) report(state, 'outputCollected');
  }),
};

export function cellOf({ campaign }: State, cellId: string) {
  return campaign.map[cellId] ?? fail('invalidLand');
}

function checkClaimable({ tables }: State, cell: ICampaignMapCell) {
  if (cell.fog) fail('invalidLand');
  if (cell.ownerId) fail('landTaken');
  if (getCellCategory(cell, tables) !== CellCategory.Resource) fail('wrongKindOfLand');
}
