import { getDefaultStrategy } from '../../rules/auto';
import type { IAutoStrategy } from '../../rules/campaign';
import { i18n } from '../framework/LanguageData';

export enum ClaimStrategy {
  TYPE_1 = '1',
  TYPE_2 = '2',
}
export enum BuildStrategy {
  TYPE_1 = '1',
}
/** As they are offered. */
export const CLAIM_STRATEGY_LIST = [ClaimStrategy.TYPE_1, ClaimStrategy.TYPE_2] as const;

/** What the town does by itself while its member focuses. */
export const AutoStrategyConst = {
  getDefaultClaimStrategy: () => getDefaultStrategy().claim.type,
  getDefaultBuildStrategy: () => getDefaultStrategy().build.type,
  /** The type and the quality of buildings that come first. */
  getDefaultBuildStrategyType1Data: () => getDefaultStrategy().build.data,

  /** The member's own record, filled up; a new one if there is none. */
  getAutoStrategy(member?: { autoStrategy?: Partial<IAutoStrategy> }): IAutoStrategy {
    const { claim, build } = member?.autoStrategy ?? {};
    const initial = getDefaultStrategy();
    return Object.assign(member?.autoStrategy ?? {}, { claim: claim ?? initial.claim, build: build ?? initial.build });
  },

  getClaimStrategyName: (type: string) => i18n.t(`ClaimStrategy.name.${type}`),
  getClaimStrategyDesc: (type: string) => i18n.t(`ClaimStrategy.desc.${type}`),
  getBuildStrategyDesc: (type: string) => i18n.t(`BuildStrategy.desc.${type}`),
};
