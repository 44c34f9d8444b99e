import { observer } from 'mobx-react';
import { Pressable, StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { mayManageGroup } from '../../../im/groupRoles';
import { BaseScreen } from '../../../navigation/BaseScreen';
import { navigate } from '../../../navigation/NavigationService';
import type { ChatSessionParams } from '../../../stores/ChatSessionStore';
import { ListPage } from '../../../ui/paging';
import { theme } from '../../../ui/theme';
import type { GroupNoticeRecord } from '../GroupNoticeApi';
import { GroupNoticeListStore } from './GroupNoticeListStore';
import { NoNotices } from './NoNotices';
import { NoticeHead } from './NoticeHead';

const IconSpeakerphone = require('@tabler/icons-react-native/IconSpeakerphone').default;

const ROW_HEIGHT = 130;
const PUBLISH_SIZE = 55;

@observer
export class GroupNotificationScreen extends BaseScreen<ChatSessionParams> {
  session = this.params.session;
  store = new GroupNoticeListStore(this.session.id);

  publish = () => navigate('GroupNotificationEditScreen', { session: this.session });

  renderRow = (notice: GroupNoticeRecord) => {
    const { session } = this;
    return (
      <Pressable
        accessible={false}
        style={styles.card}
        onPress={() => navigate('GroupNotificationDetailScreen', { session, id: notice.id })}
      >
        <NoticeHead session={session} notice={notice} onDelete={this.store.deleteNotification} />
        <Text numberOfLines={2} style={styles.text}>
          {notice.content}
        </Text>
      </Pressable>
    );
  };

  render() {
    const canPublish = mayManageGroup(this.session.conversation);
    return (
      <View style={styles.page}>
        <ListPage
          store={this.store}
          loadsOnFocus
          rowHeight={ROW_HEIGHT}
          renderRow={this.renderRow}
          renderEmpty={() => <NoNotices onPublish={canPublish ? this.publish : undefined} />}
        />
        {this.store.pageData.length > 0 && canPublish && (
          <TouchableOpacity accessibilityRole="button" accessibilityLabel="发布公告" style={styles.publish} onPress={this.publish}>
            <IconSpeakerphone size={28} color="#fff" />
          </TouchableOpacity>
        )}
      </View>
    );
  }
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  card: {
    height: ROW_HEIGHT - 10,
    marginTop: 10,
    padding: theme.h_spacing_lg,
    paddingTop: 12,
    backgroundColor: theme.fill_base,
  },
  text: { marginTop: 8, fontSize: 15, lineHeight: 21, color: theme.color_text_paragraph },
  publish: {
    position: 'absolute',
    right: 20,
    bottom: 20 + FooterHeight,
    width: PUBLISH_SIZE,
    height: PUBLISH_SIZE,
    borderRadius: PUBLISH_SIZE / 2,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: theme.brand_primary,
    boxShadow: '0 3px 10px #17AAFF66',
  },
});
