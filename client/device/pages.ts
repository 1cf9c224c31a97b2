import { PageID } from '../core/PageID';
import { registerPage } from '../core/PageRegistry';

registerPage(PageID.SettingPage, () => import('./settings/SettingPage'));
registerPage(PageID.SettingOptionSelectView, () => import('./settings/SettingOptionSelectView'));
registerPage(PageID.DisplaySettingPage, () => import('./settings/DisplaySettingPage'));
registerPage(PageID.LanguageSelectPage, () => import('./settings/LanguageSelectPage'));
registerPage(PageID.AvatarSettingPage, () => import('./settings/AvatarSettingPage'));
registerPage(PageID.AnnouncementPage, () => import('./settings/AnnouncementPage'));
registerPage(PageID.CommunityPage, () => import('./settings/CommunityPage'));
registerPage(PageID.ReviewPage, () => import('./settings/ReviewPage'));
registerPage(PageID.MusicSettingPage, () => import('./services/MusicSettingPage'));
registerPage(PageID.MusicSelectView, () => import('./services/MusicSelectView'));
registerPage(PageID.NotificationSettingPage, () => import('./notifications/NotificationSettingPage'));
registerPage(PageID.AccountConnectPage, () => import('./accounts/AccountConnectPage'));
