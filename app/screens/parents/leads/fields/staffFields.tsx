import { FieldRow, PickRow } from '../../../../forms/rows';
import { navigate } from '../../../../navigation/NavigationService';
import { ContactSelectorOwnerType } from '../../../../services/contacts/personKinds';
import type { StaffUser } from '../../../../services/parents/InfoLibApi';
import type { CustomField } from './CustomField';

interface StaffRowProps {
  label: string;
  users?: StaffUser[];
  limitNum: number;
  /** Offers only those who may own such records. */
  ownerType?: ContactSelectorOwnerType;
  onChange?(users?: StaffUser[]): void;
  last?: boolean;
}

function StaffRow({ label, users = [], limitNum, ownerType, onChange, last }: StaffRowProps) {
  const pick = () => navigate('ContactSelectorScreen', { ownerType, users, limitNum, title: '是否确定选择', callback: onChange });
  return (
    <FieldRow last={last}>
      <PickRow label={label} text={users.map(({ name }) => name).join(',')} placeholder="请选择" onPress={pick} />
    </FieldRow>
  );
}

export const ParentOwnerField = ({ value, onChange, last }: CustomField<StaffUser>) => (
  <StaffRow
    label="家长负责人"
    users={value && [value]}
    limitNum={1}
    ownerType={ContactSelectorOwnerType.Family}
    onChange={(users) => onChange?.(users?.[0])}
    last={last}
  />
);

export const ParentSharerField = ({ value, onChange, last }: CustomField<StaffUser[]>) => (
  <StaffRow label="共享人" users={value} limitNum={2} onChange={onChange} last={last} />
);

ParentOwnerField.custom = true;
ParentSharerField.custom = true;
