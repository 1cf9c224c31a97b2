import { AppContext } from '../../core/AppContext';
import { GameIdentifier } from '../../core/GameIdentifier';

export interface Channel {
  /** In the keys of its texts. */
  name: string;
  /** Numbers of its pictures. */
  frame: string;
  icon: string;
  getUrl(): string;
}

const inChina: readonly Channel[] = [
  { name: 'qqGroup', frame: '02', icon: '06', getUrl: GameIdentifier.getQQUrl },
  { name: 'taptap', frame: '08', icon: '10', getUrl: GameIdentifier.getTapUrl },
];
const worldwide: readonly Channel[] = [
  { name: 'veltari', frame: '06', icon: '08', getUrl: () => GameIdentifier.COMMUNITY_URL_VELTARI },
  { name: 'discord', frame: '07', icon: '09', getUrl: GameIdentifier.getDiscordUrl },
  { name: 'facebook', frame: '01', icon: '01', getUrl: () => GameIdentifier.COMMUNITY_URL_FACEBOOK },
];

/** Where players of this region meet, as far as there is an address. */
export const getChannels = () =>
  (AppContext.isChinaServer ? inChina : worldwide).filter(({ getUrl }) => getUrl() !== '');
