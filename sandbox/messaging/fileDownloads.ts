import { extname } from 'node:path';
import type { FastifyInstance } from 'fastify';
import { storage } from '../objectStorage';
import { sendFile } from '../sendFile';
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

/** Hands out the files of messages. */
export function fileDownloads(server: FastifyInstance, world: World) {
  server.get<{ Params: { id: string; name: string } }>('/messaging/files/:id/:name', (request, reply) => {
    const { id, name } = request.params;
    const file = storage(world).files.get(`messages/${id}/${name}`);
    if (!file) return reply.code(404).send();
    const extension = extname(name).slice(1) || /[a-z]\w*$/i.exec(name)?.[0] || '';
    reply.header('Access-Control-Allow-Origin', '*').header('Cross-Origin-Resource-Policy', 'cross-origin');
    return sendFile(request, reply, { content: file.content, type: types[extension.toLowerCase()] ?? file.type });
  });
}
