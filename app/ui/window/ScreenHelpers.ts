import type { Permission } from 'react-native';
import { askPermission } from '../../native/androidPermission';
import { isEmpty } from '../../services/utils/data';
import { LazyRequest } from '../loading/attempt';

export const ScreenHelpers = {
  /** Asks for an Android permission, and tells whether it was given. */
  getPermission: (permission: Permission) => askPermission(permission).catch(() => false),

  /** Removes the fields without a value from the object. */
  filterParams<Params extends object | undefined>(params: Params) {
    for (const [key, value] of Object.entries(params ?? {})) if (isEmpty(value)) delete (params as Record<string, unknown>)[key];
    return params;
  },

  /** Runs a call under a loading toast. The call stores its own results; the client has told the user of a failure. */
  fetchDataWrap: (call: () => Promise<unknown>) => LazyRequest(call, '加载中'),
};
