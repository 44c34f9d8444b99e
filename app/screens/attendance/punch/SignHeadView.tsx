import { observer } from 'mobx-react';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { Icon } from '../../../ui/icons';
import { AvatarView } from '../../../ui/views/AvatarView';
import { useDateWheel } from '../../../ui/wheels/useDateWheel';
import type { SignStore } from './SignStore';

const FINGER = { top: 8, bottom: 8, left: 8, right: 8 };

/** Who punches, and the day that is shown. */
export const SignHeadView = observer(function SignHeadView({ store }: { store: SignStore }) {
  const { userName, selectedTime } = store;
  const { wheels, open } = useDateWheel({ value: selectedTime, onChange: store.onDatePickerChange });
  return (
    <View style={styles.head}>
      <AvatarView size={40} name={userName || globalThis.userInfo?.name} color="#3c9ffa" />
      <View style={styles.person}>
        <Text numberOfLines={1} style={styles.name}>
          {userName || globalThis.userInfo?.name}
        </Text>
        {!!store.punches && (
          <TouchableOpacity accessibilityRole="button" hitSlop={FINGER} onPress={store.onScheduleClick}>
            <Text style={styles.link}>班次详情</Text>
          </TouchableOpacity>
        )}
      </View>
      {wheels}
      <TouchableOpacity accessibilityRole="button" accessibilityLabel="选择日期" hitSlop={FINGER} style={styles.date} onPress={open}>
        <Text style={styles.day}>{selectedTime.replaceAll('-', '.')}</Text>
        <Icon name="xialajiantou1" size={12} color="#9B9B9B" />
      </TouchableOpacity>
    </View>
  );
});

const styles = StyleSheet.create({
  head: {
    height: 70,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 15,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: '#D8D8D8',
  },
  person: { flex: 1, marginHorizontal: 12, gap: 4 },
  name: { fontSize: 16, color: '#262626' },
  link: { fontSize: 12, color: '#547EB0' },
  date: { minWidth: 92, flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end', gap: 5 },
  day: { fontSize: 15, color: '#4A4A4A' },
});
