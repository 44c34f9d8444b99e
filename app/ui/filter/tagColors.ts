const GREY = { color: '#666666', backgroundColor: '#F2F2F2' };

/** The colours of a tag's group, which come as JSON with blanks around them; grey where they can't be read. */
export function tagColors(style?: string) {
  try {
    const { color, backgroundColor } = JSON.parse(style!) as typeof GREY;
    return { color: color.trim(), backgroundColor: backgroundColor.trim() };
  } catch {
    return GREY;
  }
}
