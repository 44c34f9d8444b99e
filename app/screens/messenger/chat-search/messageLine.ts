import { ConversationUtils } from '../../../im/ConversationUtils';
import type { MemberInfo } from '../../../im/messages';
import type { MessageRow } from '../../../im/store/rows';
import { codesToCharacters } from '../../../ui/emoji/emojiCodes';

const BEFORE_WORD = 6;

/** A message's text, or the label of its kind. */
export function messageText(message: MessageRow, memberInfo?: MemberInfo[]) {
  const { text, fileName } = message;
  if (text || fileName) return text ? codesToCharacters(text) : fileName!;
  return ConversationUtils.getConversationSummary({ memberInfo, lastMessage: message }) as string;
}

/** The line of a text that contains the match. It starts shortly before the match, so that the match isn't cut off. */
export function lineAround(text: string, word: string) {
  const line = text.replace(/\s+/g, ' ');
  const before = [...line.slice(0, Math.max(0, line.indexOf(word)))];
  if (before.length <= 2 * BEFORE_WORD) return line;
  return `…${before.slice(-BEFORE_WORD).join('')}${line.slice(line.indexOf(word))}`;
}
