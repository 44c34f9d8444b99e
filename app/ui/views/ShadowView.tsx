import { processColor, StyleSheet, View, type ViewProps } from 'react-native';

function fade(color: string, opacity: number) {
  const argb = Number(processColor(color));
  const [alpha, red, green, blue] = [24, 16, 8, 0].map((shift) => (argb >>> shift) & 0xff);
  return `rgba(${red}, ${green}, ${blue}, ${(alpha / 0xff) * opacity})`;
}

/** The shadow that its style describes, drawn on Android as on an iPhone. */
export function ShadowView({ style, ...rest }: ViewProps) {
  const { shadowColor = '#000', shadowOpacity = 0, shadowRadius = 0, shadowOffset, ...own } = StyleSheet.flatten(style) ?? {};
  const { width = 0, height = 0 } = shadowOffset ?? {};
  const boxShadow = `${width}px ${height}px ${2 * Number(shadowRadius)}px ${fade(String(shadowColor), Number(shadowOpacity))}`;
  return <View {...rest} style={[own, { boxShadow }]} />;
}
