import { insert, readHistory } from '../../../sandbox/messaging/history';
import { MsgType } from '../constants';
import { IMCStatus } from '../IMConnectionMonitor';
import type { NormalisedMessage } from '../normaliseMessage';
import type { HistorySource } from './history';

const ME = 'me';

export function signIn() {
  globalThis.userInfo = { userId: ME } as typeof userInfo;
  globalThis.IMCurrentStatus = IMCStatus.SUCCESS;
}

/** For unit tests: a conversation of the sandbox's service, without the network between. */
export function openConversation(id: string) {
  const service = { messages: [] as any[] };
  const conversation = {
    id,
    get lastMessageAt() {
      const last = service.messages.at(-1);
      return last && new Date(last.timestamp);
    },
    async queryMessages({ startTime, startMessageId, endTime, limit } = {}) {
      const page = readHistory(service as any, ME, { t: startTime && +startTime, mid: startMessageId, tt: endTime && +endTime, limit });
      return page.map(({ message }: any) => ({ ...message }));
    },
  } as HistorySource;
  return {
    conversation,
    say(messageId: string, time: number, fields: Partial<NormalisedMessage> = {}) {
      const sent = { timestamp: new Date(time), updatedAt: new Date(time), status: 'sent', from: 'she' };
      const message = { id: messageId, cid: id, type: MsgType.TEXT, text: messageId, ...sent, ...fields } as NormalisedMessage;
      insert(service as any, { id: messageId, timestamp: time, data: '{}', message } as any);
      return { ...message };
    },
    idsAfter: (time: number) => service.messages.filter(({ timestamp }) => timestamp > time).map((message): string => message.id),
  };
}
