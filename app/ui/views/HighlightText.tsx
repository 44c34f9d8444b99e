import { type StyleProp, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { theme } from '../theme';

interface HighlightTextProps {
  text?: string;
  keyWords?: string;
  TextStyle?: StyleProp<TextStyle>;
  wrapStyle?: StyleProp<ViewStyle>;
}

/** One line of text in which the first match of the key words has the brand colour. */
export function HighlightText({ text = '', keyWords = '', TextStyle, wrapStyle }: HighlightTextProps) {
  const at = keyWords ? text.indexOf(keyWords) : -1;
  return (
    <View style={wrapStyle}>
      <Text numberOfLines={1} style={[{ fontSize: 17 }, TextStyle]}>
        {at < 0 ? (
          text
        ) : (
          <>
            {text.slice(0, at)}
            <Text style={{ color: theme.brand_primary }}>{keyWords}</Text>
            {text.slice(at + keyWords.length)}
          </>
        )}
      </Text>
    </View>
  );
}
