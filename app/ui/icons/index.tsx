export function Icon(_: { name: string; size?: number; color?: string; style?: object }) {
  return null;
}
