import { Cloud } from 'leancloud-storage/core';
import type { MessageRow } from '../../../im/store/rows';

/** The service changes the notice and tells all of the user's phones. */
export async function updateWorkMessage(record: MessageRow, change: Partial<Pick<MessageRow, 'isRead' | 'isDelete'>>) {
  await Cloud.run('updateWorkMessage', { oldMessage: { ...record, ...change }, toClients: [velkuIM.IMClient?.id] }).catch(() => {});
}
