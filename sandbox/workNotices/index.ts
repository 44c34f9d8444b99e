import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { MsgType } from '../../app/im/constants';
import type { WorkRemindFields } from '../../app/im/messages';
import { type MessageCategoryType, MessageWorkType, SyncMessageType } from '../../app/im/syncTypes';
import { asSent } from '../asSent';
import { messenger } from '../messaging/messenger';
import { perWorld } from '../world';

/** What a function of the platform tells a member of an organisation's staff. */
export interface WorkNotice {
  to: string;
  orgId: string;
  workType: MessageWorkType;
  category: MessageCategoryType;
  functionName: string;
  /** A picture in `icons/`. */
  icon: string;
  title: string;
  alert: string[];
  /** What "查看详情" opens. */
  functionId?: string;
  functionParam?: Record<string, unknown>;
  isRead?: boolean;
}

interface Reminder {
  to: string;
  isSent: boolean;
  send: () => void;
}

/** Phones load no picture from the sandbox without knowing its address, which a stored message cannot name. */
const pictures = new Map<string, string>();

function pictureOf(icon: string) {
  if (!pictures.has(icon))
    pictures.set(icon, `data:image/png;base64,${readFileSync(join(__dirname, `icons/${icon}.png`)).toString('base64')}`);
  return pictures.get(icon)!;
}

function contentOf({ workType, category, functionName, icon, title, alert, functionId, functionParam, isRead = false }: WorkNotice) {
  const fields: WorkRemindFields = {
    workType,
    isRead,
    isLaterDeal: false,
    isDelete: false,
    viewMessage: { title, alert, functionName, functionLogo: pictureOf(icon) },
    actionMessage: { functionId, functionParam, functionCategory: category },
  };
  return { _lctype: MsgType.WORK_REMIND, ...asSent(fields) };
}

/** How the platform speaks to the staff of its organisations. */
export const workNotices = perWorld((world) => {
  const people = messenger(world);
  const putAside = new Map<string, Set<string>>();
  let reminders: Reminder[] = [];

  /** The one conversation in which somebody hears of an organisation. */
  function channelOf(userId: string, orgId: string) {
    const id = `${orgId}-${userId}`;
    const { name } = world.school.organisations.find((org) => org.id === orgId)!;
    return (
      people.conversationsOf(userId).find((conversation) => conversation.id === id) ?? people.organisation(userId, name, { id, orgId })
    );
  }

  return {
    channelOf,

    tell: (notice: WorkNotice, origin: { id?: string; timestamp?: number } = {}) =>
      people.say(channelOf(notice.to, notice.orgId), 'org', contentOf(notice), origin),

    /** Somebody who has left an organisation hears nothing of it any more, and their phones remove its notices. */
    close(userId: string, orgId: string) {
      const channel = channelOf(userId, orgId);
      const content = { laterType: SyncMessageType.LEAVE_OFFICE, conversationId: channel.id, messageId: '', laterContent: '' };
      people.say(channel, 'org', { _lctype: MsgType.LATER_REMIND, ...content });
    },

    /** Ids of the notices that somebody wants to handle later. */
    putAsideBy(userId: string, orgId: string) {
      const key = `${userId} ${orgId}`;
      if (!putAside.has(key)) putAside.set(key, new Set());
      return putAside.get(key)!;
    },

    /** The message has to be stored. Otherwise the service would count it as unread until the phone is started again. */
    remind(to: string, content: { _lctype: number; conversationId: string }, at: number) {
      const channel = people.conversationsOf(to).find(({ id }) => id === content.conversationId);
      if (!channel) return false;
      const reminder: Reminder = {
        to,
        isSent: false,
        send() {
          clearTimeout(timer);
          reminder.isSent = true;
          people.say(channel, 'org', content, { to: [to] });
        },
      };
      const timer = setTimeout(reminder.send, at - Date.now()).unref();
      reminders.push(reminder);
      return true;
    },

    /** Makes every reminder due that still waits. */
    remindNow() {
      for (const reminder of reminders) if (!reminder.isSent) reminder.send();
    },

    /** A reminder is dropped when the user has opened the notice. */
    takeUp(userId: string) {
      reminders = reminders.filter(({ to, isSent }) => to !== userId || !isSent);
    },

    remindersOf: (userId: string) => reminders.filter(({ to }) => to === userId),
  };
});
