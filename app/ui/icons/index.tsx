import { memo } from 'react';
import { View, type ViewProps } from 'react-native';
import { SvgText } from '../../native/SvgText';
import { type Glyph, glyphs } from './glyphs';
import { pictures } from './pictures';

export type IconName = keyof typeof glyphs | keyof typeof pictures;

export interface IconProps extends ViewProps {
  name?: IconName;
  size?: number;
  width?: number;
  height?: number;
  /** For glyphs; without it they show a colour of their own. Pictures always keep theirs. */
  color?: string;
}

function drawGlyph({ load, color: own, viewBox = '0 0 24 24' }: Glyph, color?: string) {
  const Drawing = load();
  if (typeof Drawing === 'string') return <SvgText text={Drawing} color={color || own} />;
  return <Drawing size="100%" color={color || own} strokeWidth={1.75} viewBox={viewBox} />;
}

/** Draws the icon of this name; a name that the set does not have draws nothing. */
export const Icon = memo(function Icon({
  name = '' as IconName,
  size = 20,
  width = size,
  height = size,
  color,
  style,
  ...rest
}: IconProps) {
  const isGlyph = Object.hasOwn(glyphs, name);
  if (!isGlyph && !Object.hasOwn(pictures, name)) return null;
  return (
    <View {...rest} style={[{ width, height }, style]}>
      {isGlyph ? drawGlyph(glyphs[name as keyof typeof glyphs], color) : <SvgText text={pictures[name as keyof typeof pictures]()} />}
    </View>
  );
});
