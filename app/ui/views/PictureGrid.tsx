import type { ReactNode } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { Icon } from '../icons';
import { theme } from '../theme';
import { ImageView } from './ImageView';

interface PictureGridProps {
  urls: string[];
  onPress?: (index: number) => void;
  /** Gives each picture a mark that removes it. */
  onRemove?: (index: number) => void;
  /** Stands in the cell behind the last picture. */
  children?: ReactNode;
}

/** Pictures side by side, four in a row. */
export function PictureGrid({ urls, onPress, onRemove, children }: PictureGridProps) {
  return (
    <View style={styles.grid}>
      {urls.map((uri, index) => (
        <View key={index} style={styles.cell}>
          <TouchableOpacity
            accessibilityRole="imagebutton"
            accessibilityLabel={`图片${index + 1}`}
            disabled={!onPress}
            style={styles.fill}
            onPress={() => onPress?.(index)}
          >
            <ImageView source={{ uri }} style={styles.picture} />
          </TouchableOpacity>
          {onRemove && (
            <TouchableOpacity
              accessibilityRole="button"
              accessibilityLabel={`删除图片${index + 1}`}
              hitSlop={8}
              style={styles.remove}
              onPress={() => onRemove(index)}
            >
              <Icon name="guanbi" size={12} color="#fff" />
            </TouchableOpacity>
          )}
        </View>
      ))}
      {children && <View style={styles.cell}>{children}</View>}
    </View>
  );
}

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', margin: -theme.h_spacing_sm },
  cell: { width: '25%', aspectRatio: 1, padding: theme.h_spacing_sm },
  fill: { flex: 1 },
  picture: { flex: 1, width: '100%', borderRadius: theme.radius_md },
  remove: {
    position: 'absolute',
    top: 0,
    right: 0,
    width: 20,
    height: 20,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 10,
    backgroundColor: 'rgba(0, 0, 0, 0.6)',
  },
});
