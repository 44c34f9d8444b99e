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
    const response = await fetch(url, { method, headers, body: data && JSON.stringify(data) });
    return answerOf(response.status, await response.text());
  },
  async upload(url, { field, data: { uri }, name }, { headers, data: fields = {} } = {}) {
    const { status, body } = await duringLogin(sendForm(url, { fields, fileField: field, path: uri, name, headers }));
    return answerOf(status, body);
  },
} satisfies Partial<Adapters>;
