import type { AccountInputProps } from '../../../forms/AccountInput';
import { RegExp } from '../../../services/utils';

/** Fields that several forms share. Their rules are checked in order. */
export const PHONE_FIELD = {
  id: 'phoneNumber',
  placeholder: '请输入手机号码',
  keyboardType: 'number-pad',
  textContentType: 'telephoneNumber',
  rules: [
    { pattern: RegExp.mobilePhone, message: '请输入正确的手机号' },
    { required: true, message: '手机号不能为空' },
  ],
} satisfies AccountInputProps;

export const NEW_PASSWORD_RULES = [
  { pattern: RegExp.password, message: '该密码不符合格式要求' },
  { required: true, message: '密码不能为空' },
];
