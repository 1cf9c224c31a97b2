import type { FastifyInstance } from 'fastify';
import type { Edition } from '../content/tables/read';
import { readBrowserKey } from './browser-key';

const NAMES = { game: 'Quillmoor', focus: 'Quillmoor Focus' } satisfies Record<Edition, string>;
const DARK = '#2b1e3f'; // as the page before anything is drawn

/**
 * What a phone needs to know to put the app on its home screen and start it like any other. On an iPhone that app begins
 * without all that the browser knows: it finds the player's town by the code behind its address, which no log gets to see.
 */
export function serveManifest(app: FastifyInstance, edition: Edition) {
  const icon = (width: number) => `assets/icons/${edition}/${width}.png`;
  const icons = [192, 512].flatMap((width) =>
    ['any', 'maskable'].map((purpose) => ({
      src: `../${icon(width)}`,
      sizes: `${width}x${width}`,
      type: 'image/png',
      purpose,
    })),
  );
  app.get('/app/manifest.webmanifest', ({ headers }, reply) => {
    const { code } = readBrowserKey(headers, edition);
    reply.header('Cache-Control', 'private, no-store').type('application/manifest+json');
    return {
      id: `quillmoor-${edition}`,
      name: NAMES[edition],
      start_url: code ? `..#code=${code}` : '..',
      scope: '..',
      display: 'fullscreen',
      orientation: 'portrait',
      background_color: DARK,
      theme_color: DARK,
      icons,
    };
  });
  app.get('/icon.png', (_request, reply) => reply.redirect(icon(180)));
}
