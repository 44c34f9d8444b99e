import { observer } from 'mobx-react';
import { FormPage, Textarea, VkDate } from '../../../forms';
import { FieldRow, PickRow } from '../../../forms/rows';
import { BaseScreen } from '../../../navigation/BaseScreen';
import type { CallContent } from '../../../services/calls/PhoneCallRecord';
import { now } from '../../../services/utils/days';
import { isStrNull, isTimeNull } from '../../../ui/details/formatters';
import { GreySpacer } from '../../../ui/views/GreySpacer';
import { Loaded } from '../../../ui/views/Loaded';
import { RecordingRows } from '../recording/RecordingRows';
import { type CallFormParams, CallFormStore } from './CallFormStore';
import { directionText, lengthText } from './callRows';

const [STUDENT_LIMIT, PARENT_LIMIT] = [500, 300];

const ShownRow = ({ label, text }: { label: string; text?: string }) => (
  <FieldRow>
    <PickRow label={label} text={isStrNull(text)} />
  </FieldRow>
);

/** What was said in a call, to be written down. */
@observer
export class CallRecodeForm extends BaseScreen<CallFormParams> {
  store = new CallFormStore(this.params);

  renderForm = ({ callContent, nextContactTime }: CallContent) => {
    const { data: call, isStu } = this.store;
    return (
      <FormPage store={this.store} submitText="保存">
        <ShownRow label={isStu ? '回访时间' : '联系时间'} text={isTimeNull(call.createdAt)} />
        <ShownRow label="操作人" text={call.operator} />
        <ShownRow label={isStu ? '回访对象' : '家长姓名'} text={isStu ? call.callee : (call.parentName ?? call.familyName)} />
        <ShownRow label="被叫号码" text={isStu ? call.toPhone : call.contactNumber} />
        <ShownRow label="通话时长" text={lengthText(isStu ? call.duration : call.callLastsTime)} />
        {!isStu && <ShownRow label="外呼类型" text={directionText(call.callType)} />}
        <RecordingRows url={isStu ? call.tapeUrl : call.callUrl} size={50} />
        {!isStu && (
          <VkDate id="nextContactTime" label="下次联系时间" placeholder="请选择" minDate={now} initialValue={nextContactTime} last />
        )}
        <GreySpacer />
        <Textarea
          id="callContent"
          label="通话内容"
          placeholder="请输入"
          rows={5}
          count={isStu ? STUDENT_LIMIT : PARENT_LIMIT}
          initialValue={callContent?.trim()}
          last
        />
      </FormPage>
    );
  };

  render() {
    const { callContent } = this.store;
    return (
      <Loaded data={callContent.data} load={callContent.load}>
        {this.renderForm}
      </Loaded>
    );
  }
}
