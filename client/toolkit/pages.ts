import { PageID } from '../core/PageID';
import { registerPage } from '../core/PageRegistry';

registerPage(PageID.CommonAlert, () => import('./CommonAlert'));
registerPage(PageID.ClaimRewardViewLite, () => import('./ClaimRewardViewLite'));
registerPage(PageID.PressTipsPage, () => import('./PressTipsPage'));
registerPage(PageID.EffectPage, () => import('./effects/EffectPage'));
registerPage(PageID.FilterOptionView, () => import('./filter/FilterOptionView'));
