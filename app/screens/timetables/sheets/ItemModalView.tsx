import { Modal } from '@ant-design/react-native';
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { useDismissal } from '../../../ui/dialogs/backKey';
import { theme } from '../../../ui/theme';
import { unlessSecondTap } from '../../../ui/touch/lastTouch';

interface ItemModalViewProps {
  title: string;
  visible: boolean;
  onRequestClose: () => void;
  /** The rows. */
  children?: ReactNode;
  /** Stays below them when they are scrolled. */
  footer?: ReactNode;
}

/** A sheet with the details of what was tapped. */
export function ItemModalView({ title, visible, onRequestClose, children, footer }: ItemModalViewProps) {
  useDismissal(onRequestClose, visible);
  const { height } = useWindowDimensions();
  return (
    <Modal popup visible={visible} animationType="slide-up" animateAppear={false} maskClosable onClose={unlessSecondTap(onRequestClose)}>
      <Text accessibilityRole="header" style={styles.title}>
        {title}
      </Text>
      <ScrollView style={{ maxHeight: 0.6 * height }} contentContainerStyle={styles.rows}>
        {children}
      </ScrollView>
      {footer}
      <View style={styles.end} />
    </Modal>
  );
}

const styles = StyleSheet.create({
  title: {
    paddingVertical: theme.v_spacing_lg,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: theme.border_color_base,
    fontSize: 18,
    fontWeight: 'bold',
    textAlign: 'center',
    color: theme.color_text_base,
  },
  rows: { padding: theme.h_spacing_lg, gap: 12 },
  end: { height: FooterHeight },
});
