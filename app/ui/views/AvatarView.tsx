import { memo, useState } from 'react';
import { Image, type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';

interface AvatarViewProps {
  /** The picture's address. Until it has loaded, or without one, the last characters of the name stand on a coloured disc. */
  uri?: string | null;
  name?: string | null;
  size?: number;
  color?: string;
  style?: StyleProp<ViewStyle>;
  /** At the start of a list row. */
  inThumb?: boolean;
  showCrown?: boolean;
}

const getStructName = (name: string) => (name.includes('\n') ? name : [...name].slice(-2).join(''));

function Avatar({ uri, name, size, color }: { uri?: string | null; name: string; size: number; color: string }) {
  const [shown, setShown] = useState<string>();
  const box = { width: size, height: size, borderRadius: size / 2 };
  const hasPicture = !!uri && shown === uri;
  return (
    <View aria-hidden style={[styles.disc, box, !hasPicture && { backgroundColor: color }]}>
      {!hasPicture && <Text style={[styles.text, { fontSize: size * 0.36 }]}>{getStructName(name)}</Text>}
      {!!uri && <Image source={{ uri }} resizeMethod="resize" style={[styles.picture, box]} onLoad={() => setShown(uri)} />}
    </View>
  );
}

/** A person or a group: the picture, or else the last two characters of the name. */
export const AvatarView = memo(function AvatarView(props: AvatarViewProps) {
  const { uri, name, size = 50, color = '#3c9ffa', style, inThumb, showCrown } = props;
  const part = (size || 40) / 40;
  const crown = { width: 20 * part, height: 20 * part, left: -6 * part, top: -7 * part };
  return (
    <View style={[inThumb && styles.thumb, style]}>
      {showCrown && <Image source={require('../../images/parent_crown.png')} style={[styles.crown, crown]} />}
      {!!name && <Avatar uri={uri} name={name} size={size} color={color} />}
    </View>
  );
});

const styles = StyleSheet.create({
  thumb: { marginRight: 15 },
  disc: { alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
  text: { color: '#fff' },
  picture: { position: 'absolute' },
  crown: { position: 'absolute' },
});
