import { Input } from '@ant-design/react-native';
import { observer } from 'mobx-react';
import { ScrollView, StyleSheet } from 'react-native';
import { BaseScreen } from '../../navigation/BaseScreen';
import { Header } from '../../navigation/ScreenFrame';
import type { GroupNoticeRecord } from '../../services/GroupNoticeApi';
import type { ChatSessionParams } from '../../stores/ChatSessionStore';
import { theme } from '../../ui/theme';
import { AskToLeave } from '../../ui/views/AskToLeave';
import { GroupNoticeEditStore } from './GroupNoticeEditStore';
import { PublishButton } from './PublishButton';

const MOST = 1000;

interface NoticeEditParams extends ChatSessionParams {
  /** To be changed; without one, a new one is written. */
  message: GroupNoticeRecord;
}

@observer
export class GroupNotificationEditScreen extends BaseScreen<NoticeEditParams> {
  store = new GroupNoticeEditStore(this.params.session!, this.params.message);

  renderPublish = () => <PublishButton store={this.store} />;

  render() {
    const { inputString, onChange } = this.store;
    return (
      <ScrollView style={styles.page} keyboardShouldPersistTaps="handled" automaticallyAdjustKeyboardInsets>
        <AskToLeave when={() => this.store.isChanged} title="是否退出编辑？" />
        <Header title={this.params.message ? '修改公告' : '群公告'} headerRight={this.renderPublish} />
        <Input.TextArea
          accessibilityLabel="公告内容"
          placeholder="请输入"
          rows={10}
          maxLength={MOST}
          showCount
          style={styles.text}
          value={inputString}
          onChangeText={onChange}
        />
      </ScrollView>
    );
  }
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: theme.fill_base },
  text: { paddingHorizontal: theme.h_spacing_lg },
});
