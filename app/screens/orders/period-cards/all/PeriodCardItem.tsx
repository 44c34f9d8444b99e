import dayjs from 'dayjs';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { DutyMarks } from '../../../../crm/students/DutyMarks';
import type { ListedPeriodCard } from '../../../../services/orders/PeriodCardRecord';
import { TagChip } from '../../../../ui/filter/TagChip';
import { theme } from '../../../../ui/theme';
import { ImageDefaultType, ImageView } from '../../../../ui/views/ImageView';
import { hours } from '../../shared/hours';

const GAP = 10;
/** The heights of the two kinds: a card in use has more lines than a closed one. */
const CARDS = { 1: 242, 2: 190 };

export const cardHeight = (type: 1 | 2) => CARDS[type] + 2 * GAP;

const Scheduling = ({ isEnabled }: { isEnabled: boolean }) => {
  const color = isEnabled ? '#FF7B1B' : '#FD4056';
  return (
    <TagChip title={isEnabled ? '可排课' : '不可排课'} fontSize={11} textColor={color} style={[styles.chip, { borderColor: color }]} />
  );
};

interface PeriodCardItemProps {
  data: ListedPeriodCard;
  /** 1 in use, 2 closed. */
  type: 1 | 2;
  onPress: () => void;
}

/** A card in the list of all of the user's own students. */
export function PeriodCardItem({ data, type, onPress }: PeriodCardItemProps) {
  const { periodCardName, avatar, studentName, enableScheduling, teacherNames, residuePeriod, closeDate, duty } = data;
  return (
    <TouchableOpacity accessibilityRole="button" activeOpacity={0.6} style={[styles.card, { height: CARDS[type] }]} onPress={onPress}>
      <Text numberOfLines={1} style={styles.title}>
        {periodCardName}
      </Text>
      <View style={styles.body}>
        <ImageView source={{ uri: avatar }} defaultSource={ImageDefaultType.DefaultStuUrl} style={styles.avatar} />
        <View style={styles.texts}>
          <View style={styles.line}>
            <Text numberOfLines={1} style={styles.name}>
              {studentName}
            </Text>
            {type === 1 && <Scheduling isEnabled={enableScheduling === 1} />}
          </View>
          <Text numberOfLines={1} style={styles.text}>
            教师:{teacherNames?.join('、') || '暂无'}
          </Text>
          {type === 1 ? (
            <>
              <Text style={styles.text}>库存课时:{hours(residuePeriod)}</Text>
              <Text style={styles.text}>已消耗购买课时:{hours(data.consumedBuyPeriod)}</Text>
              <Text style={styles.text}>已消耗赠送课时:{hours(data.consumedPresentPeriod)}</Text>
            </>
          ) : (
            <Text style={styles.text}>关闭时间:{closeDate && dayjs(closeDate).format('YYYY年MM月DD日')}</Text>
          )}
          <DutyMarks label="我的职责:" duty={duty} />
        </View>
      </View>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  card: {
    marginVertical: GAP,
    marginHorizontal: theme.h_spacing_lg,
    paddingHorizontal: theme.h_spacing_lg,
    borderRadius: 10,
    backgroundColor: theme.fill_base,
  },
  title: {
    height: 36,
    lineHeight: 36,
    fontSize: 12,
    color: theme.color_text_caption,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: theme.border_color_base,
  },
  body: { flex: 1, flexDirection: 'row', gap: 12, paddingVertical: 12 },
  avatar: { width: 40, height: 40, borderRadius: 5 },
  texts: { flex: 1, justifyContent: 'space-between' },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  name: { flexShrink: 1, fontSize: 17, fontWeight: 'bold', color: theme.color_text_base },
  chip: { height: 20, borderWidth: 1, backgroundColor: '#fff' },
  text: { fontSize: 13, lineHeight: 18, color: theme.color_text_paragraph },
});
