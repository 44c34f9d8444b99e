import type { FormItem } from '../DynamicForm';
import type { FormValues } from '../FormObject';
import { labelOf } from '../options';
import type { TemplateProps } from '../template/settings';
import { formatDate, formatTime, momentOf } from './formatters';
import { placeOf } from './placeOf';
import { listOf, recordOf, textOf } from './shapes';

/** One entry of a submitted record. */
export interface StoredItem {
  id: string;
  componentName: string;
  value?: any;
}

/** For controls whose value differs from what the record stores. */
interface Conversion {
  store?: (held: any, props: TemplateProps) => unknown;
  /** The initial value with which the control shows what was stored. */
  restore?: (stored: any, props: TemplateProps) => unknown;
  isFilled?: (held: any, props: TemplateProps) => boolean;
}

const isEmpty = (value: unknown): boolean => {
  if (typeof value === 'string') return !value.trim();
  return value == null || (Array.isArray(value) && value.every(isEmpty));
};

const toDate = (value: unknown) => momentOf(value)?.toDate();

const singleChoice: Conversion = {
  store: (held) => textOf(listOf(held)[0]),
  restore: textOf,
};

const multipleChoice: Conversion = {
  store: (held) => listOf(held).map(labelOf),
  restore: (stored) => listOf(stored).map(textOf).filter(Boolean),
};

/** Rows that need no input count as filled. */
const given: Conversion = { isFilled: () => true };

const conversions: Record<string, Conversion> = {
  VkSelect: singleChoice,
  VkMultiSelect: multipleChoice,
  VkDropDown: {
    store: (held, { multiple }) => (multiple ? listOf(held).map(labelOf).join(',') : singleChoice.store!(held, {})),
    restore: (stored, { multiple }) => (multiple ? textOf(stored).split(',').filter(Boolean) : textOf(stored)),
  },
  VkDate: {
    store: (held) => toDate(held)?.toISOString(),
    restore: toDate,
  },
  VkDateRange: {
    store: ([start, end, duration], { type }) => {
      const format = type === 'datetime' ? formatTime : formatDate;
      return [format(start), format(end), textOf(duration)];
    },
    restore: (stored) => {
      const [start, end, duration] = listOf(stored);
      return [toDate(start), toDate(end), textOf(duration)];
    },
    isFilled: ([start, end]) => !isEmpty(start) && !isEmpty(end),
  },
  VkImagePicker: {
    store: (held) => listOf(held).map((url) => ({ url })),
    restore: (stored) =>
      listOf(stored)
        .map((picture) => textOf(recordOf(picture).url))
        .filter(Boolean),
  },
  VkAmount: {
    store: (held, { upper = true }) => (isEmpty(held) ? undefined : { money: textOf(held), upper }),
    restore: (stored) => textOf(recordOf(stored).money ?? stored),
  },
  VkAddress: {
    store: (held, { adressData }) => placeOf(held, adressData),
    restore: (stored) => {
      const { province, city, prefecture, detailLocal } = recordOf(stored);
      return { province: textOf(province), city: textOf(city), prefecture: textOf(prefecture), detail: textOf(detailLocal) };
    },
    isFilled: (held) => !isEmpty(listOf(held)[0]),
  },
  VkLocation: {
    store: (held) => (recordOf(held).address ? held : undefined),
    restore: (stored) => (recordOf(stored).address ? stored : ''),
    isFilled: (held) => !!recordOf(held).address,
  },
  VkSplitLine: { ...given, store: (_, { lineType }) => lineType },
  VkDescription: given,
  VkCalculate: given,
};

const conversionOf = (componentName: string): Conversion => (Object.hasOwn(conversions, componentName) ? conversions[componentName] : {});

/** The values of an item's fields. A date range has three fields, and a record stores them under the id of the first. */
export const heldBy = ({ props: { id } }: FormItem, values: FormValues) =>
  Array.isArray(id) ? id.map((field) => values[field]) : values[id];

/** What a record stores of a form. */
export const storedValues = (items: FormItem[], values: FormValues): StoredItem[] =>
  items.map((item) => {
    const { componentName, props } = item;
    const { store = (held: unknown) => held } = conversionOf(componentName);
    return { id: [props.id].flat()[0], componentName, value: store(heldBy(item, values), props as TemplateProps) };
  });

/** Whether an item of a form is filled in. Templates can require an item without giving it a rule that checks this. */
export function isFilled(item: FormItem, values: FormValues) {
  const held = heldBy(item, values);
  return conversionOf(item.componentName).isFilled?.(held, item.props as TemplateProps) ?? !isEmpty(held);
}

/** The initial value with which a control shows what a record has stored. */
export function restoredValue(componentName: string, props: TemplateProps, stored: unknown) {
  const { restore = (value: unknown) => value } = conversionOf(componentName);
  return restore(stored, props);
}
