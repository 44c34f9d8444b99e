import { emitAppEvent } from '../notices/appEvents';

/** What has changed: the counts on the workbench, or the user's institutions. */
export enum UserEnvChangedType {
  badge = 0,
  org = 1,
}

declare module '../notices/appEvents' {
  interface AppEvents {
    UserEnvChangedNoti: [UserEnvChangedType];
  }
}

export const announceUserEnvChanged = (type: UserEnvChangedType) => emitAppEvent('UserEnvChangedNoti', type);
