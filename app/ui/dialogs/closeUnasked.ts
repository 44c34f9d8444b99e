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

/** The open screens that ask before they are left, by the keys of their routes, each with whether something would be lost now. */
export const askingScreens = new Map<string, () => boolean>();
