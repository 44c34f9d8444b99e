import axios, { type AxiosAdapter, AxiosError, AxiosHeaders, type InternalAxiosRequestConfig } from 'axios';
import fastify, { type FastifyInstance } from 'fastify';
import { StorageHelper } from '../app/services/session/StorageHelper';
import { platformApi } from './api';
import { rewriteBase } from './bases';
import { organisationsOf } from './school/membership';
import { sessions } from './sessions';
import { createWorld } from './world';

declare global {
  /** Answers the requests of unit tests without a network. */
  var answerRequest: AxiosAdapter;
}

async function answer(server: FastifyInstance, config: InternalAxiosRequestConfig) {
  const url = new URL(axios.getUri(config));
  if (config.data === undefined) config.headers.delete('Content-Type');
  const reply = await server.inject({
    method: config.method!.toUpperCase() as 'GET',
    url: url.pathname + url.search,
    headers: { ...config.headers } as Record<string, string>,
    payload: config.data,
  });
  const response = {
    data: reply.headers['content-type']?.toString().includes('json') ? reply.json() : reply.body,
    status: reply.statusCode,
    statusText: reply.statusMessage,
    headers: new AxiosHeaders(reply.headers as Record<string, string>),
    config,
  };
  if (reply.statusCode < 300) return response;
  throw new AxiosError(`Request failed with status code ${reply.statusCode}`, AxiosError.ERR_BAD_REQUEST, config, undefined, response);
}

/** Lets the service calls of a unit test reach a sandbox of the test's own, without a network. */
export function connectSandbox() {
  const world = createWorld();
  const server = fastify({ rewriteUrl: rewriteBase });
  platformApi(server, world);
  globalThis.answerRequest = (config) => answer(server, config);
  return {
    world,
    /** Logs in the person with this place in the school's list, counted from 1, as the user of this phone. They work in their first organisation, or in another one. */
    async signIn(person: number, orgId?: string) {
      const user = world.school.people[person - 1];
      const loginInfo = sessions(world).start(user.userId);
      const own = organisationsOf(world.school, user.userId);
      const org = orgId ? own.find(({ id }) => id === orgId) : own[0];
      await StorageHelper.setMany({ loginInfo, tenantId: org?.tenantId ?? null, orgId: org?.id ?? null });
      globalThis.userInfo = { ...user };
      return loginInfo;
    },
  };
}

/**
 * The connection breaks at the next request to this path: before it has arrived, or with the answer on its way. Unless it stays
 * broken it is back for the request after that; the returned function brings it back, too.
 */
export function breakLink(path: string, when: 'before' | 'after', stays = false) {
  const answer = globalThis.answerRequest;
  const mend = () => void (globalThis.answerRequest = answer);
  let isBroken = false;
  globalThis.answerRequest = async (config) => {
    if (!isBroken && !config.url!.endsWith(path)) return answer(config);
    if (!isBroken && when === 'after') await answer(config);
    isBroken = true;
    if (!stays) mend();
    throw new AxiosError('Network Error', AxiosError.ERR_NETWORK, config);
  };
  return mend;
}
