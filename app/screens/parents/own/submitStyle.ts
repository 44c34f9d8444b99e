/** The margins of the button below a form. */
export const submitStyle = { marginTop: 30, marginBottom: 20, marginHorizontal: 20 };
