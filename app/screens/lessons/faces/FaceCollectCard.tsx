import dayjs from 'dayjs';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { FACTS_HEIGHT, StudentFacts } from '../../../crm/students/StudentPerson';
import { PersonGender } from '../../../services/timetables/RollCall';
import { Icon, type IconName } from '../../../ui/icons';
import { theme } from '../../../ui/theme';
import { defaultHead, PrivateImageView } from '../shared/PrivateImageView';
import type { FaceStudent } from './api';

const LINE = 24;
const BAR = 40;
const MARGIN = 10;

/** All cards are equally high: the list knows where each row stands. */
export const getCardHeight = () => 20 + 18 + 18 + theme.v_spacing_sm + FACTS_HEIGHT + LINE + 10 + BAR + 2 * MARGIN + 14;

const Action = ({ title, icon, onPress }: { title: string; icon: IconName; onPress: () => void }) => (
  <TouchableOpacity accessibilityRole="button" style={styles.action} onPress={onPress}>
    <Icon name={icon} size={18} />
    <Text style={styles.actionText}>{title}</Text>
  </TouchableOpacity>
);

interface FaceCollectCardProps {
  data: FaceStudent;
  onLeftBtnPress: () => void;
  onRightBtnPress: () => void;
}

/** A student with the photo by which they are signed in. */
export const FaceCollectCard = ({ data, onLeftBtnPress, onRightBtnPress }: FaceCollectCardProps) => (
  <View style={styles.card}>
    <Text style={styles.sn}>学员编号：{data.sn}</Text>
    <View style={styles.body}>
      <PrivateImageView uri={data.faceUrl} defaultImage={defaultHead} width={75} height={100} style={styles.photo} />
      <View style={styles.facts}>
        <View style={styles.line}>
          <Text numberOfLines={1} style={styles.name}>
            {data.name}
          </Text>
          <Icon name={data.gender === PersonGender.GIRL ? 'studentGirl' : 'studentBoy'} size={15} />
        </View>
        <StudentFacts student={data} />
        <Text numberOfLines={1} style={styles.text}>
          签约时间：{data.signedAt ? dayjs(data.signedAt).format('YYYY年MM月DD日') : '暂无'}
        </Text>
      </View>
    </View>
    <View style={styles.bar}>
      <Action title="人脸采集" icon="faceCollect" onPress={onLeftBtnPress} />
      <View style={styles.divider} />
      <Action title="人脸核对" icon="faceCheck" onPress={onRightBtnPress} />
    </View>
  </View>
);

const styles = StyleSheet.create({
  card: {
    height: getCardHeight() - 2 * MARGIN,
    marginVertical: MARGIN,
    marginHorizontal: theme.h_spacing_lg,
    borderRadius: 10,
    backgroundColor: theme.fill_base,
  },
  sn: { paddingHorizontal: theme.h_spacing_lg, paddingTop: 10, fontSize: 13, lineHeight: 20, color: theme.color_text_caption },
  body: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 14, paddingHorizontal: theme.h_spacing_lg },
  photo: { borderRadius: 6 },
  facts: { flex: 1 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 6, marginBottom: 4 },
  name: { flexShrink: 1, fontSize: 16, lineHeight: 22, fontWeight: 'bold', color: theme.color_text_base },
  text: { fontSize: 13, lineHeight: LINE, color: theme.color_text_paragraph },
  bar: {
    height: BAR,
    flexDirection: 'row',
    alignItems: 'center',
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: theme.border_color_base,
  },
  divider: { width: StyleSheet.hairlineWidth, height: 20, backgroundColor: theme.border_color_base },
  action: { flex: 1, height: BAR, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 6 },
  actionText: { fontSize: 14, color: theme.color_text_base },
});
