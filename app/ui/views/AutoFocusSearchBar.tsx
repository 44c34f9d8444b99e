import { Icon } from '@ant-design/react-native';
import { useEffect, useRef } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { theme } from '../theme';
import { SearchBarView } from './SearchBarView';

const FOCUS_DELAY = 200;
const HEIGHT = 35;

interface AutoFocusSearchBarProps {
  placeholder?: string;
  onChange?: (text: string) => void;
  onCancel?: () => void;
  onSubmit?: (text: string) => void;
  isFocus?: boolean;
  /** Turns the bar into a button, which opens the screen where the search is. */
  onPress?: () => void;
}

/** The search bar of a search screen: the keyboard opens with it. */
export function AutoFocusSearchBar({ placeholder, onChange, onCancel, onSubmit, isFocus = true, onPress }: AutoFocusSearchBarProps) {
  const bar = useRef<SearchBarView>(null);
  const takesFocus = isFocus && !onPress;

  useEffect(() => {
    if (!takesFocus) return;
    const timer = setTimeout(() => bar.current?.store.searchBar?.inputRef?.focus(), FOCUS_DELAY);
    return () => clearTimeout(timer);
    // Once, when the screen opens.
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, []);

  return (
    <View style={styles.band}>
      <SearchBarView
        ref={bar}
        placeholder={placeholder}
        inputLengthLimit={1000}
        keepsPunctuation
        clearButtonMode="never"
        cancelText={<Icon name="close-circle" size={20} color="#D8D8D8" />}
        style={styles.input}
        wrapperStyle={styles.bar}
        editable={!onPress}
        onChange={onChange}
        onCancel={onCancel}
        onSubmit={onSubmit}
      />
      {onPress && (
        <TouchableOpacity accessibilityRole="search" accessibilityLabel={placeholder} style={StyleSheet.absoluteFill} onPress={onPress} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  band: { paddingHorizontal: 15, paddingVertical: 13, backgroundColor: theme.fill_base },
  bar: { height: HEIGHT, paddingHorizontal: 0 },
  input: { height: HEIGHT, borderRadius: HEIGHT / 2 },
});
