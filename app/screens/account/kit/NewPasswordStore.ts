import type { Rule } from '../../../forms/rules';
import { NEW_PASSWORD_RULES } from './fields';
import { FormStore } from './FormStore';

/** Base class for page stores that set a first or forgotten password, typed twice. */
export class NewPasswordStore extends FormStore {
  validator: Rule['validator'] = (_rule, value, report) => report(value === this.text('password') ? undefined : '两次输入的密码不一致');

  readonly confirmRules = [...NEW_PASSWORD_RULES, { validator: this.validator }];

  /** The number, and the code that was sent to it. */
  constructor(
    protected readonly phone = '',
    protected readonly code = '',
  ) {
    super();
  }

  /** Returns the form's values. If some are invalid, shows the errors instead. */
  protected submit() {
    const values = this.check();
    if (!values) this.setShowError(true);
    return values;
  }
}
