import { observer } from 'mobx-react';
import { Image, StyleSheet, TouchableOpacity, useWindowDimensions, View } from 'react-native';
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

interface TileProps {
  message: MessageRow;
  size: { width: number; height: number };
  onPress: () => void;
}

function Tile({ message, size, onPress }: TileProps) {
  const { type, url, poster, width, height } = message;
  const isVideo = type === MsgType.VIDEO;
  const uri = isVideo ? poster : url;
  return (
    <TouchableOpacity
      accessibilityRole="imagebutton"
      accessibilityLabel={isVideo ? '视频' : '图片'}
      style={[styles.tile, size]}
      onPress={onPress}
    >
      {!!uri && (
        <Image
          source={{ uri }}
          resizeMethod="resize"
          style={{ width: size.width, height: width && height ? (size.width * height) / width : size.height }}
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

function Tiles({ messages, onPress }: { messages?: MessageRow[]; onPress: (message: MessageRow) => void }) {
  const window = useWindowDimensions();
  const width = (window.width - 2 * MARGIN) / COLUMNS;
  const height = width + 10;
  return (
    <FlatList
      data={messages}
      numColumns={COLUMNS}
      renderItem={({ item }) => <Tile message={item} size={{ width, height }} onPress={() => onPress(item)} />}
      getItemLayout={(_, index) => ({ index, length: height, offset: height * index })}
      initialNumToRender={Math.ceil(window.height / height)}
      windowSize={5}
      style={styles.page}
      contentContainerStyle={styles.grid}
    />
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
        <Tiles messages={messages} onPress={onPress} />
        {preImage && <PictureViewer pictures={[{ url: preImage }]} onClose={close} />}
        {preVideo && <VideoPlayer url={preVideo} onClose={close} />}
      </>
    );
  }
}

const styles = StyleSheet.create({
  page: { backgroundColor: theme.fill_base },
  grid: { padding: MARGIN, paddingBottom: FooterHeight },
  tile: { overflow: 'hidden', justifyContent: 'center', backgroundColor: theme.fill_base },
  play: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
});
