import { Realtime } from 'leancloud-realtime/im';
import { duringLogin, LoginEnded } from '../services/session/login';
import { LeanCloudMessage } from '../services/settings';
import { catchUp } from './catchUp';
import { EventType } from './constants';
import { IMClientWrapper } from './IMClientWrapper';
import { knownConversations } from './knownConversations';
import { GroupVerifyMessage, LaterRemindMessage, NotificationMessage, WorkRemindMessage } from './messages';
import { dropSocket } from './openSocket';
import { RealtimeWrapper } from './RealtimeWrapper';
import { TypedMessagesPlugin } from './sdk';
import { serviceLimits } from './serviceLimits';
import { unanswered } from './unanswered';
import { wellFormed } from './wellFormed';

declare global {
  /** The one holder of the messaging client. */
  var velkuIM: VelKuIM;
}

export class VelKuIM {
  IM: RealtimeWrapper | null = null;
  /** Empty while nobody is signed in. */
  IMClient: IMClientWrapper | null = null;

  constructor(
    readonly appId: string,
    readonly appKey: string,
  ) {}

  /** Loads the messaging client, whose code is large, and begins to open its link. */
  init() {
    if (this.IM) return;
    const { SERVER, RTM_SERVER } = LeanCloudMessage;
    const realtime = new Realtime({
      appId: this.appId,
      appKey: this.appKey,
      server: SERVER,
      ...(RTM_SERVER && { RTMServers: RTM_SERVER }),
      plugins: [TypedMessagesPlugin, catchUp, unanswered, serviceLimits, wellFormed, knownConversations],
    });
    realtime.register([GroupVerifyMessage, NotificationMessage, LaterRemindMessage, WorkRemindMessage]);
    this.IM = new RealtimeWrapper(realtime);
    this.IM.on(EventType.OFFLINE, dropSocket);
    this.IM.open();
  }

  async createClient(userId: string) {
    if (!this.IM) throw new Error('请先执行初始化！');
    try {
      this.IMClient = new IMClientWrapper(await duringLogin(this.IM.createIMClient(userId)));
    } catch (error) {
      // The next try gets a link of its own.
      if (!(error instanceof LoginEnded)) this.close();
      throw error;
    }
  }

  /** Ends the user's client with its link, without waiting for the service. Whatever still waits for an answer on it fails. */
  close() {
    const client = this.IMClient;
    this.IMClient = null;
    client?.close().catch(() => {});
    this.IM?.close(client?.Client);
    dropSocket();
  }
}
