import { useFocusEffect, useIsFocused } from '@react-navigation/native';
import { observer } from 'mobx-react';
import { useCallback, useState } from 'react';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { FaceCamera } from '../../../native/FaceCamera';
import { Icon } from '../../../ui/icons';
import { theme } from '../../../ui/theme';
import { WindowModal } from '../../../ui/views/WindowModal';
import { CameraMode, DetectStatus, FaceDetectBridge } from './FaceDetectBridge';

const Camera = observer(() => {
  const [isRefused, setRefused] = useState(false);
  const { mode, isPaused, status, onPicture, dismiss } = FaceDetectBridge;
  const hint = isRefused ? '无法使用相机，请在系统设置中允许' : isPaused ? '识别中...' : '请将人脸置于画面中';
  return (
    <View style={styles.camera}>
      <View style={styles.picture}>
        <FaceCamera isFront={mode === CameraMode.collect} isPaused={isPaused} onPicture={onPicture} onRefused={setRefused} />
      </View>
      <View pointerEvents="none" style={styles.texts}>
        <Text style={styles.hint}>{hint}</Text>
        {status && (
          <Text accessibilityRole="alert" style={[styles.status, status.status === DetectStatus.FAILED && styles.failed]}>
            {status.text}
          </Text>
        )}
      </View>
      <TouchableOpacity accessibilityRole="button" accessibilityLabel="关闭相机" hitSlop={12} style={styles.close} onPress={dismiss}>
        <Icon name="guanbi" size={24} color="#ffffff" />
      </TouchableOpacity>
    </View>
  );
});

/** The face camera, over the screen that has opened it. */
export const FaceCameraWindow = observer(() => {
  // A camera that stayed open would take the next child's face for this one's.
  useFocusEffect(useCallback(() => FaceDetectBridge.dismiss, []));
  const isOpen = useIsFocused() && FaceDetectBridge.mode !== undefined;
  return (
    isOpen && (
      <WindowModal style={styles.window} onClose={FaceDetectBridge.dismiss}>
        <Camera />
      </WindowModal>
    )
  );
});

const styles = StyleSheet.create({
  window: { backgroundColor: '#000000' },
  camera: { flex: 1 },
  picture: { flex: 1, overflow: 'hidden' },
  texts: { position: 'absolute', top: 60, left: 20, right: 20, alignItems: 'center', gap: 16 },
  hint: { fontSize: 15, color: '#ffffffcc' },
  status: {
    paddingHorizontal: 20,
    paddingVertical: 10,
    borderRadius: 22,
    overflow: 'hidden',
    textAlign: 'center',
    fontSize: 17,
    color: '#ffffff',
    backgroundColor: '#5FC329',
  },
  failed: { backgroundColor: theme.brand_error },
  close: { position: 'absolute', top: 8, left: 16, padding: 8 },
});
