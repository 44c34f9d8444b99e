import { requireOptionalNativeModule } from 'expo';

/** The SIP module of the call seat. Every event comes with a value. An older one may have only the first two functions. */
export interface SipModule {
  registerSip(account: string, password: string, server: string, port: string): Promise<void>;
  /** A call goes on until it is hung up. */
  setOffLine(): Promise<void>;
  isBusy: boolean;
  callout(number: string): void;
  /** Takes the call that has come in. */
  answer(): Promise<void>;
  hangUp(): Promise<void>;
  addListener(event: SipEvent, handler: (told: unknown) => void): { remove(): void };
}

export type SipEvent =
  | 'onRegistrationOk'
  | 'onRegistrationProgress'
  | 'onRegistrationFailed'
  | 'onIncomingCallReceived'
  | 'onCallRing'
  | 'onCallAnswered'
  | 'onCallEnd';

/** It is part of the native apps that we ship, not of this repository. */
export const sipModule = requireOptionalNativeModule<Pick<SipModule, 'registerSip' | 'setOffLine'> & Partial<SipModule>>('RNCallvox');
