/** The style of a text area that grows with its text. On phones all of them do. */
export const growingText: object = {};
