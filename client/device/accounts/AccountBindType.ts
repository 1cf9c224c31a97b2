import { i18n } from '../../framework/LanguageData';

/** Sign-in services, as the server and the member's record name them. */
export enum AccountBindType {
  Facebook = 'facebook',
  WeChat = 'weChat',
  GameCenter = 'gameCenter',
  GooglePlay = 'googlePlay',
  Apple = 'apple',
  Veltari = 'veltari',
  TapTap = 'tapTap',
}

const LOOKS: Readonly<Record<AccountBindType, [logo: string, board: string]>> = {
  [AccountBindType.Facebook]: ['01', '01'],
  [AccountBindType.WeChat]: ['03', '03'],
  [AccountBindType.GameCenter]: ['04', '02'],
  [AccountBindType.GooglePlay]: ['05', '04'],
  [AccountBindType.Apple]: ['02', '02'],
  [AccountBindType.Veltari]: ['07', '05'],
  [AccountBindType.TapTap]: ['10', '08'],
};

export const getTypeIcon = (type: AccountBindType) => `Bg_SetConnectLogo_${LOOKS[type][0]}-2x`;
export const getTypeIconFrame = (type: AccountBindType) => `Bg_SetConnectBoard_${LOOKS[type][1]}-2x`;
export const getTypeName = (type: AccountBindType) =>
  type === AccountBindType.WeChat ? '' : i18n.t(`AccountConnect.${type.toLowerCase()}`);
