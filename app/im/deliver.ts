import type { Conversation, Message, TypedMessage } from 'leancloud-realtime/im';
import { EventType, PATIENCE } from './constants';
import type { IMClientWrapper } from './IMClientWrapper';
import IMConnectionMonitor, { restartLink } from './IMConnectionMonitor';
import { inTurn } from './inTurn';

const SESSION_REQUIRED = 4105;

type Client = IMClientWrapper['Client'];

const queue = inTurn();

function connectionBack(client: Client, deadline: number) {
  return new Promise<void>((resolve, reject) => {
    const timer = setTimeout(() => settle(false), Math.max(0, deadline - Date.now()));
    const onBack = () => settle(true);
    const onClose = () => settle(false);
    function settle(back: boolean) {
      clearTimeout(timer);
      client.off(EventType.RECONNECT, onBack);
      client.off(EventType.CLOSE, onClose);
      if (back) resolve();
      else reject(new Error('Connection lost'));
    }
    client.on(EventType.RECONNECT, onBack);
    client.on(EventType.CLOSE, onClose);
  });
}

/** Whether the service itself refused, rather than the link failing. */
export const isRefusal = (error: any) => Boolean(error.code) && error.code !== SESSION_REQUIRED;

const idOf = (message: Message) => ((message as TypedMessage).attributes as { localId?: string } | undefined)?.localId;

/**
 * Sends messages in the order of the calls, each exactly once. If the link drops before the answer, the message may have arrived anyway, so
 * the service is asked for it before it is sent again.
 */
export function deliver<Kind extends TypedMessage>(
  conversation: Conversation,
  create: () => Kind,
  localId = create().id,
  options?: { receipt?: boolean },
): Promise<Kind> {
  const client: Client = (conversation as any)._client;
  return queue(conversation, async () => {
    const deadline = Date.now() + PATIENCE;
    const endTime = conversation.lastMessageAt ?? undefined;
    for (let again = false; ; again = true) {
      try {
        const since = again ? await conversation.queryMessages({ endTime, limit: 100 }) : [];
        const arrived = since.find((message) => message.from === client.id && idOf(message) === localId);
        if (arrived) return arrived as Kind;
        const message = create().setAttributes({ localId });
        return await conversation.send(message, options);
      } catch (error) {
        const signedOut = velkuIM.IMClient?.Client !== client;
        if (isRefusal(error) || signedOut || Date.now() > deadline) throw error;
        const back = connectionBack(client, deadline);
        if (!IMConnectionMonitor.checkConnection()) restartLink();
        await back;
      }
    }
  });
}
