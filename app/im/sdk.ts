import { IE10Compatible, messageField, messageType, setAdapters as setRealtimeAdapters, TypedMessage } from 'leancloud-realtime/im';
import createFileMessages from 'leancloud-realtime-plugin-typed-messages';
import * as storage from 'leancloud-storage/core';
import { currentLogin, duringLogin } from '../services/session/login';
import { LeanCloudMessage } from '../services/settings';
import { adapters } from './adapters';

const PATIENCE = 20_000;

/** The storage side has no login: the session token of the realtime side tells it who the user is. */
const requestAsPerson: typeof adapters.request = async (url, options) => {
  const login = currentLogin();
  const token = await globalThis.velkuIM?.IMClient?.sessionToken();
  if (!token) return adapters.request(url, options);
  return duringLogin(adapters.request(url, { ...options, headers: { ...options?.headers, 'X-LC-IM-Session-Token': token } }), login);
};

setRealtimeAdapters(adapters);
storage.setAdapters({ ...adapters, request: requestAsPerson });

/** Message classes with an uploaded file. */
export const { TypedMessagesPlugin, ImageMessage, AudioMessage, VideoMessage, FileMessage } = createFileMessages(
  storage as any,
  { TypedMessage, messageType, messageField, IE10Compatible } as any,
);

const { APP_ID, APP_KEY, SERVER } = LeanCloudMessage;
storage.init({ appId: APP_ID, appKey: APP_KEY, serverURL: SERVER });
// Without a timeout Android would wait for ever, usually behind a loading toast.
storage.setRequestTimeout(PATIENCE);

/** Calls the storage side of the messaging service: files, stored conversations and cloud functions. */
export const { request } = storage;
