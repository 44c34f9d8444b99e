import { useEffect, useState } from 'react';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { plainPhone } from '../../services/utils/plainText';
import { ModalAlert } from '../../ui/dialogs/ModalAlert';
import { Icon } from '../../ui/icons';
import { theme } from '../../ui/theme';
import { bindField } from '../bindField';
import { control, type ControlProps } from '../contract';
import { FieldLabel, FieldRow, TextEntry } from '../rows';
import { Rules } from '../rules';

/** With the country's code, and with blanks and dashes in it. */
const LONGEST_NUMBER = 20;
const WRONG = ['请输入正确的手机号码'];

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
  /** The record came with this number. It is kept, even if nobody could type it here. */
  isGiven?: boolean;
}

let lastKey = 0;

const lineOf = (phone: string, isGiven?: boolean): Line => ({ key: ++lastKey, phone, isGiven });

const isWrong = ({ phone }: Line) => !!phone && !Rules.phone.test(plainPhone(phone));

/** Has a line for every number, also for those that are half typed. */
function PhoneLines(props: PhoneLinesProps & { value?: Phone[]; onChange?: (phones?: Phone[]) => void }) {
  const { label = '', placeholder = '请输入', maxLine = Infinity, value, onChange } = props;
  const linesOfValue = () => (value ?? []).map(({ phone }) => lineOf(phone, true));
  const [lines, setLines] = useState(linesOfValue);

  // The record may arrive after the form.
  useEffect(() => {
    if (!lines.length && value?.length) setLines(linesOfValue());
  }, [value]); // eslint-disable-line react-hooks/exhaustive-deps

  const report = (next: Line[]) => {
    setLines(next);
    const numbers = next.filter(({ phone }) => phone);
    const isComplete = numbers.every((line) => line.isGiven || !isWrong(line));
    onChange?.(isComplete ? numbers.map(({ phone }, index) => ({ name: `${label}${index + 1}`, phone })) : undefined);
  };

  const edit = (key: number, phone: string) => report(lines.map((line) => (line.key === key ? { key, phone } : line)));

  const remove = (key: number) => {
    const onPress = () => report(lines.filter((line) => line.key !== key));
    ModalAlert({ content: '确定删除该备用电话吗？', onPress });
  };

  const labelAt = (index: number) => (lines.length > 1 ? `${label}${index + 1}` : label);

  return (
    <>
      {lines.map((line, index) => (
        <View key={line.key} style={styles.line}>
          <View style={styles.phone}>
            <FieldRow error={isWrong(line) ? WRONG : undefined} isInput last>
              <FieldLabel label={labelAt(index)} />
              <TextEntry
                accessibilityLabel={labelAt(index)}
                type="phone-pad"
                placeholder={placeholder}
                value={line.phone}
                onChange={(phone) => edit(line.key, phone)}
                maxLength={LONGEST_NUMBER}
                textAlign="right"
                autoFocus={!line.phone && index === lines.length - 1}
              />
            </FieldRow>
          </View>
          <TouchableOpacity
            accessibilityRole="button"
            accessibilityLabel="删除"
            hitSlop={10}
            style={styles.remove}
            onPress={() => remove(line.key)}
          >
            <Icon name="shanchu1" size={18} color={theme.color_text_caption} />
          </TouchableOpacity>
        </View>
      ))}
      {lines.length < maxLine && (
        <View style={styles.add}>
          {lines.length ? <View /> : <FieldLabel label={label} />}
          <TouchableOpacity accessibilityRole="button" style={styles.button} onPress={() => setLines([...lines, lineOf('')])}>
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
  phone: { flex: 1, marginLeft: -theme.h_spacing_lg },
  remove: { marginRight: 18 },
  add: { flexDirection: 'row', justifyContent: 'space-between', alignItems: 'center', paddingRight: theme.h_spacing_lg },
  button: { flexDirection: 'row', alignItems: 'center', height: theme.list_item_height },
  text: { marginLeft: theme.h_spacing_sm, color: theme.brand_primary, fontSize: theme.font_size_subhead },
});
