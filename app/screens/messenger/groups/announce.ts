import { FriendApi } from '../../../im/FriendApi';

/** A line of the service's own tells the members what happened. It may fail: what it tells has happened all the same. */
export const announce = (groupId: string, line: string) => void FriendApi.sendGroupNotice(groupId, line).catch(() => {});
