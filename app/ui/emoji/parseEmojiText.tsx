import { Image, StyleSheet, Text } from 'react-native';
import { shorten, splitCodes } from './emojiCodes';
import { EMOJIS_DATA } from './emojis';

const LONGEST = 14;

/** Turns the beginning of a message into texts and emoji pictures for one line. */
export default function parseEmojiText(text: string) {
  const runs = splitCodes(shorten(text.replace(/\n$/, ''), LONGEST));
  return runs.flatMap(({ text: run, code }, index) => {
    const picture = code && EMOJIS_DATA[code];
    return [
      (run || code) && <Text key={`text${index}`}>{run}</Text>,
      picture && <Image key={`emoji${index}`} source={picture} style={styles.emoji} />,
    ].filter(Boolean);
  });
}

const styles = StyleSheet.create({ emoji: { width: 15, height: 15, marginTop: 3, marginBottom: -3 } });
