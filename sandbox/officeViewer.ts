import type { FastifyInstance } from 'fastify';

const escape = (text: string) => text.replace(/[<&]/g, (sign) => `&#${sign.charCodeAt(0)};`);

/** Stands in for the online viewers of office documents: it fetches the document as they do, and shows what it got. */
export function officeViewer(server: FastifyInstance) {
  const show = (key: string) => async (url: string) => {
    const given = url.slice(url.indexOf(`${key}=`) + key.length + 1);
    // Some callers encode the address as one value, others append it as it is.
    const source = given.includes('://') ? given : decodeURIComponent(given);
    const reply = await fetch(source);
    const name = decodeURIComponent(new URL(source).pathname.split('/').pop()!);
    const state = reply.ok ? `${(await reply.arrayBuffer()).byteLength} 字节` : '无法打开';
    return `<!doctype html><meta charset="utf-8"><meta name="viewport" content="width=device-width"><title>文档预览</title>
      <body style="font: 16px sans-serif; text-align: center; padding-top: 30vh"><h3>${escape(name)}</h3><p>${state}</p>`;
  };
  server.get('/op/view.aspx', async ({ url }, reply) => reply.type('text/html').send(await show('src')(url)));
  server.get('/viewer', async ({ url }, reply) => reply.type('text/html').send(await show('url')(url)));
}
