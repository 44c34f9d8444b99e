import type { Page } from '@playwright/test';

export type Asked = typeof globalThis.asked;

const isOpening = ({ type, data }: Asked[number]) => type === 'open' || (type === 'exec' && !/^(BEGIN|COMMIT)/.test(data.source));

/**
 * Asks the database what the app asked, from a page with nothing else on it. Gives how long it took until an answer could be
 * seen there, in milliseconds.
 */
export function ask(page: Page, worker: string, before: Asked, asked: Asked, rounds = 1) {
  const statements = new Set(asked.map(({ data }) => data.nativeStatementId));
  const isPrepared = ({ type, data }: Asked[number]) => type === 'prepare' && statements.has(data.nativeStatementId);
  return page.evaluate(
    async ({ worker, opening, asked, rounds }) => {
      const database = new Worker(worker);
      const call = (message: object) =>
        new Promise<void>((resolve, reject) => {
          database.onmessage = ({ data }) => (data.error ? reject(data.error) : resolve());
          database.postMessage(message);
        });
      for (const message of opening) await call(message);
      const times: number[] = [];
      for (let round = 0; round < rounds; round++) {
        const begin = performance.now();
        for (const message of asked) await call(message);
        document.body.textContent = `${round}`;
        await new Promise((seen) => requestAnimationFrame(() => setTimeout(seen)));
        times.push(performance.now() - begin);
      }
      database.terminate();
      return times.sort((one, other) => one - other)[rounds >> 1];
    },
    { worker, opening: before.filter((message) => isOpening(message) || isPrepared(message)), asked, rounds },
  );
}

/** Puts so many messages into the stored conversations that there are as many as wanted, and nothing is missing in them. */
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
  return ask(page, worker, opening, [{ type: 'exec', data: { nativeDatabaseId: 0, source } }]);
}
