/** All features of the app: their pages are made known, their controllers handed to the core. */
import { campaign } from './campaign/features';
import './campaign/pages';
import { buildings } from './buildings/features';
import { cardPacks } from './collections/packs/features';
import './collections/packs/pages';
import { provide } from './core/Features';
import './buildings/pages';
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

export function provideFeatures() {
  provide({ ...campaign, ...buildings, ...home, ...focus, ...map, ...panels, ...lifecycle, ...cardPacks });
}
