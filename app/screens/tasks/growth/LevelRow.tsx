import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import type { RoleLevel } from '../../../services/tasks/Certificate';

interface DashedLineProps {
  /** How many dashes. */
  len: number;
  height: number;
  backgroundColor: string;
}

export const DashedLine = ({ len, height, backgroundColor }: DashedLineProps) => (
  <View style={[styles.dashes, { height }]}>
    {Array.from({ length: len }, (_, index) => (
      <View key={index} style={[styles.dash, { backgroundColor }]} />
    ))}
  </View>
);

const Way = () => <DashedLine len={5} height={LINE} backgroundColor={GREY} />;

interface LevelRowProps {
  level: RoleLevel;
  /** The line between the levels ends at the first and at the last one. */
  isFirst: boolean;
  isLast: boolean;
  onPress: () => void;
}

export const LevelRow = ({ level: { name, selected }, isFirst, isLast, onPress }: LevelRowProps) => (
  <View style={styles.row}>
    <View style={styles.rail}>
      {isFirst ? <View style={styles.blank} /> : <Way />}
      <View style={[styles.dot, selected && styles.reached]} />
      {!isLast && <Way />}
    </View>
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={name}
      aria-selected={selected}
      style={[styles.box, selected && styles.selected]}
      onPress={onPress}
    >
      <Text numberOfLines={2} style={[styles.name, selected && styles.selectedName]}>
        {name}
      </Text>
    </TouchableOpacity>
  </View>
);

const LINE = 34;
const GREY = '#D8D8D8';

const styles = StyleSheet.create({
  dashes: { justifyContent: 'space-around' },
  dash: { width: 1, height: 2, marginTop: 2 },
  row: { height: 80, flexDirection: 'row', alignItems: 'center' },
  rail: { width: 50, height: 80, alignItems: 'center' },
  blank: { height: LINE },
  dot: { width: 12, height: 12, borderRadius: 6, backgroundColor: GREY },
  reached: { backgroundColor: '#3296FA' },
  box: {
    flex: 1,
    height: 60,
    marginRight: 30,
    justifyContent: 'center',
    paddingHorizontal: 18,
    borderRadius: 3,
    backgroundColor: '#F9F9F9',
  },
  selected: { backgroundColor: '#DEEFFF' },
  name: { fontSize: 16, color: '#262626' },
  selectedName: { color: '#3296FA' },
});
