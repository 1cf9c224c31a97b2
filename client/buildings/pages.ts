import { type ClassesOf, registerPages } from '../core/PageRegistry';

const pages = {
  BagPage: () => import('./bag/BagPage'),
  BuildingCapacityView: () => import('./bag/BuildingCapacityView'),
  ItemDetailPage: () => import('./bag/ItemDetailPage'),
  BuildingDetailPage: () => import('./detail/BuildingDetailPage'),
  BuildingDismantleView: () => import('./dismantle/BuildingDismantleView'),
  BatchDismantlePage: () => import('./dismantle/BatchDismantlePage'),
  BuildingOperationView: () => import('./operation/BuildingOperationView'),
};
registerPages(pages);
declare module '../core/PageRegistry' {
  interface PageClasses extends ClassesOf<typeof pages> {}
}
