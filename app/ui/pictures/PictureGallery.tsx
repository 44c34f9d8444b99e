import { type ReactNode, useEffect, useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { GestureDetector, GestureHandlerRootView } from 'react-native-gesture-handler';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import type { Size } from './geometry';
import { usePictureGestures } from './usePictureGestures';

export interface PictureGalleryProps {
  pictures: { url: string }[];
  /** The picture shown first. */
  initialIndex?: number;
  onChange?: (index: number) => void;
  onClose: () => void;
  /** Called for a tap on a picture that does nothing else. */
  onPress?: (index: number) => void;
  onLongPress?: (index: number) => void;
  onError?: () => void;
  /** Drawn above a picture, such as the play mark of a video. */
  renderOver?: (index: number) => ReactNode;
  backgroundColor?: string;
}

/** Pictures to look at closely, one at a time. Fills its parent. */
export function PictureGallery(props: PictureGalleryProps) {
  const [area, setArea] = useState<Size>();
  return (
    <GestureHandlerRootView style={styles.fill} onLayout={({ nativeEvent }) => setArea(nativeEvent.layout)}>
      {area && <Gallery key={area.width} area={area} {...props} />}
    </GestureHandlerRootView>
  );
}

/** Until its size is known, a picture is treated as if it filled the area. */
function useNaturalSize(url: string, area: Size) {
  const [known, setKnown] = useState<{ url: string; size: Size }>();
  useEffect(() => {
    Image.getSize(
      url,
      (width, height) => setKnown({ url, size: { width, height } }),
      () => {},
    );
  }, [url]);
  return known?.url === url ? known.size : area;
}

interface PictureProps {
  url: string;
  area: Size;
  onError?: () => void;
}

/** Android cannot draw photos of more than 26 megapixels, so larger ones are scaled down. */
function Picture({ url, area, onError }: PictureProps) {
  const [isTooLarge, setTooLarge] = useState(false);
  return (
    <Image
      source={{ uri: url }}
      resizeMode="contain"
      resizeMethod={isTooLarge ? 'resize' : 'auto'}
      style={area}
      onError={({ nativeEvent }) => (/too large/.test(nativeEvent.error) ? setTooLarge(true) : onError?.())}
    />
  );
}

function Gallery({
  area,
  pictures,
  initialIndex = 0,
  onChange,
  onClose,
  onPress = onClose,
  onLongPress,
  onError,
  renderOver,
  backgroundColor = '#000',
}: PictureGalleryProps & { area: Size }) {
  const [index, setIndex] = useState(initialIndex);
  const { gesture, strip, scale, x, y, pulled } = usePictureGestures({
    area,
    picture: useNaturalSize(pictures[index].url, area),
    index,
    count: pictures.length,
    onChange(next) {
      setIndex(next);
      onChange?.(next);
    },
    onClose,
    onPress: () => onPress(index),
    onLongPress: onLongPress && (() => onLongPress(index)),
  });

  const backdrop = useAnimatedStyle(() => ({ opacity: 1 - pulled.value / area.height }));
  const pages = useAnimatedStyle(() => ({ transform: [{ translateX: strip.value }, { translateY: pulled.value }] }));
  const shown = useAnimatedStyle(() => ({ transform: [{ translateX: x.value }, { translateY: y.value }, { scale: scale.value }] }));

  return (
    <GestureDetector gesture={gesture}>
      <View accessible style={styles.fill} accessibilityRole="imagebutton" accessibilityLabel={`图片${index + 1}/${pictures.length}`}>
        <Animated.View style={[StyleSheet.absoluteFill, { backgroundColor }, backdrop]} />
        <Animated.View style={[StyleSheet.absoluteFill, pages]}>
          {[index - 1, index, index + 1].map(
            (at) =>
              pictures[at] && (
                <Animated.View key={at} style={[styles.page, area, { left: at * area.width }, at === index && shown]}>
                  <Picture url={pictures[at].url} area={area} onError={onError} />
                  <View style={[StyleSheet.absoluteFill, styles.over]}>{renderOver?.(at)}</View>
                </Animated.View>
              ),
          )}
        </Animated.View>
      </View>
    </GestureDetector>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1, overflow: 'hidden' },
  page: { position: 'absolute', top: 0 },
  over: { alignItems: 'center', justifyContent: 'center' },
});
