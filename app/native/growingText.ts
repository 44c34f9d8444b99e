/** Style of a text area that is as high as its text. On a phone each one is. */
export const growingText: object = {};
