import { observer } from 'mobx-react';
import { StyleSheet, Text, View } from 'react-native';
import DynamicForm from '../../../forms';
import { AccountInput } from '../../../forms/AccountInput';
import { theme } from '../../../ui/theme';
import { AccountStyles } from './AccountStyles';
import { PHONE_FIELD } from './fields';
import type { PhoneCodeStore } from './PhoneCodeStore';
import { SmsCodeInput } from './SmsCodeInput';

const CODE_RULES = [{ required: true, message: '请输入验证码' }];

interface PhoneCodeFormProps {
  store: PhoneCodeStore;
  /** The initial phone number. */
  phoneNumber?: string;
  /** Shows the country code before the number. */
  areaCode?: boolean;
}

const AreaCode = () => (
  <View style={styles.areaCode}>
    <Text style={styles.areaCodeText}>+86</Text>
  </View>
);

/** Fields for a phone number and its SMS code. */
export const PhoneCodeForm = observer(function PhoneCodeForm({ store, phoneNumber, areaCode }: PhoneCodeFormProps) {
  return (
    <DynamicForm ref={store.onFormRef} style={AccountStyles.form}>
      <AccountInput {...PHONE_FIELD} initialValue={phoneNumber} phoneAreaCode={areaCode && <AreaCode />} showError={store.showError} />
      <SmsCodeInput
        ref={store.onSmsRef}
        id="codeNumber"
        placeholder="请输入验证码"
        enablesReturnKeyAutomatically
        returnKeyType="done"
        rules={CODE_RULES}
        showError={store.showError}
        style={AccountStyles.nextField}
        onPress={store.getCode}
      />
    </DynamicForm>
  );
});

const styles = StyleSheet.create({
  areaCode: {
    marginRight: 12,
    paddingRight: 12,
    borderRightWidth: StyleSheet.hairlineWidth,
    borderRightColor: theme.border_color_base,
  },
  areaCodeText: { fontSize: 16, color: theme.color_text_base },
});
