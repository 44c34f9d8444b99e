export enum UserStatus {
  Unregistered = 0,
  UnFinished = 1,
  Activated = 2,
  UnActivated = 3,
  Freeze = 4,
}

/** The signed-in user, in the global field `userInfo`. */
export interface UserInfo {
  userId: string;
  name: string;
  avatar?: string;
  phone: string;
  status: UserStatus;
}
