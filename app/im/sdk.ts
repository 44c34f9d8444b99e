import { IE10Compatible, messageField, messageType, setAdapters as setRealtimeAdapters, TypedMessage } from 'leancloud-realtime/im';
import createFileMessages from 'leancloud-realtime-plugin-typed-messages';
import { File, GeoPoint, init, setAdapters as setStorageAdapters } from 'leancloud-storage/core';
import { LeanCloudMessage } from '../services/settings';
import { adapters } from './adapters';

setRealtimeAdapters(adapters);
setStorageAdapters(adapters);

/** Messages that carry a stored file. */
export const { TypedMessagesPlugin, ImageMessage, AudioMessage, VideoMessage, FileMessage } = createFileMessages(
  { File, GeoPoint } as any,
  { TypedMessage, messageType, messageField, IE10Compatible } as any,
);

/** The storage side of the messaging service: files, stored conversations and cloud functions. */
export function initStorageClient() {
  const { APP_ID, APP_KEY, SERVER } = LeanCloudMessage;
  init({ appId: APP_ID, appKey: APP_KEY, serverURL: SERVER });
}
