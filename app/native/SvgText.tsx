import { useMemo } from 'react';
import { parse, SvgAst } from 'react-native-svg';

/** Draws one of the app's own SVG documents into its parent. */
export function SvgText({ text, color }: { text: string; color?: string }) {
  const ast = useMemo(() => parse(text), [text]);
  return <SvgAst ast={ast} override={{ width: '100%', height: '100%', color }} />;
}
