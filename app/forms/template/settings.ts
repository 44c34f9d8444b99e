import type { ComponentName } from './ComponentName';
import { constant } from './constant';

export interface TemplateProps {
  /** Unique in its template; the sub-fields of a suite have the suite's. */
  id?: string;
  label?: any;
  [prop: string]: any;
}

/** One entry of a form template, which is a JSON list of them. */
export interface TemplateItem {
  componentName: string;
  props: TemplateProps;
  /** The sub-fields of a suite. */
  children?: TemplateItem[];
}

export class ComponentSettings {}

export type SettingsClass = new (props?: TemplateProps) => ComponentSettings & TemplateItem;

/** The settings of a kind: what the given props leave out has its default. */
export const settingsOf = (componentName: ComponentName, defaults: () => TemplateProps) =>
  class extends ComponentSettings {
    readonly componentName = componentName;
    readonly props: TemplateProps;

    constructor(props?: TemplateProps) {
      super();
      this.props = { ...defaults(), ...props };
    }
  };

const entered = (label: string, placeholder: string) => ({
  label,
  placeholder,
  initialValue: '',
  required: true,
  editable: true,
  print: true,
});

const chosen = (label: string, initialValue: string | []) => ({ label, placeholder: '请选择', initialValue, required: true, print: true });

const options = () => ['选项1', '选项2', '选项3'];

const Input = settingsOf('Input', () => ({ ...entered('单行输入框', '请输入'), format: constant.INPUT_FORMAT.NONE }));

const Textarea = settingsOf('Textarea', () => ({ ...entered('多行输入框', '请输入'), count: 8000 }));

const NumberInput = settingsOf('NumberInput', () => ({
  ...entered('数字输入框', '请输入数字'),
  integer: false,
  numberRange: false,
  minValue: '',
  maxValue: '',
  unit: '',
}));

const Select = settingsOf('VkSelect', () => ({ ...chosen('单选框', ''), options: options() }));

const MultiSelect = settingsOf('VkMultiSelect', () => ({ ...chosen('多选框', []), options: options() }));

const DropDown = settingsOf('VkDropDown', () => ({ ...chosen('下拉框', []), options: options(), multiple: false }));

const DatePicker = settingsOf('VkDate', () => ({
  ...chosen('日期', ''),
  limitSwitch: false,
  type: constant.DATE_TYPE.DATETIME,
  limitType: constant.DATE_LIMIT_TYPE.TODAY,
  limitDateTime: '',
}));

const DateRangePicker = settingsOf('VkDateRange', () => ({
  label: ['开始时间', '结束时间'],
  pcLabel: '日期范围',
  placeholder: ['开始时间', '结束时间'],
  initialValue: [],
  required: true,
  print: true,
  type: constant.DATE_TYPE.DATETIME,
  calcDuration: false,
  durationLabel: '时长',
}));

const ImagePicker = settingsOf('VkImagePicker', () => ({
  label: '图片',
  initialValue: [],
  required: true,
  print: true,
  limit: 3,
  takePhotoUpload: false,
}));

const Description = settingsOf('VkDescription', () => ({
  initialValue: [],
  print: true,
  description: '请输入说明文字',
  url: '',
  hiddenInForm: false,
}));

const Address = settingsOf('VkAddress', () => ({
  ...entered('地址', '请输入'),
  initialValue: { province: '', city: '', prefecture: '', detail: '' },
  addrType: constant.ADDRESS_TYPE.DETAIL_ADDR,
}));

const Location = settingsOf('VkLocation', () => ({
  ...entered('定位', '获取'),
  initialValue: { lnt: '', lat: '', poi: '' },
  showLngAndLat: false,
  adjustRange: false,
  range: 500,
}));

const Amount = settingsOf('VkAmount', () => ({ ...entered('金额(元)', '请输入金额'), upper: true }));

const Annex = settingsOf('VkAnnex', () => ({
  label: '附件',
  initialValue: [],
  required: true,
  print: true,
  type: constant.ANNEX_FORMAT.WORD,
  limit: 3,
  size: 20,
  quality: '',
}));

const Contact = settingsOf('VkContact', () => ({
  ...chosen('联系人', []),
  required: false,
  multiple: true,
  type: constant.CONTACT_TYPE.DEP,
}));

const Department = settingsOf('VkDepartment', () => ({
  ...chosen('部门', []),
  required: false,
  multiple: true,
  type: constant.DEPARTMENT_TYPE.ORG,
}));

const Calculate = settingsOf('VkCalculate', () => ({
  label: '计算公式',
  placeholder: '自动计算数值',
  print: true,
  formula: [],
  upper: true,
}));

const SplitLine = settingsOf('VkSplitLine', () => ({ label: '分割线', print: true, lineType: constant.SPLIT_LINE_TYPE.SOLID }));

export const ControlLibrarySettings = Object.freeze({
  Input,
  Textarea,
  NumberInput,
  Select,
  MultiSelect,
  DropDown,
  DatePicker,
  DateRangePicker,
  ImagePicker,
  Description,
  Address,
  Location,
  Amount,
  Annex,
  Contact,
  Department,
  Calculate,
  SplitLine,
});
