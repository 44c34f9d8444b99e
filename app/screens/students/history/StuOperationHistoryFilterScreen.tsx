import { observer } from 'mobx-react';
import { BaseScreen } from '../../../navigation/BaseScreen';
import { actionsOfSigned, type StuOperationAction, stuOperationActions } from '../../../services/students/OperationHistoryEntry';
import { StuSignedType } from '../../../services/students/StudentRecord';
import { FilterPage } from '../../../ui/filter/FilterPage';
import { FilterStore } from '../../../ui/filter/FilterStore';
import { TagsView } from '../../../ui/filter/TagsView';
import { TimeView } from '../../../ui/filter/TimeView';
import type { HistoryChoices } from './StuOperationHistoryStore';

interface HistoryFilterParams extends HistoryChoices {
  stuSignedType?: StuSignedType;
  callBack: (startTime: Date | undefined, endTime: Date | undefined, actions: StuOperationAction[]) => void;
}

const actionsFor = (type?: StuSignedType) =>
  stuOperationActions
    .filter((action) => type !== StuSignedType.unContract || !actionsOfSigned.includes(action))
    .map((name) => ({ id: name, name }));

@observer
export class StuOperationHistoryFilterScreen extends BaseScreen<HistoryFilterParams> {
  operationArr = actionsFor(this.params.stuSignedType);
  store = new FilterStore<HistoryChoices>(
    { startTime: this.params.startTime, endTime: this.params.endTime, status: this.params.status },
    ({ startTime, endTime, status = [] }) => this.params.callBack(startTime, endTime, status),
  );

  render() {
    return (
      <FilterPage store={this.store}>
        <TagsView tagTitle="操作动作" tagData={this.operationArr} {...this.store.many('status')} isExhibition />
        <TimeView timeText="操作起止时间" {...this.store.days('startTime', 'endTime')} last />
      </FilterPage>
    );
  }
}
