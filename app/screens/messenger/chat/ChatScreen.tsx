import { Observer, observer } from 'mobx-react';
import { StyleSheet, Text, View } from 'react-native';
import { ConversationUtils } from '../../../im/ConversationUtils';
import { BaseScreen } from '../../../navigation/BaseScreen';
import { navigate } from '../../../navigation/NavigationService';
import type { HeaderOptions } from '../../../navigation/routeTypes';
import { Icon } from '../../../ui/icons';
import { AppHeaderButtons, Item } from '../../../ui/views/AppHeaderButtons';
import { FocusStatusBar } from '../../../ui/views/FocusStatusBar';
import { chatLook } from './chatLook';
import { ChatPreviews } from './ChatPreviews';
import { type ChatParams, ChatScreenStore } from './ChatScreenStore';
import { ChatView } from './view/ChatView';

const options: HeaderOptions = ({ route }) => {
  const { title, session, multipleSelect, closeMultipleSelect } = route.params as ChatParams;
  const cancel = () => (
    <AppHeaderButtons>
      <Item title="取消" onPress={closeMultipleSelect} />
    </AppHeaderButtons>
  );
  const settings = () => (
    <AppHeaderButtons>
      <Item title="···" buttonStyle={styles.more} onPress={() => navigate('ChatSettingScreen', { session })} />
    </AppHeaderButtons>
  );
  return multipleSelect ? { title, headerLeft: cancel, headerTitleContainerStyle: styles.title } : { title, headerRight: settings };
};

@observer
export class ChatScreen extends BaseScreen<ChatParams> {
  static options = options;

  store = new ChatScreenStore(this.props.navigation, this.params.session);

  panel = [
    { title: '照片', icon: <Icon name="zhaopian" size={23} />, onPress: this.store.media.onSelectFromGallery },
    { title: '拍照', icon: <Icon name="paizhao" size={23} />, onPress: this.store.media.onSelectFromCamera },
    { title: '文件', icon: <Icon name="wenjian" size={23} />, onPress: this.store.media.onSelectFromDocument },
  ];

  componentDidMount() {
    this.store.start();
  }

  componentWillUnmount() {
    this.store.stop();
  }

  renderMessageTime = (time: string) => (
    <View style={styles.time}>
      <Observer>{() => <Text style={styles.timeText}>{ConversationUtils.formatChatDate(time)}</Text>}</Observer>
    </View>
  );

  render() {
    const { store } = this;
    const { session, recording, playback, actions } = store;
    const { conversation, msg, inverted, isSilenced } = session;
    const { userId, avatar } = userInfo!;
    const isAlone = conversation.members.length === 1 && conversation.members[0] === userId;
    return (
      <View style={styles.page}>
        <FocusStatusBar backgroundColor="#fff" />
        <ChatView
          {...chatLook}
          ref={store.onChatRef}
          messageList={msg}
          chatType={isAlone || conversation.isGroup ? 'group' : 'friend'}
          userProfile={{ id: userId, avatar }}
          inverted={inverted}
          lastReadAt={conversation.lastReadAt}
          inputCover={isSilenced && <SilencedBar />}
          renderMessageTime={this.renderMessageTime}
          loadHistory={session.loadMoreMessage}
          sendMessage={session.sendMessage}
          resendMessage={session.resendMessage}
          onMessagePress={actions.onMessagePress}
          pressAvatar={store.pressAvatar}
          setPopItems={actions.setPopItems}
          onInputAt={store.onInputAt}
          draft={session.draft}
          onDraft={session.keepDraft}
          changeHeaderLeft={store.startMultipleSelect}
          panelSource={this.panel}
          voiceLoading={playback.voiceLoading}
          voicePlaying={playback.voicePlaying}
          audioPath={recording.audioPath}
          audioHasPermission={recording.audioHasPermission}
          audioCurrentTime={recording.currentTime}
          audioHandle={recording.voiceHandle}
          audioLevel={recording.level}
          setAudioHandle={recording.setAudioHandle}
          checkPermission={recording.checkPermission}
          requestAndroidPermission={recording.requestAndroidPermission}
          audioOnProgress={recording.audioOnProgress}
          audioOnFinish={recording.audioOnFinish}
          audioInitPath={recording.initPath}
          audioRecord={recording.audioRecord}
          audioPauseRecord={recording.audioPauseRecord}
          audioResumeRecord={recording.audioResumeRecord}
          audioStopRecord={recording.audioStopRecord}
        />
        <ChatPreviews store={store} />
      </View>
    );
  }
}

function SilencedBar() {
  return (
    <View style={styles.silenced}>
      <Text style={styles.silencedText}>全员禁言中</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  title: { maxWidth: '66%' },
  more: { fontWeight: 'bold', fontSize: 20 },
  time: { alignSelf: 'center', marginBottom: 12, paddingHorizontal: 7, paddingVertical: 3, borderRadius: 9, backgroundColor: '#D3DBE0' },
  timeText: { fontSize: 10, lineHeight: 12, color: '#fff' },
  silenced: {
    height: 54 + FooterHeight,
    paddingBottom: FooterHeight,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#00000099',
  },
  silencedText: { fontSize: 18, color: '#fff' },
});
