import { FormPage, required, VkSelect } from '../../../forms';
import { FormObject } from '../../../forms/FormObject';
import type { FormPageStore } from '../../../forms/FormPage';
import { BaseScreen } from '../../../navigation/BaseScreen';
import { screenInFront } from '../../../navigation/NavigationService';
import { tryOrAlert } from '../../../ui/dialogs/tryOrAlert';
import { frequencies, lookAtWeek } from '../repetition';
import { ruleBook, type SlotParams } from './ruleBook';
import { SlotRow } from './SlotRow';

export interface RuleParams extends SlotParams {
  /** The id of the rule. */
  scheduleId: string;
}

const weeks = Array.from({ length: 50 }, (_, index) => ({ label: `${index + 1}周`, value: index + 1 }));

export class RepeatRuleStore implements FormPageStore {
  readonly form = new FormObject();

  constructor(private readonly params: RuleParams) {}

  submit = async () => {
    const { goBack } = screenInFront();
    const values = await this.form.validateFields();
    if (!values) return;
    const [weekTotal] = values.weekAmount as number[];
    const weekStatus = Number(values.frequency[0]) as 0 | 1;
    const { scheduleId: id, date, teacherId } = this.params;
    const repeat = () => ruleBook(this.params).repeat({ id, weekTotal, weekStatus });
    const once = { subject: `repeated slot rule ${id}`, look: () => lookAtWeek(date, 1 + weekStatus, teacherId) };
    // The first week is the one that already has the rule, so a single week means that nothing is repeated.
    if (weekTotal === 1 || (await tryOrAlert('提交中...', repeat, undefined, once)) === 'done') goBack();
  };
}

/** Repeats a slot's rule in the weeks that follow. */
export class PreScheduleBatchAddScreen extends BaseScreen<RuleParams> {
  store = new RepeatRuleStore(this.params);

  render() {
    const { date, startTime, endTime } = this.params;
    return (
      <FormPage store={this.store}>
        <SlotRow date={date} startTime={startTime} endTime={endTime} />
        <VkSelect id="weekAmount" label="设置周数" placeholder="请选择" required options={weeks} rules={required('周数不能为空')} />
        <VkSelect id="frequency" label="设置频率" placeholder="请选择" required options={frequencies} rules={required('频率不能为空')} />
      </FormPage>
    );
  }
}
