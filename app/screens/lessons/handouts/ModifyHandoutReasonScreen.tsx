import { observer } from 'mobx-react';
import { FormPage } from '../../../forms';
import { BaseScreen } from '../../../navigation/BaseScreen';
import { RadioGroupField } from '../../../ui/rows/RadioGroupField';
import { ReasonInput } from '../shared/ReasonInput';
import type { HandoutTarget } from './lectureFiles';
import { ModifyHandoutReasonStore } from './ModifyHandoutReasonStore';

const reasons = [
  { label: '学员原因', value: 1 },
  { label: '教师原因', value: 2 },
];

/** The first step of replacing a lesson's handout. */
@observer
export class ModifyHandoutReasonScreen extends BaseScreen<HandoutTarget> {
  store = new ModifyHandoutReasonStore(this.params);

  render() {
    const { reason, reasonText, setReason, onChangeText } = this.store;
    return (
      <FormPage store={this.store} submitText="关联讲义" disabled={!reason}>
        <RadioGroupField title="更换原因" required data={reasons} value={reason} onChange={setReason} />
        <ReasonInput rows={7} value={reasonText} onChange={onChangeText} />
      </FormPage>
    );
  }
}
