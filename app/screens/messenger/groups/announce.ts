import { FriendApi } from '../../../im/FriendApi';

/** Posts a system line about a change to the group. A failure is ignored, because the change itself is done. */
export const announce = (groupId: string, line: string) => void FriendApi.sendGroupNotice(groupId, line).catch(() => {});
