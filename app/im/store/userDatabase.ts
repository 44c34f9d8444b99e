import type { MemberInfo } from '../messages';
import { Collection } from './Collection';
import { LocalDatabase, type Sql } from './LocalDatabase';
import type { ConversationRow, MessageRow } from './rows';

const databases = new Map<string, LocalDatabase>();

export const closeDatabases = () => Promise.all([...databases.values()].map((database) => database.close()));

/** The database of the current user. Work that may outlast the session must get it at its start. */
export function userDatabase() {
  if (!userInfo) throw new Error('未登录');
  const name = `vk${userInfo.userId}`;
  if (!databases.has(name)) databases.set(name, new LocalDatabase(name));
  return databases.get(name)!;
}

export const conversationsOf = (sql: Sql) => new Collection<ConversationRow>(sql, 'conversation', ['sortBy']);

export const messagesOf = (sql: Sql) => new Collection<MessageRow>(sql, 'message', ['timestamp', 'cid', 'functionCategory', 'type']);

export const peopleOf = (sql: Sql) => new Collection<MemberInfo>(sql, 'person', []);
