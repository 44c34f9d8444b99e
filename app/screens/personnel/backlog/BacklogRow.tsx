import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import type { BacklogItem } from '../../../services/personnel/PersonnelApi';
import { PersonnelStatus } from '../../../services/personnel/PersonnelStatus';
import { Time } from '../../../services/utils';
import { theme } from '../../../ui/theme';
import { AvatarView } from '../../../ui/views/AvatarView';
import { overdueDays } from './BacklogListStore';

export const BACKLOG_ROW_HEIGHT = 77;

/** Texts from this length on get a smaller font. Only dates with their year are that long. */
const LONG = 6;

const looks = {
  [PersonnelStatus.induction]: { word: '入职', backgroundColor: '#EEF3FF' },
  [PersonnelStatus.departure]: { word: '离职', backgroundColor: '#FEEAEB' },
};

interface BacklogRowProps {
  item: BacklogItem;
  /** The time for which delays are counted. */
  now: number;
  onPress: (item: BacklogItem) => void;
}

export function BacklogRow({ item, now, onPress }: BacklogRowProps) {
  const { word, backgroundColor } = looks[item.type];
  const days = overdueDays(item, now);
  const date = Time.getRelativeZHTime(item.date);
  return (
    <View style={styles.row}>
      <View style={styles.due}>
        <Text numberOfLines={1} style={[styles.date, date.length > LONG && styles.longDate]}>
          {date}
        </Text>
        {days > 0 && <Text style={styles.overdue}>超期 {days} 天</Text>}
      </View>
      <View style={[styles.person, { backgroundColor }]}>
        <AvatarView name={item.fullName} size={36} color="#3c9ffa" />
        <Text numberOfLines={1} adjustsFontSizeToFit minimumFontScale={0.65} style={styles.name}>
          {item.fullName}
          {word}
        </Text>
        <TouchableOpacity
          accessibilityRole="button"
          accessibilityLabel={`${item.fullName}确认${word}`}
          hitSlop={10}
          style={styles.button}
          onPress={() => onPress(item)}
        >
          <Text style={styles.action}>确认{word}</Text>
        </TouchableOpacity>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { height: BACKLOG_ROW_HEIGHT, paddingVertical: 6, flexDirection: 'row', backgroundColor: theme.fill_base },
  due: { width: 100, justifyContent: 'center', alignItems: 'center', gap: 4 },
  // As wide as the column: a width of its own can be a hair too small for the last character.
  date: { alignSelf: 'stretch', textAlign: 'center', fontSize: 16, color: theme.color_text_base },
  longDate: { fontSize: 13 },
  overdue: { fontSize: 12, color: theme.brand_error },
  person: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    paddingHorizontal: 15,
    borderTopLeftRadius: 32.5,
    borderBottomLeftRadius: 32.5,
  },
  name: { flex: 1, fontSize: 16, color: theme.color_text_base },
  button: {
    width: 80,
    height: 30,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: theme.brand_primary,
    borderRadius: 15,
    backgroundColor: theme.fill_base,
  },
  action: { fontSize: 14, color: theme.brand_primary },
});
