import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { Icon } from '../../ui/icons';
import { theme } from '../../ui/theme';
import { CalendarButton } from './CalendarButton';

const DayButton = ({ title, onPress }: { title: string; onPress: () => unknown }) => (
  <TouchableOpacity accessibilityRole="button" style={styles.turn} onPress={() => void onPress()}>
    <Text style={styles.turnText}>{title}</Text>
  </TouchableOpacity>
);

interface DayBarProps {
  /** The day that is shown. */
  text: string;
  /** The day at which the calendar opens; today by default. */
  value?: Date;
  onChange: (date: Date) => unknown;
  onPrevDay: () => unknown;
  onNextDay: () => unknown;
}

/** Turns a list from day to day. */
export const DayBar = ({ text, value, onChange, onPrevDay, onNextDay }: DayBarProps) => (
  <View style={styles.bar}>
    <DayButton title="前一天" onPress={onPrevDay} />
    <CalendarButton value={value} style={styles.day} onChange={onChange}>
      <Text style={styles.date}>{text}</Text>
      <Icon name="rili1" size={16} />
    </CalendarButton>
    <DayButton title="后一天" onPress={onNextDay} />
  </View>
);

const styles = StyleSheet.create({
  bar: { height: 46, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', backgroundColor: theme.fill_base },
  turn: { height: 46, justifyContent: 'center', paddingHorizontal: theme.h_spacing_lg },
  turnText: { fontSize: 14, color: theme.brand_primary },
  day: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  date: { fontSize: 15, color: theme.color_text_base },
});
