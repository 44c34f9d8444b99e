export enum FriendRequestStatus {
  waitting = 0,
  added = 1,
  expired = 2,
}
