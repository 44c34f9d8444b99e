import { render } from '@testing-library/react';
import { MsgType } from '../../../im/constants';
import type { ConversationRow as Row } from '../../../im/store/rows';
import { ConversationRow } from './ConversationRow';

beforeAll(() => {
  globalThis.userInfo = { userId: 'me' } as typeof userInfo;
});

const message = (type: MsgType, fields: object = {}) => ({ type, from: 'other', text: '你好', timestamp: 10, ...fields });

const textOf = (row: object) => {
  const chat = { id: 'c', members: ['me', 'other'], memberInfo: [{ id: 'other', name: '李明' }] };
  const shown = { ...chat, unreadMessagesCount: 0, lastMessageAt: 10, ...row } as unknown as Row;
  const { container } = render(<ConversationRow row={shown} isPinned={false} store={{} as never} />);
  return container.textContent!.replace('李明李明', '');
};

test.each<[string, object, string]>([
  ['a text with its count', { lastMessage: message(MsgType.TEXT), unreadMessagesCount: 3 }, '你好1970/01/013'],
  [
    'a muted one has a mark in place of the count',
    { lastMessage: message(MsgType.TEXT), unreadMessagesCount: 3, muted: true },
    '你好1970/01/01',
  ],
  ['a cleared one says nothing', { lastMessage: message(MsgType.TEXT), lastClearAt: 10 }, '1970/01/01'],
  ['until something new is said', { lastMessage: message(MsgType.TEXT), lastClearAt: 9 }, '你好1970/01/01'],
  ['a notice calls', { lastMessage: message(MsgType.NOTIFICATION), unreadMessagesCount: 1 }, '[有人@我]【群公告】1970/01/011'],
  ['not when it was read', { lastMessage: message(MsgType.NOTIFICATION) }, '【群公告】1970/01/01'],
  ['nor in a muted group', { lastMessage: message(MsgType.NOTIFICATION), unreadMessagesCount: 1, muted: true }, '【群公告】1970/01/01'],
])('%s', (_title, row, expected) => {
  expect(textOf(row)).toBe(expected);
});
