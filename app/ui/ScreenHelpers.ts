import type { Permission } from 'react-native';
import { askPermission } from '../native/androidPermission';
import { showLoading } from './loading';

const TOAST_SECONDS = 3;

const isEmpty = (value: unknown) => value === undefined || value === null || value === '' || (Array.isArray(value) && !value.length);

export const ScreenHelpers = {
  /** Whether an Android permission is there, after asking for it. */
  getPermission: (permission: Permission) => askPermission(permission).catch(() => false),

  /** Takes the fields without a value out of the object itself. */
  filterParams<Params extends object | undefined>(params: Params) {
    for (const [key, value] of Object.entries(params ?? {})) if (isEmpty(value)) delete (params as Record<string, unknown>)[key];
    return params;
  },

  /** Runs a call under a loading toast. The call stores its own results; the client has told the user of a failure. */
  async fetchDataWrap(call: () => Promise<unknown>) {
    const remove = showLoading('加载中', TOAST_SECONDS);
    try {
      await call();
    } catch {
      // Handled by the client.
    } finally {
      remove();
    }
  },
};
