import { type ReactNode, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { AnchoredLayer, type Bounds, showLayer } from './AnchoredLayer';

export interface PopItem {
  title: ReactNode;
  onPress(): unknown;
}

interface PopoverOptions {
  /** The popover stays below this line of the window. */
  top?: number;
  /** The items stand below each other, without an arrow. */
  isMenu?: boolean;
  /** Where it opens if there is room. The default is above. */
  side?: 'above' | 'below';
}

interface PopoverProps extends PopoverOptions {
  fromBounds: Bounds;
  items: PopItem[];
  onClose(): void;
}

const MARGIN = 8;
const ARROW = 7;
const ROOM = 64;
const ROW = 42;

function ActionPopover({ fromBounds, items, onClose, top = -Infinity, isMenu = false, side = 'above' }: PopoverProps) {
  const [width, setWidth] = useState(0);
  const room = isMenu ? items.length * ROW + ARROW : ROOM;
  const choose = (item: PopItem) => () => {
    onClose();
    item.onPress();
  };
  return (
    <AnchoredLayer anchor={fromBounds} onClose={onClose}>
      {(anchor, layer) => {
        const middle = anchor.x + anchor.width / 2;
        const left = Math.max(MARGIN, Math.min(middle - width / 2, layer.width - width - MARGIN));
        const bottom = anchor.y + anchor.height;
        const fitsBelow = bottom + room + MARGIN <= layer.height;
        const isAbove = anchor.y - room > Math.max(0, top - layer.y) && !(side === 'below' && fitsBelow);
        const below = Math.min(bottom, layer.height - room - MARGIN);
        const place = isAbove ? { bottom: layer.height - anchor.y + ARROW } : { top: below + ARROW };
        return (
          <View
            accessibilityRole="menu"
            style={[styles.popover, isMenu && styles.menu, place, { left }, !width && styles.measured]}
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
            {!isMenu && <View style={[styles.arrow, isAbove ? styles.down : styles.up, { left: middle - left - ARROW }]} />}
          </View>
        );
      }}
    </AnchoredLayer>
  );
}

/** A small menu beside what it belongs to. */
export class PopView {
  static ActionPopoverView = ActionPopover;

  static show(fromBounds: Bounds, items: PopItem[], options: PopoverOptions = {}) {
    const { ActionPopoverView } = PopView;
    return showLayer((close) => <ActionPopoverView {...options} fromBounds={fromBounds} items={items} onClose={close} />);
  }
}

const DARK = '#3c3f45';

const styles = StyleSheet.create({
  popover: { position: 'absolute', flexDirection: 'row', borderRadius: 8, backgroundColor: DARK, paddingHorizontal: 4 },
  menu: { flexDirection: 'column' },
  measured: { opacity: 0 },
  item: { minWidth: 52, alignItems: 'center', paddingVertical: 9, paddingHorizontal: 8, borderRadius: 6 },
  pressed: { backgroundColor: '#ffffff22' },
  arrow: { position: 'absolute', width: 0, height: 0, borderColor: 'transparent', borderWidth: ARROW },
  down: { top: '100%', borderTopColor: DARK, borderBottomWidth: 0 },
  up: { bottom: '100%', borderBottomColor: DARK, borderTopWidth: 0 },
});
