import { Modal, type ModalProps, StyleSheet, View } from 'react-native';
import { useWindowInsets } from '../windowInsets';

/** A page in its own window, whose content keeps clear of the phone's bars. The background in `style` also fills the space below them. */
export function WindowModal({ style, children, ...modal }: ModalProps) {
  const { top, bottom } = useWindowInsets();
  return (
    <Modal statusBarTranslucent navigationBarTranslucent {...modal}>
      <View style={[styles.page, style, { paddingTop: top, paddingBottom: bottom }]}>{children}</View>
    </Modal>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
