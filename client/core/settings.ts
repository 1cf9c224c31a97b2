/** Addresses that differ from one release to the next. */
const SITE = 'https://quillmoor.example';

export const links = {
  STORE_URL_GOOGLE: `${SITE}/store/google`,
  STORE_URL_GOOGLE_FOCUS: `${SITE}/store/google-focus`,
  STORE_URL_APPLE: `${SITE}/store/apple`,
  STORE_URL_APPLE_CN: `${SITE}/store/apple-cn`,
  STORE_URL_APPLE_FOCUS: `${SITE}/store/apple-focus`,
  STORE_URL_APPLE_FOCUS_CN: `${SITE}/store/apple-focus-cn`,
  PRIVACY_URL: `${SITE}/privacy`,
  PRIVACY_URL_CN: `${SITE}/privacy-cn`,
  COMMUNITY_URL_QQ: `${SITE}/community/qq`,
  COMMUNITY_URL_QQ_FOCUS: `${SITE}/community/qq-focus`,
  COMMUNITY_URL_TAP_TAP: `${SITE}/community/taptap`,
  COMMUNITY_URL_TAP_TAP_FOCUS: `${SITE}/community/taptap-focus`,
  COMMUNITY_URL_VELTARI: `${SITE}/community/forum`,
  COMMUNITY_URL_DISCORD: `${SITE}/community/discord`,
  COMMUNITY_URL_DISCORD_FOCUS: `${SITE}/community/discord-focus`,
  COMMUNITY_URL_FACEBOOK: `${SITE}/community/facebook`,
  LIKE_URL: `${SITE}/community/facebook`,
  DUNMORAL_IOS_APP_URL: `${SITE}/companion/apple`,
  DUNMORAL_CHINA_IOS_APP_URL: `${SITE}/companion/apple-cn`,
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

const given: Readonly<Record<string, unknown>> = { ...import.meta.env };
/** Keys of the analytics account are secrets: the build gets them as VITE_IOS_GAME_KEY and so on, or reports nothing. */
export const trackingKey = (name: string) => String(given[`VITE_${name}`] ?? '');
