import type { Adapters, RequestOptions } from '@leancloud/adapter-types';
import axios from 'axios';
import { Platform } from 'react-native';
import { formFile } from '../native/formFile';
import { keyValue } from '../native/keyValue';

async function answerOf(response: Response) {
  const text = await response.text();
  let data: any = text;
  try {
    data = JSON.parse(text);
  } catch {
    // The service answers with JSON; what stands before it may not.
  }
  return { status: response.status, ok: response.ok, data };
}

/** Everything that the messaging clients need of the platform that they run on. */
export const adapters = {
  platformInfo: { name: Platform.OS },
  WebSocket: WebSocket as unknown as Adapters['WebSocket'],
  storage: {
    async: true,
    getItem: keyValue.get,
    setItem: keyValue.set,
    removeItem: (key) => keyValue.deleteMany([key]),
    clear: keyValue.clear,
  },
  async request(url: string, { method, headers, data }: RequestOptions = {}) {
    return answerOf(await fetch(url, { method, headers, body: data && JSON.stringify(data) }));
  },
  async upload(url, { field, data: file, name }, { headers, data = {} } = {}) {
    const form = new FormData();
    for (const [key, value] of Object.entries(data)) form.append(key, value);
    form.append(field, await formFile(file.uri, name));
    // Only this way out takes files that the form names: the phone reads them itself.
    const answer = await axios.post(url, form, { headers, validateStatus: () => true });
    return { status: answer.status, ok: answer.status < 300, data: answer.data };
  },
} satisfies Partial<Adapters>;
