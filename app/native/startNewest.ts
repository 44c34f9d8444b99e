/** On phones the update client has already started the newest bundle. */
export const startNewest = (startThis: () => void) => startThis();
