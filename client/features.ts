/** All features of the app: their pages are made known, their controllers handed to the core. */
import { campaign } from './campaign/features';
import './campaign/pages';
import { buildings } from './buildings/features';
import { provide } from './core/Features';
import './buildings/pages';
import { home } from './home/features';
import './home/pages';
import { map } from './map/features';
import './map/pages';
import { panels } from './panels/features';
import './panels/pages';

export function provideFeatures() {
  provide({ ...campaign, ...buildings, ...home, ...map, ...panels });
}
