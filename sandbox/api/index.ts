import { setTimeout as wait } from 'node:timers/promises';
import type { FastifyInstance, FastifyRequest } from 'fastify';
import { ResponseErrorCode } from '../../app/services/http/refusal';
import { asSent } from '../asSent';
import { control } from '../control';
import { platformClock } from '../platformClock';
import { organisationsOf } from '../school/membership';
import { sessions } from '../sessions';
import type { World } from '../world';
import { account } from './account';
import { approvals } from './approvals';
import { attendance } from './attendance';
import { calls } from './calls';
import { cloudDisk } from './cloud-disk';
import { platformConstants } from './constants';
import { contacts } from './contacts';
import { type Call, type Endpoints, Refused } from './endpoint';
import { lessons } from './lessons';
import { messenger } from './messenger';
import { orders } from './orders';
import { parents } from './parents';
import { personnel } from './personnel';
import { students } from './students';
import { tasks } from './tasks';
import { timetables } from './timetables';
import { uploads } from './uploads';
import { visits } from './visits';
import { warehouse } from './warehouse';
import { workbench } from './workbench';

const areas: Endpoints[] = [
  platformConstants,
  uploads,
  ...account,
  ...messenger,
  ...contacts,
  ...workbench,
  ...approvals,
  ...cloudDisk,
  ...parents,
  ...students,
  ...orders,
  ...timetables,
  ...lessons,
  ...visits,
  ...calls,
  ...attendance,
  ...personnel,
  ...tasks,
  ...warehouse,
];

/** Called before anybody has logged in. */
const OPEN_AREA = 'pub';

const header = (request: FastifyRequest, name: string) => String(request.headers[name] ?? '');

function identify(world: World, request: FastifyRequest, open: boolean): Pick<Call, 'user' | 'token' | 'tenantId' | 'orgId'> {
  const token = header(request, 'vkat');
  const session = sessions(world).find(token);
  const user = world.school.people.find(({ userId }) => userId === session?.userId);
  if (!user && !open) throw new Refused('登录已过期，请重新登录', ResponseErrorCode.TOKEN_EXPIRE);

  const [tenantId, orgId] = [header(request, 'vktt'), header(request, 'vkto')];
  const own = user ? organisationsOf(world.school, user.userId) : [];
  const belongs = own.some((org) => (!tenantId || org.tenantId === tenantId) && (!orgId || org.id === orgId));
  if (user && (tenantId || orgId) && !belongs) throw new Refused('没有权限', ResponseErrorCode.SUB_ADMIN_AUTH);
  return { user: user!, token, tenantId, orgId };
}

/** Pages inside the app have no origin: a browser asks first whether they may call, and sends no cookies. */
const FOR_PAGES = {
  'Access-Control-Allow-Origin': '*',
  'Access-Control-Allow-Headers': 'platform, VKAT, VKTT, VKTO',
};

/** The platform's REST backend. */
export function platformApi(server: FastifyInstance, world: World) {
  server.options('/v1/*', (_request, reply) => reply.status(204).headers(FOR_PAGES).send());
  for (const [endpoint, answer] of areas.flatMap((area) => Object.entries(area))) {
    const [method, path] = endpoint.split(' ');
    server.route({
      method,
      url: `/v1/${path}`,
      async handler(request, reply) {
        reply.headers({ ...FOR_PAGES, date: new Date(platformClock(world).now).toUTCString() });
        const { delay, failures } = control(world);
        if (delay) await wait(delay);
        const failure = failures.find(({ path: part, times }) => times > 0 && request.url.includes(part));
        if (failure) {
          failure.times -= 1;
          if (failure.drop) return reply.hijack().raw.destroy();
          return reply.status(failure.status).send(failure.body);
        }
        try {
          const open = path.split('/')[1] === OPEN_AREA;
          const { body, query, params } = request as Pick<Call, 'body' | 'query' | 'params'>;
          const origin = `${request.protocol}://${request.host}`;
          const result = await answer({ world, body: body ?? {}, query, params, origin, ...identify(world, request, open) });
          return reply.type('application/json').send(JSON.stringify(asSent(result)));
        } catch (error) {
          if (!(error instanceof Refused)) throw error;
          return reply.status(400).send({ code: error.code, message: error.message });
        }
      },
    });
  }
}
