import { CameraView, useCameraPermissions } from 'expo-camera';
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';

export interface CodeCameraProps {
  /** Called repeatedly while a QR code is in view. */
  onCode: (text: string) => void;
  /** Called if there is no camera or the user doesn't allow it. */
  onRefused: () => void;
}

/** The camera's picture, filling the parent view. */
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
