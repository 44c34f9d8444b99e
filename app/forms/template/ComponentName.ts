/** Every kind of entry that a form template can hold. */
export const ComponentName = {
  GROUP: 'Group',
  INPUT: 'Input',
  TEXTAREA: 'Textarea',
  NUMBER_INPUT: 'NumberInput',
  SELECT: 'VkSelect',
  MULTI_SELECT: 'VkMultiSelect',
  DROP_DOWN: 'VkDropDown',
  DATE_PICKER: 'VkDate',
  DATE_RANGE_PICKER: 'VkDateRange',
  IMAGE_PICKER: 'VkImagePicker',
  DESCRIPTION: 'VkDescription',
  ADDRESS: 'VkAddress',
  LOCATION: 'VkLocation',
  AMOUNT: 'VkAmount',
  ANNEX: 'VkAnnex',
  CONTACT: 'VkContact',
  DEPARTMENT: 'VkDepartment',
  CALCULATE: 'VkCalculate',
  SPLIT_LINE: 'VkSplitLine',
  REFUND_APPROVE: 'RefundApprove',
  RECOMMENDATION: 'Recommendation',
  ENTRY: 'Entry',
  RESIGNATION: 'Resignation',
  LEAVE: 'Leave',
  ADJUSTMENT: 'Adjustment',
  TRAVEL: 'Travel',
  STUDENT_LEAVE: 'StudentLeave',
  LECTURE: 'Lecture',
} as const;

export type ComponentName = (typeof ComponentName)[keyof typeof ComponentName];

/** The kinds that stand for a whole section of an application. */
export const formSuiteList: string[] = [
  ComponentName.REFUND_APPROVE,
  ComponentName.RECOMMENDATION,
  ComponentName.ENTRY,
  ComponentName.RESIGNATION,
  ComponentName.LEAVE,
  ComponentName.ADJUSTMENT,
  ComponentName.TRAVEL,
  ComponentName.STUDENT_LEAVE,
  ComponentName.LECTURE,
];
