import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { theme } from '../theme';
import { ImageView } from './ImageView';

/** Pictures side by side, four in a row. */
export function PictureGrid({ urls, onPress }: { urls: string[]; onPress?: (index: number) => void }) {
  return (
    <View style={styles.grid}>
      {urls.map((uri, index) => (
        <TouchableOpacity
          key={index}
          accessibilityRole="imagebutton"
          accessibilityLabel={`图片${index + 1}`}
          disabled={!onPress}
          style={styles.cell}
          onPress={() => onPress?.(index)}
        >
          <ImageView source={{ uri }} style={styles.picture} />
        </TouchableOpacity>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', margin: -theme.h_spacing_sm },
  cell: { width: '25%', aspectRatio: 1, padding: theme.h_spacing_sm },
  picture: { flex: 1, width: '100%', borderRadius: theme.radius_md },
});
