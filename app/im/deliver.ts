import { type Conversation, type Message, MessageQueryDirection, type TypedMessage } from 'leancloud-realtime/im';
import { PATIENCE } from './constants';
import type { IMClientWrapper } from './IMClientWrapper';
import IMConnectionMonitor, { linkBack, restartLink } from './IMConnectionMonitor';
import { inTurn } from './inTurn';

const SESSION_REQUIRED = 4105;

type Client = IMClientWrapper['Client'];

const queue = inTurn();

const clientOf = (conversation: Conversation): Client => (conversation as any)._client;

/** Whether the service itself refused, rather than the link failing. */
export const isRefusal = (error: any) => Boolean(error.code) && error.code !== SESSION_REQUIRED;

const idOf = (message: Message) => ((message as TypedMessage).attributes as { localId?: string } | undefined)?.localId;

export interface Span {
  startTime: Date;
  endTime?: Date;
}

/** Looks for a message of the user whose confirmation was lost. It begins where the message must be: hundreds can have come after it. */
async function findArrived(conversation: Conversation, localId: string, { startTime, endTime }: Span) {
  const userId = clientOf(conversation).id;
  for (let place: object = { startTime }; ;) {
    const direction = MessageQueryDirection.OLD_TO_NEW;
    const page = await conversation.queryMessages({ ...place, endTime, direction, limit: 100 });
    const arrived = page.find((message) => message.from === userId && idOf(message) === localId);
    if (arrived || !page.length) return arrived;
    const { timestamp, id } = page.at(-1)!;
    place = { startTime: timestamp, startMessageId: id };
  }
}

/**
 * Sends messages in the order of the calls, each exactly once. If the link drops before the answer, the message may have arrived anyway, so
 * the service is asked for it before it is sent again. With `tried` that goes for the first time, too. What was not sent within a minute of
 * the call has failed, also if it had to wait for others or the app was left meanwhile.
 */
export function deliver<Kind extends TypedMessage>(
  conversation: Conversation,
  create: () => Kind,
  { localId = create().id, tried, ...options }: { localId?: string; tried?: Span; receipt?: boolean } = {},
): Promise<Kind> {
  const client = clientOf(conversation);
  const deadline = Date.now() + PATIENCE;
  return queue(conversation, async () => {
    const startTime = new Date(Number(conversation.lastMessageAt ?? conversation.createdAt));
    for (let span = tried; ;) {
      try {
        const arrived = span && (await findArrived(conversation, localId, span));
        if (arrived) return arrived as Kind;
        if (Date.now() > deadline) throw new Error('Too late');
        span = { startTime };
        return await conversation.send(create().setAttributes({ localId }), options);
      } catch (error) {
        const signedOut = velkuIM.IMClient?.Client !== client;
        if (isRefusal(error) || signedOut || Date.now() > deadline) throw error;
        const back = linkBack(deadline - Date.now());
        if (!IMConnectionMonitor.checkConnection()) restartLink();
        await back;
      }
    }
  });
}
