import { FormPage, Textarea, VkSelect } from '../../../forms';
import { BaseScreen } from '../../../navigation/BaseScreen';
import type { OneStudent } from '../../../services/timetables/CourseApi';
import { SignInStatus } from '../../../services/timetables/RollCall';
import { ChangeStuStatusStore } from './ChangeStuStatusStore';
import { SignInStatusLabel } from './signInStatus';

const choices = [SignInStatus.leave, SignInStatus.signed, SignInStatus.notSign, SignInStatus.truancy].map((value) => ({
  label: SignInStatusLabel[value],
  value,
}));

const reasonRules = [{ required: true, message: '请输入修改原因' }];

/** Corrects whether a child was there. */
export class ChangeStuStatusScreen extends BaseScreen<OneStudent & { signInStatus: SignInStatus }> {
  store = new ChangeStuStatusStore(this.params, this.params.signInStatus);

  render() {
    return (
      <FormPage store={this.store} submitText="确定">
        <VkSelect id="signInStatus" label="修改学员出勤状态" options={choices} initialValue={this.params.signInStatus} />
        <Textarea
          id="signInStatusChangeReason"
          label="修改原因"
          count={300}
          rows={5}
          required
          placeholder="请输入修改原因"
          rules={reasonRules}
          last
        />
      </FormPage>
    );
  }
}
