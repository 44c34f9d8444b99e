import { useEffect, useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { savePicture } from '../../native/savePicture';
import { theme } from '../theme';
import { useWindowInsets } from '../windowInsets';
import { PictureViewer } from './PictureViewer';

interface PicturePreviewProps {
  previewImages?: { url: string }[];
  /** -1 while no picture is looked at. */
  currentIndex?: number;
  setCurrentIndex: (index: number) => void;
}

const MESSAGE_TIME = 2000;

/** A name of its own for each saved copy. */
const savePhoto = (url: string) => savePicture(url, `vk${Date.now()}.png`);

/** Pictures over the whole screen; a long press offers to keep the one that is shown. */
export function PicturePreview({ previewImages = [], currentIndex = -1, setCurrentIndex }: PicturePreviewProps) {
  return previewImages[currentIndex] ? (
    <OpenPreview previewImages={previewImages} currentIndex={currentIndex} setCurrentIndex={setCurrentIndex} />
  ) : null;
}

function OpenPreview({ previewImages, currentIndex, setCurrentIndex }: Required<PicturePreviewProps>) {
  const [message, setMessage] = useState('');
  const [isMenuOpen, setMenuOpen] = useState(false);
  const { bottom } = useWindowInsets();
  const closeMenu = () => setMenuOpen(false);

  useEffect(() => {
    if (!message) return;
    const timer = setTimeout(() => setMessage(''), MESSAGE_TIME);
    return () => clearTimeout(timer);
  }, [message]);

  const save = () => {
    closeMenu();
    savePhoto(previewImages[currentIndex].url).then(
      () => setMessage('已保存'),
      () => setMessage('保存失败'),
    );
  };

  return (
    <PictureViewer
      pictures={previewImages}
      initialIndex={currentIndex}
      onChange={setCurrentIndex}
      onLongPress={() => setMenuOpen(true)}
      onClose={() => (isMenuOpen ? closeMenu() : setCurrentIndex(-1))}
    >
      {isMenuOpen && (
        // The menu is drawn in the viewer's own window, because the rest of the app lies below it.
        <Pressable accessible={false} style={styles.shade} onPress={closeMenu}>
          <View accessibilityRole="menu" style={[styles.menu, { paddingBottom: bottom }]}>
            <Pressable accessibilityRole="menuitem" style={styles.item} onPress={save}>
              <Text style={styles.itemText}>保存图片</Text>
            </Pressable>
            <Pressable accessibilityRole="menuitem" style={[styles.item, styles.last]} onPress={closeMenu}>
              <Text style={styles.itemText}>取消</Text>
            </Pressable>
          </View>
        </Pressable>
      )}
      {!!message && (
        <View pointerEvents="none" style={styles.middle}>
          <Text style={styles.message}>{message}</Text>
        </View>
      )}
    </PictureViewer>
  );
}

const styles = StyleSheet.create({
  shade: { ...StyleSheet.absoluteFill, justifyContent: 'flex-end', backgroundColor: 'rgba(0, 0, 0, 0.4)' },
  menu: { backgroundColor: theme.fill_base },
  item: { height: 52, alignItems: 'center', justifyContent: 'center' },
  last: { borderTopWidth: 6, borderTopColor: theme.fill_body, height: 58 },
  itemText: { fontSize: 17, color: theme.color_text_base },
  middle: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  message: {
    overflow: 'hidden',
    paddingHorizontal: 20,
    paddingVertical: 12,
    borderRadius: 6,
    fontSize: 15,
    color: '#fff',
    backgroundColor: 'rgba(0, 0, 0, 0.7)',
  },
});
