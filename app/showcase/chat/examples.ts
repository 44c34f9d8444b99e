import type { ChatBubble } from '../../stores/chatBubbles';

const MINUTE = 60_000;

export const me = { id: 'me', nickName: '王静' };
const colleague = { id: 'li', nickName: '李明' };
const longName = { id: 'long', nickName: '塔弗罗教育上海徐汇校区三年级数学教研组组长欧阳晨曦老师' };

const drawing = (width: number, height: number, colour: string) =>
  `data:image/svg+xml,${encodeURIComponent(
    `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}"><rect width="100%" height="100%" fill="${colour}"/><circle cx="50%" cy="50%" r="40" fill="#fff8"/></svg>`,
  )}`;

type Sample = Partial<Pick<ChatBubble, 'chatInfo' | 'sendStatus'>> & { type: `${ChatBubble['type']}`; content: unknown; minutes?: number };

const word = 'Supercalifragilisticexpialidocious'.repeat(3);
const address = 'https://www.example.com/teaching/materials/2026/autumn/grade-3/mathematics?lesson=12&version=final';

const samples: Sample[] = [
  { type: 'system', content: '李明 邀请 欧阳晨曦 加入了群聊' },
  { type: 'text', content: '下午三点的教研会改到四点了', chatInfo: colleague },
  { type: 'text', content: '收到/{ok}', chatInfo: me },
  { type: 'text', content: '/{good}/{good}/{good}', chatInfo: colleague },
  { type: 'text', content: `资料在这里：${address} ，请提前看一下`, chatInfo: longName, minutes: 7 },
  { type: 'text', content: word, chatInfo: me },
  {
    type: 'text',
    content: '本周安排：\n周一 数学教研\n周二 家长会\n周三 公开课\n\n请各位老师提前准备好教案，有困难的随时找我/{smile}',
    chatInfo: longName,
  },
  { type: 'text', content: '@李明\u00A0明天的课你来上吗？', chatInfo: me },
  { type: 'image', content: { uri: drawing(1200, 800, '#7fb3d5'), width: 1200, height: 800 }, chatInfo: colleague, minutes: 6 },
  { type: 'image', content: { uri: drawing(300, 2000, '#82c99c'), width: 300, height: 2000 }, chatInfo: me },
  { type: 'image', content: { uri: '/gone.png', width: 640, height: 640 }, chatInfo: colleague },
  { type: 'video', content: { uri: '', poster: drawing(720, 1280, '#c39bd3'), width: 720, height: 1280 }, chatInfo: me },
  { type: 'voice', content: { uri: 'a', length: 2 }, chatInfo: colleague, minutes: 9 },
  { type: 'voice', content: { uri: 'b', length: 18 }, chatInfo: me },
  { type: 'voice', content: { uri: 'c', length: 60 }, chatInfo: longName },
  {
    type: 'file',
    content: { uri: '', fileName: '三年级数学期末复习计划（修改稿）最终版-2026年秋季学期.docx', size: 1_240_000 },
    chatInfo: colleague,
  },
  { type: 'file', content: { uri: '', fileName: '名单.xlsx', size: 18_000 }, chatInfo: me },
  {
    type: 'notification',
    content: '国庆假期安排：10月1日至7日放假，8日正常上课。请各位老师通知到每一位家长，并在群里回复。',
    chatInfo: longName,
  },
  { type: 'text', content: '正在发送的消息', chatInfo: me, sendStatus: 0, minutes: 8 },
  { type: 'text', content: '没有发出去的消息，点红色标记可以重新发送', chatInfo: me, sendStatus: -2 },
  { type: 'text', content: '被对方拒收的消息', chatInfo: me, sendStatus: -1 },
  { type: 'text', content: '已经读过的消息', chatInfo: me },
  { type: 'text', content: '好', chatInfo: colleague },
];

/** Every kind of bubble in every state, again and again up to the number asked for. */
export function exampleMessages(count = samples.length) {
  let time = Date.now();
  const newestFirst = Array.from({ length: count }, (_, index) => {
    const { minutes = 1, chatInfo = me, ...sample } = samples[samples.length - 1 - (index % samples.length)];
    const message = {
      id: `${index}`,
      time: `${time}`,
      renderTime: minutes >= 5,
      targetId: chatInfo.id,
      sendStatus: 1,
      chatInfo,
      ...sample,
    };
    time -= minutes * MINUTE;
    return message as ChatBubble;
  });
  return newestFirst.reverse();
}
