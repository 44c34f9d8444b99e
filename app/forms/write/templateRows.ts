import type { FormTemplateModel, ProcessField } from '../../services/approvals/FormApi';
import type { Region } from '../../services/contacts/AddressBookApi';
import type { FormItem } from '../DynamicForm';
import { ComponentName } from '../template/ComponentName';
import type { TemplateItem } from '../template/settings';
import { TemplateFormatter } from '../template/TemplateFormatter';

const WITH_ADDRESS: string[] = [ComponentName.ADDRESS, ComponentName.TRAVEL];

export const needsRegions = (items: TemplateItem[]) => items.some(({ componentName }) => WITH_ADDRESS.includes(componentName));

/** The fields that a process names: as JSON, or as a text that says there are none. */
export function readFields(text?: string): ProcessField[] {
  const fields = text ? JSON.parse(text) : null;
  return Array.isArray(fields) ? fields : [];
}

/** Whether there is anybody to decide on a form or to be told of it. */
export const hasProcess = ({ procTemplate }: FormTemplateModel) => !!procTemplate?.body && !!JSON.parse(procTemplate.body)?.childNode;

interface RowsOptions {
  androidKey?: string;
  iosKey?: string;
  user: { name: string; userId: string; phone: string };
  regions?: Region[];
  suiteValue?: Record<string, any>;
  filled?: { id: string; value?: any }[];
}

/** The rows of a template, without those that nobody fills in on a phone. */
export function rowsOf(items: TemplateItem[], { androidKey, iosKey, user, regions, suiteValue, filled }: RowsOptions): FormItem[] {
  const { name, userId, phone } = user;
  return TemplateFormatter.formatData(items, androidKey, iosKey, name, userId, phone, suiteValue, regions, filled).filter(
    (item) => item !== null,
  );
}
