import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { Icon } from '../../../../../ui/icons';
import { PlayMark } from '../../../../../ui/pictures/PlayMark';
import { fitPicture } from '../fitPicture';

interface PictureBubbleProps {
  uri: string;
  width: number;
  height: number;
  isVideo?: boolean;
}

/**
 * Shows the local picture until the sent copy has loaded from the service. Photos are sent in full size, so Android is told to decode them
 * smaller.
 */
export function PictureBubble({ uri, isVideo, ...size }: PictureBubbleProps) {
  const [shown, setShown] = useState(uri);
  return (
    <View style={[styles.picture, fitPicture(size)]}>
      {!isVideo && <Icon name="zhaopian" size={30} color="#b4bfc8" />}
      {[...new Set([shown, uri])].map((source) => (
        <Image
          key={source}
          source={{ uri: source }}
          resizeMethod="resize"
          style={StyleSheet.absoluteFill}
          onLoad={() => setShown(source)}
        />
      ))}
      {isVideo && (
        <View>
          <PlayMark />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  picture: { borderRadius: 6, overflow: 'hidden', backgroundColor: '#dfe5ea', alignItems: 'center', justifyContent: 'center' },
});
