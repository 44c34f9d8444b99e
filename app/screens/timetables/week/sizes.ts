/** The slots and seven days share the window. */
export const COLUMN = windowWidth / 8;
export const SLOT_HEIGHT = 1.6 * COLUMN;
export const HEADER_HEIGHT = COLUMN * (needWrap ? 1.5 : 1.1);

/** For the calendar button in a screen's header. */
export const calendarStyle = { paddingHorizontal: 15 };
