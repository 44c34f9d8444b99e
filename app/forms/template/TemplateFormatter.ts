import dayjs from 'dayjs';
import type { Region } from '../../services/contacts/AddressBookApi';
import { isMissing } from '../../services/utils/data';
import { plainNumber, plainPhone } from '../../services/utils/plainText';
import type { FormItem } from '../DynamicForm';
import { restoredValue } from '../record/storedValues';
import { type Rule, Rules } from '../rules';
import { constant } from './constant';
import { rules as formatRules } from './formatRules';
import type { TemplateItem, TemplateProps } from './settings';

interface FilledValue {
  id: string;
  value?: any;
}

/** Whom and what a form is filled in for. */
interface Occasion {
  androidKey?: string;
  iosKey?: string;
  user: { userId: string; name: string };
  phone: string;
  suiteValue?: Record<string, any>;
  addressData?: Region[];
  filled: FilledValue[];
}

/** Most formats have their test and message in one record. The rest have a bare test, and their message in the catalogue. */
function rulesOfFormat(format?: string): Rule[] {
  if (!format || !Object.hasOwn(formatRules, format)) return [];
  const test = format === 'floatingNumber' ? Rules.floating.pattern : Rules[format as keyof typeof Rules];
  const { message } = formatRules[format as keyof typeof formatRules];
  if (test instanceof RegExp) return [{ pattern: test, message }];
  if (typeof test === 'function') return [{ validator: test, message }];
  return test ? [test] : [];
}

/**
 * What is missing counts as 0, with two exceptions: an optional field may stay empty, and a missing maximum is no limit where 0 would leave
 * no number to enter.
 */
function rangeRule({ minValue, maxValue, required }: TemplateProps): Rule {
  const least = Number(minValue);
  const isOpen = isMissing(maxValue) && least >= 0;
  const most = isOpen ? Infinity : Number(maxValue);
  const isOutside = (value: unknown) => (required || !isMissing(value)) && (Number(value) < least || Number(value) > most);
  return {
    validator: (rule, value, report) => (isOutside(value) ? report(rule.message) : report()),
    message: isOpen ? `请输入不小于${least}的数字` : `请输入${least}-${most}的数字`,
  };
}

function formatNumberInput({ props }: TemplateItem) {
  const rules = [...rulesOfFormat(props.format), props.integer ? Rules.integer : Rules.floating];
  return props.numberRange ? [...rules, rangeRule(props)] : rules;
}

function getLimitDatePickRange({ type, limitDateTime, limitSwitch, limitType }: TemplateProps): { minDate?: Date; maxDate?: Date } {
  const { TODAY, BEFORE, AFTER, RANGE } = constant.DATE_LIMIT_TYPE;
  if (!limitSwitch) return {};
  const today = dayjs();
  const wholeDays = type === constant.DATE_TYPE.DATE;
  const dateOf = (text: string) => (text ? dayjs(text).toDate() : undefined);
  switch (limitType) {
    case TODAY:
      return { minDate: today.startOf('day').toDate(), maxDate: today.endOf('day').toDate() };
    case BEFORE: {
      const yesterday = today.subtract(1, 'day');
      return { maxDate: dateOf(limitDateTime) ?? (wholeDays ? yesterday.startOf('day') : yesterday.endOf('day')).toDate() };
    }
    case AFTER: {
      const tomorrow = today.add(1, 'day');
      return { minDate: dateOf(limitDateTime) ?? (wholeDays ? tomorrow.endOf('day') : tomorrow.startOf('day')).toDate() };
    }
    case RANGE:
      return { minDate: dateOf(limitDateTime?.[0]), maxDate: dateOf(limitDateTime?.[1]) };
    default:
      return {};
  }
}

const resultInitValues = (filled: FilledValue[], id?: string) => filled.find((entry) => entry.id === id)?.value ?? null;

export class BaseFormItem {
  constructor(private readonly item: TemplateItem) {}

  handleData() {
    const { id, icon, label, name, placeholder, required, initialValue, format } = this.item.props;
    return { id, icon, label, name, placeholder, required, initialValue: initialValue || '', rules: rulesOfFormat(format) };
  }
}

type OwnProps = (props: TemplateProps, occasion: Occasion) => object;

const copy =
  (...names: string[]): OwnProps =>
  (props) =>
    Object.fromEntries(names.map((name) => [name, props[name]]));

const phoneFormats = ['phone', 'mobilePhone', 'telephone'];
const numberFormats = ['money', 'number', 'integer', 'floatingNumber', 'twoTimes', 'threeTimes', 'fourTimes'];

