import { observer } from 'mobx-react';
import { FormPage } from '../../../forms';
import { BaseScreen } from '../../../navigation/BaseScreen';
import { RadioGroupField } from '../../../ui/rows/RadioGroupField';
import { ReasonInput } from '../shared/ReasonInput';
import type { LessonKey } from '../shared/requireState';
import { AttendClassLeaveStore, LeaveReason } from './AttendClassLeaveStore';

const reasons = [
  { label: '学员原因', value: LeaveReason.students },
  { label: '教师原因', value: LeaveReason.teachers },
];

/** Asks for leave for a whole lesson. */
@observer
export class AttendClassLeaveScreen extends BaseScreen<LessonKey> {
  store = new AttendClassLeaveStore(this.params);

  render() {
    const { reasonType, reasonText, choose, onChangeText } = this.store;
    return (
      <FormPage store={this.store} disabled={!reasonType}>
        <RadioGroupField title="请假原因" required data={reasons} value={reasonType} onChange={choose} />
        <ReasonInput value={reasonText} onChange={onChangeText} />
      </FormPage>
    );
  }
}
