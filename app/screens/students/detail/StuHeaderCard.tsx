import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, Text, View } from 'react-native';
import { StudentCup } from '../../../images/StudentCup';
import type { StudentRecord } from '../../../services/students/StudentRecord';
import { Icon } from '../../../ui/icons';
import { theme } from '../../../ui/theme';
import { ImageDefaultType, ImageView } from '../../../ui/views/ImageView';

/** Who a student is, at the top of their detail. */
export const StuHeaderCard = ({ student: { avatar, name, gender, sn, owner } }: { student: StudentRecord }) => (
  <View style={styles.head}>
    <LinearGradient colors={['#8C86F8', '#4F8BFA']} style={styles.card}>
      <View style={styles.cup}>
        <StudentCup size={96} />
      </View>
      <View style={styles.person}>
        <ImageView source={{ uri: avatar }} defaultSource={ImageDefaultType.DefaultStuUrl} style={styles.avatar} />
        <Text numberOfLines={1} style={styles.name}>
          {name}
        </Text>
        <Icon name={gender === 0 ? 'nv' : 'nan'} size={16} color="#fff" />
      </View>
      <Text numberOfLines={1} style={styles.fact}>
        学员编号: {sn}
      </Text>
      <Text numberOfLines={1} style={styles.fact}>
        学员负责人：{owner || '暂无'}
      </Text>
    </LinearGradient>
  </View>
);

const styles = StyleSheet.create({
  head: { paddingTop: theme.v_spacing_md, paddingHorizontal: theme.h_spacing_lg, backgroundColor: theme.fill_base },
  card: {
    height: 155,
    justifyContent: 'center',
    gap: 10,
    paddingHorizontal: 20,
    borderRadius: 10,
    overflow: 'hidden',
  },
  cup: { position: 'absolute', right: 10, bottom: 6 },
  person: { flexDirection: 'row', alignItems: 'center', gap: 10, marginBottom: 4 },
  avatar: { width: 40, height: 40, borderRadius: 20, borderWidth: 2, borderColor: '#fff' },
  name: { flexShrink: 1, fontSize: 18, fontWeight: 'bold', color: '#fff' },
  // Keeps the text clear of the cup.
  fact: { marginRight: 86, fontSize: 14, color: '#fff' },
});
