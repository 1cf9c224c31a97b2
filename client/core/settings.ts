const given: Readonly<Record<string, unknown>> = { ...import.meta.env };
/** The build gets it as VITE_COMMUNITY_URL_DISCORD and so on. What has no address is not shown. */
const link = (name: string) => String(given[`VITE_${name}`] ?? '');
/** The game server tells by itself what it stores, in any language. */
export const ownPrivacyPage = `${globalThis.location?.origin ?? ''}/privacy`;

/** Addresses that differ from one release to the next. */
export const links = {
  STORE_URL_GOOGLE: link('STORE_URL_GOOGLE'),
  STORE_URL_GOOGLE_FOCUS: link('STORE_URL_GOOGLE_FOCUS'),
  STORE_URL_APPLE: link('STORE_URL_APPLE'),
  STORE_URL_APPLE_CN: link('STORE_URL_APPLE_CN'),
  STORE_URL_APPLE_FOCUS: link('STORE_URL_APPLE_FOCUS'),
  STORE_URL_APPLE_FOCUS_CN: link('STORE_URL_APPLE_FOCUS_CN'),
  PRIVACY_URL: link('PRIVACY_URL') || ownPrivacyPage,
  PRIVACY_URL_CN: link('PRIVACY_URL_CN') || ownPrivacyPage,
  COMMUNITY_URL_QQ: link('COMMUNITY_URL_QQ'),
  COMMUNITY_URL_QQ_FOCUS: link('COMMUNITY_URL_QQ_FOCUS'),
  COMMUNITY_URL_TAP_TAP: link('COMMUNITY_URL_TAP_TAP'),
  COMMUNITY_URL_TAP_TAP_FOCUS: link('COMMUNITY_URL_TAP_TAP_FOCUS'),
  COMMUNITY_URL_VELTARI: link('COMMUNITY_URL_VELTARI'),
  COMMUNITY_URL_DISCORD: link('COMMUNITY_URL_DISCORD'),
  COMMUNITY_URL_DISCORD_FOCUS: link('COMMUNITY_URL_DISCORD_FOCUS'),
  COMMUNITY_URL_FACEBOOK: link('COMMUNITY_URL_FACEBOOK'),
  LIKE_URL: link('LIKE_URL'),
  DUNMORAL_IOS_APP_URL: link('DUNMORAL_IOS_APP_URL'),
  DUNMORAL_CHINA_IOS_APP_URL: link('DUNMORAL_CHINA_IOS_APP_URL'),
};

/** Game servers. An empty address is the one that the app itself came from. */
export const hosts = {
  APP_HOST_LIVE: '',
  APP_HOST_DEV: '',
  APP_HOST_LIVE_CHINA: '',
  APP_HOST_DEV_CHINA: '',
  APP_HOST_LIVE_FOCUS: '',
  APP_HOST_DEV_FOCUS: '',
  APP_HOST_LIVE_CHINA_FOCUS: '',
  APP_HOST_DEV_CHINA_FOCUS: '',
};

/** What a browser calls itself where a phone names its installed app. */
export const TEST_BUNDLE_IDENTIFIER = 'app.quillmoor.test';

/** The companion focus app in the stores, and the service that keeps its accounts. */
const SITE = 'https://quillmoor.example';
export const companion = {
  apps: {
    android: 'app.dunmoral',
    androidChina: 'app.dunmoral.cn',
    ios: 'app.dunmoral',
    iosChina: 'app.dunmoral.cn',
  },
  hosts: {
    world: { live: `${SITE}/accounts`, dev: `${SITE}/accounts-dev` },
    china: { live: `${SITE}/accounts-cn`, dev: `${SITE}/accounts-cn-dev` },
  },
};

/** Keys of the analytics account are secrets: the build gets them as VITE_IOS_GAME_KEY and so on, or reports nothing. */
export const trackingKey = (name: string) => String(given[`VITE_${name}`] ?? '');
