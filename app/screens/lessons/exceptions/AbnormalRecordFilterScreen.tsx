import { observer } from 'mobx-react';
import { BaseScreen } from '../../../navigation/BaseScreen';
import { FilterPage } from '../../../ui/filter/FilterPage';
import { FilterStore } from '../../../ui/filter/FilterStore';
import { TimeView } from '../../../ui/filter/TimeView';
import type { SubmissionDays } from './AbnormalRecordsStore';

interface RecordFilterParams extends SubmissionDays {
  callBack: (startTime?: Date, endTime?: Date) => void;
}

/** Finds records by the days on which they were submitted. */
@observer
export class AbnormalRecordFilterScreen extends BaseScreen<RecordFilterParams> {
  store = new FilterStore<SubmissionDays>({ startTime: this.params.startTime, endTime: this.params.endTime }, ({ startTime, endTime }) =>
    this.params.callBack!(startTime, endTime),
  );

  render() {
    return (
      <FilterPage store={this.store}>
        <TimeView timeText="提交起止时间" {...this.store.days('startTime', 'endTime')} last />
      </FilterPage>
    );
  }
}
