import { DeviceEventEmitter } from 'react-native';
import io from 'socket.io-client';
import type { SipEvent, SipModule } from './sipModule';

const eventName = (event: SipEvent) => `sip.${event}`;

const tell = (event: SipEvent, told?: unknown) => void DeviceEventEmitter.emit(eventName(event), told);

const PATIENCE = 5000;

/** A seat in a browser. The sandbox plays its call centre, and nothing is heard. */
class BrowserSeat implements SipModule {
  isBusy = false;
  private line?: SocketIOClient.Socket;
  /** True from signing in until signing out. */
  private isWanted = false;
  /** Counts the calls in both directions. */
  private calls = 0;

  /** Rejects when the call centre can't be reached. */
  async registerSip(account: string, password: string, server: string, port: string) {
    this.close();
    const query = { account, password };
    const options = { path: '/v1/api/ws', transports: ['websocket'], forceNew: true, reconnection: false, query };
    const line = io(`${location.protocol}//${server}:${port}/call-centre`, options);
    this.line = line;
    this.isWanted = true;
    line.on('registered', () => tell('onRegistrationOk'));
    line.on('incoming', (number: string) => {
      this.begin();
      tell('onIncomingCallReceived', number);
    });
    line.on('ringing', (cusData: unknown) => tell('onCallRing', cusData));
    line.on('answered', () => tell('onCallAnswered'));
    line.on('ended', this.endCall);
    line.on('disconnect', this.onCut);
    await new Promise<void>((resolve, reject) => {
      line.on('connect', () => {
        tell('onRegistrationProgress');
        resolve();
      });
      line.on('connect_error', (error: unknown) => {
        this.close();
        reject(error);
      });
    });
  }

  async setOffLine() {
    this.isWanted = false;
    if (!this.isBusy) this.close();
  }

  callout(number: string) {
    this.begin();
    if (this.line?.connected) this.line.emit('call', number);
    else setTimeout(this.endCall);
  }

  async answer() {
    this.line?.emit('answer');
  }

  /**
   * Resolves when the call centre has confirmed the end of the call: before that, late news of this call could be taken for news of the
   * next one. If no confirmation comes, the line counts as dead.
   */
  async hangUp() {
    const { line, calls } = this;
    if (!line?.connected) return this.endCall();
    const waiting = setTimeout(() => line === this.line && this.onCut(), PATIENCE);
    line.emit('hang-up', () => {
      clearTimeout(waiting);
      if (calls === this.calls) this.endCall();
    });
  }

  addListener = (event: SipEvent, handler: (told: unknown) => void) => DeviceEventEmitter.addListener(eventName(event), handler);

  private begin() {
    this.isBusy = true;
    this.calls += 1;
  }

  /** Reports the end of each call once, whoever ended it and however far it had come. */
  private endCall = () => {
    if (!this.isBusy) return;
    this.isBusy = false;
    tell('onCallEnd');
    if (!this.isWanted) this.close();
  };

  private onCut = () => {
    const { isWanted } = this;
    this.close();
    if (isWanted) tell('onRegistrationFailed');
  };

  private close() {
    const { line } = this;
    this.line = undefined;
    this.isWanted = false;
    line?.off('disconnect', this.onCut);
    line?.close();
    this.endCall();
  }
}

export const sipModule: SipModule = new BrowserSeat();
