import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { Icon, type IconName } from '../icons';
import { theme } from '../theme';

interface BoxSize {
  width?: number;
  height?: number;
}

/** The picture at the start of a list row. */
export function ListThumb({ source, width = 32, height = 32 }: BoxSize & { source: ImageSourcePropType }) {
  return <Image source={source} resizeMode="contain" style={[styles.thumb, { width, height }]} />;
}

/** An icon in its place. */
export function SvgInThumb({
  nameIcon = 'tongguo',
  color = '#D8D8D8',
  width = 32,
  height = 32,
}: BoxSize & { nameIcon?: IconName; color?: string }) {
  return (
    <View style={[styles.thumb, styles.icon, { width, height }]}>
      <Icon name={nameIcon} size={15} color={color} />
    </View>
  );
}

const styles = StyleSheet.create({
  thumb: { marginRight: theme.h_spacing_lg },
  icon: { alignItems: 'center', justifyContent: 'center' },
});
