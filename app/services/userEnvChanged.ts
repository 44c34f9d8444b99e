import { emitAppEvent } from './appEvents';

/** What changed for the signed-in user: the counts on the workbench, or the institutions that they belong to. */
export enum UserEnvChangedType {
  badge = 0,
  org = 1,
}

declare module './appEvents' {
  interface AppEvents {
    UserEnvChangedNoti: [UserEnvChangedType];
  }
}

export const announceUserEnvChanged = (type: UserEnvChangedType) => emitAppEvent('UserEnvChangedNoti', type);
