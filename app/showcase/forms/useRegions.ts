import { useEffect, useState } from 'react';
import type { Region } from '../../services/contacts/AddressBookApi';
import { InfoLibApi } from '../../services/parents/InfoLibApi';

export function useRegions() {
  const [regions, setRegions] = useState<Region[]>();
  useEffect(() => {
    InfoLibApi.getAddress().then(setRegions, () => {});
  }, []);
  return regions;
}
