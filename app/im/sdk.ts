import { IE10Compatible, messageField, messageType, setAdapters as setRealtimeAdapters, TypedMessage } from 'leancloud-realtime/im';
import createFileMessages from 'leancloud-realtime-plugin-typed-messages';
import * as storage from 'leancloud-storage/core';
import { LeanCloudMessage } from '../services/settings';
import { adapters } from './adapters';

const PATIENCE = 20_000;

/** The storage side has no login of its own: it knows the person by the session of the realtime side. */
const requestAsPerson: typeof adapters.request = async (url, options) => {
  const token = await globalThis.velkuIM?.IMClient?.sessionToken();
  return adapters.request(url, { ...options, headers: { ...options?.headers, ...(token && { 'X-LC-IM-Session-Token': token }) } });
};

setRealtimeAdapters(adapters);
storage.setAdapters({ ...adapters, request: requestAsPerson });

/** Messages that carry a stored file. */
export const { TypedMessagesPlugin, ImageMessage, AudioMessage, VideoMessage, FileMessage } = createFileMessages(
  storage as any,
  { TypedMessage, messageType, messageField, IE10Compatible } as any,
);

const { APP_ID, APP_KEY, SERVER } = LeanCloudMessage;
storage.init({ appId: APP_ID, appKey: APP_KEY, serverURL: SERVER });
// An Android phone would wait for an answer without end, mostly with a cover over the screen.
storage.setRequestTimeout(PATIENCE);

/** Asks the storage side of the messaging service, which keeps files, stored conversations and cloud functions. */
export const { request } = storage;
