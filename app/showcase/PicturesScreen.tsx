import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { PictureViewer } from '../ui/pictures/PictureViewer';
import { PictureGrid } from '../ui/views/PictureGrid';

const picture = (width: number, height: number, from: string, to: string) => {
  const drawing = `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}"><defs><linearGradient id="g" x1="0" y1="0" x2="1" y2="1"><stop stop-color="${from}"/><stop offset="1" stop-color="${to}"/></linearGradient><pattern id="p" width="60" height="60" patternUnits="userSpaceOnUse"><path d="M0 0h60v60" fill="none" stroke="#fff" stroke-opacity=".4"/></pattern></defs><rect width="100%" height="100%" fill="url(#g)"/><rect width="100%" height="100%" fill="url(#p)"/><text x="50%" y="50%" fill="#fff" font-size="48" text-anchor="middle">${width} × ${height}</text></svg>`;
  return `data:image/svg+xml,${encodeURIComponent(drawing)}`;
};

const pictures = [
  picture(1200, 800, '#17AAFF', '#677AF6'),
  picture(800, 1200, '#FEA521', '#FF5B7F'),
  picture(600, 4200, '#5AE2C4', '#17AAFF'),
  picture(300, 300, '#BCA1FF', '#677AF6'),
];

/** Thumbnails that open the viewer. */
export function PicturesScreen() {
  const [opened, setOpened] = useState<number>();
  return (
    <View style={styles.screen}>
      <PictureGrid urls={pictures} onPress={setOpened} />
      {opened !== undefined && (
        <PictureViewer pictures={pictures.map((url) => ({ url }))} initialIndex={opened} onClose={() => setOpened(undefined)} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ screen: { padding: 15 } });
