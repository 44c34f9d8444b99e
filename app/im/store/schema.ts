import type { DatabaseFile } from '../../native/preparedStatements';
import { MsgType, PATIENCE, SendStatus } from '../constants';

const RECALL = MsgType.RECALL;
const { sending, sendFail } = SendStatus;
/** True for messages that only this phone has. Their time comes from the phone's clock. */
const isLocal = `(new.status IN ('${sending}', '${sendFail}'))`;

/**
 * Each row is stored as JSON text. The other columns are computed from it and take no space except in indexes. The triggers apply to every
 * write: late or repeated news from the service never overwrites newer data.
 */
export const schema = `
CREATE TABLE IF NOT EXISTS conversation (
  id TEXT PRIMARY KEY,
  row TEXT NOT NULL,
  sortBy AS (row ->> 'sortBy'),
  name AS (row ->> 'name'),
  isShow AS (row ->> 'isShow'),
  isGroup AS (row ->> 'isGroup'),
  isSys AS (row ->> 'isSys'),
  muted AS (row ->> 'muted'),
  unread AS (row ->> 'unreadMessagesCount'),
  lastClearAt AS (row ->> 'lastClearAt')
);
-- Asked for with every message: the row of a large group is long.
CREATE INDEX IF NOT EXISTS conversation_clear ON conversation (id, lastClearAt);
CREATE INDEX IF NOT EXISTS conversation_unread ON conversation (isSys, muted, unread) WHERE isShow = 1 AND unread > 0;

-- What became of the conversations since their list was last read.
CREATE TEMP TABLE IF NOT EXISTS changed (id TEXT PRIMARY KEY);
CREATE TEMP TRIGGER IF NOT EXISTS inserted AFTER INSERT ON conversation WHEN new.id NOT IN changed BEGIN INSERT INTO changed VALUES (new.id); END;
CREATE TEMP TRIGGER IF NOT EXISTS updated AFTER UPDATE ON conversation WHEN new.id NOT IN changed BEGIN INSERT INTO changed VALUES (new.id); END;
CREATE TEMP TRIGGER IF NOT EXISTS deleted AFTER DELETE ON conversation WHEN old.id NOT IN changed BEGIN INSERT INTO changed VALUES (old.id); END;

CREATE TABLE IF NOT EXISTS message (
  id TEXT PRIMARY KEY,
  row TEXT NOT NULL,
  cid AS (row ->> 'cid'),
  timestamp AS (row ->> 'timestamp'),
  type AS (row ->> 'type'),
  functionCategory AS (row ->> 'functionCategory'),
  sender AS (row ->> 'from'),
  status AS (row ->> 'status'),
  updatedAt AS (row ->> 'updatedAt'),
  localId AS (row ->> 'localId'),
  words AS (coalesce(row ->> 'text', '') || char(10) || coalesce(row ->> 'fileName', ''))
);
-- Pages and searches read it alone, and a row only when they give it.
CREATE INDEX IF NOT EXISTS message_history ON message (cid, timestamp, id, type, functionCategory, words);
CREATE INDEX IF NOT EXISTS message_local ON message (localId) WHERE localId IS NOT NULL;
CREATE INDEX IF NOT EXISTS message_sending ON message (status) WHERE status = '${sending}';

-- Whom the user has met, as the platform knows them.
CREATE TABLE IF NOT EXISTS person (id TEXT PRIMARY KEY, row TEXT NOT NULL);

-- Messages that the person deleted one by one.
CREATE TABLE IF NOT EXISTS deleted_message (id TEXT PRIMARY KEY, cid TEXT NOT NULL) WITHOUT ROWID;

CREATE TEMP TRIGGER IF NOT EXISTS outdated BEFORE INSERT ON message
WHEN new.type <> ${RECALL} AND (
    EXISTS (SELECT 1 FROM message known WHERE known.id = new.id AND (known.type = ${RECALL} OR known.updatedAt > new.updatedAt AND NOT ${isLocal}))
    OR EXISTS (SELECT 1 FROM deleted_message WHERE id = new.id))
  OR EXISTS (SELECT 1 FROM message arrived WHERE arrived.localId = new.id)
  OR NOT ${isLocal} AND new.timestamp <= (SELECT lastClearAt FROM conversation WHERE id = new.cid)
BEGIN SELECT RAISE(IGNORE); END;

-- The service's copy takes the place of the one that waited here.
CREATE TEMP TRIGGER IF NOT EXISTS arrived AFTER INSERT ON message WHEN new.localId IS NOT NULL
BEGIN DELETE FROM message WHERE id = new.localId; END;

-- Up to which time of the service the phone knows all changes of the list, and when it has last read the whole list.
CREATE TABLE IF NOT EXISTS listed (at INTEGER NOT NULL, wholeAt INTEGER NOT NULL);

-- Stretches of a conversation that the service may have and the phone lacks: all after a time and before a message.
-- The newest stretch is open: it has no message at its end.
CREATE TABLE IF NOT EXISTS missing (cid TEXT NOT NULL, after INTEGER NOT NULL, before INTEGER, beforeId TEXT);
CREATE INDEX IF NOT EXISTS missing_cid ON missing (cid);

-- Nobody waits any more for what was being sent when the app ended, unless that was a moment ago. Both times are the phone's own.
UPDATE message SET row = json_set(row, '$.status', '${sendFail}') WHERE status = '${sending}' AND updatedAt < unixepoch() * 1000 - ${PATIENCE};
`;

/** Follows from the tables: nobody has to remember it when they change. */
const version = [...schema].reduce((sum, character) => (Math.imul(sum, 31) + character.charCodeAt(0)) | 0, 0);

/** Opens the tables. A file of another release can have other columns. */
export async function openTables(file: DatabaseFile) {
  await file.execAsync('PRAGMA journal_mode = WAL; PRAGMA synchronous = NORMAL;');
  const [known] = await file.getAllAsync<{ user_version: number }>('PRAGMA user_version', []);
  if (known.user_version !== version) await rebuild(file);
  await file.execAsync(schema);
}

/**
 * Makes the tables anew from what all releases have in common: the rows, each under its id. The tables without rows stay as they are: one that
 * needs other columns needs another name.
 */
async function rebuild(file: DatabaseFile) {
  const indexes = await file.getAllAsync<{ name: string }>(`SELECT name FROM sqlite_schema WHERE type = 'index' AND sql <> ''`, []);
  const forEach = (statements: (table: string) => string) => ['message', 'conversation', 'person'].map(statements).join('');
  try {
    await file.execAsync(`BEGIN;
      ${indexes.map(({ name }) => `DROP INDEX ${name};`).join('')}
      ${forEach((table) => `CREATE TABLE IF NOT EXISTS ${table} (id, row); ALTER TABLE ${table} RENAME TO old_${table};`)}
      ${schema}
      ${forEach((table) => `INSERT INTO ${table} (id, row) SELECT id, row FROM old_${table}; DROP TABLE old_${table};`)}
      PRAGMA user_version = ${version};
      COMMIT;`);
  } catch (error) {
    await file.execAsync('ROLLBACK').catch(() => {});
    throw error;
  }
}
