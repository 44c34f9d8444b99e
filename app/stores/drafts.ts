const drafts = new Map<string, string>();

/** Includes the user, because several people can use the same phone. */
const keyOf = (conversationId: string) => `${userInfo!.userId} ${conversationId}`;

/** The text that was typed in a chat but not sent. It is kept because a notice can open another screen at any time. */
export const draftOf = (conversationId: string) => drafts.get(keyOf(conversationId)) ?? '';

export const keepDraft = (conversationId: string, text: string) => void drafts.set(keyOf(conversationId), text);
