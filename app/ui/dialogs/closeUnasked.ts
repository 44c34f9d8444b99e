let isAtWork = false;

/** Closes a screen without the question of `AskToLeave`, because its form has been sent. */
export function closeUnasked(close: () => void) {
  isAtWork = true;
  try {
    close();
  } finally {
    isAtWork = false;
  }
}

export const isClosedUnasked = () => isAtWork;

/** What the open screens answer when they are asked whether something would be lost, each with the key of its route. */
export const questions = new Map<() => boolean, string>();

export const isAnythingUnfinished = () => [...questions.keys()].some((isNeeded) => isNeeded());
