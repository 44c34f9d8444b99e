import { Portal } from '@ant-design/react-native';
import { type ReactNode, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDismissal } from '../dialogs/backKey';
import { unlessSecondTap } from '../touch/lastTouch';
import { useWindowInsets } from '../window/windowInsets';

export interface Bounds {
  x: number;
  y: number;
  width: number;
  height: number;
}

interface AnchoredLayerProps {
  /** The place of the button, from `measureInWindow`. */
  anchor: Bounds;
  onClose(): void;
  /** Shades the whole window. */
  backgroundColor?: string;
  /** Draws the content. It gets the place of the anchor within the layer, and the layer's size. */
  children(anchor: Bounds, layer: Bounds): ReactNode;
}

/**
 * A layer over all screens that closes at a touch beside its content, or by the back key. Phones differ in where a window's coordinates
 * begin, so the anchor is measured relative to the layer.
 */
export function AnchoredLayer({ anchor, onClose, backgroundColor, children }: AnchoredLayerProps) {
  const { top, bottom } = useWindowInsets();
  const layer = useRef<View>(null);
  const [bounds, setBounds] = useState<Bounds>();
  useDismissal(onClose);
  return (
    // The finger that opened the layer may still be down, so only a touch that begins here closes it.
    <View
      ref={layer}
      style={StyleSheet.absoluteFill}
      onStartShouldSetResponder={() => true}
      onResponderRelease={unlessSecondTap(onClose)}
      onLayout={() => layer.current?.measureInWindow((x, y, width, height) => setBounds({ x, y, width, height }))}
    >
      {backgroundColor && <View pointerEvents="none" style={[styles.shade, { top: -top, bottom: -bottom, backgroundColor }]} />}
      {bounds && children({ ...anchor, x: anchor.x - bounds.x, y: anchor.y - bounds.y }, bounds)}
    </View>
  );
}

/** Shows a layer from code outside of a component. The returned function closes it. */
export function showLayer(draw: (close: () => void) => ReactNode) {
  const close = () => Portal.remove(key);
  const key = Portal.add(draw(close)) as unknown as number;
  return close;
}

const styles = StyleSheet.create({ shade: { position: 'absolute', left: 0, right: 0 } });
