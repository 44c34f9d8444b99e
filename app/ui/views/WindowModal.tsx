import { Modal, StyleSheet, View, type ModalProps } from 'react-native';
import { useWindowInsets } from '../windowInsets';

/** A page over the whole window, whose content keeps clear of the phone's bars. Its `style` paints below them too. */
export function WindowModal({ style, children, ...modal }: ModalProps) {
  const { top, bottom } = useWindowInsets();
  return (
    <Modal statusBarTranslucent navigationBarTranslucent {...modal}>
      <View style={[styles.page, style, { paddingTop: top, paddingBottom: bottom }]}>{children}</View>
    </Modal>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
