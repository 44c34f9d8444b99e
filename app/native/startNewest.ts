/** On a phone the update client has already chosen the newest bundle when a script runs. */
export const startNewest = (startThis: () => void) => startThis();
