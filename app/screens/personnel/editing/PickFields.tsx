import { observer } from 'mobx-react';
import { useState } from 'react';
import type { FormObject } from '../../../forms/FormObject';
import { FieldRow, PickRow } from '../../../forms/rows';
import { navigate } from '../../../navigation/NavigationService';
import type { RouteKey } from '../../../services/RouteNames';
import type { Named } from '../api';
import type { PickerParams } from '../pickers/PickerParams';
import { namesOf } from './membership';

interface PickFieldProps {
  id: string;
  label: string;
  placeholder?: string;
  required?: boolean;
  last?: boolean;
  /** Whether the row shows its error. */
  showError?: boolean;
  initialValue?: string[];
  initialShowValue?: string;
  /** The organisation whose departments are offered. */
  orgId?: string;
  /** These come from the form. */
  form?: FormObject;
  value?: string[];
  onChange?: (ids: string[]) => void;
}

/** A form row whose entries are ticked on another screen. The form holds their ids. */
function pickField(page: RouteKey) {
  const Field = observer(function Field({
    id,
    form,
    value,
    initialShowValue = '',
    orgId,
    showError,
    last,
    onChange,
    ...row
  }: PickFieldProps) {
    const [showValue, setShowValue] = useState(initialShowValue);
    const callBack = (entries: Named[]) => {
      setShowValue(namesOf(entries));
      onChange?.(entries.map((entry) => entry.id));
    };
    const open = () => navigate(page, { callBack, initalValue: value, orgId } satisfies PickerParams);
    return (
      <FieldRow error={showError ? form?.getFieldError(id) : undefined} last={last}>
        <PickRow label={row.label} required={row.required} placeholder={row.placeholder} text={showValue} onPress={open} />
      </FieldRow>
    );
  });
  return Object.assign(Field, { custom: true });
}

export const DepartmentField = pickField('SelectSectionScreen');
export const RoleField = pickField('SelectRoleScreen');
