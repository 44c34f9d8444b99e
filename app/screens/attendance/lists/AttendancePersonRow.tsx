import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { Icon } from '../../../ui/icons';
import { AvatarView } from '../../../ui/views/AvatarView';

interface AttendancePersonRowProps {
  name: string;
  url?: string;
  /** The person's states; without them the figures are shown. */
  status?: string;
  timeOrCount?: string;
  timeOrDays?: string;
  onPress: () => void;
}

export const ROW_HEIGHT = 65;

/** Somebody in a list of the attendance. */
export const AttendancePersonRow = ({ name, url, status, timeOrCount, timeOrDays, onPress }: AttendancePersonRowProps) => (
  <TouchableOpacity accessibilityRole="button" style={styles.row} onPress={onPress}>
    <AvatarView size={40} name={name} uri={url} color="#3c9ffa" />
    <View style={styles.body}>
      <Text numberOfLines={1} style={styles.name}>
        {name}
      </Text>
      {status ? (
        <Text numberOfLines={2} style={styles.status}>
          {status}
        </Text>
      ) : (
        <View style={styles.figures}>
          {!!timeOrCount && <Text style={styles.figure}>{timeOrCount}</Text>}
          {!!timeOrDays && <Text style={styles.figure}>{timeOrDays}</Text>}
        </View>
      )}
      <Icon name="youjiantou" size={17} color="#9B9B9B" />
    </View>
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  row: { height: ROW_HEIGHT, flexDirection: 'row', alignItems: 'center', paddingLeft: 15, backgroundColor: '#fff' },
  body: {
    flex: 1,
    height: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    marginLeft: 10,
    paddingRight: 15,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: '#D8D8D8',
  },
  name: { flex: 1, fontSize: 15, color: '#262626' },
  status: { maxWidth: 150, fontSize: 13, color: '#9B9B9B', textAlign: 'right' },
  figures: { gap: 3 },
  figure: { fontSize: 13, color: '#848484', textAlign: 'right' },
});
