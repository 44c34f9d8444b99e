/** Only the Android back button uses it. */
export const showSystemToast = (_text: string) => {};
