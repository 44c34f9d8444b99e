import type { Plugin } from 'leancloud-realtime/im';

/** The service ignores further questions about the history in the same minute. It allows 120; the rest is for the user's other phone. */
const QUESTIONS = 110;
/** The same for questions about conversations, of which it allows 30. */
const LOOK_UPS = 25;
/** The same for reports of what was read: so many milliseconds lie between two of them. */
const BETWEEN_READS = 2100;
/** Downloads that nobody waits for leave the other questions to the chat that is opened next. */
const QUESTIONS_IN_BACKGROUND = 50;
const PAUSE = 100;
const MINUTE = 60_000;

const pause = (time: number) => new Promise((resolve) => setTimeout(resolve, time));

/** When the last questions were asked. */
const asked = { history: [] as number[], conversations: [] as number[] };

type Subject = keyof typeof asked;

const askedLately = (subject: Subject) => (asked[subject] = asked[subject].filter((time) => time > performance.now() - MINUTE));

/** Waits until fewer questions were asked in the last minute, and counts the next one at once: others may wait for the same moment. */
async function fewerThan(most: number, isQuestion: boolean, subject: Subject = 'history') {
  for (;;) {
    const times = askedLately(subject);
    const now = performance.now();
    if (times.length < most) return void (isQuestion && times.push(now));
    const next = times[times.length - most] + MINUTE;
    await pause(next - now + 1);
  }
}

/** Whether a question about a conversation would be answered at once. */
export const mayLookUp = () => askedLately('conversations').length < LOOK_UPS;

/** Waits until the next part of a long history can be fetched, so that what somebody waits for comes first. */
export async function timeForHistory() {
  await pause(PAUSE);
  await fewerThan(QUESTIONS_IN_BACKGROUND, false);
}

/** How long the second time waits, in milliseconds. */
const STEP = 100;

/**
 * For what others cause by the dozen: it is done at once at first, then more and more rarely, about ten times in a minute. Must not be called
 * again while somebody waits.
 */
export function lessAndLess() {
  let times: number[] = [];
  return async () => {
    const now = performance.now();
    times = times.filter((time) => time > now - MINUTE);
    await pause((times.at(-1) ?? 0) + STEP * times.length ** 2 - now);
    times.push(performance.now());
  };
}

/** How the SDK's error begins when a question had no answer. */
const UNANSWERED = 'Command Timeout';

/**
 * Asks about conversations. The user's other phone, or this one before it was started anew, can have used up the minute: what the service has
 * left open is asked again in the next one. Nobody waits that long for a single conversation.
 */
async function lookUp(ask: () => Promise<unknown>, isAskedAgain: boolean): Promise<unknown> {
  await fewerThan(LOOK_UPS, true, 'conversations');
  try {
    return await ask();
  } catch (error) {
    if (!(error as Error).message.startsWith(UNANSWERED)) throw error;
    asked.conversations = Array(LOOK_UPS).fill(performance.now());
    if (!isAskedAgain) throw error;
    return lookUp(ask, false);
  }
}

/** How many ids fit into one command. */
const IDS = 100;

/** Sends a list of ids in parts that the service takes. */
export const inParts = <Answer>(ids: string[], send: (part: string[]) => Promise<Answer>) =>
  Promise.all(Array.from({ length: Math.ceil(ids.length / IDS) }, (_, part) => send(ids.slice(part * IDS, (part + 1) * IDS))));

/** The longest command that the service takes, in bytes. It drops the link of whoever sends more than 5 KB. */
const LONGEST = 5000;
/** What is sent along with a text, and with each mention in it. */
const ENVELOPE = 300;
const MENTION = 30;

/** How many bytes a text takes on its way. */
const bytesOf = (text: string) => new TextEncoder().encode(JSON.stringify(text)).length;

/** How many bytes of a text are too many for one message. */
export const excessOf = (text: string) => Math.max(0, bytesOf(text) + ENVELOPE + MENTION * (text.split('@').length - 1) - LONGEST);

const FRAME_TOO_LONG = 4109;

/** Keeps to the limits of the service: waits with questions that it would ignore, and refuses commands for which it would drop the link. */
export const serviceLimits: Plugin = {
  name: 'service-limits',
  onIMClientCreate(client: any) {
    const send = client._send.bind(client);
    let toldAt = -Infinity;
    client._send = async (command: any, ...options: unknown[]) => {
      if (command.logsMessage) await fewerThan(QUESTIONS, true);
      else if (command.toArrayBuffer().byteLength > LONGEST) throw Object.assign(new Error('Message too long'), { code: FRAME_TOO_LONG });
      else if (command.convMessage?.where) return lookUp(() => send(command, ...options), command.convMessage.limit !== 1);
      if (command.readMessage) toldAt = performance.now();
      return send(command, ...options);
    };

    const { _doSendRead: tellRead } = client;
    let next: ReturnType<typeof setTimeout> | undefined;
    client._doSendRead = () => {
      next ??= setTimeout(
        () => {
          next = undefined;
          tellRead.call(client);
        },
        toldAt + BETWEEN_READS - performance.now(),
      );
    };
  },
};
