import Type from 'typebox';
import { AttributeType, getSpecialAttributeValue } from '../../rules/attribute';
import { pauseMaterialOutput, resumeMaterialOutput } from '../../rules/earning';
import { CampaignResource, ItemType, parseItemModels } from '../../rules/items';
import { getEarnTime } from '../../rules/realm';
import { refreshMember } from '../../rules/strength';
import { report } from '../deeds';
import { grant, owned, spend, spendGems } from '../grant';
import { inCampaign } from '../in-campaign';
import { ask, Id, Index, post } from '../path';
import { fail } from '../refusal';
import type { State } from '../state';
import { drawRequests } from '../villagers';

const Output = { materialId: Id, cellId: Type.Optional(Id) };

export const campaignCamp = {
  '/campaignCamp/level': post({}, (state) => {
    const { own, tables } = state;
    const row = tables.TownHall.get(String(own.camp.level)) ?? fail('townHallAtMaxLevel');
    if (!tables.TownHall.get(String(own.camp.level + 1))) fail('townHallAtMaxLevel');
    if (owned(state, ItemType.CampaignRes, CampaignResource.Population) < row.UpgradeCondition)
      fail('notEnoughPopulation');
    spend(state, parseItemModels(row.UpgradeCostType, row.UpgradeCostID, row.UpgradeCostNum));
    own.camp.level += 1;
    inCampaign(state, (realm) => refreshMember(realm, state.id));
    if (own.npcQuest) own.npcQuest.quest = drawRequests(state, own.npcQuest.quest); // for the place that was promised
  }),

  '/campaignCamp/getNpcQuest': ask({}, (state) => {
    const { own, now, tables } = state;
    const requests = own.npcQuest ?? fail('noVillagerQuests');
    if (!requests.refresh || Date.parse(requests.refresh) > now) return;
    const seconds = tables.TownHall.get(String(own.camp.level))?.NPCQuestCD ?? 86400;
    const change = getSpecialAttributeValue(own, AttributeType.NPC_QUEST_REFRESH_TIME_PERCENTAGE, tables);
    requests.quest = drawRequests(state);
    requests.refreshTimes = 0;
    requests.refresh = new Date(now + Math.max(60, seconds * (1 + change)) * 1000).toISOString();
  }),

  '/campaignCamp/refreshNpcQuest': post({}, (state) => {
    const { config, own } = state;
    const requests = own.npcQuest ?? fail('noVillagerQuests');
    if (requests.refreshTimes >= config.campaign.npcQuestRefreshLimit) fail('noVillagerQuestRefreshLeft');
    spendGems(state, config.campaign.npcQuestRefreshCost);
    requests.quest = drawRequests(state);
    requests.refreshTimes += 1;
  }),

  '/campaignCamp/completeNpcQuest': post({ index: Index }, (state, { index }) => {
    const request = state.own.npcQuest?.quest[index] ?? fail('noSuchVillagerQuest');
    if (request.claimed) fail('villagerQuestCompleted');
    if (request.materials.some(({ type, id, value }) => owned(state, type, id) < value)) fail('notEnoughToDeliver');
    spend(state, request.materials);
    grant(state, request.rewards);
    request.claimed = true;
    report(state, 'requestCompleted');
  }),

  '/campaignCamp/updateNpcSkin': post(
    {
      skin: Type.Array(Type.Enum(['A', 'B', 'C']), { minItems: 1, maxItems: 3 }),
      suit: Type.Array(Id, { minItems: 1, maxItems: 100 }),
    },
    ({ member: { npcSkin } }, { skin, suit }) => {
      if (suit.some((id) => !npcSkin.suit[id])) fail('invalidValue');
      for (const id of Object.keys(npcSkin.skin)) npcSkin.skin[id] = skin.some((one) => one === id);
      for (const [id, one] of Object.entries(npcSkin.suit)) one.enable = suit.includes(id);
    },
  ),

  '/campaignCamp/updateStrategy': post(
    {
      strategy: Type.Object(
        {
          claim: Type.Object({ type: Type.Enum(['1', '2']) }, { additionalProperties: false }),
          build: Type.Object(
            {
              type: Type.Enum(['1']),
              data: Type.Tuple([Type.Enum(['0', '1', '2', '3', '4', '5']), Type.Enum(['1', '2', '3', '4', '5'])]),
            },
            { additionalProperties: false },
          ),
        },
        { additionalProperties: false },
      ),
    },
    ({ member }, { strategy }) => {
      member.autoStrategy = strategy;
    },
  ),

  '/campaignCamp/pauseMaterialOutput': post(Output, (state, output) => {
    switchOutput(state, output, pauseMaterialOutput);
  }),
  '/campaignCamp/resumeMaterialOutput': post(Output, (state, output) => {
    switchOutput(state, output, resumeMaterialOutput);
  }),
};

type Change = typeof pauseMaterialOutput;

/** On the clock on which the member's output runs. */
function switchOutput(state: State, { materialId, cellId }: { materialId: string; cellId?: string }, change: Change) {
  const { campaign, own, tables } = state;
  if (cellId && campaign.map[cellId]?.ownerId !== state.id) fail('notYourLand');
  inCampaign(state, (realm) => {
    change(own, Math.floor(getEarnTime(realm, own) / 1000), tables, materialId, cellId);
  });
}
