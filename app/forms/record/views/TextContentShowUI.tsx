import { StyleSheet, Text, View } from 'react-native';

/** The look of every row of a record. */
export const commonStyles = StyleSheet.create({
  container: { width: '100%', marginVertical: 5 },
  font: { fontSize: 14, lineHeight: 20 },
  label: { color: '#9B9B9B' },
  valueLine: { flexDirection: 'row', flexWrap: 'wrap' },
  value: { color: '#222' },
});

export const LabelLine = ({ label }: { label: string }) => <Text style={[commonStyles.font, commonStyles.label]}>{label}：</Text>;

/** A label with its value on the line below. */
export const TextContentShowUI = ({ label, value }: { label: string; value: string | number }) => (
  <View style={commonStyles.container}>
    <LabelLine label={label} />
    <View style={commonStyles.valueLine}>
      <Text style={[commonStyles.font, commonStyles.value]}>{value}</Text>
    </View>
  </View>
);
