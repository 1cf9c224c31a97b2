import Type from 'typebox';
import { getRemainsRefreshLimit } from '../../rules/land';
import { getCulture, getCultureLevel } from '../../rules/milestone';
import { drawRunes } from '../../rules/rune';
import { refreshMember } from '../../rules/strength';
import { report } from '../deeds';
import { grant } from '../grant';
import { inCampaign } from '../in-campaign';
import { Id, post } from '../path';
import { fail } from '../refusal';
import type { State } from '../state';

/** For a ruin that has no rune to offer. */
const NO_RUNE = -1;

export const campaignRemains = {
  '/campaignRemains/claim': post(
    { cellId: Id, index: Type.Integer({ minimum: NO_RUNE, maximum: 9 }) },
    (state, body) => {
      const ruin = openRuin(state, body.cellId);
      if (ruin.options.length > 0) takeRune(state, ruin.options[body.index] ?? fail('invalidRuneChoice'));
      else if (body.index === NO_RUNE) grant(state, [state.config.campaign.remainsGuaranteeReward]);
      else fail('invalidRuneChoice');
      ruin.claimed = true;
      renewOffers(state);
    },
  ),

  '/campaignRemains/refresh': post({ cellId: Id }, (state, { cellId }) => {
    const ruin = openRuin(state, cellId);
    if (ruin.refresh >= getRemainsRefreshLimit(state.own, state.book)) fail('noRuinRefreshLeft');
    ruin.options = draw(state);
    ruin.refresh += 1;
  }),
};

function openRuin({ own }: State, cellId: string) {
  const ruin = own.remains?.[cellId] ?? fail('wrongKindOfLand');
  return ruin.claimed ? fail('ruinClaimed') : ruin;
}

/** A rune that the player has already rises by a level; all levels work together. */
function takeRune(state: State, id: string) {
  const { own, tables } = state;
  const level = (own.rune?.[id]?.level ?? 0) + 1;
  if (level > (tables.Rune.get(id)?.MaxLevel ?? 0)) fail('invalidRuneChoice');
  own.rune = { ...own.rune, [id]: { level } };
  report(state, 'runeTaken');
  inCampaign(state, (realm) => refreshMember(realm, state.id));
}

/** What can no longer be taken gives way in the ruins that still wait: else nothing might be left to choose there. */
function renewOffers(state: State) {
  for (const ruin of Object.values(state.own.remains ?? {})) {
    if (!ruin.claimed && ruin.options.length > 0) ruin.options = draw(state, ruin.options);
  }
}

const draw = ({ own, member, tables, random }: State, kept?: readonly string[]) =>
  drawRunes(own, getCultureLevel(getCulture(member), tables), tables, random, kept);
