import { observer } from 'mobx-react';
import { Image, StyleSheet, TouchableOpacity, View } from 'react-native';
import { MsgType } from '../../../im/constants';
import type { MessageRow } from '../../../im/store/rows';
import { BaseScreen } from '../../../navigation/BaseScreen';
import type { ChatSessionParams } from '../../../stores/ChatSessionStore';
import { PictureViewer } from '../../../ui/pictures/PictureViewer';
import { PlayMark } from '../../../ui/pictures/PlayMark';
import { VideoPlayer } from '../../../ui/pictures/VideoPlayer';
import { theme } from '../../../ui/theme';
import { FlatList } from '../../../ui/views/FlatList';
import { SearchChatHistoryImgStore } from './SearchChatHistoryImgStore';

const COLUMNS = 3;
const MARGIN = 1;
const WIDTH = (windowWidth - 2 * MARGIN) / COLUMNS;
const HEIGHT = WIDTH + 10;

function Tile({ message, onPress }: { message: MessageRow; onPress: () => void }) {
  const { type, url, poster, width, height } = message;
  const isVideo = type === MsgType.VIDEO;
  const uri = isVideo ? poster : url;
  return (
    <TouchableOpacity accessibilityRole="imagebutton" accessibilityLabel={isVideo ? '视频' : '图片'} style={styles.tile} onPress={onPress}>
      {!!uri && (
        <Image
          source={{ uri }}
          resizeMethod="resize"
          style={{ width: WIDTH, height: width && height ? (WIDTH * height) / width : HEIGHT }}
        />
      )}
      {isVideo && (
        <View style={styles.play}>
          <PlayMark size={44} />
        </View>
      )}
    </TouchableOpacity>
  );
}

@observer
export class SearchChatHistoryImgScreen extends BaseScreen<ChatSessionParams> {
  store = new SearchChatHistoryImgStore(this.params.session.conversation);

  componentDidMount() {
    void this.store.initMsg();
  }

  render() {
    const { messages, preImage, preVideo, onPress, close } = this.store;
    return (
      <>
        <FlatList
          data={messages}
          numColumns={COLUMNS}
          renderItem={({ item }) => <Tile message={item} onPress={() => onPress(item)} />}
          getItemLayout={(_, index) => ({ index, length: HEIGHT, offset: HEIGHT * index })}
          initialNumToRender={Math.ceil(windowHeight / HEIGHT)}
          windowSize={5}
          style={styles.page}
          contentContainerStyle={styles.grid}
        />
        {preImage && <PictureViewer pictures={[{ url: preImage }]} onClose={close} />}
        {preVideo && <VideoPlayer url={preVideo} onClose={close} />}
      </>
    );
  }
}

const styles = StyleSheet.create({
  page: { backgroundColor: theme.fill_base },
  grid: { padding: MARGIN, paddingBottom: FooterHeight },
  tile: { width: WIDTH, height: HEIGHT, overflow: 'hidden', justifyContent: 'center', backgroundColor: theme.fill_base },
  play: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
});
