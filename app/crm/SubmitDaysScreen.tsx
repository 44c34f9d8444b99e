import { observer } from 'mobx-react';
import { BaseScreen } from '../navigation/BaseScreen';
import { FilterPage } from '../ui/filter/FilterPage';
import { type FilterParams, FilterStore } from '../ui/filter/FilterStore';
import { TimeView } from '../ui/filter/TimeView';

export interface SubmitDays {
  startDate?: Date;
  endDate?: Date;
}

/** Finds records by the days on which they were submitted. */
@observer
export class SubmitDaysScreen extends BaseScreen<FilterParams<SubmitDays>> {
  store = new FilterStore(this.params.filter, this.params.callBack!);

  render() {
    return (
      <FilterPage store={this.store}>
        <TimeView timeText="提交起止时间" {...this.store.days('startDate', 'endDate')} last />
      </FilterPage>
    );
  }
}
