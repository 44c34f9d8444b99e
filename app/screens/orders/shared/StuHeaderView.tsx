import { StyleSheet, Text, View } from 'react-native';
import { StudentPicture } from '../../../crm/students/StudentPerson';
import { theme } from '../../../ui/theme';
import { FocusStatusBar } from '../../../ui/views/FocusStatusBar';
import { ShadowView } from '../../../ui/views/ShadowView';
import { SvgView } from '../../../ui/views/SvgView';
import { StudentFact } from './StudentFact';

/** The student of an order or of a card, as the opener knows them. */
export interface StudentHeader {
  avatar?: string;
  name: string;
  /** 0 a girl. */
  gender?: number;
  /** Who was responsible when it was signed. */
  owner?: string;
  grade?: string;
}

const StuInfoView = ({ basicInfo: { avatar, name, gender, owner, grade } }: { basicInfo: StudentHeader }) => (
  <ShadowView style={styles.card}>
    <StudentPicture avatar={avatar} size={54} />
    <View style={styles.texts}>
      <View style={styles.line}>
        <Text numberOfLines={1} style={styles.name}>
          {name}
        </Text>
        <SvgView checked={gender === 0} name={['studentGirl', 'studentBoy']} />
      </View>
      <StudentFact icon="studentCardCharge">签约负责人: {owner || '暂无'}</StudentFact>
      <StudentFact icon="studentCardGrade">签约年级：{grade}</StudentFact>
    </View>
  </ShadowView>
);

/** Begins a screen about one student, under a header in the same colour. */
export const StuHeaderView = ({ basicInfo }: { basicInfo: StudentHeader }) => (
  <View>
    <FocusStatusBar backgroundColor="#0BA5F6" />
    <View style={styles.band} />
    <StuInfoView basicInfo={basicInfo} />
  </View>
);

const styles = StyleSheet.create({
  band: { position: 'absolute', top: 0, left: 0, right: 0, height: 60, backgroundColor: theme.brand_primary },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 14,
    margin: theme.h_spacing_lg,
    padding: theme.h_spacing_lg,
    borderRadius: 8,
    backgroundColor: theme.fill_base,
  },
  texts: { flex: 1, gap: 8 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  name: { flexShrink: 1, fontSize: 17, fontWeight: 'bold', color: theme.color_text_base },
});
