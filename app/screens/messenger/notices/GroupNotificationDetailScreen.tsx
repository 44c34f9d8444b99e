import dayjs from 'dayjs';
import { observer } from 'mobx-react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { Notice } from '../../../images/empty/Notice';
import { BaseScreen } from '../../../navigation/BaseScreen';
import type { ChatSessionParams } from '../../../stores/ChatSessionStore';
import { theme } from '../../../ui/theme';
import { Loaded } from '../../../ui/views/Loaded';
import type { GroupNoticeRecord } from '../GroupNoticeApi';
import { authorOf } from './authorOf';
import { GroupNoticeDetailStore } from './GroupNoticeDetailStore';
import { NoticeHead } from './NoticeHead';

interface NoticeDetailParams extends ChatSessionParams {
  id: string;
}

@observer
export class GroupNotificationDetailScreen extends BaseScreen<NoticeDetailParams> {
  session = this.params.session;
  store = new GroupNoticeDetailStore(this.params.id);

  renderMessage = (message: GroupNoticeRecord) => {
    if (message.isDelete)
      return (
        <View style={styles.deleted}>
          <Notice asleep width={130} height={102} />
          <Text style={styles.deletedText}>
            {`该群公告已被${authorOf(message, this.session.conversation).name}于${dayjs(message.updatedAt).format('YYYY-MM-DD HH:mm:ss')}删除`}
          </Text>
        </View>
      );
    return (
      <ScrollView style={styles.page} contentContainerStyle={styles.body}>
        <NoticeHead session={this.session} notice={message} onDelete={this.store.deleteNotification} />
        <Text selectable style={styles.text}>
          {message.content}
        </Text>
      </ScrollView>
    );
  };

  render() {
    const { message, getNotification } = this.store;
    return (
      <Loaded data={message} load={getNotification} loadsOnFocus>
        {this.renderMessage}
      </Loaded>
    );
  }
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: theme.fill_base },
  body: { padding: theme.h_spacing_lg, paddingBottom: 80 },
  text: { marginTop: theme.v_spacing_lg, fontSize: 15, lineHeight: 23, color: theme.color_text_paragraph },
  deleted: { flex: 1, alignItems: 'center', paddingTop: 120, paddingHorizontal: 40, backgroundColor: theme.fill_base },
  deletedText: { marginTop: theme.v_spacing_xl, fontSize: 14, lineHeight: 22, textAlign: 'center', color: theme.color_text_caption },
});
