import { observer } from 'mobx-react';
import { ScrollView, StyleSheet, Text, TextInput } from 'react-native';
import { BaseScreen } from '../../../navigation/BaseScreen';
import { Header } from '../../../navigation/ScreenFrame';
import type { ChatSessionParams } from '../../../stores/ChatSessionStore';
import { theme } from '../../../ui/theme';
import { AskToLeave } from '../../../ui/views/AskToLeave';
import type { GroupNoticeRecord } from '../GroupNoticeApi';
import { GroupNoticeEditStore } from './GroupNoticeEditStore';
import { PublishButton } from './PublishButton';

const MOST = 1000;
const ROWS = 10;
const LINE_HEIGHT = 24;

interface NoticeEditParams extends ChatSessionParams {
  /** The notice to edit. Without it a new one is created. */
  message?: GroupNoticeRecord;
}

@observer
export class GroupNotificationEditScreen extends BaseScreen<NoticeEditParams> {
  store = new GroupNoticeEditStore(this.params.session, this.params.message);

  renderPublish = () => <PublishButton store={this.store} />;

  render() {
    const { inputString, onChange } = this.store;
    return (
      <ScrollView style={styles.page} keyboardShouldPersistTaps="handled" automaticallyAdjustKeyboardInsets>
        <AskToLeave when={() => this.store.isChanged} title="是否退出编辑？" />
        <Header title={this.params.message ? '修改公告' : '群公告'} headerRight={this.renderPublish} />
        <TextInput
          accessibilityLabel="公告内容"
          placeholder="请输入"
          placeholderTextColor={theme.color_text_placeholder}
          multiline
          maxLength={MOST}
          style={styles.text}
          value={inputString}
          onChangeText={onChange}
        />
        <Text style={styles.count}>{`${inputString.length} / ${MOST}`}</Text>
      </ScrollView>
    );
  }
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: theme.fill_base },
  text: {
    height: ROWS * LINE_HEIGHT + 2 * theme.v_spacing_md,
    paddingVertical: theme.v_spacing_md,
    paddingHorizontal: theme.h_spacing_lg,
    fontSize: theme.font_size_heading,
    lineHeight: LINE_HEIGHT,
    textAlignVertical: 'top',
    color: theme.color_text_base,
  },
  count: {
    paddingHorizontal: theme.h_spacing_lg,
    textAlign: 'right',
    fontSize: theme.font_size_heading,
    color: theme.color_text_placeholder,
  },
});
