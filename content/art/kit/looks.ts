// Looks that any finished picture can take on: its lights alone at night, and grey while it is not yet owned.

import { mix, paint } from './colour';
import { halo, recolour, type Size, shining } from './svg';

const SHINING = [paint.lit, '#FFF3C0', paint.fire, '#FF7F3F', '#FFE06A', '#FFE27A', '#FFD36A'].map((c) =>
  c.toUpperCase(),
);
const onlyLights = (colour: string) => (SHINING.includes(colour.toUpperCase()) ? colour : '#000000');

/** The lights of some art with a soft halo, all else black. Blend it over the darkened art by adding (here: screen). */
export function lightsOf(
  art: string,
  { strength = 1, spread = 7, page }: { strength?: number; spread?: number; page?: Size } = {},
) {
  const lights = recolour(art, 'Lights', onlyLights);
  const layer = (extra: string) => `<g style="mix-blend-mode:screen" opacity="${strength}" ${extra}>${lights}</g>`;
  return layer(`filter="${halo(spread, page)}"`) + layer('');
}

/** The same lights on nothing, as a picture of their own that is laid over the darkened one. */
export const lightsAlone = (art: string, page: Size, spread = 11) =>
  `<g filter="${shining(spread, page)}">${recolour(art, 'Lights', onlyLights)}</g>`;

/** The picture of something locked: the same art, nearly without colour. */
export const greyed = (art: string) => recolour(art, 'Grey', (c) => mix(mix(c, '#A79FA6', 0.25), '#A79FA6', 0.3, 0.12));
