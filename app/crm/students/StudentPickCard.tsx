import { Image, StyleSheet, Text, TouchableWithoutFeedback, View } from 'react-native';
import { Icon } from '../../ui/icons';
import { theme } from '../../ui/theme';
import { ImageDefaultType, ImageView } from '../../ui/views/ImageView';

interface PickableStudent {
  sn?: string;
  avatar?: string | null;
  name?: string;
  /** 0 is a girl. */
  gender?: number;
  owner?: string;
  ownerName?: string;
  grade?: string;
  school?: string;
}

interface StudentPickCardProps {
  data: PickableStudent;
  checked?: boolean;
  onPress?: () => void;
}

/** One student in a student picker. */
export function StudentPickCard({ data, checked, onPress }: StudentPickCardProps) {
  const facts = [
    ['studentCardCharge', '负责人: ', data.owner || data.ownerName],
    ['studentCardGrade', '年级:', data.grade],
    ['studentCardSchool', '学校:', data.school],
  ] as const;
  return (
    <TouchableWithoutFeedback accessibilityRole="radio" aria-checked={checked} onPress={onPress}>
      <View style={styles.card}>
        <View style={styles.top}>
          <Text numberOfLines={1} style={styles.number}>
            学员编号:{data.sn}
          </Text>
          <Image source={checked ? require('../../images/selected.png') : require('../../images/unSelected.png')} style={styles.mark} />
        </View>
        <View style={styles.student}>
          <ImageView source={{ uri: data.avatar }} defaultSource={ImageDefaultType.DefaultStuUrl} style={styles.avatar} />
          <View style={styles.facts}>
            <View style={styles.line}>
              <Text numberOfLines={1} style={styles.name}>
                {data.name}
              </Text>
              <Icon name={data.gender === 0 ? 'studentGirl' : 'studentBoy'} size={15} />
            </View>
            {facts.map(([icon, label, value]) => (
              <View key={icon} style={styles.line}>
                <Icon name={icon} size={14} />
                <Text numberOfLines={1} style={styles.fact}>
                  {label}
                  {value || '暂无'}
                </Text>
              </View>
            ))}
          </View>
        </View>
      </View>
    </TouchableWithoutFeedback>
  );
}

const styles = StyleSheet.create({
  card: { height: 175, backgroundColor: theme.fill_base, borderRadius: 10, paddingHorizontal: theme.h_spacing_lg },
  top: {
    height: 42,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: theme.border_color_base,
  },
  number: { flexShrink: 1, fontSize: 14, color: theme.color_text_caption },
  mark: { width: 15, height: 15, marginLeft: theme.h_spacing_md },
  student: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  avatar: { width: 50, height: 50, borderRadius: 25 },
  facts: { flex: 1, marginLeft: theme.h_spacing_lg, gap: 8 },
  line: { flexDirection: 'row', alignItems: 'center', gap: theme.h_spacing_sm },
  name: { flexShrink: 1, fontSize: 16, fontWeight: 'bold', color: theme.color_text_paragraph },
  fact: { flex: 1, fontSize: 14, color: theme.color_text_paragraph },
});
