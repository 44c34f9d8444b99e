import { observer } from 'mobx-react';
import { FormPage, required, VkDate } from '../../../forms';
import { FieldRow, PickRow } from '../../../forms/rows';
import { ShownRow } from '../../../forms/suites/ShownRow';
import { BaseScreen } from '../../../navigation/BaseScreen';
import { Loaded } from '../../../ui/views/Loaded';
import { channelRow, escortRow, fixedParentRow, purposeRow } from './rows';
import { StuSelectField } from './StuSelectField';
import { type UpdateVisitApntParams, UpdateVisitApntStore } from './UpdateVisitApntStore';

/** Moves an appointment, or changes what it is about. */
@observer
export class UpdateVisitApntScreen extends BaseScreen<UpdateVisitApntParams> {
  store = new UpdateVisitApntStore(this.params.data);

  componentDidMount() {
    void this.store.inviter.load();
  }

  renderForm = () => {
    const { store } = this;
    const { data, parentId } = this.params;
    const hasPlan = !!data.approveId || !!store.applyData;
    const channel = store.channelOf(data.channel);
    return (
      <FormPage store={store}>
        {fixedParentRow({ ...data, pubFamilyId: parentId ?? data.pubFamilyId })}
        <StuSelectField
          id="stuInfo"
          keepsStudent
          initialValue={{ name: data.stuName, gender: data.gender ?? data.stuGender, school: data.stuSchool, grade: data.stuGrade }}
        />
        {channelRow(channel?.id, channel?.name)}
        <ShownRow label="邀约人员" text={store.inviter.data} />
        {escortRow(data.escortType)}
        {purposeRow(store, data.visitingPurpose)}
        <FieldRow>
          <PickRow label="咨询预案" text={hasPlan ? '已添加' : '请添加'} onPress={hasPlan ? undefined : store.onFillConsultPlan} />
        </FieldRow>
        <VkDate
          id="apntTime"
          label="预约时间"
          type="datetime"
          placeholder="请选择"
          required
          initialValue={data.promiseDateTime}
          minDate={store.earliest}
          maxDate={store.latest}
          rules={required('请选择预约日期时间')}
        />
      </FormPage>
    );
  };

  render() {
    const { channelInfo } = this.store;
    return (
      <Loaded data={channelInfo.data} load={channelInfo.load}>
        {this.renderForm}
      </Loaded>
    );
  }
}
