import { navigate } from '../../navigation/NavigationService';
import type { FilterParams } from '../../ui/filter/FilterStore';
import type { TypeFilter } from './api';
import type { HostStore } from './operations/HostStore';

export interface TypeFilterParams extends FilterParams<TypeFilter> {
  /** One type at most can be chosen. */
  isSingle?: boolean;
}

/** Only stores the choice: the list loads by itself when it comes back to the front. */
export const openTypeFilter = ({ params, setSearch }: HostStore, isSingle = false) =>
  navigate('CloudDiskFilterScreen', { filter: params, callBack: setSearch, isSingle } satisfies TypeFilterParams);
