import { GameContext } from '../core/GameContext';
import { i18n } from '../framework/LanguageData';
import { VeltariSDK } from './VeltariSDK';

/** Copies a code by which friends find somebody. Where that fails, the player gets it to copy by hand. */
export async function copyId(id = '') {
  if (await VeltariSDK.copyTextToClipboard(id)) GameContext.showTips(i18n.t('Tip.copied'));
}
