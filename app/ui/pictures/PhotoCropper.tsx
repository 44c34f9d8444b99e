import { useMemo, useRef, useState } from 'react';
import { Image, type NativeTouchEvent, PanResponder, StyleSheet, Text, TouchableOpacity, useWindowDimensions, View } from 'react-native';
import type { Crop, Photo } from '../../native/photos';
import { WindowModal } from '../views/WindowModal';
import { firstPlacement, move, partInFrame } from './placement';

const MARGIN = 20;

interface PhotoCropperProps {
  photo: Photo;
  onCancel: () => void;
  onChoose: (part: Crop) => void;
}

/** The point between the fingers, and their distance. */
function gripOf(touches: NativeTouchEvent[]) {
  const [first, second = first] = touches;
  return {
    fingers: touches.length,
    x: (first.pageX + second.pageX) / 2,
    y: (first.pageY + second.pageY) / 2,
    spread: Math.hypot(first.pageX - second.pageX, first.pageY - second.pageY),
  };
}

/** The photo is dragged and pinched behind a round window. When a phone is folded or turned, it is placed anew. */
export function PhotoCropper(props: PhotoCropperProps) {
  const { width, height } = useWindowDimensions();
  const frame = Math.min(width, height) - 2 * MARGIN;
  return <Cropper key={frame} {...props} frame={frame} shade={Math.max(width, height)} />;
}

/** `frame` is as wide as the round window. */
function Cropper({ photo, onCancel, onChoose, frame, shade }: PhotoCropperProps & { frame: number; shade: number }) {
  const [placement, setPlacement] = useState(() => firstPlacement(photo, frame));
  const last = useRef<ReturnType<typeof gripOf>>(undefined);

  const { panHandlers } = useMemo(() => {
    const follow = (touches: NativeTouchEvent[]) => {
      const grip = gripOf(touches);
      const before = last.current;
      last.current = grip;
      // When a finger is added or lifted, the movement starts anew.
      if (before?.fingers !== grip.fingers) return;
      const by = { x: grip.x - before.x, y: grip.y - before.y, zoom: grip.spread && before.spread ? grip.spread / before.spread : 1 };
      setPlacement((from) => move(photo, frame, from, by));
    };
    return PanResponder.create({
      onStartShouldSetPanResponder: () => true,
      onPanResponderGrant: () => (last.current = undefined),
      onPanResponderMove: ({ nativeEvent }) => follow(nativeEvent.touches.length ? nativeEvent.touches : [nativeEvent]),
    });
  }, [photo, frame]);

  // A border as wide as the screen darkens everything outside the circle.
  const around = { width: frame + 2 * shade, height: frame + 2 * shade, borderRadius: frame / 2 + shade, borderWidth: shade };
  const size = { width: photo.width * placement.scale, height: photo.height * placement.scale };
  return (
    <WindowModal style={styles.page} onClose={onCancel}>
      <View style={styles.stage} {...panHandlers} accessibilityLabel="移动和缩放">
        <Image source={{ uri: photo.uri }} style={[size, { transform: [{ translateX: placement.x }, { translateY: placement.y }] }]} />
        <View style={[styles.window, around]} pointerEvents="none" />
      </View>
      <View style={styles.buttons}>
        <TouchableOpacity style={styles.button} onPress={onCancel} accessibilityRole="button">
          <Text style={styles.text}>取消</Text>
        </TouchableOpacity>
        <TouchableOpacity style={styles.button} onPress={() => onChoose(partInFrame(photo, frame, placement))} accessibilityRole="button">
          <Text style={styles.text}>选择</Text>
        </TouchableOpacity>
      </View>
    </WindowModal>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: '#000' },
  stage: { flex: 1, alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
  window: { position: 'absolute', borderColor: 'rgba(0,0,0,0.6)' },
  buttons: { flexDirection: 'row', justifyContent: 'space-between', paddingVertical: 12 },
  button: { paddingHorizontal: 28, paddingVertical: 14 },
  text: { fontSize: 17, color: '#fff' },
});
