let isAtWork = false;

/** Closes a screen whose work is done: what stands in its form was sent, so nobody has to be asked about it. */
export function closeUnasked(close: () => void) {
  isAtWork = true;
  try {
    close();
  } finally {
    isAtWork = false;
  }
}

export const isClosedUnasked = () => isAtWork;
