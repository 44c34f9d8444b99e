import { Portal } from '@ant-design/react-native';
import { type ReactNode, useRef, useState } from 'react';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { Icon, type IconName } from '../icons';
import { theme } from '../theme';
import { AnchoredLayer, type Bounds } from './AnchoredLayer';

interface MenuEntry {
  text: string;
  icon?: IconName;
  onPress: () => void;
}

interface PopoverMenuProps {
  /** What a screen reader says of the button. */
  label: string;
  entries: MenuEntry[];
  /** For a button at the screen's lower edge. */
  isAbove?: boolean;
  isDark?: boolean;
  /** The look of the button. */
  children: ReactNode;
}

const GAP = 6;
const ARROW = 7;
const DARK = '#3c3f45';
const FINGER = { top: 10, bottom: 10, left: 10, right: 10 };

/** A button near the right edge, and the menu that opens below it, or above. */
export function PopoverMenu({ label, entries, isAbove = false, isDark = false, children }: PopoverMenuProps) {
  const button = useRef<View>(null);
  const [anchor, setAnchor] = useState<Bounds>();

  const open = () => button.current!.measureInWindow((x, y, width, height) => setAnchor({ x, y, width, height }));
  const close = () => setAnchor(undefined);
  const choose = ({ onPress }: MenuEntry) => {
    close();
    onPress();
  };

  return (
    <>
      <TouchableOpacity ref={button} accessibilityRole="button" accessibilityLabel={label} hitSlop={FINGER} onPress={open}>
        {children}
      </TouchableOpacity>
      {anchor && (
        <Portal>
          <AnchoredLayer anchor={anchor} onClose={close} backgroundColor="#00000022">
            {({ x, y, width, height }, layer) => (
              <View
                accessibilityRole="menu"
                style={[styles.menu, isDark && styles.dark, isAbove ? { bottom: layer.height - y + GAP } : { top: y + height + GAP }]}
              >
                <View
                  style={[
                    styles.arrow,
                    isAbove ? styles.down : styles.up,
                    isDark && (isAbove ? styles.darkDown : styles.darkUp),
                    { right: layer.width - x - width / 2 - theme.h_spacing_md - ARROW },
                  ]}
                />
                {entries.map((entry, index) => (
                  <TouchableOpacity
                    key={entry.text}
                    accessibilityRole="menuitem"
                    style={[styles.entry, index > 0 && styles.line, isDark && styles.faint]}
                    onPress={() => choose(entry)}
                  >
                    {entry.icon && <Icon name={entry.icon} size={20} color={isDark ? '#fff' : theme.color_text_paragraph} />}
                    <Text style={[styles.text, isDark && styles.light]}>{entry.text}</Text>
                  </TouchableOpacity>
                ))}
              </View>
            )}
          </AnchoredLayer>
        </Portal>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  menu: {
    position: 'absolute',
    right: theme.h_spacing_md,
    minWidth: 130,
    borderRadius: 8,
    backgroundColor: theme.fill_base,
    boxShadow: '0 2px 12px #00000026',
  },
  dark: { backgroundColor: DARK },
  arrow: { position: 'absolute', borderWidth: ARROW, borderColor: 'transparent' },
  up: { top: -ARROW, borderTopWidth: 0, borderBottomColor: theme.fill_base },
  down: { bottom: -ARROW, borderBottomWidth: 0, borderTopColor: theme.fill_base },
  darkUp: { borderBottomColor: DARK },
  darkDown: { borderTopColor: DARK },
  entry: { height: 48, flexDirection: 'row', alignItems: 'center', gap: 12, marginHorizontal: theme.h_spacing_lg },
  line: { borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: theme.border_color_thin },
  text: { fontSize: 16, color: theme.color_text_base },
  light: { color: '#fff' },
  faint: { borderTopColor: '#ffffff33' },
});
