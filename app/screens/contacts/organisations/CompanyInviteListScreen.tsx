import { observer } from 'mobx-react';
import { StyleSheet, Text, View } from 'react-native';
import { BaseScreen } from '../../../navigation/BaseScreen';
import { theme } from '../../../ui/theme';
import { FlatList } from '../../../ui/views/FlatList';
import { Loaded } from '../../../ui/views/Loaded';
import { SmallButton } from '../../../ui/views/SmallButton';
import type { Invitation } from '../api';
import { RequestRow } from '../friends/RequestRow';
import { CompanyInviteListStore } from './CompanyInviteListStore';
import { CompanyInviteStatus } from './CompanyInviteStatus';

/** Institutions that invite the user. */
@observer
export class CompanyInviteListScreen extends BaseScreen {
  store = new CompanyInviteListStore();

  renderAnswer({ id, status }: Invitation) {
    const { handleInvite } = this.store;
    if (status === CompanyInviteStatus.agree) return <Text style={styles.answered}>已同意</Text>;
    if (status === CompanyInviteStatus.refuse) return <Text style={styles.answered}>已拒绝</Text>;
    if (status) return null;
    return (
      <View style={styles.buttons}>
        <SmallButton text="同意" fill="#5FC329" style={styles.button} onPress={() => handleInvite(id, true)} />
        <SmallButton text="拒绝" fill="#f2f2f2" color="#868686" style={styles.button} onPress={() => handleInvite(id, false)} />
      </View>
    );
  }

  render() {
    return (
      <Loaded data={this.store.dataList} load={this.store.initData} loadsOnFocus>
        {(invitations) => (
          <FlatList
            data={invitations}
            keyExtractor={({ id }) => id}
            showsVerticalScrollIndicator={false}
            contentContainerStyle={styles.list}
            renderItem={({ item }) => (
              <RequestRow avatar={item.avatar} name={item.inviter} answer={this.renderAnswer(item)}>
                <Text style={styles.inviter}>{item.inviter}</Text>
                <Text style={styles.label}>邀请您加入</Text>
                <Text style={styles.place}>{item.tenant}</Text>
                <Text style={styles.label}>加入部门</Text>
                <Text style={styles.place}>{item.org}</Text>
              </RequestRow>
            )}
          />
        )}
      </Loaded>
    );
  }
}

const styles = StyleSheet.create({
  list: { paddingTop: 10, paddingBottom: FooterHeight },
  inviter: { fontSize: 17, fontWeight: 'bold', color: theme.color_text_base },
  label: { marginTop: 5, fontSize: 11, color: theme.color_text_caption },
  place: { marginTop: 2, fontSize: 12, color: theme.color_text_paragraph },
  answered: { fontSize: 14, color: theme.color_text_caption },
  buttons: { gap: 12 },
  button: { width: 68 },
});
