const DAY = 24 * 3_600_000;
/** The service deletes conversations in which nobody has written for half a year. Its months can be shorter than the phone's. */
export const SILENT = 170 * DAY;

/** Whether the service may have deleted a conversation for its silence. The phone's copy is then the only one. */
export const isSilent = ({ lastMessageAt, createdAt }: { lastMessageAt?: Date | number | '' | null; createdAt?: Date | number }) =>
  Number(lastMessageAt || createdAt) < Date.now() - SILENT;
