import { DeviceEventEmitter } from 'react-native';

/** What changed for the signed-in user: the counts on the workbench, or the institutions that they belong to. */
export enum UserEnvChangedType {
  badge = 0,
  org = 1,
}

export const announceUserEnvChanged = (type: UserEnvChangedType) => DeviceEventEmitter.emit('UserEnvChangedNoti', type);
