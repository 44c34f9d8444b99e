import { Portal } from '@ant-design/react-native';
import { useState, type ReactNode } from 'react';
import { Dimensions, Pressable, StyleSheet, View } from 'react-native';
import { useBackKey } from '../backKey';

export interface PopItem {
  title: ReactNode;
  onPress(): unknown;
}

export interface Bounds {
  x: number;
  y: number;
  width: number;
  height: number;
}

interface PopoverProps {
  fromBounds: Bounds;
  items: PopItem[];
  onClose(): void;
  /** Nothing above this line is covered. */
  top?: number;
}

const MARGIN = 8;
const ARROW = 7;
const ROOM = 64;

function ActionPopover({ fromBounds, items, onClose, top = 0 }: PopoverProps) {
  const [width, setWidth] = useState(0);
  useBackKey(onClose);
  const screen = Dimensions.get('window');
  const middle = fromBounds.x + fromBounds.width / 2;
  const left = Math.max(MARGIN, Math.min(middle - width / 2, screen.width - width - MARGIN));
  const isAbove = fromBounds.y - ROOM > top;
  const bottomOfBounds = Math.min(fromBounds.y + fromBounds.height, screen.height - ROOM - MARGIN);
  const place = isAbove ? { bottom: screen.height - fromBounds.y + ARROW } : { top: bottomOfBounds + ARROW };
  const choose = (item: PopItem) => () => {
    onClose();
    item.onPress();
  };
  return (
    // The finger that opened the menu is still down: only a touch that begins here closes it.
    <View style={StyleSheet.absoluteFill} onStartShouldSetResponder={() => true} onResponderRelease={onClose}>
      <View
        accessibilityRole="menu"
        style={[styles.popover, place, { left }, !width && styles.measured]}
        onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      >
        {items.map((item, index) => (
          <Pressable
            key={index}
            accessibilityRole="menuitem"
            style={({ pressed }) => [styles.item, pressed && styles.pressed]}
            onPress={choose(item)}
          >
            {item.title}
          </Pressable>
        ))}
        <View style={[styles.arrow, isAbove ? styles.down : styles.up, { left: middle - left - ARROW }]} />
      </View>
    </View>
  );
}

/** A small menu beside what it belongs to. */
export class PopView {
  static ActionPopoverView = ActionPopover;

  static show(fromBounds: Bounds, items: PopItem[], options: Pick<PopoverProps, 'top'> = {}) {
    const { ActionPopoverView } = PopView;
    const key = Portal.add(
      <ActionPopoverView {...options} fromBounds={fromBounds} items={items} onClose={() => Portal.remove(key)} />,
    ) as unknown as number;
    return () => Portal.remove(key);
  }
}

const DARK = '#3c3f45';

const styles = StyleSheet.create({
  popover: { position: 'absolute', flexDirection: 'row', borderRadius: 8, backgroundColor: DARK, paddingHorizontal: 4 },
  measured: { opacity: 0 },
  item: { minWidth: 52, alignItems: 'center', paddingVertical: 9, paddingHorizontal: 8, borderRadius: 6 },
  pressed: { backgroundColor: '#ffffff22' },
  arrow: { position: 'absolute', width: 0, height: 0, borderColor: 'transparent', borderWidth: ARROW },
  down: { top: '100%', borderTopColor: DARK, borderBottomWidth: 0 },
  up: { bottom: '100%', borderBottomColor: DARK, borderTopWidth: 0 },
});
