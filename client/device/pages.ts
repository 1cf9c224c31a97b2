import { type ClassesOf, registerPages } from '../core/PageRegistry';

const pages = {
  SettingPage: () => import('./settings/SettingPage'),
  SettingOptionSelectView: () => import('./settings/SettingOptionSelectView'),
  DisplaySettingPage: () => import('./settings/DisplaySettingPage'),
  LanguageSelectPage: () => import('./settings/LanguageSelectPage'),
  AvatarSettingPage: () => import('./settings/AvatarSettingPage'),
  AnnouncementPage: () => import('./settings/AnnouncementPage'),
  CommunityPage: () => import('./settings/CommunityPage'),
  ReviewPage: () => import('./settings/ReviewPage'),
  MusicSettingPage: () => import('./services/MusicSettingPage'),
  MusicSelectView: () => import('./services/MusicSelectView'),
  NotificationSettingPage: () => import('./notifications/NotificationSettingPage'),
  AccountConnectPage: () => import('./accounts/AccountConnectPage'),
};
registerPages(pages);
declare module '../core/PageRegistry' {
  interface PageClasses extends ClassesOf<typeof pages> {}
}
