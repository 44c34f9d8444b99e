import dayjs from 'dayjs';
import { observer } from 'mobx-react';
import { StyleSheet, Text, View } from 'react-native';
import { mayManageGroup } from '../../../im/groupRoles';
import { navigate } from '../../../navigation/NavigationService';
import type { ChatSessionStore } from '../../../stores/ChatSessionStore';
import { theme } from '../../../ui/theme';
import { AvatarView } from '../../../ui/views/AvatarView';
import { PopoverMenu } from '../../../ui/views/PopoverMenu';
import type { GroupNoticeRecord } from '../GroupNoticeApi';
import { authorOf } from './authorOf';

interface NoticeHeadProps {
  session: ChatSessionStore;
  notice: GroupNoticeRecord;
  onDelete: (id: string) => void;
}

/** Shows who published a notice and when, with buttons for those who may change it. */
export const NoticeHead = observer(({ session, notice, onDelete }: NoticeHeadProps) => {
  const { name, avatar } = authorOf(notice, session.conversation);
  const entries = [
    { text: '修改公告', onPress: () => navigate('GroupNotificationEditScreen', { session, message: notice }) },
    { text: '删除公告', onPress: () => onDelete(notice.id) },
  ];
  return (
    <View style={styles.head}>
      <AvatarView uri={avatar} name={name} size={45} />
      <View style={styles.facts}>
        <Text numberOfLines={1} style={styles.name}>
          {name}
        </Text>
        <Text style={styles.time}>更新于{dayjs(notice.updatedAt).format('MM月DD日 HH:mm')}</Text>
      </View>
      {mayManageGroup(session.conversation) && (
        <PopoverMenu label="更多" entries={entries}>
          <Text style={styles.more}>...</Text>
        </PopoverMenu>
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center' },
  facts: { flex: 1, marginHorizontal: theme.h_spacing_md, gap: 4 },
  name: { fontSize: 16, color: theme.color_text_base },
  time: { fontSize: 12, color: theme.color_text_caption },
  more: { fontSize: 22, lineHeight: 24, fontWeight: 'bold', color: theme.color_text_caption },
});
