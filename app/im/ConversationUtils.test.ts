import 'dayjs/locale/zh-cn';
import dayjs from 'dayjs';
import { MsgType } from './constants';
import type { ShownConversation } from './conversationLooks';
import { ConversationUtils } from './ConversationUtils';

const { getConversationName, getConversationSummary, formatChatDate, formatChatListDate } = ConversationUtils;

const people = (...names: string[]) => names.map((name, index) => ({ id: `u${index + 1}`, name }));

beforeAll(() => {
  dayjs.locale('zh-cn');
  globalThis.userInfo = { userId: 'u1', name: '王静', phone: '', status: 2 };
  globalThis.remarksList = [
    { id: 'u2', remark: '老李' },
    { id: 'u3', remark: '' },
  ];
});

const names: [string, ShownConversation, string][] = [
  ['somebody with a remark', { members: ['u1', 'u2'], memberInfo: people('王静', '李明') }, '老李'],
  ['somebody without one', { members: ['u3', 'u1'], memberInfo: [people('王静')[0], { id: 'u3', name: '张晓慧' }] }, '张晓慧'],
  ['somebody who also names others', { members: ['u1', 'u3'], memberInfo: people('王静', '李明', '张晓慧') }, '张晓慧'],
  [
    'somebody who named it after another',
    { members: ['u1', 'u3'], isNamed: true, name: '李明', memberInfo: people('王静', '李明', '张晓慧') },
    '张晓慧',
  ],
  ['nobody else', { members: ['u1'], memberInfo: people('王静', '李明') }, '王静'],
  ['three people', { isGroup: true, name: '甲,乙,丙', members: ['1', '2', '3'] }, '甲,乙,丙'],
  ['more people', { isGroup: true, name: '甲,乙,丙', members: ['1', '2', '3', '4'] }, '甲,乙,丙...'],
  ['a group with a name of its own', { isGroup: true, isNamed: true, name: '教学部', members: ['1', '2', '3', '4'] }, '教学部'],
];

test.each(names)('a chat with %s has a name', (_, conversation, name) => {
  expect(getConversationName(conversation)).toBe(name);
});

const summaries: [string, NonNullable<ShownConversation['lastMessage']>, string][] = [
  ['own recall', { type: MsgType.RECALL, from: 'u1' }, '你撤回了一条消息'],
  ['recall by somebody unknown', { type: MsgType.RECALL, from: 'u9' }, '撤回了一条消息'],
  ['work notice', { type: MsgType.WORK_REMIND, from: '', viewMessage: { title: '审批', alert: ['甲', '乙'] } }, '通知：[审批]甲；乙'],
  // As an earlier version stored it.
  [
    'work notice with a text for its lines',
    { type: MsgType.WORK_REMIND, from: '', viewMessage: { title: '审批', alert: '甲' as any } },
    '通知：[审批]甲',
  ],
  ['work notice without lines', { type: MsgType.WORK_REMIND, from: '', viewMessage: { title: '审批' } }, '通知：[审批]'],
];

test.each(summaries)('a %s has a summary', (_, lastMessage, summary) => {
  expect(getConversationSummary({ memberInfo: people('王静', '李明'), lastMessage })).toBe(summary);
});

describe('time labels', () => {
  beforeAll(() => void jest.useFakeTimers({ now: new Date('2027-01-07T12:00:00') }));
  afterAll(() => void jest.useRealTimers());

  test.each([
    ['2027-01-08T09:05', '2027/01/08 09:05', '01/08\u00a009:05'],
    ['2027-01-07T09:05', '09:05', '09:05'],
    ['2027-01-07T00:00', '00:00', '昨天'],
    ['2027-01-06T09:05', '昨天09:05', '昨天'],
    ['2027-01-04T09:05', '星期一09:05', '星期一'],
    ['2027-01-03T09:05', '2027/01/03 09:05', '星期日'],
    ['2026-12-31T09:05', '2026/12/31 09:05', '2026/12/31'],
  ])('%s', (time, inChat, inList) => {
    const milliseconds = new Date(time).getTime();
    expect([formatChatDate(String(milliseconds)), formatChatListDate(milliseconds)]).toEqual([inChat, inList]);
  });
});
