import type { FastifyInstance } from 'fastify';
import { extname } from 'node:path';
import { storage } from '../objectStorage';
import type { World } from '../world';

const types: Record<string, string> = {
  jpg: 'image/jpeg',
  jpeg: 'image/jpeg',
  png: 'image/png',
  gif: 'image/gif',
  webp: 'image/webp',
  mp4: 'video/mp4',
  mov: 'video/quicktime',
  webm: 'video/webm',
  aac: 'audio/aac',
  m4a: 'audio/mp4',
  pdf: 'application/pdf',
};

/** Hands out the files of messages. A player jumps inside a film only when it may ask for a part of it. */
export function fileDownloads(server: FastifyInstance, world: World) {
  server.get<{ Params: { id: string; name: string } }>('/messaging/files/:id/:name', ({ params, headers }, reply) => {
    const file = storage(world).files.get(`messages/${params.id}/${params.name}`);
    if (!file) return reply.code(404).send();
    const { content } = file;
    const extension = extname(params.name).slice(1) || /[a-z]\w*$/i.exec(params.name)?.[0] || '';
    reply
      .type(types[extension.toLowerCase()] ?? file.type)
      .header('Access-Control-Allow-Origin', '*')
      .header('Cross-Origin-Resource-Policy', 'cross-origin')
      .header('Accept-Ranges', 'bytes');
    const [, from, to] = /^bytes=(\d+)-(\d*)$/.exec(headers.range ?? '') ?? [];
    if (from === undefined) return reply.send(content);
    const last = Math.min(Number(to || Infinity), content.length - 1);
    return reply
      .code(206)
      .header('Content-Range', `bytes ${from}-${last}/${content.length}`)
      .send(content.subarray(Number(from), last + 1));
  });
}
