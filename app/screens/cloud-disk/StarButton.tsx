import { StyleSheet, TouchableOpacity } from 'react-native';
import { Icon } from '../../ui/icons';

const FINGER = { top: 8, bottom: 8, left: 8, right: 8 };

/** Adds a row to the favourites, or takes it out. */
export const StarButton = ({ isFavourite, onPress }: { isFavourite: boolean; onPress: () => void }) => (
  <TouchableOpacity
    accessibilityRole="button"
    accessibilityLabel={isFavourite ? '取消收藏' : '收藏'}
    hitSlop={FINGER}
    style={styles.circle}
    onPress={onPress}
  >
    {isFavourite ? <Icon name="cloudDiskStart" size={22} /> : <Icon name="shoucang" size={18} />}
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  circle: {
    width: 30,
    height: 30,
    marginLeft: 10,
    borderRadius: 15,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#F5F6F8',
  },
});
