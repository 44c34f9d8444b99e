export function Badge(_: { value?: number | string; status?: string; containerStyle?: object }) {
  return null;
}
