import { RegExp } from '../../../services/utils';

export const nameRules = [
  { pattern: RegExp.username, message: '请输入正确的姓名' },
  { required: true, message: '请输入姓名' },
];

export const emailRules = (message: string) => [{ pattern: RegExp.email, message }];
