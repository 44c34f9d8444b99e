import { useRef } from 'react';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { MsgType } from '../../../im/constants';
import type { MessageRow } from '../../../im/store/rows';
import { SyncMessageType } from '../../../im/syncTypes';
import { notice } from '../../../services/notices/notice';
import { schoolNow } from '../../../services/utils/schoolTime';
import { reminders } from '../../../stores/reminders';
import { Icon } from '../../../ui/icons';
import { attempt } from '../../../ui/loading/attempt';
import { PopView } from '../../../ui/views/PopView';
import { OrgMessageApi } from './api';
import { cell } from './cell';

const choices = [
  { minutes: 15, text: '15分钟后提醒' },
  { minutes: 30, text: '30分钟后提醒' },
  { minutes: 60, text: '一小时后提醒' },
];

/** The minutes count from the time of the notice, not from now. */
async function remind({ id, cid, timestamp, viewMessage }: MessageRow, { minutes, text }: (typeof choices)[number]) {
  const date = timestamp + minutes * 60_000;
  if (date <= schoolNow()) return notice.text('当前时间已超过提醒时间');
  const { title = '', alert = [] } = viewMessage ?? {};
  const message = {
    _lctype: MsgType.LATER_REMIND,
    laterType: SyncMessageType.REMIND_LATER_WINDOW,
    conversationId: cid,
    messageId: id,
    laterContent: `${title}\n${alert.join('')}`,
  };
  if (!(await attempt('请求中', () => OrgMessageApi.setRemindLater({ message, time: minutes, timestamp })))) return;
  notice.text(`已设置${text}`);
  void reminders.plan(message, date);
}

/** Opens upwards on the newest card, which has no room below. */
export function RemindLaterButtonView({ originalMsg, isLastCard }: { originalMsg: MessageRow; isLastCard: boolean }) {
  const button = useRef<View>(null);
  const items = choices.map((choice) => ({
    title: <Text style={styles.choice}>{choice.text}</Text>,
    onPress: () => remind(originalMsg, choice),
  }));
  const open = () =>
    button.current!.measureInWindow((x, y, width, height) =>
      PopView.show({ x, y, width, height }, items, { isMenu: true, side: isLastCard ? 'above' : 'below' }),
    );
  return (
    <TouchableOpacity ref={button} accessibilityRole="button" style={cell.button} onPress={open}>
      <Text style={cell.text}>稍后提醒</Text>
      <Icon name="xialajiantou1" size={13} color="#444444" />
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({ choice: { fontSize: 15, lineHeight: 22, color: '#fff' } });
