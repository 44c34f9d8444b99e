import { useId, useMemo } from 'react';
import { parse, SvgAst } from 'react-native-svg';

/** Draws an SVG document into the box around it. A browser looks ids up in the whole page, so each drawing gets its own. */
export function SvgText({ text, color }: { text: string; color?: string }) {
  const id = useId();
  const ast = useMemo(() => parse(text.replace(/(\bid="|url\(#)/g, `$1${id}`)), [text, id]);
  return <SvgAst ast={ast} override={{ width: '100%', height: '100%', color }} />;
}
