import dayjs from 'dayjs';
import { FormObject } from '../../../forms/FormObject';
import type { FormPageStore } from '../../../forms/FormPage';
import { sendAndClose } from '../../../navigation/sendAndClose';
import { CallRecord } from '../../../services/calls/CallRecord';
import type { PhoneCallRecord } from '../../../services/calls/PhoneCallRecord';
import { notice } from '../../../services/notices/notice';
import { regSpaceWrap } from '../../../ui/texts/regSpaceWrap';
import { CallContentStore } from './CallContentStore';

export interface CallFormParams {
  item: PhoneCallRecord;
  isStu?: boolean;
  stuId?: string;
}

/** A blank stands for an emptied text: the HTTP client would leave out an empty one. */
const EMPTIED = ' ';

/** The form in which somebody writes down what was said. */
export class CallFormStore extends CallContentStore implements FormPageStore {
  readonly form = new FormObject();

  constructor(private readonly params: CallFormParams) {
    super(params.item, !!params.isStu);
  }

  submit = async () => {
    if (!(await this.form.validateFields())) return notice.text('填写格式不对请重新输入！');
    await sendAndClose({ working: '提交中...', send: this.send });
  };

  /** Sends only what the user has changed, because a colleague may have changed the rest meanwhile. */
  private send = async () => {
    const now = await this.read();
    const values = { ...now, ...this.form.getChangedValues() };
    const change = { id: this.id, callContent: regSpaceWrap(values.callContent) || EMPTIED };
    if (this.isStu) return CallRecord.putStuCallContent({ ...change, studentId: this.params.stuId! });
    return CallRecord.putCallContent({ ...change, nextContactTime: dayjs(values.nextContactTime ?? undefined).toISOString() });
  };
}
