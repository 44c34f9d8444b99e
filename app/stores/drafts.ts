const drafts = new Map<string, string>();

/** Another person can log in on the same phone. */
const keyOf = (conversationId: string) => `${userInfo!.userId} ${conversationId}`;

/** What was typed in a chat and not sent yet. A notice can lead away from it at any time. */
export const draftOf = (conversationId: string) => drafts.get(keyOf(conversationId)) ?? '';

export const keepDraft = (conversationId: string, text: string) => void drafts.set(keyOf(conversationId), text);
