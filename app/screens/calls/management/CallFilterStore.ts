import { action, observable } from 'mobx';
import type { FormObject } from '../../../forms/FormObject';
import type { CallFilter } from './CallListStore';

export interface CallFilterParams {
  filterParams?: CallFilter;
  callBack: (filter: CallFilter) => void;
}

/** A long range takes two lines. */
export const rangeText = (range?: [string, string]) => range?.join(range.join('').length > 20 ? '-\n' : '-');

export class CallFilterStore {
  /** What the form begins with. */
  @observable.ref accessor filterParams: CallFilter;
  /** The React key of the form. Every reset changes it, and so begins a new form. */
  @observable accessor formKey = 0;
  private form: FormObject | null = null;

  constructor(private readonly opened: CallFilterParams) {
    this.filterParams = opened.filterParams ?? {};
  }

  setForm = (form: FormObject | null) => {
    this.form = form;
  };

  @action.bound reset() {
    this.filterParams = {};
    this.formKey += 1;
  }

  confirm = () => {
    this.opened.callBack(this.form!.getFieldsValue());
    return true;
  };
}
