import { useRef, useState, type ReactNode } from 'react';
import { Modal, Pressable, StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { Icon, type IconName } from '../icons';
import { theme } from '../theme';

interface MenuEntry {
  text: string;
  icon?: IconName;
  onPress: () => void;
}

interface PopoverMenuProps {
  /** What a screen reader says of the button. */
  label: string;
  entries: MenuEntry[];
  /** The look of the button. */
  children: ReactNode;
}

const GAP = 6;
const ARROW = 7;
const FINGER = { top: 10, bottom: 10, left: 10, right: 10 };

/** A button near the right edge, and the menu that opens below it. */
export function PopoverMenu({ label, entries, children }: PopoverMenuProps) {
  const button = useRef<View>(null);
  const [place, setPlace] = useState<{ top: number; arrow: number }>();

  const open = () =>
    button.current!.measureInWindow((x, y, width, height) =>
      setPlace({ top: y + height + GAP, arrow: windowWidth - x - width / 2 - theme.h_spacing_md - ARROW }),
    );
  const close = () => setPlace(undefined);
  const choose = ({ onPress }: MenuEntry) => {
    close();
    onPress();
  };

  return (
    <>
      <TouchableOpacity ref={button} accessibilityRole="button" accessibilityLabel={label} hitSlop={FINGER} onPress={open}>
        {children}
      </TouchableOpacity>
      <Modal visible={!!place} transparent statusBarTranslucent animationType="fade" onRequestClose={close}>
        <Pressable accessibilityLabel="关闭菜单" style={styles.backdrop} onPress={close} />
        <View accessibilityRole="menu" style={[styles.menu, { top: place?.top }]}>
          <View style={[styles.arrow, { right: place?.arrow }]} />
          {entries.map((entry, index) => (
            <TouchableOpacity
              key={entry.text}
              accessibilityRole="menuitem"
              style={[styles.entry, index > 0 && styles.line]}
              onPress={() => choose(entry)}
            >
              {entry.icon && <Icon name={entry.icon} size={20} color={theme.color_text_paragraph} />}
              <Text style={styles.text}>{entry.text}</Text>
            </TouchableOpacity>
          ))}
        </View>
      </Modal>
    </>
  );
}

const styles = StyleSheet.create({
  backdrop: { ...StyleSheet.absoluteFill, backgroundColor: '#00000022' },
  menu: {
    position: 'absolute',
    right: theme.h_spacing_md,
    minWidth: 130,
    borderRadius: 8,
    backgroundColor: theme.fill_base,
    boxShadow: '0 2px 12px #00000026',
  },
  arrow: {
    position: 'absolute',
    top: -ARROW,
    borderWidth: ARROW,
    borderTopWidth: 0,
    borderColor: 'transparent',
    borderBottomColor: theme.fill_base,
  },
  entry: { height: 48, flexDirection: 'row', alignItems: 'center', gap: 12, marginHorizontal: theme.h_spacing_lg },
  line: { borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: theme.border_color_thin },
  text: { fontSize: 16, color: theme.color_text_base },
});
