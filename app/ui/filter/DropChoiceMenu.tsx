import { useRef } from 'react';
import { Image, type ImageSourcePropType, type LayoutChangeEvent, ScrollView, StyleSheet, Text, TouchableOpacity } from 'react-native';
import { Icon } from '../icons';
import { HEADER_HEIGHT, theme } from '../theme';
import { Backdrop } from '../views/Backdrop';
import { FullWindow } from '../views/FullWindow';
import { useWindowInsets } from '../window/windowInsets';

export type MenuItem = string | { name: string; icon?: ImageSourcePropType };

const HIGHEST = 350;

interface DropChoiceMenuProps {
  visible: boolean;
  data: MenuItem[];
  selectedIndex?: number;
  onChoose: (index: number) => void;
  onClose: () => void;
  /** The height above the menu that stays uncovered. By default this is the header. */
  contentTop?: number;
}

/** A menu that drops from the screen's header. */
export function DropChoiceMenu({ visible, data, selectedIndex, onChoose, onClose, contentTop }: DropChoiceMenuProps) {
  const { top } = useWindowInsets();
  const menu = useRef<ScrollView>(null);
  const choose = (index: number) => {
    onClose();
    onChoose(index);
  };
  if (!visible) return null;
  return (
    <FullWindow onClose={onClose}>
      <Backdrop style={{ height: contentTop || top + HEADER_HEIGHT }} onClose={onClose} />
      <ScrollView ref={menu} style={styles.menu} bounces={false}>
        {data.map((item, index) => {
          const { name, icon } = typeof item === 'string' ? { name: item } : item;
          const selected = index === selectedIndex;
          const bringIntoView = ({ nativeEvent: { layout } }: LayoutChangeEvent) =>
            menu.current?.scrollTo({ y: Math.max(0, layout.y + layout.height - HIGHEST), animated: false });
          return (
            <TouchableOpacity
              key={index}
              accessibilityRole="menuitem"
              aria-selected={selected}
              style={styles.row}
              onPress={() => choose(index)}
              onLayout={selected ? bringIntoView : undefined}
            >
              {icon !== undefined && <Image source={icon} style={styles.picture} />}
              <Text numberOfLines={1} style={[styles.name, selected && styles.selected]}>
                {name}
              </Text>
              {selected && <Icon name="duihao" size={16} color={theme.brand_primary} />}
            </TouchableOpacity>
          );
        })}
      </ScrollView>
      <Backdrop style={styles.backdrop} onClose={onClose} />
    </FullWindow>
  );
}

const styles = StyleSheet.create({
  menu: { flexGrow: 0, maxHeight: HIGHEST, backgroundColor: theme.fill_base },
  row: {
    minHeight: 48,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: theme.h_spacing_lg,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: theme.border_color_thin,
  },
  picture: { width: 34, height: 34, borderRadius: 17, marginRight: theme.h_spacing_md },
  name: { flex: 1, fontSize: theme.font_size_caption, color: theme.color_text_paragraph },
  selected: { color: theme.brand_primary },
  backdrop: { flex: 1, backgroundColor: 'rgba(0, 0, 0, 0.5)' },
});
