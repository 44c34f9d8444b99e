import { StyleSheet, Text, View } from 'react-native';
import { CardPage, RecordCard } from '../../../crm/CardPage';
import type { DutyTeam } from '../../../services/students/StudentRecord';
import { Icon, type IconName } from '../../../ui/icons';
import { theme } from '../../../ui/theme';
import { stuTabStyles } from './stuTabStyles';

interface Role {
  role: keyof DutyTeam;
  label: string;
  /** The icon when the user has this duty, and otherwise. */
  icons: [IconName, IconName];
}

const roles: Role[] = [
  { role: 'familyOwner', label: '家长负责人：', icons: ['youjiachangfuzeren', 'wujiachangfuzeren'] },
  { role: 'studentOwner', label: '学员负责人：', icons: ['youxueyuanfuzeren', 'wuxueyuanfuzeren'] },
  { role: 'groupOwner', label: '班组负责人：', icons: ['youbanzufuzeren', 'wubanzufuzeren'] },
  { role: 'teachers', label: '学科教师：', icons: ['youxuekejiaoshi', 'wuxuekejiaoshi'] },
];

/** Who has a duty towards a student. */
export const StuDutyTeamTab = ({ data }: { tabLabel: string; data: DutyTeam }) => (
  <CardPage>
    <RecordCard style={stuTabStyles.card}>
      <Text style={stuTabStyles.title}>助学团成员</Text>
      {roles.map(({ role, label, icons: [held, other] }) => {
        const { highLight, users } = data[role] ?? {};
        return (
          <View key={role} style={styles.row}>
            <Icon name={highLight ? held : other} size={27} />
            <Text style={styles.label}>{label}</Text>
            <Text style={styles.names}>{users?.map(({ name }) => name).join('、') || '暂无'}</Text>
          </View>
        );
      })}
    </RecordCard>
  </CardPage>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 32 },
  label: { marginLeft: 10, fontSize: 14, lineHeight: 20, color: theme.color_text_caption },
  names: { flex: 1, fontSize: 14, lineHeight: 20, color: theme.color_text_base },
});
