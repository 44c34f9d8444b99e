import dayjs from 'dayjs';
import { useEffect, useEffectEvent, useState } from 'react';
import { notice } from '../../services/notices/notice';
import { type Person, StaffField } from '../controls/VkContact';
import { VkDate } from '../controls/VkDate';
import { VkSelect } from '../controls/VkSelect';
import { DynamicForm } from '../DynamicForm';
import { constant } from '../template/constant';
import { ShownRow } from './ShownRow';
import { suite, type SuiteProps, useSuiteValue } from './suite';
import { useStaffLookup } from './useStaffLookup';

export interface ResignationValue {
  applicant: Person[];
  entryDate: string;
  scheduledResignationDate: string;
  reason: string;
}

const LEAVING = 1;

const blank: ResignationValue = { applicant: [], entryDate: '', scheduledResignationDate: '', reason: '' };

function ResignationView(props: SuiteProps<ResignationValue> & { reasonOptions?: string[] }) {
  const { initialValue = blank, reasonOptions = constant.RESIGNATION_REASON, navigation } = props;
  const update = useSuiteValue(blank, props);
  const lookUp = useStaffLookup(props.getUser);
  const [entryDate, setEntryDate] = useState(initialValue.entryDate);

  const show = (applicant: Person[], date = '', given = false) => {
    setEntryDate(date);
    update({ applicant, entryDate: date }, given);
  };

  const findOwnEntry = useEffectEvent(() => {
    const { applicant = [] } = initialValue;
    lookUp(applicant, ({ entryTime }) => {
      if (entryTime) return show(applicant, entryTime, true);
      notice.text('您并未入职');
      // Somebody may have gone on to another screen, which is not the one to close.
      if (navigation?.isFocused?.() ?? true) navigation?.goBack();
    });
  });
  useEffect(() => findOwnEntry(), []);

  const choose = (applicant: Person[]) => {
    show(applicant);
    lookUp(applicant, ({ entryTime }) => show(applicant, entryTime && dayjs(entryTime).toISOString()));
  };

  return (
    <DynamicForm>
      <StaffField id="VkContact" label="申请人" required status={LEAVING} userInfo={initialValue.applicant} onChange={choose} />
      <ShownRow label="入职日期" text={entryDate && dayjs(entryDate).format('YYYY-MM-DD')} />
      <VkDate
        id="VkDateResignation"
        label="预计离职日期"
        required
        placeholder="请选择"
        initialValue={initialValue.scheduledResignationDate || undefined}
        minDate={entryDate || undefined}
        maxDate={dayjs().add(50, 'year').endOf('year')}
        onChange={(date) => update({ scheduledResignationDate: date?.toISOString() ?? '' })}
      />
      <VkSelect
        id="VkSelect"
        label="离职原因"
        required
        placeholder="请选择"
        options={reasonOptions}
        initialValue={initialValue.reason}
        onChange={([reason]) => update({ reason })}
      />
    </DynamicForm>
  );
}

export const Resignation = suite(ResignationView);
