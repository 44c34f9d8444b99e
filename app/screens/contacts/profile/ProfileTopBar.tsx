import { useState } from 'react';
import { Image, Pressable, StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { goBack } from '../../../navigation/NavigationService';
import { Icon } from '../../../ui/icons';
import { HEADER_HEIGHT, theme } from '../../../ui/theme';
import { FullWindow } from '../../../ui/views/FullWindow';
import { useWindowInsets } from '../../../ui/window/windowInsets';

/** Lies above the picture. Only friends have the menu. */
export function ProfileTopBar({ onDeleteFriend }: { onDeleteFriend?: () => void }) {
  const top = useWindowInsets().top || 24;
  const [isMenuOpen, setMenuOpen] = useState(false);
  const closeMenu = () => setMenuOpen(false);
  return (
    <View style={[styles.bar, { top }]}>
      <TouchableOpacity accessibilityRole="button" accessibilityLabel="返回" style={styles.button} onPress={goBack}>
        <Icon name="zuojiantou" size={17} color="white" />
      </TouchableOpacity>
      {onDeleteFriend && (
        <TouchableOpacity accessibilityRole="button" accessibilityLabel="更多" style={styles.button} onPress={() => setMenuOpen(true)}>
          <Icon name="gengduo" size={20} color="white" />
        </TouchableOpacity>
      )}
      {isMenuOpen && (
        <FullWindow onClose={closeMenu}>
          <Pressable accessible={false} style={[styles.cover, { paddingTop: top + HEADER_HEIGHT }]} onPress={closeMenu}>
            <TouchableOpacity
              accessibilityRole="menuitem"
              style={styles.item}
              onPress={() => {
                closeMenu();
                onDeleteFriend?.();
              }}
            >
              <Image source={require('../../../images/memberInfo_unfriend.png')} style={styles.icon} />
              <Text style={styles.text}>删除好友</Text>
            </TouchableOpacity>
          </Pressable>
        </FullWindow>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { position: 'absolute', left: 0, right: 0, height: HEADER_HEIGHT, flexDirection: 'row', justifyContent: 'space-between' },
  button: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  cover: { flex: 1, alignItems: 'flex-end', paddingRight: 10, backgroundColor: 'rgba(0, 0, 0, 0.2)' },
  item: { flexDirection: 'row', alignItems: 'center', padding: 12, borderRadius: 6, backgroundColor: theme.fill_base },
  icon: { width: 20, height: 20, marginRight: 8 },
  text: { fontSize: 14, color: theme.color_text_paragraph },
});
