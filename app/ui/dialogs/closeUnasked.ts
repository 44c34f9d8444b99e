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
