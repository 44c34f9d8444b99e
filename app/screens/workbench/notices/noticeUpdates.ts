import { Cloud } from 'leancloud-storage/core';
import type { MessageRow } from '../../../im/store/rows';

/** The service changes the notice and tells all of the user's phones. Gives false when it could not. */
export const updateWorkMessage = (record: MessageRow, change: Partial<Pick<MessageRow, 'isRead' | 'isDelete'>>) =>
  Cloud.run('updateWorkMessage', { oldMessage: { ...record, ...change }, toClients: [velkuIM.IMClient?.id] }).then(
    () => true,
    () => false,
  );
