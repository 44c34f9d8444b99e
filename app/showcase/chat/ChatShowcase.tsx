import dayjs from 'dayjs';
import { useState } from 'react';
import { StyleSheet, Text } from 'react-native';
import { chatLook } from '../../screens/messenger/chat/chatLook';
import { ChatView } from '../../screens/messenger/chat/view/ChatView';
import type { ChatBubble } from '../../stores/chatBubbles';
import { exampleMessages, me } from './examples';

const PAGE = 15;
const ANSWER = 300;

const later = (work: () => void) => void setTimeout(work, ANSWER);

/** `#showcase/聊天/10000` opens a chat with so many messages, `#showcase/聊天/friend` one of two people. */
const [, , option] = window.location.hash.split('/');

const idle = async () => {};

export function ChatShowcase() {
  const [all] = useState(() => exampleMessages(Number(option) || undefined));
  const [messages, setMessages] = useState(() => all.slice(-PAGE * 2));
  const [recording, setRecording] = useState({ audioHandle: false, audioCurrentTime: 0 });

  const sendMessage = async (type: string, content: unknown) => {
    const time = `${Date.now()}`;
    const sent = { type, content, time, id: time, targetId: me.id, chatInfo: me, sendStatus: 0, renderTime: false } as ChatBubble;
    setMessages((last) => [...last, sent]);
    later(() => setMessages((last) => last.map((message) => (message === sent ? { ...sent, sendStatus: 1 } : message))));
  };

  return (
    <ChatView
      {...chatLook}
      {...recording}
      messageList={messages}
      chatType={option === 'friend' ? 'friend' : 'group'}
      userProfile={me}
      inverted
      lastReadAt={dayjs().subtract(2, 'minute').toDate()}
      renderMessageTime={(time) => <Text style={styles.time}>{dayjs(Number(time)).format('HH:mm')}</Text>}
      loadHistory={async () => setMessages((last) => [...all.slice(-last.length - PAGE, -last.length), ...last])}
      sendMessage={sendMessage}
      resendMessage={({ type, content }) => sendMessage(type, content)}
      onMessagePress={idle}
      pressAvatar={idle}
      setPopItems={() => [{ title: <Text style={styles.item}>复制</Text>, onPress: idle }]}
      onInputAt={idle}
      draft=""
      onDraft={idle}
      changeHeaderLeft={idle}
      panelSource={[]}
      voiceLoading={false}
      voicePlaying
      audioPath=""
      audioHasPermission
      audioLevel={5}
      setAudioHandle={(audioHandle) => setRecording({ audioHandle, audioCurrentTime: 0 })}
      checkPermission={async () => true}
      requestAndroidPermission={idle}
      audioOnProgress={() => later(() => setRecording({ audioHandle: false, audioCurrentTime: 52 }))}
      audioOnFinish={() => {}}
      audioInitPath={idle}
      audioRecord={idle}
      audioPauseRecord={idle}
      audioResumeRecord={idle}
      audioStopRecord={async () => ({ uri: '', length: 3 })}
    />
  );
}

const styles = StyleSheet.create({
  time: { alignSelf: 'center', fontSize: 10, color: '#fff', backgroundColor: '#D3DBE0', borderRadius: 4, padding: 3, marginBottom: 10 },
  item: { color: '#d8d8d8', fontSize: 12 },
});
