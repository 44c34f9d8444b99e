import { useEffect, useState } from 'react';
import type { StaffDetail } from '../../services/parents/InfoLibApi';
import { newestOnly } from '../../services/newestOnly';
import type { Person } from '../controls/VkContact';
import type { EngineServices } from '../contract';

/** Looks somebody up. Only the reply for whoever was chosen last counts, and none after the form has closed. */
export function useStaffLookup(getUser: EngineServices['getUser']) {
  const [begin] = useState(newestOnly);
  useEffect(() => () => void begin(), [begin]);

  return async ([person]: Person[], onFound: (user: StaffDetail) => void) => {
    const isNewest = begin();
    // The client tells of a failure.
    const user = person && (await getUser?.(person.userId).catch(() => undefined));
    if (user && isNewest()) onFound(user);
  };
}
