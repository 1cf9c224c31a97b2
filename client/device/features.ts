import { KeyWord_CN, KeyWord_EN } from '../../content/tables/name-filter';
import { AccountManager } from './accounts/AccountManager';
import { PrivacyController } from './accounts/PrivacyController';
import { VltAccountController } from './accounts/VltAccountController';
import { NotificationController } from './notifications/NotificationController';
import { RemotePushController } from './notifications/RemotePushController';
import { AdsManager } from './services/AdsManager';
import { AudioController } from './services/AudioController';
import { GoogleTaichiAdContext } from './services/GoogleTaichiAdContext';
import { TrackingManager } from './services/TrackingManager';
import { SettingController } from './settings/SettingController';

export const device = {
  AccountManager,
  AdsManager,
  AudioController,
  DenyWords: { china: KeyWord_CN, worldwide: KeyWord_EN },
  GoogleTaichiAdContext,
  NotificationController,
  PrivacyController,
  RemotePushController,
  SettingController,
  TrackingManager,
  VltAccountController,
};

type Device = typeof device;

declare module '../core/Features' {
  interface Features extends Device {}
}
