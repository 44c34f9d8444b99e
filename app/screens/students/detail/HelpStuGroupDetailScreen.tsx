import { LinearGradient } from 'expo-linear-gradient';
import { observer } from 'mobx-react';
import { StyleSheet, Text, View } from 'react-native';
import { CardPage } from '../../../crm/CardPage';
import { BaseScreen } from '../../../navigation/BaseScreen';
import { MyStudentApi } from '../../../services/students/MyStudentApi';
import type { DutyRole, DutyTeam } from '../../../services/students/StudentRecord';
import { RecordStore } from '../../../ui/loading/RecordStore';
import { CountLine } from '../../../ui/paging';
import { theme } from '../../../ui/theme';
import { AvatarView } from '../../../ui/views/AvatarView';
import { Loaded } from '../../../ui/views/Loaded';
import { stuTabStyles } from './stuTabStyles';

const roles: [keyof DutyTeam, string][] = [
  ['familyOwner', '家长负责人：'],
  ['studentOwner', '学员负责人：'],
  ['groupOwner', '班组负责人：'],
  ['teachers', '教师：'],
];

/** Somebody with two duties counts twice. */
const sizeOf = (team: DutyTeam) => roles.reduce((total, [role]) => total + (team[role]?.users?.length ?? 0), 0);

const Role = ({ title, users }: { title: string; users?: DutyRole['users'] }) => (
  <View style={stuTabStyles.card}>
    <View style={styles.head}>
      <LinearGradient colors={['#35D4FF', '#18AAFF']} style={styles.bar} />
      <Text style={stuTabStyles.title}>{title}</Text>
    </View>
    {users?.length ? (
      <View style={styles.users}>
        {users.map(({ name, avatar }, index) => (
          <View key={index} style={styles.user}>
            <AvatarView uri={avatar} name={name} size={34} color="#3c9ffa" />
            <Text numberOfLines={1} style={styles.name}>
              {name}
            </Text>
          </View>
        ))}
      </View>
    ) : (
      <Text style={styles.nobody}>暂无</Text>
    )}
  </View>
);

/** Everybody who has a duty towards a student. */
@observer
export class HelpStuGroupDetailScreen extends BaseScreen<{ studentId: string }> {
  store = new RecordStore('加载中...', () => MyStudentApi.getDutyMember(this.params.studentId));

  render() {
    const { data, load } = this.store;
    return (
      <Loaded data={data} load={load}>
        {(team) => (
          <CardPage>
            <CountLine title="成员总数（人）：" count={sizeOf(team)} />
            {roles.map(([role, title]) => (
              <Role key={role} title={title} users={team[role]?.users} />
            ))}
          </CardPage>
        )}
      </Loaded>
    );
  }
}

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  bar: { width: 4, height: 15, borderRadius: 2 },
  users: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 12 },
  user: { width: 70, alignItems: 'center', gap: 6 },
  name: { maxWidth: 66, fontSize: 12, color: theme.color_text_paragraph },
  nobody: { fontSize: 14, color: theme.color_text_caption },
});
