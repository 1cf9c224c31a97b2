import { PageID } from '../core/PageID';
import { registerPage } from '../core/PageRegistry';

registerPage(PageID.BagPage, () => import('./bag/BagPage'));
registerPage(PageID.BuildingCapacityView, () => import('./bag/BuildingCapacityView'));
registerPage(PageID.ItemDetailPage, () => import('./bag/ItemDetailPage'));
registerPage(PageID.BuildingDetailPage, () => import('./detail/BuildingDetailPage'));
registerPage(PageID.BuildingDismantleView, () => import('./dismantle/BuildingDismantleView'));
registerPage(PageID.BatchDismantlePage, () => import('./dismantle/BatchDismantlePage'));
registerPage(PageID.BuildingOperationView, () => import('./operation/BuildingOperationView'));
