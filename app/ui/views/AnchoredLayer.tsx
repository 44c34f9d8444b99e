import { Portal } from '@ant-design/react-native';
import { useRef, useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useBackKey } from '../backKey';
import { useWindowInsets } from '../windowInsets';

export interface Bounds {
  x: number;
  y: number;
  width: number;
  height: number;
}

interface AnchoredLayerProps {
  /** As `measureInWindow` gives it. */
  anchor: Bounds;
  onClose(): void;
  /** Shades the whole window. */
  backgroundColor?: string;
  /** Draws what stands beside the anchor, from where the anchor lies in the layer, and the layer's size. */
  children(anchor: Bounds, layer: Bounds): ReactNode;
}

/**
 * Lies over the screens until a touch beside its content, or the back key. Phones measure from the window's edge or from the status
 * bar's: what counts is how the layer itself lies to its anchor.
 */
export function AnchoredLayer({ anchor, onClose, backgroundColor, children }: AnchoredLayerProps) {
  const { top, bottom } = useWindowInsets();
  const layer = useRef<View>(null);
  const [bounds, setBounds] = useState<Bounds>();
  useBackKey(onClose);
  return (
    // The finger that opened it may still be down: only a touch that begins here closes it.
    <View
      ref={layer}
      style={StyleSheet.absoluteFill}
      onStartShouldSetResponder={() => true}
      onResponderRelease={onClose}
      onLayout={() => layer.current?.measureInWindow((x, y, width, height) => setBounds({ x, y, width, height }))}
    >
      {backgroundColor && <View pointerEvents="none" style={[styles.shade, { top: -top, bottom: -bottom, backgroundColor }]} />}
      {bounds && children({ ...anchor, x: anchor.x - bounds.x, y: anchor.y - bounds.y }, bounds)}
    </View>
  );
}

/** Opens a layer from outside of what is drawn, and returns what closes it. */
export function showLayer(draw: (close: () => void) => ReactNode) {
  const close = () => Portal.remove(key);
  const key = Portal.add(draw(close)) as unknown as number;
  return close;
}

const styles = StyleSheet.create({ shade: { position: 'absolute', left: 0, right: 0 } });
