import type { FastifyInstance } from 'fastify';
import type { Edition } from '../content/tables/read';

const NAMES = { game: 'Quillmoor', focus: 'Quillmoor Focus' } satisfies Record<Edition, string>;
const DARK = '#2b1e3f'; // as the page before anything is drawn

/** What a phone needs to know to put the app on its home screen and start it like any other. */
export function serveManifest(app: FastifyInstance, edition: Edition) {
  const icon = (width: number) => `assets/icons/${edition}/${width}.png`;
  const icons = [192, 512].flatMap((width) =>
    ['any', 'maskable'].map((purpose) => ({
      src: icon(width),
      sizes: `${width}x${width}`,
      type: 'image/png',
      purpose,
    })),
  );
  app.get('/manifest.webmanifest', (_request, reply) =>
    reply.type('application/manifest+json').send({
      id: `quillmoor-${edition}`,
      name: NAMES[edition],
      short_name: 'Quillmoor',
      start_url: '.',
      scope: '.',
      display: 'fullscreen',
      orientation: 'portrait',
      background_color: DARK,
      theme_color: DARK,
      icons,
    }),
  );
  app.get('/icon.png', (_request, reply) => reply.redirect(icon(180)));
}
