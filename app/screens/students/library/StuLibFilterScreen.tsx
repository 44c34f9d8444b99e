import { observer } from 'mobx-react';
import { BaseScreen } from '../../../navigation/BaseScreen';
import { FilterPage } from '../../../ui/filter/FilterPage';
import { TagFields } from '../../../ui/filter/TagFields';
import { TagsView } from '../../../ui/filter/TagsView';
import { type StuLibFilterParams, StuLibFilterStore } from './StuLibFilterStore';

@observer
export class StuLibFilterScreen extends BaseScreen<StuLibFilterParams> {
  store = new StuLibFilterStore(this.params);

  render() {
    const { store } = this;
    return (
      <FilterPage store={store} load={store.load}>
        <TagsView tagTitle="签约状态" tagData={store.signedStates} {...store.one('signedStatus')} />
        <TagsView last tagTitle="年级" tagData={store.gradeData} {...store.many('grades')} />
        <TagFields choice={store.choice} />
      </FilterPage>
    );
  }
}
