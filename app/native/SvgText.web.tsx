import { useId, useMemo } from 'react';

/** Draws one of the app's own SVG documents into its parent. All drawings of the page share one set of ids, so each gets its own. */
export function SvgText({ text, color }: { text: string; color?: string }) {
  const id = useId();
  const __html = useMemo(() => {
    const drawing = text.replace(/(\bid="|url\(#)/g, `$1${id}`);
    return drawing.replace('<svg', '<svg style="display: block; width: 100%; height: 100%"');
  }, [text, id]);
  return <div style={{ width: '100%', height: '100%', color }} dangerouslySetInnerHTML={{ __html }} />;
}
