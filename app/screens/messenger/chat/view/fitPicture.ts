const LONGEST = 160;
const SHORTEST = 56;

const within = (length: number) => Math.round(Math.min(LONGEST, Math.max(SHORTEST, length)));

/** The size of a picture in the chat, so that its place is known before it loads. */
export function fitPicture({ width, height }: { width?: number; height?: number }) {
  if (!width || !height) return { width: LONGEST, height: LONGEST };
  const scale = LONGEST / Math.max(width, height);
  return { width: within(width * scale), height: within(height * scale) };
}
