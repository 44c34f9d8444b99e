import type { Adapters, RequestOptions } from '@leancloud/adapter-types';
import { Platform } from 'react-native';
import { keyValue } from '../native/keyValue';
import { sendForm } from '../native/sendForm';
import { duringLogin } from '../services/session/login';
import { openSocket } from './openSocket';

function answerOf(status: number, text: string) {
  let data: any = text;
  try {
    data = JSON.parse(text);
  } catch {
    // The service answers with JSON, but a proxy in front of it may not.
  }
  return { status, ok: status >= 200 && status < 300, data };
}

const ROUTE = /\/v1\/route\?/;

/** Where the link goes changes rarely. The service says how long it stays so; until then a start needs no question for it. */
async function routeOf(url: string, ask: () => Promise<ReturnType<typeof answerOf>>) {
  const key = `messagingRoute-${url.replace(/[?&]_t=\d+/, '')}`;
  const stored = JSON.parse((await keyValue.get(key)) ?? '{}');
  if (stored.until > Date.now()) return answerOf(200, stored.text);
  const answer = await ask();
  const until = Date.now() + (answer.data.ttl ?? 0) * 1000;
  if (answer.ok) keyValue.set(key, JSON.stringify({ until, text: JSON.stringify(answer.data) })).catch(() => {});
  return answer;
}

/** The network and storage functions that the messaging SDK needs. */
export const adapters = {
  platformInfo: { name: Platform.OS },
  WebSocket: openSocket as unknown as Adapters['WebSocket'],
  storage: {
    async: true,
    getItem: keyValue.get,
    setItem: keyValue.set,
    removeItem: (key) => keyValue.deleteMany([key]),
    clear: keyValue.clear,
  },
  async request(url: string, { method, headers, data }: RequestOptions = {}) {
    const ask = async () => {
      const response = await fetch(url, { method, headers, body: data && JSON.stringify(data) });
      return answerOf(response.status, await response.text());
    };
    return ROUTE.test(url) ? routeOf(url, ask) : ask();
  },
  async upload(url, { field, data: { uri }, name }, { headers, data: fields = {} } = {}) {
    const { status, body } = await duringLogin(sendForm(url, { fields, fileField: field, path: uri, name, headers }));
    return answerOf(status, body);
  },
} satisfies Partial<Adapters>;
