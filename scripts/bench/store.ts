import type { Page } from '@playwright/test';

export type Asked = typeof globalThis.asked;

const isOpening = ({ type, data }: Asked[number]) => type === 'open' || (type === 'exec' && !/^(BEGIN|COMMIT)/.test(data.source));

/**
 * Waits for a keystroke, hides it from the app and sends the app's queries to the database itself. Returns the time from the keystroke
 * until an answer was visible.
 */
export const askDirectly = (phone: Page, asked: Asked) =>
  phone.evaluate(async (questions) => {
    const { database } = globalThis;
    const begin = await new Promise<number>((typed) => {
      const intercept = (event: Event) => {
        event.stopImmediatePropagation();
        typed(event.timeStamp);
      };
      addEventListener('input', intercept, { capture: true, once: true });
    });
    for (const question of questions) {
      const id = `direct ${Math.random()}`;
      const answered = new Promise<void>((resolve) => {
        database.addEventListener('message', function listen({ data }) {
          if (data.id !== id) return;
          database.removeEventListener('message', listen);
          resolve();
        });
      });
      database.postMessage({ ...question, id });
      await answered;
    }
    await new Promise((seen) => requestAnimationFrame(() => setTimeout(seen)));
    return performance.now() - begin;
  }, asked);

/** Fills the stored conversations with this many messages in total, and marks their histories as complete. */
export function fill(page: Page, worker: string, opening: Asked, messages: number) {
  const count = `iif(name = '长群', ${messages / 10}, iif(name = '短群', 20, ${(messages * 0.9) / 500}))`;
  const source = `
    BEGIN;
    DELETE FROM message;
    INSERT OR REPLACE INTO message (id, row) SELECT row ->> '$.lastMessage.id', row -> '$.lastMessage' FROM conversation WHERE row ->> '$.lastMessage.id';
    WITH RECURSIVE
      word (k, text) AS (VALUES (0, '明天的会议改到三点半'), (1, '请把名单发给我'), (2, '作业已经收齐了'), (3, '家长都通知到了'), (4, '好的，收到')),
      said (cid, sender, at, count, n) AS (
        SELECT id, row ->> '$.members[1]', sortBy, ${count}, 1 FROM conversation
        UNION ALL SELECT cid, sender, at, count, n + 1 FROM said WHERE n < count)
    INSERT OR IGNORE INTO message (id, row)
      SELECT cid || '-' || n, json_object('id', cid || '-' || n, 'cid', cid, 'type', -1, 'from', sender, 'status', 'sent',
        'text', text || '，第' || n || '条', 'timestamp', at - n * 60000, 'updatedAt', at, 'mentionedAll', json('false'), 'tavroId', '')
      FROM said JOIN word ON k = n % 5;
    DELETE FROM missing;
    INSERT INTO missing (cid, after) SELECT id, sortBy FROM conversation;
    COMMIT;`;
  return page.evaluate(
    async ({ worker, questions }) => {
      const database = new Worker(worker);
      for (const question of questions)
        await new Promise<void>((resolve, reject) => {
          database.onmessage = ({ data }) => (data.error ? reject(data.error) : resolve());
          database.postMessage(question);
        });
      database.terminate();
    },
    { worker, questions: [...opening.filter(isOpening), { type: 'exec', data: { nativeDatabaseId: 0, source } }] },
  );
}
