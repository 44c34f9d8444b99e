/** Browsers count a word only when it is finished. */
export function limitChosenWords() {}
