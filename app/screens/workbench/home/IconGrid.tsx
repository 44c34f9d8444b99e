import { LinearGradient } from 'expo-linear-gradient';
import { Image, StyleSheet, Text, TouchableOpacity, useWindowDimensions, View } from 'react-native';
import { ICON_AUTHORIZATION } from '../../../services/settings';
import { theme } from '../../../ui/theme';
import type { Tile } from './tiles';

interface IconGridProps {
  columnCount?: number;
  iconSize?: number;
  data: Tile[];
  onClick: (tile: Tile, index: number) => void;
}

const SIDE = 10;
const ROOM = 15;
const MOST = 99;

const TileBadge = ({ count }: { count: number }) => (
  <LinearGradient colors={['#FF822F', '#FF3370']} start={{ x: 0, y: 0 }} end={{ x: 1, y: 0 }} style={styles.badge}>
    <Text style={styles.count}>{count > MOST ? `${MOST}+` : count}</Text>
  </LinearGradient>
);

/** Round pictures with their names, so many to a row. */
export function IconGrid({ columnCount = 4, iconSize = 35, data, onClick }: IconGridProps) {
  const window = useWindowDimensions();
  const width = iconSize + ROOM;
  const marginHorizontal = (window.width - 2 * SIDE - columnCount * width) / (2 * columnCount || 1);
  const disc = { width: iconSize, height: iconSize, borderRadius: iconSize / 2 };
  return (
    <View style={styles.grid}>
      {data.map((tile, index) => (
        <TouchableOpacity
          key={tile.id}
          accessibilityRole="button"
          accessibilityLabel={tile.text}
          style={[styles.tile, { width, marginHorizontal }]}
          onPress={() => onClick(tile, index)}
        >
          <Image
            source={{ uri: tile.icon, headers: { Authorization: ICON_AUTHORIZATION } }}
            resizeMode="cover"
            style={[styles.icon, disc]}
          />
          <Text numberOfLines={1} style={styles.text}>
            {tile.text}
          </Text>
          {!!tile.badge && <TileBadge count={tile.badge} />}
        </TouchableOpacity>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', paddingHorizontal: SIDE },
  tile: { alignItems: 'center', marginVertical: theme.v_spacing_md },
  icon: { backgroundColor: theme.fill_body },
  text: { marginTop: 6, fontSize: 11, lineHeight: 16, textAlign: 'center', color: theme.color_text_base },
  badge: {
    position: 'absolute',
    top: -4,
    right: 0,
    minWidth: 18,
    height: 18,
    borderRadius: 9,
    alignItems: 'center',
    justifyContent: 'center',
  },
  count: { paddingHorizontal: 4, fontSize: 11, lineHeight: 16, color: '#fff' },
});
