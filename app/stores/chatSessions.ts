import type { ChatSessionStore } from './ChatSessionStore';

/** The chats that are open now, by their conversations' ids. */
export const chatSessions = new Map<string, ChatSessionStore>();
