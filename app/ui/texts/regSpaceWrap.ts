/** Cleans a typed text before it is sent: no escaped line breaks, no white space around it. Line breaks inside it stay. */
export const regSpaceWrap = (text?: string | null) => (text ?? '').replace(/(?:\\n)+|^\s+|\s+$/g, '');
