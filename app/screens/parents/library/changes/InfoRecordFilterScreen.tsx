import { observer } from 'mobx-react';
import { BaseScreen } from '../../../../navigation/BaseScreen';
import { FilterPage } from '../../../../ui/filter/FilterPage';
import { FilterStore } from '../../../../ui/filter/FilterStore';
import { TagsView } from '../../../../ui/filter/TagsView';
import { TimeView } from '../../../../ui/filter/TimeView';
import type { RecordFilter } from './InfoLibRecordStore';

interface RecordFilterParams {
  filterParams: RecordFilter;
  callBack: (filter: RecordFilter) => void;
}

const actions = ['录入', '分配', '剔除', '共享', '放弃', '放弃共享', '取消共享', '转让', '返回库'];

@observer
export class InfoRecordFilterScreen extends BaseScreen<RecordFilterParams> {
  store = new FilterStore(this.params.filterParams, this.params.callBack);
  recordTypesData = actions.map((name) => ({ id: name, name }));

  render() {
    const { store, recordTypesData } = this;
    return (
      <FilterPage store={store}>
        <TimeView timeText="起止时间" {...store.days('startDate', 'endDate')} />
        <TagsView last tagTitle="变动动作" tagData={recordTypesData} {...store.many('actions')} />
      </FilterPage>
    );
  }
}
