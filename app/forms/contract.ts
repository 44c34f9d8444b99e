import { observer } from 'mobx-react';
import type { ComponentType, FunctionComponent } from 'react';
import type { FormObject } from './FormObject';
import type { RuleList } from './rules';

/** What the engine hands to each control and to each child. */
export interface EngineServices {
  navigation?: { navigate(route: string, params?: object): void; goBack(): void; isFocused?(): boolean };
  /** Routes of the pickers that some controls open. */
  contactSelectScreen?: string;
  entryOrResignationSelectScreen?: string;
  selectPersonTopTabScreen?: string;
  departmentSelectScreen?: string;
  upload?: (path: string) => Promise<string>;
  deleteQiniu?: (url: string) => Promise<unknown>;
  getTimeDuration?: (start: string, end: string, unit: number) => Promise<number>;
  getRepairCount?: (userId: string) => Promise<number>;
  getUser?: (userId: string) => Promise<any>;
}

/** What every control takes. */
export interface ControlProps<Value = any, Initial = Value> {
  id: string;
  label?: string;
  /** Draws the mark; a rule does the checking. */
  required?: boolean;
  placeholder?: string;
  initialValue?: Initial;
  rules?: RuleList;
  /** Draws no line under the row. */
  last?: boolean;
  onChange?: (value: Value) => void;
}

/** Makes a form control of a component. `DynamicForm` passes `form` to it, so screens don't have to. */
export const control = <Props extends object>(component: FunctionComponent<Props & { form: FormObject }>) =>
  observer(component) as ComponentType<Props & { form?: FormObject }>;
