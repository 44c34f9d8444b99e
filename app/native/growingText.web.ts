export const growingText: object = { fieldSizing: 'content' };
