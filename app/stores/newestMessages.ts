import type { Conversation } from '../im/Conversation';
import { ChatLocalDb } from '../im/store/ChatLocalDb';

const PAGE = 15;
const STEP = 100;
/** If more messages were missed, the chat starts again with the newest ones. */
const MOST = 300;

/** Reads the newest messages, the oldest of them first: one page, or all since a given time. Fails if the service doesn't answer. */
export async function newestMessages(conversation: Conversation, since = 0) {
  const rows = await ChatLocalDb.loadWholePage({ conversation, limit: PAGE });
  for (let isFull = since > 0; isFull && rows[0]?.timestamp > since && rows.length < MOST;) {
    const older = await ChatLocalDb.loadWholePage({ conversation, before: rows[0], limit: STEP });
    rows.unshift(...older);
    isFull = older.length === STEP;
  }
  return rows;
}
