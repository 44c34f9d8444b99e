import { ComponentName } from '../template/ComponentName';

/** The kinds of entries that a record can show: those of the templates, and the number of its approval. */
export const FormComponentName = {
  PROC_ID: 'ProcId',
  INPUT: ComponentName.INPUT,
  TEXTAREA: ComponentName.TEXTAREA,
  NUMBER_INPUT: ComponentName.NUMBER_INPUT,
  VK_SELECT: ComponentName.SELECT,
  VK_MULTI_SELECT: ComponentName.MULTI_SELECT,
  VK_DROP_DOWN: ComponentName.DROP_DOWN,
  VK_CONTACT: ComponentName.CONTACT,
  VK_DEPARTMENT: ComponentName.DEPARTMENT,
  VK_CALCULATE: ComponentName.CALCULATE,
  VK_DATE: ComponentName.DATE_PICKER,
  VK_DATE_RANGE: ComponentName.DATE_RANGE_PICKER,
  VK_ADDRESS: ComponentName.ADDRESS,
  VK_IMAGE_PICKER: ComponentName.IMAGE_PICKER,
  VK_DESCRIPTION: ComponentName.DESCRIPTION,
  VK_AMOUNT: ComponentName.AMOUNT,
  VK_ANNEX: ComponentName.ANNEX,
  VK_SPLIT_LINE: ComponentName.SPLIT_LINE,
  VK_LOCATION: ComponentName.LOCATION,
  ENTRY: ComponentName.ENTRY,
  ADJUSTMENT: ComponentName.ADJUSTMENT,
  LEAVE: ComponentName.LEAVE,
  RESIGNATION: ComponentName.RESIGNATION,
  TRAVEL: ComponentName.TRAVEL,
  REFUND_APPROVE: ComponentName.REFUND_APPROVE,
  RECOMMENDATION: ComponentName.RECOMMENDATION,
  STUDENT_LEAVE: ComponentName.STUDENT_LEAVE,
  LIBRARY: ComponentName.LECTURE,
} as const;

export type FormComponentName = (typeof FormComponentName)[keyof typeof FormComponentName];
