import type { FastifyReply, FastifyRequest } from 'fastify';

/**
 * Sends a stored file, or the part of it that was asked for: without parts iPhones play no video, and nobody can jump within one. Stored
 * files have the app's own address here, so a web page among them must not run scripts.
 */
export function sendFile({ headers }: FastifyRequest, reply: FastifyReply, { content, type }: { content: Buffer; type: string }) {
  reply
    .type(type)
    .header('Accept-Ranges', 'bytes')
    .header('Content-Security-Policy', 'sandbox')
    .header('X-Content-Type-Options', 'nosniff');
  const [, from, to] = /^bytes=(\d*)-(\d*)$/.exec(headers.range ?? '') ?? [];
  if (!from && !to) return reply.send(content);
  const { length } = content;
  const first = from ? Number(from) : Math.max(0, length - Number(to));
  const last = from && to ? Math.min(Number(to), length - 1) : length - 1;
  if (first > last) return reply.code(416).header('Content-Range', `bytes */${length}`).send();
  return reply
    .code(206)
    .header('Content-Range', `bytes ${first}-${last}/${length}`)
    .send(content.subarray(first, last + 1));
}
