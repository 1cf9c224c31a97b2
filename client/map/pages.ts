/*
 * Registers the campaign page as a lazy import and adds its type to the registry.
 */
import { type ClassesOf, registerPages } from '../core/PageRegistry';

const pages = {
  CampaignPage: () => import('./CampaignPage'),
};
registerPages(pages);
declare module '../core/PageRegistry' {
  interface PageClasses extends ClassesOf<typeof pages> {}
}
