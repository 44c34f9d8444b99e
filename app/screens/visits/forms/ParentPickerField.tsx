import { FieldRow, PickRow } from '../../../forms/rows';
import type { RuleList } from '../../../forms/rules';
import { ShownRow } from '../../../forms/suites/ShownRow';
import { navigate } from '../../../navigation/NavigationService';
import type { VisitParent } from '../../../services/visits/MyVisitApi';
import { type FieldProps, shownError } from '../../../ui/rows/FieldParts';

interface ParentPickerFieldProps extends FieldProps {
  label: string;
  placeholder: string;
  disabled?: boolean;
  value?: VisitParent;
  /** Gets nothing when the picker was left without a choice. */
  onChange?: (parent?: VisitParent) => void;
  /** Read by the form around it. */
  initialValue?: VisitParent;
  rules?: RuleList;
}

/** A form row for a parent, whose number stands below. */
export function ParentPickerField({ label, placeholder, disabled, value, onChange, ...field }: ParentPickerFieldProps) {
  const open = () => navigate('MyVisitParentSelectScreen', { callBack: (parent) => onChange?.(parent) });
  return (
    <>
      <FieldRow error={shownError(field)}>
        <PickRow label={label} required={field.required} text={value?.name} placeholder={placeholder} disabled={disabled} onPress={open} />
      </FieldRow>
      <ShownRow label="联系方式" text={value?.phone} />
    </>
  );
}

ParentPickerField.custom = true;
