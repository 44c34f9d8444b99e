const HALF_YEAR = 180 * 24 * 3_600_000;

/**
 * Whether the service may have deleted a conversation because nobody had written for half a year, and not a person. What the phone has of it
 * is the only copy then.
 */
export const isForgotten = ({ lastMessageAt }: { lastMessageAt?: Date | number | '' | null }) =>
  Date.now() - Number(lastMessageAt || 0) > HALF_YEAR;
