import { FriendRequestStatus } from '../../../app/im/friendRequestStatus';
import { userIdOf } from '../people';

export interface Friendship {
  id: string;
  people: [string, string];
}

export interface FriendRequestEntry {
  id: string;
  from: string;
  to: string;
  verification: string;
  status: FriendRequestStatus;
}

/** Whom somebody calls what, for their own eyes. */
export interface RemarkEntry {
  by: string;
  about: string;
  remark: string;
}

const friends: [number, number[]][] = [
  [1, [2, 3, 10, 25, 31]],
  [2, [3, 14, 26]],
  [4, [5, 6, 7]],
  [7, [8, 33]],
  [11, [12, 13]],
];

const requests: [from: number, to: number, verification: string, status: FriendRequestStatus][] = [
  [33, 1, '我是启明外国语学校的肖红', FriendRequestStatus.waitting],
  [1, 26, '我是王静', FriendRequestStatus.waitting],
  [25, 1, '我是晨星艺术中心的唐诗涵', FriendRequestStatus.added],
  [40, 1, '我是阿依古丽', FriendRequestStatus.expired],
];

export const createFriendships = () => ({
  friendships: friends.flatMap(([place, others]) =>
    others.map((other): Friendship => ({ id: `f${place}-${other}`, people: [userIdOf(place), userIdOf(other)] })),
  ),
  friendRequests: requests.map(([from, to, verification, status]): FriendRequestEntry => ({
    id: `r${from}-${to}`,
    from: userIdOf(from),
    to: userIdOf(to),
    verification,
    status,
  })),
  remarks: [{ by: userIdOf(1), about: userIdOf(31), remark: '彭校长' }] as RemarkEntry[],
});
