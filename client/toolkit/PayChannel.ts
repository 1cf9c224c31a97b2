import { AppContext } from '../core/AppContext';

export enum PayChannel {
  AppStore = 'appStore',
  GooglePlay = 'googlePlay',
  Alipay = 'alipay',
}

export function getPayChannel(): PayChannel {
  if (AppContext.IS_ANDROID_CHINA) return PayChannel.Alipay;
  return AppContext.IS_ANDROID_PLATFORM ? PayChannel.GooglePlay : PayChannel.AppStore;
}
