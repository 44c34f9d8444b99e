/** For what answers to being held: phones leave that to the app. */
export const holdable: { style?: object } = {};
