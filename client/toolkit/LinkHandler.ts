import { AppContext } from '../core/AppContext';
import { GameIdentifier } from '../core/GameIdentifier';
import { ownPrivacyPage } from '../core/settings';
import type { LabelStyle } from '../engine/label';
import { RichText } from '../engine/richText';
import { VeltariSDK } from './VeltariSDK';

/** What the links of our texts do: `<on click="openUrl" param="https://…">`, `<on click="privacy">`. */
export const LinkHandler = {
  openUrl(url: string) {
    if (url) VeltariSDK.openUrl(url);
  },
  privacy() {
    const url = AppContext.isChinaServer ? GameIdentifier.PRIVACY_URL_CN : GameIdentifier.PRIVACY_URL;
    VeltariSDK.openUrl(url === ownPrivacyPage ? `${url}?language=${AppContext.language}` : url);
  },
};

/** Words with tags, whose links open. */
export function linkedText(words = '', style: LabelStyle = {}) {
  const text = new RichText(words, style);
  text.onLink = (click, param) => {
    if (click === 'openUrl') LinkHandler.openUrl(param);
    if (click === 'privacy') LinkHandler.privacy();
  };
  return text;
}
