// What the engine costs, measured in this browser: `benches` stands on the window for whoever runs them.
import { loadPicture, loadPictureIndex } from '../engine/assets';
import type { Bench } from '../engine/bench/bench';
import { PICTURES } from '../engine/bench/cards';
import { list, rows } from '../engine/bench/lists';
import { nodes } from '../engine/bench/nodes';
import { pages } from '../engine/bench/pages';
import { stage } from '../engine/stage';
import { mapBenches } from '../map/bench';

declare global {
  interface Window {
    benches?: readonly Bench[];
  }
}

await loadPictureIndex();
await stage.open(document.body);
stage.ticker.stop();
await Promise.all(PICTURES.map(loadPicture));
window.benches = [nodes, list, rows, pages, ...mapBenches];
