import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { Icon, type IconName } from '../../../ui/icons';
import { theme } from '../../../ui/theme';
import { FocusStatusBar } from '../../../ui/views/FocusStatusBar';
import { ImageDefaultType, ImageView } from '../../../ui/views/ImageView';
import { ShadowView } from '../../../ui/views/ShadowView';
import { SvgView } from '../../../ui/views/SvgView';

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

const Fact = ({ icon, children }: { icon: IconName; children: ReactNode }) => (
  <View style={styles.line}>
    <Icon name={icon} size={14} />
    <Text numberOfLines={1} style={styles.fact}>
      {children}
    </Text>
  </View>
);

export const StuInfoView = ({ basicInfo: { avatar, name, gender, owner, grade } }: { basicInfo: StudentHeader }) => (
  <ShadowView style={styles.card}>
    <ImageView source={{ uri: avatar }} defaultSource={ImageDefaultType.DefaultStuUrl} style={styles.avatar} />
    <View style={styles.texts}>
      <View style={styles.line}>
        <Text numberOfLines={1} style={styles.name}>
          {name}
        </Text>
        <SvgView checked={gender === 0} name={['studentGirl', 'studentBoy']} />
      </View>
      <Fact icon="studentCardCharge">签约负责人: {owner || '暂无'}</Fact>
      <Fact icon="studentCardGrade">签约年级：{grade}</Fact>
    </View>
  </ShadowView>
);

interface StuHeaderViewProps {
  basicInfo: StudentHeader;
  StatusColor?: string;
  /** Replaces the look of the blue band behind the card. */
  style?: StyleProp<ViewStyle>;
}

/** Begins a screen about one student, under a header in the same colour. */
export const StuHeaderView = ({ basicInfo, StatusColor = '#0BA5F6', style }: StuHeaderViewProps) => (
  <View>
    <FocusStatusBar backgroundColor={StatusColor} />
    <View style={style ?? styles.band} />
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
  avatar: { width: 54, height: 54, borderRadius: 27 },
  texts: { flex: 1, gap: 8 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  name: { flexShrink: 1, fontSize: 17, fontWeight: 'bold', color: theme.color_text_base },
  fact: { flex: 1, fontSize: 13, color: theme.color_text_paragraph },
});
