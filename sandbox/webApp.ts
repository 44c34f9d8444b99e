import { request } from 'node:http';
import fastifyStatic from '@fastify/static';
import type { FastifyInstance } from 'fastify';

/** The exported build of a folder, or the bundler that serves the sources while somebody works on them. */
export type WebAppSource = { folder: string } | { bundlerPort: number };

/** The local database needs a page of its own process group. */
const ISOLATION = {
  'Cross-Origin-Embedder-Policy': 'credentialless',
  'Cross-Origin-Opener-Policy': 'same-origin',
};

function forwardTo(server: FastifyInstance, port: number) {
  server.addContentTypeParser('*', (_request, payload, done) => done(null, payload));
  server.setNotFoundHandler((incoming, reply) => {
    const { method, url, headers } = incoming.raw;
    reply.hijack();
    const forwarded = request({ port, method, path: url, headers }, (answer) => {
      reply.raw.writeHead(answer.statusCode!, { ...answer.headers, ...ISOLATION });
      answer.pipe(reply.raw);
    });
    forwarded.on('error', () => reply.raw.destroy());
    incoming.raw.pipe(forwarded);
  });
}

/** The app itself, in a browser. */
export async function webApp(server: FastifyInstance, source: WebAppSource) {
  if ('bundlerPort' in source) return forwardTo(server, source.bundlerPort);
  // On the same machine a packed script is not faster, and then has to be unpacked.
  server.addHook('onRequest', async ({ ip, headers }) => {
    if (ip === '127.0.0.1') delete headers['accept-encoding'];
  });
  await server.register(fastifyStatic, {
    root: source.folder,
    cacheControl: false,
    preCompressed: true,
    setHeaders: (reply, path) => {
      // Names of scripts and pictures contain a hash of their content, so browsers may keep them for ever.
      reply.header('Cache-Control', /\/(_expo|assets)\//.test(path) ? 'max-age=31536000, immutable' : 'max-age=0');
      for (const [name, value] of Object.entries(ISOLATION)) reply.header(name, value);
    },
  });
}
