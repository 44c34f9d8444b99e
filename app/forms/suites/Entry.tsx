import dayjs from 'dayjs';
import { useState } from 'react';
import { type Person, StaffField } from '../controls/VkContact';
import { VkDate } from '../controls/VkDate';
import { DynamicForm } from '../DynamicForm';
import { ShownRow } from './ShownRow';
import { suite, type SuiteProps, useSuiteValue } from './suite';
import { useStaffLookup } from './useStaffLookup';

export interface EntryValue {
  applicant: Person[];
  contact: string;
  entryDate: string;
}

const ENTERING = 0;

const blank: EntryValue = { applicant: [], contact: '', entryDate: '' };

function EntryView(props: SuiteProps<EntryValue>) {
  const { initialValue = blank } = props;
  const update = useSuiteValue(blank, props);
  const lookUp = useStaffLookup(props.getUser);
  const [contact, setContact] = useState(initialValue.contact);

  const choose = (applicant: Person[]) => {
    const show = (phone = '') => {
      setContact(phone);
      update({ applicant, contact: phone });
    };
    show();
    lookUp(applicant, ({ phone }) => show(phone));
  };

  return (
    <DynamicForm>
      <StaffField id="VkContact" label="入职人员姓名" required status={ENTERING} userInfo={initialValue.applicant} onChange={choose} />
      <ShownRow label="联系方式" text={contact} />
      <VkDate
        id="VkDate"
        label="入职日期"
        required
        placeholder="请选择"
        initialValue={initialValue.entryDate || undefined}
        minDate={dayjs().subtract(50, 'year').startOf('year')}
        maxDate={dayjs().add(100, 'year').endOf('year')}
        onChange={(date) => update({ entryDate: date?.toISOString() ?? '' })}
      />
    </DynamicForm>
  );
}

export const Entry = suite(EntryView);
