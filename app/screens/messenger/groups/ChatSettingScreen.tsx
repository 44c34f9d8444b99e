import { List } from '@ant-design/react-native';
import { observer } from 'mobx-react';
import { ScrollView, StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { ConversationUtils } from '../../../im/ConversationUtils';
import { isManager, mayManageGroup } from '../../../im/groupRoles';
import { BaseScreen } from '../../../navigation/BaseScreen';
import { navigate } from '../../../navigation/NavigationService';
import type { ChatSessionParams } from '../../../stores/ChatSessionStore';
import { ModalAlert } from '../../../ui/dialogs/ModalAlert';
import { theme } from '../../../ui/theme';
import { GreySpacer } from '../../../ui/views/GreySpacer';
import { NamePrompt } from '../../../ui/views/NamePrompt';
import { OnFocus } from '../../../ui/views/OnFocus';
import { ChatSettingStore } from './ChatSettingStore';
import { refreshGroup } from './fetchGroup';
import { MemberGrid } from './MemberGrid';
import { membersByRole } from './members';
import { QuitButtons } from './QuitButtons';
import { SwitchRow } from './SwitchRow';

const QrCode = require('@tabler/icons-react-native/IconQrcode').default;

const TILES = 15;

/** The settings of a group or a private chat. */
@observer
export class ChatSettingScreen extends BaseScreen<ChatSessionParams> {
  session = this.params.session;
  store = new ChatSettingStore(this.session);

  componentDidMount() {
    void this.store.initData();
  }

  refresh = () => (this.session.isDeleted ? this.session.leaveForList() : refreshGroup(this.session));

  clearHistory = () =>
    ModalAlert({ title: '提示', content: '确认清空聊天记录', confirmStr: '确认', onPress: () => void this.store.clearHistoryMessage() });

  renderMembers() {
    const { conversation } = this.session;
    const { isGroup, members } = conversation;
    const canManage = mayManageGroup(conversation);
    const shown = membersByRole(conversation).filter(({ id }) => isGroup || id !== userInfo!.userId);
    const tiles = canManage ? TILES - 2 : TILES;
    const pick = () => navigate('SelectContactsScreen', { conversation });
    const remove = () => navigate('RemoveGroupMemberScreen', { conversation, selectedPersonCb: this.store.handleRemoveFriend });
    return (
      <View style={styles.members}>
        <MemberGrid
          members={shown.slice(0, tiles)}
          onPressMember={({ id }) => navigate('MemberInfoScreen', { chatTab: true, member: { id } })}
          onPressPlus={!isGroup || canManage ? pick : undefined}
          onPressMinus={canManage ? remove : undefined}
        />
        {members.length > tiles && (
          <TouchableOpacity
            accessibilityRole="link"
            onPress={() => navigate('GroupMembersScreen', { session: this.session, canAdd: canManage })}
          >
            <Text style={styles.all}>查看全部成员&gt;</Text>
          </TouchableOpacity>
        )}
      </View>
    );
  }

  renderGroupRows() {
    const { session } = this;
    const group = session.conversation;
    return (
      <>
        {isManager(group) && (
          <List.Item arrow="horizontal" onPress={() => navigate('GroupManageScreen', { session })}>
            群管理
          </List.Item>
        )}
        <List.Item arrow="horizontal" onPress={() => navigate('GroupNotificationScreen', { session })}>
          群公告
        </List.Item>
        {mayManageGroup(group) && (
          <List.Item
            arrow="horizontal"
            extra={<Text numberOfLines={1}>{ConversationUtils.getConversationName(group)}</Text>}
            onPress={() => this.store.setRenaming(true)}
          >
            群聊名称
          </List.Item>
        )}
      </>
    );
  }

  render() {
    const { session, store } = this;
    const { conversation } = session;
    const { isGroup, muted, name } = conversation;
    return (
      <ScrollView>
        <OnFocus run={this.refresh} />
        {this.renderMembers()}
        <GreySpacer />
        <List>
          <>
            {isGroup && this.renderGroupRows()}
            <List.Item arrow="horizontal" onPress={() => navigate('SearchChatHistoryScreen', { session })}>
              查找聊天内容
            </List.Item>
            <GreySpacer />
            <SwitchRow title="消息置顶" value={store.topConversation} onChange={store.onSettingTopConversation} />
            <SwitchRow title="消息免打扰" value={muted} onChange={store.onSettingMuted} />
            <GreySpacer />
            {isGroup && (
              <List.Item
                arrow="horizontal"
                extra={<QrCode size={22} color={theme.color_text_caption} strokeWidth={1.75} />}
                onPress={() => navigate('GroupQRCodeScreen', { conversation })}
              >
                群二维码
              </List.Item>
            )}
            <List.Item arrow="horizontal" onPress={this.clearHistory}>
              清空聊天记录
            </List.Item>
          </>
        </List>
        {isGroup && <QuitButtons group={conversation} onQuit={store.onQuitGroup} onDissolve={store.onDeleteGroup} />}
        {store.isRenaming && (
          <NamePrompt
            title="修改群聊名称"
            placeholder="请输入群聊名称"
            maxLength={18}
            name={name}
            check={(text) => (text ? undefined : '群聊名称不能为空')}
            onClose={() => store.setRenaming(false)}
            onConfirm={store.onChangeGroupName}
          />
        )}
      </ScrollView>
    );
  }
}

const styles = StyleSheet.create({
  members: { backgroundColor: theme.fill_base },
  all: { paddingBottom: theme.v_spacing_xl, textAlign: 'center', fontSize: 14, color: theme.color_text_caption },
});
