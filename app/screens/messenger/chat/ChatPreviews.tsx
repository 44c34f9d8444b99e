import { observer } from 'mobx-react';
import { PictureViewer } from '../../../ui/pictures/PictureViewer';
import { PlayMark } from '../../../ui/pictures/PlayMark';
import { VideoPlayer } from '../../../ui/pictures/VideoPlayer';
import type { ChatScreenStore } from './ChatScreenStore';

/** Shows the chat's pictures and videos full screen. */
export const ChatPreviews = observer(function ChatPreviews({ store }: { store: ChatScreenStore }) {
  const { preImage, preVideo, currentImageViewerIndex } = store;
  const isListed = currentImageViewerIndex >= 0;
  // A picture that is still being sent isn't in the list yet.
  const pictures = isListed || !preImage ? store.session.imageMessagesUrl : [{ url: preImage, props: { type: 0 } }];
  const videoAt = (index: number) => pictures[index]?.props.videoUrl;
  return (
    <>
      {preImage && (
        <PictureViewer
          pictures={pictures}
          initialIndex={Math.max(0, currentImageViewerIndex)}
          backgroundColor="#fff"
          renderOver={(index) => videoAt(index) && <PlayMark size={50} />}
          onPress={(index) => (videoAt(index) ? store.previewVideo(videoAt(index)) : store.previewImage())}
          onChange={(index) => (store.currentImageViewerIndex = index)}
          onClose={() => store.previewImage()}
        />
      )}
      {preVideo && <VideoPlayer url={preVideo} onClose={() => store.previewVideo()} />}
    </>
  );
});
