import { observer } from 'mobx-react';
import { FormPage, required, VkDate } from '../../../forms';
import { FieldRow, PickRow } from '../../../forms/rows';
import { BaseScreen } from '../../../navigation/BaseScreen';
import { type AddVisitApntParams, AddVisitApntStore } from './AddVisitApntStore';
import { channelRow, escortRow, parentRow, purposeRow } from './rows';
import { StuSelectField } from './StuSelectField';

/** Invites a parent. */
@observer
export class AddVisitApntScreen extends BaseScreen<AddVisitApntParams> {
  store = new AddVisitApntStore(this.params);

  componentDidMount() {
    void this.store.inviter.load();
  }

  render() {
    const { store } = this;
    const { parentParams, parentDisabled } = this.params;
    return (
      <FormPage store={store}>
        {parentRow({ parent: parentParams, disabled: parentDisabled, onChange: store.onParentChange })}
        <StuSelectField id="stuInfo" />
        {channelRow()}
        <FieldRow>
          <PickRow label="邀约人员" text={store.inviter.data} placeholder="请选择" />
        </FieldRow>
        {escortRow()}
        {purposeRow(store)}
        <FieldRow>
          <PickRow label="咨询预案" text={store.applyData ? '已添加' : '填写咨询预案'} onPress={store.onFillConsultPlan} />
        </FieldRow>
        <VkDate
          id="inviteDateTime"
          label="预约到访时间"
          type="datetime"
          placeholder="请选择"
          required
          minDate={store.earliest}
          rules={required('请选择预约日期时间')}
        />
      </FormPage>
    );
  }
}
