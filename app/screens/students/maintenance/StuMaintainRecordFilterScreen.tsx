import { observer } from 'mobx-react';
import { BaseScreen } from '../../../navigation/BaseScreen';
import { type MaintainRecordType, maintainTypes } from '../../../services/students/MaintainRecord';
import { FilterPage } from '../../../ui/filter/FilterPage';
import { FilterStore } from '../../../ui/filter/FilterStore';
import { TagsView } from '../../../ui/filter/TagsView';
import { TimeView } from '../../../ui/filter/TimeView';
import type { MaintainRecordFilter } from './StuMaintainRecordStore';

interface MaintainFilterParams extends MaintainRecordFilter {
  callback: (startTime?: Date, endTime?: Date, types?: MaintainRecordType[]) => void;
}

@observer
export class StuMaintainRecordFilterScreen extends BaseScreen<MaintainFilterParams> {
  types = maintainTypes.map(({ id, name }) => ({ id, name }));
  store = new FilterStore<MaintainRecordFilter>(
    { startTime: this.params.startTime, endTime: this.params.endTime, recordType: this.params.recordType },
    ({ startTime, endTime, recordType }) => this.params.callback(startTime, endTime, recordType),
  );

  render() {
    const { store, types } = this;
    return (
      <FilterPage store={store}>
        <TagsView tagTitle="维护类型" tagData={types} {...store.many('recordType')} />
        <TimeView timeText="发起起止时间" {...store.days('startTime', 'endTime')} last />
      </FilterPage>
    );
  }
}
