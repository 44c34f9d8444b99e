import { apiClient } from '../http/HttpClient';
import { unlessRefused } from '../http/refusal';

/** The user's name in the institution that is open, which can differ from the one that they have registered with. */
export async function getOwnName() {
  const reply = apiClient.get<{ nickName?: string }>('tenant/role/level/me', { isQuiet: 'refused' });
  return (await unlessRefused(reply, null))?.nickName || userInfo!.name;
}
