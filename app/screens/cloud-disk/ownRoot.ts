import { TenantEnv } from '../../services/TenantEnv';
import { CloudDiskApi } from './api';

const known = new Map<string, string>();

/**
 * The top folder of the user's own space in the current organisation. It is asked for where it is needed: other screens
 * change the organisation at any time, and a folder of the one before must never be sent.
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
