import { Button, List } from '@ant-design/react-native';
import { observer } from 'mobx-react';
import { ScrollView, StyleSheet, Text } from 'react-native';
import { isOwner } from '../../../im/groupRoles';
import { memberOf } from '../../../im/people';
import { BaseScreen } from '../../../navigation/BaseScreen';
import { navigate } from '../../../navigation/NavigationService';
import type { ChatSessionParams } from '../../../stores/ChatSessionStore';
import { Icon } from '../../../ui/icons';
import { PersonRow } from '../../../ui/people/PersonRow';
import { theme } from '../../../ui/theme';
import { OnFocus } from '../../../ui/views/OnFocus';
import { refreshGroup } from './fetchGroup';
import { GroupAdminStore } from './GroupAdminStore';
import { managersBesideOwner, MOST_MANAGERS } from './managers';

@observer
export class GroupAdminScreen extends BaseScreen<ChatSessionParams> {
  session = this.params.session;
  store = new GroupAdminStore(this.session);

  refresh = () => refreshGroup(this.session);

  render() {
    const { session } = this;
    const group = session.conversation;
    const managers = managersBesideOwner(group);
    const entries = managers.map((id) => memberOf(group, id));
    return (
      <ScrollView>
        <OnFocus run={this.refresh} />
        <Text style={styles.heading}>
          群管理员({managers.length}/{MOST_MANAGERS})
        </Text>
        {entries.map((entry) => (
          <PersonRow
            key={entry.id}
            avatar={entry.avatar}
            name={entry.name}
            extra={
              isOwner(group) && (
                <Button
                  size="small"
                  style={styles.remove}
                  accessibilityLabel={`移除${entry.name}`}
                  onPress={() => this.store.onPressRm(entry)}
                >
                  移除
                </Button>
              )
            }
          />
        ))}
        {isOwner(group) && (
          <List.Item
            thumb={<Icon name="tianjia" size={37} style={styles.plus} />}
            onPress={() => navigate('GroupAdminAddScreen', { session })}
          >
            添加群管理员
          </List.Item>
        )}
      </ScrollView>
    );
  }
}

const styles = StyleSheet.create({
  heading: { padding: theme.h_spacing_lg, fontSize: 14, color: theme.color_text_caption },
  remove: { height: 30, minWidth: 56 },
  plus: { marginRight: theme.h_spacing_lg },
});
