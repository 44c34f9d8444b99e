import { Input } from '@ant-design/react-native';
import { useState } from 'react';
import { ScrollView, StyleSheet, Text } from 'react-native';
import { HeaderButton } from '../../../navigation/HeaderButton';
import { theme } from '../../../ui/theme';

interface EditLineProps {
  label: string;
  initial?: string;
  errorTip: string;
  keyboardType?: 'email-address';
  onChange: (text: string) => void;
  onSave: () => void;
}

/** The body of a screen that edits one line of the profile. */
export function EditLine({ label, initial = '', errorTip, keyboardType, onChange, onSave }: EditLineProps) {
  const [text, setText] = useState(initial);
  const change = (typed: string) => {
    setText(typed);
    onChange(typed);
  };
  return (
    <ScrollView keyboardShouldPersistTaps="handled">
      <HeaderButton title="保存" color={theme.brand_primary} buttonStyle={styles.save} onPress={onSave} />
      <Input
        accessibilityLabel={label}
        value={text}
        keyboardType={keyboardType}
        autoCapitalize="none"
        allowClear
        style={styles.input}
        onChangeText={change}
      />
      {!!errorTip && <Text style={styles.error}>{errorTip}</Text>}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  save: { fontSize: 16 },
  input: { marginTop: theme.v_spacing_md, height: 50, paddingHorizontal: theme.h_spacing_lg, backgroundColor: theme.fill_base },
  error: { margin: theme.h_spacing_lg, marginTop: theme.v_spacing_md, fontSize: 13, color: theme.brand_error },
});
