import { createHmac, randomUUID } from 'node:crypto';
import multipart from '@fastify/multipart';
import type { FastifyInstance } from 'fastify';
import { sendFile } from './sendFile';
import { perWorld, type World } from './world';

const LINK_LIFETIME = 60 * 60 * 1000;

interface StoredFile {
  content: Buffer;
  type: string;
  isPrivate: boolean;
}

/** What a file's address says of where it is kept. */
export const keyOf = (address: string) => decodeURIComponent(new URL(address).pathname.replace('/files/', ''));

/** Upload tokens and the files that were stored with them. */
export const storage = perWorld(() => {
  const secret = randomUUID();
  const files = new Map<string, StoredFile>();
  const tokens = new Map<string, { isPrivate: boolean }>();
  const signature = (key: string, deadline: string) => createHmac('sha256', secret).update(`${key} ${deadline}`).digest('hex');

  return {
    files,

    /** What the platform answers when the app asks for an upload token. */
    issueToken(isPrivate = false) {
      const token = randomUUID();
      tokens.set(token, { isPrivate });
      return token;
    },

    checkToken: (token: string) => tokens.get(token),

    /** The address under which a private file can be loaded for a while. */
    linkTo(address: string) {
      const deadline = String(Date.now() + LINK_LIFETIME);
      return `${address}?e=${deadline}&token=${signature(keyOf(address), deadline)}`;
    },

    mayRead: (key: string, { e = '', token = '' }: { e?: string; token?: string }) =>
      !files.get(key)!.isPrivate || (Number(e) > Date.now() && token === signature(key, e)),
  };
});

function store(world: World, token: string, key: string, content: Buffer, type: string) {
  const { files, checkToken } = storage(world);
  const granted = checkToken(token);
  if (!granted) return { code: 401, body: { error: 'bad token' } };
  if (files.has(key)) return { code: 409, body: { error: 'file exists' } };
  files.set(key, { content, type, ...granted });
  return { code: 200, body: { key } };
}

/** Stores uploaded files and hands them out. */
export async function objectStorage(server: FastifyInstance, world: World) {
  await server.register(async (forms) => {
    await forms.register(multipart, { limits: { fileSize: Infinity } });
    forms.post('/storage/:region', async (request, reply) => {
      const part = (await request.file())!;
      const field = (name: string) => (part.fields[name] as { value?: string } | undefined)?.value ?? '';
      const { code, body } = store(world, field('token'), field('key'), await part.toBuffer(), part.mimetype);
      return reply.code(code).send(body);
    });
  });

  await server.register(async (texts) => {
    texts.removeAllContentTypeParsers();
    texts.addContentTypeParser('*', { parseAs: 'string' }, (_request, text, done) => done(null, text));
    texts.post<{ Params: { size: string }; Body: string }>('/storage/:region/putb64/:size', (request, reply) => {
      const token = String(request.headers.authorization).replace('UpToken ', '');
      const content = Buffer.from(request.body, 'base64');
      if (content.length !== Number(request.params.size)) return reply.code(400).send({ error: 'size mismatch' });
      const { code, body } = store(world, token, randomUUID(), content, 'application/octet-stream');
      return reply.code(code).send(body);
    });
  });

  server.get<{ Params: { '*': string }; Querystring: { e?: string; token?: string } }>('/files/*', (request, reply) => {
    const { files, mayRead } = storage(world);
    const key = request.params['*'];
    const file = files.get(key);
    if (!file) return reply.code(404).send();
    if (!mayRead(key, request.query)) return reply.code(401).send();
    return sendFile(request, reply, file);
  });
}
