import { action, observable } from 'mobx';
import type { FormObject, FormValues } from '../../../forms/FormObject';

/** Base of the page stores that have a form. What was typed lives in the form alone. */
export class FormStore {
  @observable accessor showError = false;
  @observable.ref private accessor form: FormObject | undefined;

  @action.bound onFormRef(form: FormObject | null) {
    if (form) this.form = form;
  }

  @action.bound setShowError(value: boolean) {
    this.showError = value;
  }

  /** What was wrong with the fields before no longer is. */
  fill(values: Record<string, string>) {
    this.form?.setFieldsValue(values);
    void this.form?.validateFields(Object.keys(values));
  }

  protected text(id: string): string {
    return this.form?.getFieldValue(id) ?? '';
  }

  /** The values of the fields, or nothing when one of them breaks a rule. */
  protected check(ids?: string[]) {
    let passed: FormValues | undefined;
    const done = (errors: object | undefined, values: FormValues) => (passed = errors ? undefined : values);
    if (ids) this.form!.validateFields(ids, done);
    else this.form!.validateFields(done);
    return passed;
  }
}