const controls: Record<string, OwnProps> = {
  Input: ({ format = '' }) => {
    if (phoneFormats.includes(format)) return { plain: plainPhone };
    return numberFormats.includes(format) ? { plain: plainNumber } : {};
  },
  NumberInput: (props, occasion) => ({
    ...copy('integer', 'numberRange', 'minValue', 'maxValue', 'unit')(props, occasion),
    rules: formatNumberInput({ componentName: 'NumberInput', props }),
  }),
  Textarea: copy('count'),
  VkSelect: copy('options'),
  VkMultiSelect: ({ options, multiple }) => ({ options, multiple, initialValue: [] }),
  VkDropDown: copy('options', 'multiple'),
  VkDate: (props) => ({ ...getLimitDatePickRange(props), options: props.options, type: props.type }),
  VkImagePicker: ({ limit, takePhotoUpload }) => ({ limit, takePhotoUpload, initialValue: [] }),
  VkDateRange: ({ id, type, calcDuration, durationLabel }) => ({
    id: [id, `${id}111yuan`, `${id}111yuan11`],
    initialValue: [],
    type,
    calcDuration,
    durationLabel,
  }),
  VkDescription: ({ hiddenInForm, description, url }) => ({ hiddenInForm: !hiddenInForm, description, url }),
  VkAddress: ({ addrType, initialValue }, { addressData }) => ({ addrType, adressData: addressData, initialValue }),
  VkLocation: ({ range, adjustRange }, { androidKey, iosKey }) => ({
    range,
    adjustRange,
    andrordKey: androidKey,
    iosKey,
    initialValue: '',
  }),
  VkAmount: copy('upper'),
  VkAnnex: copy('size', 'type', 'limit'),
  VkSplitLine: copy('lineType'),
  VkContact: copy('multiple', 'type'),
  VkDepartment: copy('multiple', 'type'),
  VkCalculate: copy('multiple', 'formula', 'upper'),
};

/** A suite stands for a whole application, so a form can't do without it. */
const suites: Record<string, OwnProps> = {
  Adjustment: (_, { user }) => ({ userId: user.userId, initialValue: { adjustmentTime: '' } }),
  Entry: (_, { user, phone }) => ({ initialValue: { applicant: [user], contact: phone, entryDate: '' } }),
  Leave: ({ limitEnabled, limitDay }) => ({
    limitEnabled,
    limitDay,
    initialValue: { type: 0, startTime: '', endTime: '', duration: 0, durationUnit: undefined },
  }),
  Recommendation: ({ validDays }, { user }) => ({
    validDays,
    initialValue: { parentName: '', parentContact: '', studentName: '', referrer: [], submitter: [user] },
  }),
  RefundApprove: ({ id }, { suiteValue, user, filled }) => {
    const before = resultInitValues(filled, id);
    const reason = before ? before.reason : suiteValue?.reason;
    return { initialValue: suiteValue && { ...suiteValue, reason, refundSubmitter: [user] } };
  },
  Resignation: ({ reasonOptions }, { user }) => ({
    reasonOptions,
    initialValue: { applicant: [user], scheduledResignationDate: '', entryDate: '', reason: '' },
  }),
  Travel: ({ durationUnit }, { addressData }) => ({
    adressData: addressData,
    durationUnit,
    initialValue: { reason: '', travelList: [], duration: 0, partners: [] },
  }),
  StudentLeave: (_, { suiteValue = {} }) => ({ initialValue: suiteValue }),
};

/** Their records come from the screen that opens the form, also when it is opened again. */
const givenByHost = ['RefundApprove', 'StudentLeave'];

/** What a control starts with when its form was filled in before. */
function filledBefore({ componentName, props }: TemplateItem, { filled }: Occasion) {
  const stored = resultInitValues(filled, props.id);
  if (isMissing(stored) || stored === false) return {};
  const initialValue = restoredValue(componentName, props, stored);
  // The picker opens with the persons chosen before. Otherwise choosing one more would drop them.
  return componentName === 'VkContact' ? { initialValue, userInfo: initialValue } : { initialValue };
}

function formatItem(item: TemplateItem, occasion: Occasion): FormItem | null {
  const { componentName, props } = item;
  const base = new BaseFormItem(item).handleData();
  if (Object.hasOwn(controls, componentName)) {
    const own = { ...controls[componentName](props, occasion), ...filledBefore(item, occasion) };
    return { componentName, props: { ...base, ...own } as FormItem['props'] };
  }
  if (!Object.hasOwn(suites, componentName)) return null;
  const before = givenByHost.includes(componentName) ? {} : filledBefore(item, occasion);
  return { componentName, props: { ...base, ...suites[componentName](props, occasion), ...before, required: true } as FormItem['props'] };
}

/** Makes the rows of a form from its stored template. */
export const TemplateFormatter = {
  /** An item that nobody fills in on a phone gives null. */
  formatData(
    items: TemplateItem[],
    androidKey: string | undefined,
    iosKey: string | undefined,
    userName: string,
    userId: string,
    phone: string,
    suiteValue?: Record<string, any>,
    addressData?: Region[],
    filled: FilledValue[] = [],
  ) {
    const occasion = { androidKey, iosKey, user: { userId, name: userName }, phone, suiteValue, addressData, filled };
    return items.map((item) => formatItem(item, occasion));
  },

  getLimitDatePickRange,
  formatNumberInput,
  resultInitValues,
};
