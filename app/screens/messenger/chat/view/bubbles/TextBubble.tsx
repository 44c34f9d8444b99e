import { Image, Linking, StyleSheet, Text } from 'react-native';
import { splitCodes } from '../../../../../ui/emoji/emojiCodes';
import { EMOJIS_DATA } from '../../../../../ui/emoji/emojis';
import { theme } from '../../../../../ui/theme';

const LINK = /(https?:\/\/[\w\-.~:/?#[\]@!$&'()*+,;=%]+)/;

/** Splits a text so that every second piece is a web address. */
const withLinks = (text: string) =>
  text.split(LINK).map((piece, index) =>
    index % 2 ? (
      <Text key={index} accessibilityRole="link" style={styles.link} onPress={() => void Linking.openURL(piece)}>
        {piece}
      </Text>
    ) : (
      piece
    ),
  );

/** A text with emoji as pictures and with links. */
export function TextBubble({ text, style }: { text: string; style: object }) {
  return (
    <Text style={[styles.text, style]}>
      {splitCodes(text).map(({ text: run, code }, index) => {
        const picture = code && EMOJIS_DATA[code];
        return [withLinks(run), picture && <Image key={`emoji${index}`} source={picture} style={styles.emoji} />];
      })}
    </Text>
  );
}

const styles = StyleSheet.create({
  text: { lineHeight: 21, paddingHorizontal: 12, paddingVertical: 9.5 },
  link: { color: theme.brand_primary },
  emoji: { width: 21, height: 21, marginHorizontal: 1, marginBottom: -4 },
});
