import { useEffect, useState } from 'react';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { Icon } from '../../ui/icons';
import { ModalAlert } from '../../ui/ModalAlert';
import { theme } from '../../ui/theme';
import { bindField } from '../bindField';
import { control, type ControlProps } from '../contract';
import { DynamicForm } from '../DynamicForm';
import { FieldLabel, FieldRow } from '../rows';
import { Rules } from '../rules';
import { Input } from './Input';

const LONGEST_NUMBER = 16;

interface Phone {
  name: string;
  phone: string;
}

interface PhoneLinesProps {
  label?: string;
  placeholder?: string;
  /** The most lines that can be added. */
  maxLine?: number;
}

interface Line {
  key: number;
  phone: string;
}

let lastKey = 0;

const lineOf = (phone: string): Line => ({ key: ++lastKey, phone });

const isPhone = ({ phone }: Line) => Rules.phone.test(phone);

/** Keeps a line for every number, also for those that are not finished; what it reports are the valid ones. */
function PhoneLines(props: PhoneLinesProps & { value?: Phone[]; onChange?: (phones?: Phone[]) => void }) {
  const { label = '', placeholder = '请输入', maxLine = Infinity, value, onChange } = props;
  const linesOfValue = () => (value ?? []).map(({ phone }) => lineOf(phone));
  const [lines, setLines] = useState(linesOfValue);

  // The record may arrive after the form.
  useEffect(() => {
    if (!lines.length && value?.length) setLines(linesOfValue());
  }, [value]); // eslint-disable-line react-hooks/exhaustive-deps

  const report = (next: Line[]) => {
    setLines(next);
    const valid = next.filter(isPhone);
    const complete = next.every((line) => !line.phone || isPhone(line));
    onChange?.(complete ? valid.map(({ phone }, index) => ({ name: `${label}${index + 1}`, phone })) : undefined);
  };

  const edit = (key: number, phone: string) => report(lines.map((line) => (line.key === key ? { key, phone } : line)));

  const remove = (key: number) => {
    const rest = lines.filter((line) => line.key !== key);
    const onPress = () => report(rest.map((line) => (!line.phone || isPhone(line) ? line : lineOf(''))));
    ModalAlert({ content: '确定删除该备用电话吗？', onPress });
  };

  return (
    <>
      {lines.map(({ key, phone }, index) => (
        <View key={key} style={styles.line}>
          <DynamicForm style={[styles.phone, { width: windowWidth * 0.9 }]} onChange={(_, text) => edit(key, text)}>
            <Input
              id={`input${index}`}
              label={lines.length > 1 ? `${label}${index + 1}` : label}
              placeholder={placeholder}
              initialValue={phone}
              rules={[{ pattern: Rules.phone, message: '请输入正确的手机号码' }]}
              keyboardType="phone-pad"
              maxLength={LONGEST_NUMBER}
              multiline
              autoFocus={!phone && index === lines.length - 1}
              last
            />
          </DynamicForm>
          <TouchableOpacity accessibilityRole="button" accessibilityLabel="删除" hitSlop={10} onPress={() => remove(key)}>
            <Icon name="shanchu1" size={18} color={theme.color_text_caption} />
          </TouchableOpacity>
        </View>
      ))}
      {lines.length < maxLine && (
        <View style={styles.add}>
          {lines.length ? <View /> : <FieldLabel label={label} />}
          <TouchableOpacity style={styles.button} onPress={() => setLines([...lines, lineOf('')])}>
            <Icon name="jia" size={18} color={theme.brand_primary} />
            <Text style={styles.text}>添加号码</Text>
          </TouchableOpacity>
        </View>
      )}
    </>
  );
}

/** Further phone numbers. Has no value while one of them is wrong. */
export const VkMultiInput = control<PhoneLinesProps & ControlProps<Phone[] | undefined, Phone[]>>(function VkMultiInput(props) {
  const { form, id, initialValue, rules, last, onChange, label, placeholder, maxLine } = props;
  const [first] = useState(initialValue);
  const bind = bindField(form, id, first, rules);
  return (
    <FieldRow error={form.getFieldError(id)} last={last}>
      {bind(<PhoneLines label={label} placeholder={placeholder} maxLine={maxLine} onChange={onChange} />)}
    </FieldRow>
  );
});

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center' },
  phone: { flexGrow: 0, marginLeft: -theme.h_spacing_lg },
  add: { flexDirection: 'row', justifyContent: 'space-between', alignItems: 'center', paddingRight: theme.h_spacing_lg },
  button: { flexDirection: 'row', alignItems: 'center', height: theme.list_item_height },
  text: { marginLeft: theme.h_spacing_sm, color: theme.brand_primary, fontSize: theme.font_size_subhead },
});
