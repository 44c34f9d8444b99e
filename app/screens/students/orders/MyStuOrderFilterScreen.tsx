import { observer } from 'mobx-react';
import { BaseScreen } from '../../../navigation/BaseScreen';
import { FilterPage } from '../../../ui/filter/FilterPage';
import { FilterStore } from '../../../ui/filter/FilterStore';
import { TimeView } from '../../../ui/filter/TimeView';
import type { SubmitDays } from './StuOrderListStore';

export interface SubmitDaysParams extends SubmitDays {
  callBack: (startDate?: Date, endDate?: Date) => void;
}

@observer
export class MyStuOrderFilterScreen extends BaseScreen<SubmitDaysParams> {
  store = new FilterStore<SubmitDays>({ startDate: this.params.startDate, endDate: this.params.endDate }, ({ startDate, endDate }) =>
    this.params.callBack!(startDate, endDate),
  );

  render() {
    return (
      <FilterPage store={this.store}>
        <TimeView timeText="提交起止时间" {...this.store.days('startDate', 'endDate')} last />
      </FilterPage>
    );
  }
}
