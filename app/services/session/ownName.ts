import { apiClient } from '../http/HttpClient';
import { extra } from '../http/refusal';

/** The user's name in the institution that is open, which can differ from the one that they have registered with. */
export async function getOwnName() {
  const reply = apiClient.get<{ nickName?: string }>('tenant/role/level/me', { isQuiet: 'refused' });
  return (await extra(reply, null))?.nickName || userInfo!.name;
}
