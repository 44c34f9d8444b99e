import dayjs from 'dayjs';
import { observer } from 'mobx-react';
import { StyleSheet, Text, TouchableHighlight, View } from 'react-native';
import { UNNAMED_FILE } from '../../../im/chatModel';
import type { MessageRow } from '../../../im/store/rows';
import { BaseScreen } from '../../../navigation/BaseScreen';
import type { ChatSessionParams } from '../../../stores/ChatSessionStore';
import { fileIcon } from '../../../ui/files/fileIcon';
import { getFileSize } from '../../../ui/files/fileSize';
import { Icon } from '../../../ui/icons';
import { theme } from '../../../ui/theme';
import { FlatList } from '../../../ui/views/FlatList';
import { SearchBarView } from '../../../ui/views/SearchBarView';
import { SearchChatHistoryFileStore } from './SearchChatHistoryFileStore';
import { sendersOf } from './senders';

interface FileRowProps {
  file: MessageRow;
  sender: string;
  onPress: () => void;
}

const FileRow = ({ file: { fileName, size = 0, timestamp }, sender, onPress }: FileRowProps) => (
  <TouchableHighlight accessibilityRole="button" underlayColor={theme.fill_tap} onPress={onPress}>
    <View style={styles.row}>
      <Icon name={fileIcon(fileName ?? '')} size={38} />
      <View style={styles.words}>
        <Text numberOfLines={2} ellipsizeMode="middle" style={styles.name}>
          {fileName || UNNAMED_FILE}
        </Text>
        <Text numberOfLines={1} style={styles.brief}>
          {`${getFileSize(size)} ${sender} ${dayjs(timestamp).format('YYYY/MM/DD HH:mm')}`}
        </Text>
      </View>
    </View>
  </TouchableHighlight>
);

@observer
export class SearchChatHistoryFileScreen extends BaseScreen<ChatSessionParams> {
  session = this.params.session;
  store = new SearchChatHistoryFileStore(this.session.conversation);

  componentDidMount() {
    void this.store.initMsg();
  }

  render() {
    const { messages, initMsg, onCancel, onPress } = this.store;
    const senderOf = sendersOf(this.session.conversation);
    return (
      <View style={styles.page}>
        <SearchBarView placeholder="搜索" inputLengthLimit={1000} keepsPunctuation onChange={initMsg} onCancel={onCancel} />
        <FlatList
          data={messages}
          renderItem={({ item }) => <FileRow file={item} sender={senderOf(item.from).name} onPress={() => onPress(item)} />}
          initialNumToRender={15}
          windowSize={7}
          automaticallyAdjustKeyboardInsets
          keyboardDismissMode="on-drag"
          contentContainerStyle={{ paddingBottom: FooterHeight }}
        />
      </View>
    );
  }
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: theme.fill_base },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingLeft: theme.h_spacing_lg, backgroundColor: theme.fill_base },
  words: {
    flex: 1,
    gap: 4,
    paddingVertical: 13,
    paddingRight: theme.h_spacing_lg,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: theme.border_color_thin,
  },
  name: { fontSize: 15, lineHeight: 20, color: theme.color_text_base },
  brief: { fontSize: 12, lineHeight: 17, color: theme.color_text_caption },
});
