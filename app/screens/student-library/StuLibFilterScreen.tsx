import { observer } from 'mobx-react';
import { BaseScreen } from '../../navigation/BaseScreen';
import { StuSignedType } from '../../services/crm/StudentRecord';
import { FilterPage } from '../../ui/filter/FilterPage';
import { StudentFilterStore } from '../../ui/filter/StudentFilterStore';
import { TagFields } from '../../ui/filter/TagFields';
import { TagsView } from '../../ui/filter/TagsView';
import type { StuLibFilter } from './StuLibListStore';

export interface StuLibFilterParams {
  filterParam: StuLibFilter;
  callBack: (filter: StuLibFilter) => void;
}

@observer
export class StuLibFilterScreen extends BaseScreen<StuLibFilterParams> {
  store = new StudentFilterStore(this.params.filterParam, this.params.callBack!);
  signedStates = [
    { id: StuSignedType.unContract, name: '未签约' },
    { id: StuSignedType.contract, name: '已签约' },
    { id: StuSignedType.graduate, name: '结课' },
  ];

  componentDidMount() {
    void this.store.load();
  }

  render() {
    const { store, signedStates } = this;
    return (
      <FilterPage store={store}>
        <TagsView tagTitle="签约状态" tagData={signedStates} {...store.one('signedStatus')} />
        <TagsView last tagTitle="年级" tagData={store.gradeData} {...store.many('grades')} />
        <TagFields choice={store.choice} />
      </FilterPage>
    );
  }
}
