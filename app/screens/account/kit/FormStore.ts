import { action, observable } from 'mobx';
import type { FormObject, FormValues } from '../../../forms/FormObject';

/** Base class for page stores with a form. The typed values are kept in the form only. */
export class FormStore {
  @observable accessor showError = false;
  @observable.ref private accessor form: FormObject | undefined;

  @action.bound onFormRef(form: FormObject | null) {
    if (form) this.form = form;
  }

  @action.bound setShowError(value: boolean) {
    this.showError = value;
  }

  /** Removes the old error messages of the fields. */
  fill(values: Record<string, string>) {
    this.form?.setFieldsValue(values);
    void this.form?.validateFields(Object.keys(values));
  }

  protected text(id: string): string {
    return this.form?.getFieldValue(id) ?? '';
  }

  /** Returns the values of the fields, or undefined if one is invalid. */
  protected check(ids?: string[]) {
    let passed: FormValues | undefined;
    const done = (errors: object | undefined, values: FormValues) => (passed = errors ? undefined : values);
    if (ids) this.form!.validateFields(ids, done);
    else this.form!.validateFields(done);
    return passed;
  }
}
