import { TenantEnv } from '../../services/session/TenantEnv';
import { CloudDiskApi } from './api';

const known = new Map<string, string>();

/**
 * The id of the top folder of the user's own space in the current organisation. Ask for it before each use: other screens can change the
 * organisation at any time, and the folder must belong to it.
 */
export async function ownRootId(): Promise<string> {
  const orgId = await TenantEnv.getOrgID();
  const key = `${userInfo?.userId} ${orgId}`;
  if (!known.has(key)) {
    const { id } = await CloudDiskApi.GetRootInfo();
    if (orgId !== (await TenantEnv.getOrgID())) return ownRootId();
    known.set(key, id);
  }
  return known.get(key)!;
}
