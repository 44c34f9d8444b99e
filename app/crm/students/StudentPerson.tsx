import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import type { StudentRecord } from '../../services/students/StudentRecord';
import { Icon, type IconName } from '../../ui/icons';
import { theme } from '../../ui/theme';
import { ImageDefaultType, ImageView } from '../../ui/views/ImageView';

interface StudentPersonProps {
  student: Partial<StudentRecord>;
  style?: StyleProp<ViewStyle>;
}

export const StudentPicture = ({ avatar, size }: { avatar?: string; size: number }) => (
  <ImageView
    source={{ uri: avatar }}
    defaultSource={ImageDefaultType.DefaultStuUrl}
    style={{ width: size, height: size, borderRadius: size / 2 }}
  />
);

export const StudentName = ({ student: { name, gender } }: StudentPersonProps) => (
  <>
    <Text numberOfLines={1} style={styles.name}>
      {name}
    </Text>
    <Icon name={gender === 0 ? 'studentGirl' : 'studentBoy'} width={13} height={18} />
  </>
);

/** Who a student is, at the top of their card. */
export const StudentPerson = ({ student, style }: StudentPersonProps) => (
  <View style={[styles.person, style]}>
    <StudentPicture avatar={student.avatar} size={38} />
    <StudentName student={student} />
  </View>
);

/** What each card says of a student, below their name. */
const facts: { icon: IconName; label: string; shortLabel: string; of: (student: Partial<StudentRecord>) => string | undefined }[] = [
  { icon: 'studentCardCharge', label: '学员负责人：', shortLabel: '负责人: ', of: ({ owner, ownerName }) => owner || ownerName },
  { icon: 'studentCardGrade', label: '年级：', shortLabel: '年级:', of: ({ grade }) => grade },
  { icon: 'studentCardSchool', label: '学校：', shortLabel: '学校:', of: ({ school }) => school },
];

const FACT_HEIGHT = 24;

/** Lists must know this height before they draw a row. */
export const FACTS_HEIGHT = facts.length * FACT_HEIGHT;

interface StudentFactsProps extends StudentPersonProps {
  hasIcons?: boolean;
  isShort?: boolean;
}

export const StudentFacts = ({ student, hasIcons, isShort, style }: StudentFactsProps) => (
  <View style={style}>
    {facts.map(({ icon, label, shortLabel, of }) => (
      <View key={icon} style={styles.fact}>
        {hasIcons && <Icon name={icon} size={15} />}
        <Text numberOfLines={1} style={styles.text}>
          {isShort ? shortLabel : label}
          {of(student) || '暂无'}
        </Text>
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  person: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  name: { flexShrink: 1, fontSize: 17, fontWeight: 'bold', color: theme.color_text_base },
  fact: { height: FACT_HEIGHT, flexDirection: 'row', alignItems: 'center', gap: 8 },
  text: { flex: 1, fontSize: 13, color: theme.color_text_paragraph },
});
