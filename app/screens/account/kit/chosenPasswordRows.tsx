import { AccountInput } from '../../../forms/AccountInput';
import { AccountStyles } from './AccountStyles';
import { NEW_PASSWORD_RULES } from './fields';
import type { NewPasswordStore } from './NewPasswordStore';
import { PasswordHint } from './PasswordHint';

/** The rows for a new password: the password, a hint and its repetition. */
export const chosenPasswordRows = ({ showError, confirmRules }: NewPasswordStore, placeholder: string) => (
  <>
    <AccountInput
      id="password"
      isPassword
      placeholder={placeholder}
      textContentType="password"
      returnKeyType="next"
      rules={NEW_PASSWORD_RULES}
      showError={showError}
    />
    <PasswordHint />
    <AccountInput
      id="passwordConfirm"
      isPassword
      placeholder="确认密码"
      textContentType="password"
      enablesReturnKeyAutomatically
      returnKeyType="done"
      rules={confirmRules}
      showError={showError}
      style={AccountStyles.nextField}
    />
  </>
);
