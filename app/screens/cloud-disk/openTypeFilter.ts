import { navigate } from '../../navigation/NavigationService';
import type { FilterParams } from '../../ui/filter/FilterStore';
import type { TypeFilter } from './api';
import type { HostStore } from './operations/HostStore';

export interface TypeFilterParams extends FilterParams<TypeFilter> {
  /** One type at most can be chosen. */
  isSingle?: boolean;
}

/** The list loads when it is in front again; until then it only keeps what was chosen. */
export const openTypeFilter = ({ params, setSearch }: HostStore, isSingle = false) =>
  navigate('CloudDiskFilterScreen', { filter: params, callBack: setSearch, isSingle } satisfies TypeFilterParams);
