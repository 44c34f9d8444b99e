import { required } from '../../../forms';
import type { VisitParent } from '../../../services/visits/MyVisitApi';
import { EscortType, purposeText, type VisitRecord } from '../../../services/visits/VisitRecord';
import { RadioGroupField } from '../../../ui/rows/RadioGroupField';
import { RouteSelectField } from '../../../ui/rows/RouteSelectField';
import { ParentPickerField } from './ParentPickerField';
import type { VisitFormStore } from './VisitFormStore';

/** Rows that several forms have. A form reads its rows' properties, so these are functions and no components. */

const shared = { placeholder: '请选择', required: true, showError: true };

interface ParentRow {
  parent?: VisitParent;
  /** The parent can't be changed. */
  disabled?: boolean;
  onChange?: (parent?: VisitParent) => void;
}

export const parentRow = ({ parent, ...row }: ParentRow) => (
  <ParentPickerField {...shared} {...row} id="parentInfo" label="家长" initialValue={parent} rules={required('请选择家长')} />
);

/** The row of the parent with whom the appointment is. */
export const fixedParentRow = ({ pubFamilyId: id, pubFamilyName: name, phone }: VisitRecord) =>
  parentRow({ parent: { id, name, phone }, disabled: true });

export const channelRow = (id?: string, name?: string) => (
  <RouteSelectField
    {...shared}
    id="configVisitChannelId"
    label="渠道"
    page="MyVisitChanelSelectScreen"
    initialValue={id}
    initialShowStr={name}
    rules={required('请选择渠道')}
  />
);

export const escortRow = (code?: number) => (
  <RouteSelectField
    {...shared}
    id="escortType"
    label="随行人员类型"
    page="MyVisitAccompanyTypeSelectScreen"
    initialValue={code || undefined}
    initialShowStr={EscortType[code!]}
    rules={required('请选择随行人员类型')}
  />
);

export const purposeRow = ({ setPurposeInfo }: VisitFormStore, code?: number) => (
  <RouteSelectField
    {...shared}
    id="visitingPurpose"
    label="到访目的"
    page="VisitPurposeSelectScreen"
    initialValue={code || undefined}
    initialShowStr={purposeText(code)}
    callback={setPurposeInfo}
    rules={required('请选择到访目的')}
  />
);

const genders = [
  { label: '男', value: 1 },
  { label: '女', value: 0 },
];

export const genderRow = (gender?: 0 | 1) => <RadioGroupField id="stuGender" title="性别" data={genders} initialValue={gender} />;
