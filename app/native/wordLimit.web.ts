/** Browsers count a word once it is chosen. */
export function limitChosenWords() {}
