import dayjs from 'dayjs';
import { observer } from 'mobx-react';
import { FormPage, VkDate } from '../../../forms';
import { BaseScreen } from '../../../navigation/BaseScreen';
import { calendarRange } from '../../../services/timetables/weeks';
import { ModalAlert } from '../../../ui/dialogs/ModalAlert';
import { tryOrAlert } from '../../../ui/dialogs/tryOrAlert';
import { DayRangeStore } from '../DayRangeStore';
import type { RuleParams } from './PreScheduleBatchAddScreen';
import { ruleBook } from './ruleBook';
import { SlotRow } from './SlotRow';

export class DeleteRulesStore extends DayRangeStore {
  protected readonly question = '此操作将会删除所选时间范围内该时段的预排，是否继续?';

  constructor(private readonly params: RuleParams) {
    super();
  }

  /** Teachers' own rules are not deleted. If there are any, the user is asked whether to delete the others. */
  protected async deleteBetween(days: [Date, Date], goBack: () => void) {
    const book = ruleBook(this.params);
    const { scheduleId } = this.params;
    let asks = false;
    const outcome = await tryOrAlert('提交中...', async () => {
      asks = (await book.wouldSkip(scheduleId, ...days)) !== false;
      if (!asks) await book.removeBetween(scheduleId, ...days);
    });
    if (outcome !== 'done') return;
    if (!asks) return goBack();
    ModalAlert({
      content: '此时间范围内存在课表所属人设置的时段，确定要跳过这些时段继续删除？',
      onPress: () => void this.doDel(days, goBack),
    });
  }

  private async doDel(days: [Date, Date], goBack: () => void) {
    const remove = () => ruleBook(this.params).removeBetween(this.params.scheduleId, ...days);
    if ((await tryOrAlert('提交中...', remove)) === 'done') goBack();
  }
}

/** Deletes the rules of a slot over some weeks. */
@observer
export class PreScheduleBatchDelScreen extends BaseScreen<RuleParams> {
  store = new DeleteRulesStore(this.params);
  today = dayjs().startOf('day').toDate();
  latest = calendarRange().maxDate;

  render() {
    const { store, today, latest } = this;
    const { date, startTime, endTime } = this.params;
    return (
      <FormPage store={this.store} submitText="删除" isRed>
        <SlotRow date={date} startTime={startTime} endTime={endTime} />
        <VkDate
          id="startDate"
          label="开始时间"
          placeholder="请选择"
          required
          minDate={today}
          maxDate={store.endDate ?? latest}
          onChange={store.setStartDate}
        />
        <VkDate
          id="endDate"
          label="结束时间"
          placeholder="请选择"
          required
          minDate={store.startDate ?? today}
          maxDate={latest}
          onChange={store.setEndDate}
        />
      </FormPage>
    );
  }
}
