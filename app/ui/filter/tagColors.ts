const GREY = { color: '#666666', backgroundColor: '#F2F2F2' };

/** The colours of a tag group. They are stored as JSON with blanks around them; grey is used when they cannot be read. */
export function tagColors(style?: string) {
  try {
    const { color, backgroundColor } = JSON.parse(style!) as typeof GREY;
    return { color: color.trim(), backgroundColor: backgroundColor.trim() };
  } catch {
    return GREY;
  }
}
