import { AccountInput } from '../../../forms/AccountInput';
import { AccountStyles } from '../kit/AccountStyles';
import { PasswordHint } from '../kit/PasswordHint';

/** The rows with which a signed-in user types the new password twice. */
export const newPasswordFields = (
  <>
    <AccountInput id="newPassword" isPassword placeholder="请输入新密码" style={AccountStyles.nextField} />
    <PasswordHint text="密码必须包含数字、大写字母、小写字母，长度为8-16位" />
    <AccountInput id="newPasswordConfirm" isPassword placeholder="请确认新密码" style={AccountStyles.nextField} />
  </>
);
