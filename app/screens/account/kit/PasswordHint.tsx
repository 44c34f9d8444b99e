import { StyleSheet, Text } from 'react-native';
import { theme } from '../../../ui/theme';

export const PasswordHint = ({ text = '密码必须包含数字、大小写字母，长度为8-16位' }: { text?: string }) => (
  <Text style={styles.hint}>
    <Text style={styles.mark}>*</Text>
    {text}
  </Text>
);

const styles = StyleSheet.create({
  hint: { marginTop: 8, fontSize: 12, color: theme.color_text_caption },
  mark: { color: theme.brand_error },
});
