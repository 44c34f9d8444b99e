/** Properties for elements that react to a long press. Phones need none. */
export const holdable: { style?: object } = {};
