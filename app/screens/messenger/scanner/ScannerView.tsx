import { useIsFocused } from '@react-navigation/native';
import { useCallback, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CodeCamera } from '../../../native/CodeCamera';
import { ScanFrame } from './ScanFrame';

/** The time until a code that is still in view counts again. */
const REST = 2000;

interface ScannerViewProps {
  onScanResult: (event: { data: string }) => unknown;
  /** Codes are ignored while the line is hidden. */
  isShowScanBar: boolean;
}

/** The camera, with the frame that a QR code goes into. */
export function ScannerView({ onScanResult, isShowScanBar }: ScannerViewProps) {
  const isFocused = useIsFocused();
  const [refused, setRefused] = useState(false);
  const resting = useRef(false);

  const onCode = async (data: string) => {
    if (resting.current || !isShowScanBar) return;
    resting.current = true;
    await onScanResult({ data });
    setTimeout(() => (resting.current = false), REST);
  };
  const onRefused = useCallback(() => setRefused(true), []);

  return (
    <View style={styles.view}>
      {isFocused && <CodeCamera onCode={onCode} onRefused={onRefused} />}
      <ScanFrame
        isMoving={isShowScanBar && !refused}
        hint={refused ? '无法使用相机，请在系统设置中允许，或从相册中选择二维码' : '将二维码放入框内，即可自动扫描'}
      />
    </View>
  );
}

const styles = StyleSheet.create({ view: { flex: 1, backgroundColor: '#000', overflow: 'hidden' } });
