import type { FastifyInstance, FastifyRequest } from 'fastify';
import { setTimeout as wait } from 'node:timers/promises';
import { ResponseErrorCode } from '../../app/services/refusal';
import { control } from '../control';
import { organisationsOf } from '../school/membership';
import { sessions } from '../sessions';
import type { World } from '../world';
import { about } from './about';
import { account } from './account';
import { approvalLists } from './approvalLists';
import { approvals } from './approvals';
import { calls } from './calls';
import { cloudDisk } from './cloudDisk';
import { platformConstants } from './constants';
import { contacts } from './contacts';
import { Refused, type Call, type Endpoints } from './endpoint';
import { formFilling } from './formFilling';
import { formSubmission } from './formSubmission';
import { friends } from './friends';
import { groups } from './groups';
import { infoLibrary } from './infoLibrary';
import { leadEntry } from './leadEntry';
import { maintenance } from './maintenance';
import { mine } from './mine';
import { myStudents } from './myStudents';
import { reports } from './reports';
import { parents } from './parents';
import { parentRecords } from './parentRecords';
import { scores } from './scores';
import { staff } from './staff';
import { studentCards } from './studentCards';
import { studentEditing } from './studentEditing';
import { studentHistory } from './studentHistory';
import { studentLibrary } from './studentLibrary';
import { studentOrders } from './studentOrders';
import { students } from './students';
import { studentStatistics } from './studentStatistics';
import { tenants } from './tenants';
import { uploads } from './uploads';
import { workbench } from './workbench';
import { workNotices } from './workNotices';

const areas: Endpoints[] = [
  about,
  account,
  approvalLists,
  approvals,
  calls,
  cloudDisk,
  contacts,
  formFilling,
  formSubmission,
  friends,
  groups,
  infoLibrary,
  leadEntry,
  maintenance,
  mine,
  myStudents,
  parents,
  parentRecords,
  platformConstants,
  reports,
  scores,
  staff,
  studentCards,
  studentEditing,
  studentHistory,
  studentLibrary,
  studentOrders,
  students,
  studentStatistics,
  tenants,
  uploads,
  workbench,
  workNotices,
];

/** Called before anybody has logged in; a phone also tells of its version then. */
const OPEN_AREAS = ['pub', 'soft-update-history'];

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
        reply.headers(FOR_PAGES);
        const { delay, failures } = control(world);
        if (delay) await wait(delay);
        const failure = failures.find(({ path: part, times }) => times > 0 && request.url.includes(part));
        if (failure) {
          failure.times -= 1;
          if (failure.drop) return reply.hijack().raw.destroy();
          return reply.status(failure.status).send(failure.body);
        }
        try {
          const open = OPEN_AREAS.includes(path.split('/')[1]);
          const { body, query, params } = request as Pick<Call, 'body' | 'query' | 'params'>;
          const origin = `${request.protocol}://${request.host}`;
          const result = await answer({ world, body: body ?? {}, query, params, origin, ...identify(world, request, open) });
          return reply.type('application/json').send(JSON.stringify(result ?? null));
        } catch (error) {
          if (!(error instanceof Refused)) throw error;
          return reply.status(400).send({ code: error.code, message: error.message });
        }
      },
    });
  }
}
