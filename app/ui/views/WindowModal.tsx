import { StyleSheet, View } from 'react-native';
import { useWindowInsets } from '../window/windowInsets';
import { FullWindow, type FullWindowProps } from './FullWindow';

/** A page above all screens, whose content keeps clear of the phone's bars. The background in `style` also fills the space below them. */
export function WindowModal({ style, children, onClose }: FullWindowProps) {
  const { top, bottom } = useWindowInsets();
  return (
    <FullWindow onClose={onClose}>
      <View style={[styles.page, style, { paddingTop: top, paddingBottom: bottom }]}>{children}</View>
    </FullWindow>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
