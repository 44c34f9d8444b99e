import type { Rule } from '../../../forms/rules';
import { NEW_PASSWORD_RULES } from './fields';
import { FormStore } from './FormStore';

/** Base of the page stores whose form sets a first or forgotten password, typed twice. */
export class NewPasswordStore extends FormStore {
  validator: Rule['validator'] = (_rule, value, report) => report(value === this.text('password') ? undefined : '两次输入的密码不一致');

  readonly confirmRules = [...NEW_PASSWORD_RULES, { validator: this.validator }];

  /** The form's values; a form with faults shows them instead. */
  protected submit() {
    const values = this.check();
    if (!values) this.setShowError(true);
    return values;
  }
}
