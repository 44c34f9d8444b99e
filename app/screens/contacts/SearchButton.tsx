import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { SearchBarView } from '../../ui/views';

/** Looks like the search bar of the screen that it opens. */
export function SearchButton({ placeholder, onPress }: { placeholder: string; onPress: () => void }) {
  return (
    <View>
      <SearchBarView placeholder={placeholder} editable={false} />
      <TouchableOpacity accessibilityRole="search" accessibilityLabel={placeholder} style={StyleSheet.absoluteFill} onPress={onPress} />
    </View>
  );
}
