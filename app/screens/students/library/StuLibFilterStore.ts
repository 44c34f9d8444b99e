import { StuSignedType } from '../../../services/students/StudentRecord';
import { StudentFilterStore } from '../StudentFilterStore';
import type { StuLibFilter } from './StuLibListStore';

export interface StuLibFilterParams {
  filterParam: StuLibFilter;
  callBack: (filter: StuLibFilter) => void;
}

export class StuLibFilterStore extends StudentFilterStore<StuLibFilter> {
  readonly signedStates = [
    { id: StuSignedType.unContract, name: '未签约' },
    { id: StuSignedType.contract, name: '已签约' },
    { id: StuSignedType.graduate, name: '结课' },
  ];

  constructor({ filterParam, callBack }: StuLibFilterParams) {
    super(filterParam, callBack);
  }
}
