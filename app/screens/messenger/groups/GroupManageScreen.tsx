import { List } from '@ant-design/react-native';
import { observer } from 'mobx-react';
import { ScrollView } from 'react-native';
import { isManager, isOwner } from '../../../im/groupRoles';
import { BaseScreen } from '../../../navigation/BaseScreen';
import { navigate } from '../../../navigation/NavigationService';
import type { ChatSessionParams } from '../../../stores/ChatSessionStore';
import { GroupManageStore } from './GroupManageStore';
import { SwitchRow } from './SwitchRow';

/** The settings of a group that only its owner and managers can change. */
@observer
export class GroupManageScreen extends BaseScreen<ChatSessionParams> {
  session = this.params.session;
  store = new GroupManageStore(this.session.conversation);

  render() {
    const { session, store } = this;
    const group = session.conversation;
    return (
      <ScrollView>
        <List>
          <>
            <List.Item arrow="horizontal" onPress={() => navigate('GroupAdminScreen', { session })}>
              群管理员
            </List.Item>
            {isOwner(group) && (
              <SwitchRow
                title="群管理员协助管理"
                brief="开启后，管理员可协助群主对群名称、群公告、群成员进行管理"
                value={store.onlyManagersPermission}
                onChange={store.onSettingOnlyManagersPermission}
              />
            )}
            {isManager(group) && (
              <>
                <SwitchRow
                  title="入群验证"
                  brief="开启后，新成员入群需要通过群主或管理员的验证"
                  value={store.needVerify}
                  onChange={store.onSettingNeedVerify}
                />
                <SwitchRow
                  title="群禁言"
                  brief="开启后，只允许群主和群管理员发言"
                  value={store.isMutedAll}
                  onChange={store.onSettingIsMutedAll}
                />
              </>
            )}
            {isOwner(group) && (
              <List.Item arrow="horizontal" onPress={() => navigate('GroupTransferScreen', { session })}>
                转让群主
              </List.Item>
            )}
          </>
        </List>
      </ScrollView>
    );
  }
}
