import type { Conversation } from '@velku/im';
import { ChatLocalDb } from '../im/store/ChatLocalDb';

const PAGE = 15;
const STEP = 100;
/** Whoever missed more begins anew at the end of the chat. */
const MOST = 300;

/** The newest messages, oldest first: one page, or without a gap back to a time. Fails when the service does not answer. */
export async function newestMessages(conversation: Conversation, since = 0) {
  const rows = await ChatLocalDb.loadWholePage({ conversation, limit: PAGE });
  for (let isFull = since > 0; isFull && rows[0]?.timestamp > since && rows.length < MOST;) {
    const older = await ChatLocalDb.loadWholePage({ conversation, before: rows[0], limit: STEP });
    rows.unshift(...older);
    isFull = older.length === STEP;
  }
  return rows;
}
