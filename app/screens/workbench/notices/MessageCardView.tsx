import { observer } from 'mobx-react';
import { useEffect, useRef } from 'react';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { ConversationUtils } from '../../../im/ConversationUtils';
import type { MessageRow } from '../../../im/store/rows';
import { MessageWorkType } from '../../../im/syncTypes';
import { holdable } from '../../../native/holdable';
import { notice } from '../../../services/notices/notice';
import { ModalAlert } from '../../../ui/dialogs/ModalAlert';
import { Icon, type IconName } from '../../../ui/icons';
import { attempt } from '../../../ui/loading/attempt';
import { ImageView } from '../../../ui/views/ImageView';
import { PopView } from '../../../ui/views/PopView';
import { OrgMessageApi } from './api';
import { cell } from './cell';
import { updateWorkMessage } from './noticeUpdates';
import { openDetail } from './openDetail';
import type { OrgMessageListStore } from './OrgMessageListStore';
import { RemindLaterButtonView } from './RemindLaterButtonView';

interface MessageCardProps {
  /** The notice as it was when the list loaded it. */
  record: MessageRow;
  /** Its time stands above the card. */
  hasTime: boolean;
  isLastCard: boolean;
  store: OrgMessageListStore;
}

const entry = (icon: IconName, text: string, onPress: () => unknown) => ({
  title: (
    <View style={styles.entry}>
      <Icon name={icon} size={15} color="#fff" />
      <Text style={styles.entryText}>{text}</Text>
    </View>
  ),
  onPress,
});

/** The card disappears when the service reports the deletion. */
const deleteNotice = (record: MessageRow) =>
  attempt('加载中', async () => {
    if (!(await updateWorkMessage(record, { isDelete: true }))) notice.fail('删除失败');
  });

const putAside = ({ id }: MessageRow, orgId: string) => attempt('请求中', () => OrgMessageApi.setWaitHandle({ messageId: id, orgId }));

function MessageContentShowView({ title = '', alert = [] }: NonNullable<MessageRow['viewMessage']>) {
  return (
    <View style={styles.content}>
      <Text style={styles.title}>{alert.length ? `${title}：` : title}</Text>
      {alert.map((line, index) => (
        <Text key={index} style={styles.line}>
          {line}
        </Text>
      ))}
    </View>
  );
}

/** One work notice. */
export const MessageCardView = observer(({ record, hasTime, isLastCard, store }: MessageCardProps) => {
  const originalMsg = store.latest(record);
  const { isRead, workType, viewMessage = {} } = originalMsg;
  const { functionLogo, functionName } = viewMessage;
  const { org, isWaitHandle, updateIsReadStatus, onHandleListen } = store;
  const box = useRef<View>(null);

  useEffect(() => store.onCardDrawn(record), [store, record]);

  const showMenu = () =>
    box.current!.measureInWindow((x, y, width, height) =>
      PopView.show({ x, y, width, height }, [
        entry('shaohouchuli', '稍后处理', () => putAside(originalMsg, org.id)),
        entry('shanchu1', '删除', () => deleteNotice(originalMsg)),
      ]),
    );
  const askHandled = () => ModalAlert({ title: '确定消息已处理吗?', confirmStr: '确认', onPress: () => onHandleListen(originalMsg) });
  const checkDetail = () => {
    updateIsReadStatus(originalMsg);
    void openDetail(originalMsg, org);
  };

  const canRemind = workType === MessageWorkType.REMIND_LATER;
  return (
    <View testID="notice" style={{ paddingTop: !isRead && hasTime ? 40 : 20 }}>
      <View style={styles.state}>
        {!isRead && <Text style={styles.unread}>未读</Text>}
        {hasTime && <Text style={styles.time}>{ConversationUtils.formatChatDate(record.timestamp)}</Text>}
      </View>
      <View style={styles.card}>
        <ImageView source={{ uri: functionLogo }} style={styles.logo} />
        <View style={styles.body}>
          <Text style={styles.name}>{functionName}</Text>
          <TouchableOpacity
            {...holdable}
            ref={box}
            // A sibling of the card's button: an iPhone's screen reader finds no button inside another one.
            accessible={false}
            activeOpacity={0.8}
            style={[holdable.style, styles.box]}
            onLongPress={isWaitHandle ? askHandled : showMenu}
          >
            <MessageContentShowView {...viewMessage} />
            {(canRemind || workType === MessageWorkType.CHECK_DETAIL) && (
              <View style={styles.buttons}>
                {canRemind && <RemindLaterButtonView originalMsg={originalMsg} isLastCard={isLastCard} />}
                {canRemind && <View style={styles.between} />}
                <TouchableOpacity accessibilityRole="button" style={cell.button} onPress={checkDetail}>
                  <Text style={cell.text}>查看详情</Text>
                </TouchableOpacity>
              </View>
            )}
          </TouchableOpacity>
        </View>
      </View>
    </View>
  );
});

const LINE = '#D8D8D8';

const styles = StyleSheet.create({
  state: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 10 },
  unread: { fontSize: 12, color: '#d73a49' },
  time: {
    overflow: 'hidden',
    borderRadius: 9,
    paddingHorizontal: 16,
    paddingVertical: 2,
    fontSize: 12,
    color: 'rgba(102,102,102,1)',
    backgroundColor: 'rgba(234,236,241,1)',
  },
  card: { flexDirection: 'row', marginTop: 10, marginLeft: 10, marginRight: 13 },
  logo: { width: 40, height: 40, marginRight: 5, borderRadius: 20 },
  body: { flex: 1 },
  name: { marginBottom: 6, fontSize: 13, lineHeight: 18, color: 'rgba(51,51,51,1)' },
  box: { marginRight: 20, borderRadius: 17, overflow: 'hidden', backgroundColor: '#fff' },
  content: { paddingHorizontal: 17, paddingVertical: 12 },
  title: { marginBottom: 6, fontSize: 15, lineHeight: 20, fontWeight: 'bold', color: 'rgba(74,74,74,1)' },
  line: { fontSize: 13, lineHeight: 17, color: 'rgba(74,74,74,1)' },
  buttons: { flexDirection: 'row', borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: LINE },
  between: { width: StyleSheet.hairlineWidth, backgroundColor: LINE },
  entry: { flexDirection: 'row', alignItems: 'center', gap: 5, paddingHorizontal: 6 },
  entryText: { fontSize: 15, color: '#fff' },
});
