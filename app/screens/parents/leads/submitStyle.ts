/** The margins of the button below a form. */
export const submitStyle = { height: 40, borderRadius: 20, marginVertical: 30, marginHorizontal: 20 };
