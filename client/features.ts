/** All features of the app: their pages are made known, their controllers handed to the core. */
import { campaign } from './campaign/features';
import './campaign/pages';
import { buildings } from './buildings/features';
import { collections } from './collections/features';
import { cardPacks } from './collections/packs/features';
import './collections/pages';
import './collections/packs/pages';
import { type Features, provide } from './core/Features';
import { LoadingController } from './core/LoadingController';
import { MemberController } from './core/MemberController';
import './buildings/pages';
import { device } from './device/features';
import './device/pages';
import { focus } from './focus/features';
import './focus/pages';
import { home } from './home/features';
import './home/pages';
import { lifecycle } from './lifecycle/features';
import './lifecycle/pages';
import './lifecycle/quests/pages';
import { map } from './map/features';
import './map/pages';
import { panels } from './panels/features';
import './panels/pages';
import { records } from './records/features';
import { toolkit } from './toolkit/features';
import './records/pages';
import { tradeShop } from './trade_shop/features';
import './trade_shop/pages';

export function provideFeatures() {
  const all: Features = {
    LoadingController,
    MemberController,
    ...toolkit,
    ...device,
    ...campaign,
    ...buildings,
    ...home,
    ...focus,
    ...map,
    ...panels,
    ...lifecycle,
    ...cardPacks,
    ...collections,
    ...tradeShop,
    ...records,
  };
  provide(all);
}
