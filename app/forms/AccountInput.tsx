import { observer } from 'mobx-react';
import { type ReactNode, useState } from 'react';
import { type StyleProp, StyleSheet, Text, TextInput, type TextInputProps, View, type ViewStyle } from 'react-native';
import { plainPhone } from '../services/utils/plainText';
import { theme } from '../ui/theme';
import type { FormObject } from './FormObject';
import { PasswordEyeToggle } from './PasswordEyeToggle';
import { usePlainText } from './rows/usePlainText';
import type { RuleList } from './rules';

type InputSettings = Pick<TextInputProps, 'placeholder' | 'keyboardType' | 'returnKeyType' | 'enablesReturnKeyAutomatically'>;

export interface AccountInputProps extends InputSettings {
  id: string;
  /** The form passes it in, as it does with `value`. */
  form?: FormObject;
  initialValue?: string;
  value?: string;
  onChange?: (text: string) => void;
  rules?: RuleList;
  textContentType?: 'telephoneNumber' | 'password' | 'oneTimeCode';
  isPassword?: boolean;
  /** Whether the field shows its error. */
  showError?: boolean;
  /** Stands before the input. */
  phoneAreaCode?: ReactNode;
  /** Stands behind the input. */
  extra?: ReactNode;
  noBottomBorder?: boolean;
  secureEyeColor?: string;
  style?: StyleProp<ViewStyle>;
}

/** Android and browsers use other names than iPhones for what they fill in by themselves. */
const AUTOFILL = { telephoneNumber: 'tel', password: 'current-password', oneTimeCode: 'one-time-code' } as const;

function AccountField({
  id,
  form,
  initialValue,
  value = initialValue,
  onChange,
  rules: _,
  textContentType,
  isPassword = false,
  showError = false,
  phoneAreaCode,
  extra,
  noBottomBorder = false,
  secureEyeColor = theme.color_text_caption,
  style,
  ...input
}: AccountInputProps) {
  const [text, change] = usePlainText(value ?? '', onChange, textContentType === 'telephoneNumber' ? plainPhone : undefined);
  const [passwordShow, setPasswordShow] = useState(true);
  const error = showError && form?.getFieldError(id);
  return (
    <View style={style}>
      <View style={[styles.row, !noBottomBorder && styles.line, !!error && styles.wrong]}>
        {phoneAreaCode}
        <TextInput
          {...input}
          style={styles.input}
          value={text}
          onChangeText={change}
          secureTextEntry={isPassword && passwordShow}
          textContentType={textContentType}
          autoComplete={textContentType && AUTOFILL[textContentType]}
          clearButtonMode="while-editing"
          placeholderTextColor={theme.color_text_placeholder}
          autoCapitalize="none"
          autoCorrect={false}
        />
        {isPassword && !!value && (
          <PasswordEyeToggle checked={passwordShow} color={secureEyeColor} onChecked={() => setPasswordShow(!passwordShow)} />
        )}
        {extra}
      </View>
      {!!error && <Text style={styles.error}>{error[0]}</Text>}
    </View>
  );
}

/** A text field with a line under it, used on the login and account pages. */
export const AccountInput = Object.assign(observer(AccountField), { custom: true });

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', height: 50 },
  line: { borderBottomWidth: StyleSheet.hairlineWidth, borderBottomColor: theme.border_color_base },
  wrong: { borderBottomColor: theme.brand_error },
  input: { flex: 1, height: '100%', padding: 0, fontSize: 16, color: theme.color_text_base },
  error: { marginTop: 6, fontSize: 12, color: theme.brand_error },
});
