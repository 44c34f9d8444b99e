import { StyleSheet, Text, View } from 'react-native';
import { theme } from '../../../ui/theme';
import { constant } from '../../template/constant';
import type { TemplateProps } from '../../template/settings';
import { formatDate, formatTime } from '../formatters';
import { listOf, namesOf, recordOf, textOf } from '../shapes';
import { TextContentShowUI } from './TextContentShowUI';

export interface ShowProps {
  label: string;
  value?: unknown;
}

/** Makes a row that shows a value as the text that `read` returns. */
const rowOf = (read: (value: unknown) => string) =>
  function ShowView({ label, value }: ShowProps) {
    return <TextContentShowUI label={label} value={read(value)} />;
  };

export const ProcIdShowView = rowOf(textOf);
export const InputShowView = rowOf(textOf);
export const TextareaShowView = rowOf(textOf);
export const NumberInputShowView = rowOf(textOf);
export const SelectShowView = rowOf(textOf);
export const DropDownShowView = rowOf(textOf);
export const CalculateShowView = rowOf(textOf);
export const MultiSelectShowView = rowOf((value) => listOf(value).map(textOf).join('；'));
export const ContactShowView = rowOf(namesOf);
export const DepartmentShowView = rowOf(namesOf);

export const AddressShowView = rowOf((value) => {
  const { province, city, prefecture, detailLocal } = recordOf(value);
  return [province, city, prefecture, detailLocal].map(textOf).join('');
});

export const DateShowView = ({ label, value, timeType }: ShowProps & { timeType?: string }) => (
  <TextContentShowUI label={label} value={timeType === constant.DATE_TYPE.DATE ? formatDate(value) : formatTime(value)} />
);

/** The texts were formatted when the form was submitted. */
export function DateRangeShowView({ label, value, setting }: { label?: unknown; value?: unknown; setting: { props?: TemplateProps } }) {
  const [startLabel, endLabel] = listOf(label);
  const [start, end, duration] = listOf(value).map(textOf);
  return (
    <>
      <TextContentShowUI label={textOf(startLabel) || '开始时间'} value={start ?? ''} />
      <TextContentShowUI label={textOf(endLabel) || '结束时间'} value={end ?? ''} />
      {setting.props?.calcDuration && <TextContentShowUI label="时长" value={duration ?? ''} />}
    </>
  );
}

export const DescriptionContentShowUI = ({ value }: { value: string }) => (
  <View style={styles.box}>
    <Text style={styles.text}>{value}</Text>
  </View>
);

export const DescriptionShowView = ({ value }: { value?: unknown }) => <DescriptionContentShowUI value={textOf(value)} />;

const styles = StyleSheet.create({
  // A longer text than the usual one line makes the box higher.
  box: { width: '100%', minHeight: 35, marginVertical: 13, paddingHorizontal: 10, paddingVertical: 7, backgroundColor: theme.fill_body },
  text: { fontSize: 14, lineHeight: 20, color: theme.color_text_caption },
});
