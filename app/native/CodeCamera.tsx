import { CameraView, useCameraPermissions } from 'expo-camera';
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';

export interface CodeCameraProps {
  /** Called again and again while a QR code is in view. */
  onCode: (text: string) => void;
  /** There is no camera, or the person does not allow it. */
  onRefused: () => void;
}

/** What the camera sees, over the whole of its parent. */
export function CodeCamera({ onCode, onRefused }: CodeCameraProps) {
  const [permission, ask] = useCameraPermissions();
  useEffect(() => {
    void ask().then(({ granted }) => granted || onRefused());
  }, [ask, onRefused]);
  if (!permission?.granted) return null;
  return (
    <CameraView
      style={StyleSheet.absoluteFill}
      barcodeScannerSettings={{ barcodeTypes: ['qr'] }}
      onBarcodeScanned={({ data }) => onCode(data)}
      onMountError={onRefused}
    />
  );
}
