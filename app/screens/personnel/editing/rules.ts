import type { Rule } from '../../../forms/rules';
import { RegExp } from '../../../services/utils';

/** Institutions have names on record that nobody could type here, such as 陈思雨（兼职）. They pass as long as they are not changed. */
export const nameRules = (known?: string): Rule[] => [
  { validator: (_, name, report) => report(!name || name === known || RegExp.username.test(name) ? undefined : '请输入正确的姓名') },
  { required: true, message: '请输入姓名' },
];

export const emailRules = (message: string) => [{ pattern: RegExp.email, message }];
