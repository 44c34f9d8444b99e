import { randomUUID } from 'node:crypto';
import { readFile } from 'node:fs/promises';
import { join } from 'node:path';
import type { FastifyInstance } from 'fastify';
import { RegExp as patterns } from '../../app/services/utils/RegExp';
import { Refused } from '../api/endpoint';
import { perWorld, type World } from '../world';

interface Visitor {
  name: string;
  phone: string;
}

/** What happens to parents who enter themselves, by the code that they scanned. */
export const invitations = perWorld(() => {
  const open = new Map<string, (visitor: Visitor) => void>();
  return {
    create(enter: (visitor: Visitor) => void) {
      const code = randomUUID();
      open.set(code, enter);
      return code;
    },
    find: (code: string) => open.get(code),
  };
});

function enter(world: World, { code, name, phone }: Visitor & { code: string }) {
  const invite = invitations(world).find(code);
  if (!invite) return '二维码已失效，请联系老师';
  if (!patterns.username.test(name)) return '请输入正确的姓名';
  if (!patterns.mobilePhone.test(phone)) return '请输入正确的手机号';
  try {
    invite({ name, phone });
  } catch (error) {
    if (error instanceof Refused) return error.message;
    throw error;
  }
}

/** The page behind the code, for parents and their own phones. */
export function selfEntryPage(server: FastifyInstance, world: World) {
  const page = () => readFile(join(__dirname, 'page.html'));
  // In some codes the app writes a slash before the query.
  for (const path of ['/family/entry', '/family/entry/'])
    server.get(path, async (_request, reply) => reply.type('text/html; charset=utf-8').send(await page()));

  server.post<{ Body: Visitor & { code: string } }>('/family/entry', ({ body }, reply) => {
    const fault = enter(world, body);
    return reply.code(fault ? 400 : 200).send({ message: fault ?? '提交成功' });
  });
}
