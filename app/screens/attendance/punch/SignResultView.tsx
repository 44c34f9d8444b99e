import dayjs from 'dayjs';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { PunchFacts } from '../PunchFacts';
import { BeOut, PunchStatus, type SignType } from '../records';
import { type ActualSignData, isPatched } from './signData';

const { normal, late, lackCard, leaveEarly } = PunchStatus;
const [BLUE, ORANGE, GREEN] = ['#17AAFF', '#F5A623', '#5FC329'];

/** The state of a punch in words, with their colour. */
export function tagOf(status: PunchStatus, beOut: BeOut): [text: string, color: string] {
  const isOut = (half: BeOut) => beOut === half || beOut === BeOut.allField;
  if (status === late) return [isOut(BeOut.morningField) ? '迟到、外勤' : '迟到', ORANGE];
  if (status === leaveEarly) return [isOut(BeOut.afternoonField) ? '早退、外勤' : '早退', GREEN];
  if (status === lackCard) return ['缺卡', ORANGE];
  return status === normal && beOut ? ['外勤', GREEN] : ['正常', BLUE];
}

interface SignResultViewProps {
  data: ActualSignData;
  type: SignType;
  onAddRemark: () => void;
  onUpdate?: () => unknown;
}

const Link = ({ text, onPress }: { text: string; onPress: () => unknown }) => (
  <TouchableOpacity accessibilityRole="button" hitSlop={8} onPress={() => void onPress()}>
    <Text style={styles.link}>{text}</Text>
  </TouchableOpacity>
);

/** A punch that was made, or that is missing. */
export function SignResultView({ data, type, onAddRemark, onUpdate }: SignResultViewProps) {
  const [text, color] = tagOf(data.actualSignStatus, data.actualSignOut);
  return (
    <View style={styles.result}>
      <View style={styles.row}>
        {!!data.actualSignTime && <Text style={styles.time}>{`打卡时间 ${dayjs(data.actualSignTime).format('HH:mm')}`}</Text>}
        <Text style={[styles.tag, { color, borderColor: color }]}>{text}</Text>
      </View>
      {isPatched(type, data.patchCardStatus) && <Text style={styles.patched}>补卡已通过</Text>}
      <PunchFacts poi={data.actualSignPoi} remark={data.actualSignRemark} photo={data.actualSignPhotos} size={60} />
      <View style={styles.row}>
        {data.remarkButton && <Link text="添加备注" onPress={onAddRemark} />}
        {data.updateButton && onUpdate && <Link text="更新打卡" onPress={onUpdate} />}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  result: { gap: 10 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  time: { fontSize: 18, color: '#262626' },
  tag: {
    minWidth: 36,
    height: 20,
    paddingHorizontal: 5,
    borderWidth: 1,
    borderRadius: 3,
    fontSize: 13,
    lineHeight: 18,
    textAlign: 'center',
  },
  patched: { fontSize: 13, color: '#999' },
  link: { fontSize: 15, color: BLUE },
});
