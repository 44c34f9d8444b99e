import { requireOptionalNativeModule } from 'expo';

/** Events of the call seat's registration. */
export interface SeatEvents {
  onRegistrationOk(): void;
  onRegistrationProgress(): void;
  onRegistrationFailed(): void;
  onIncomingCallReceived(): void;
}

/** Events of calls made through the seat. */
export interface CallEvents {
  /** Brings the call centre's data of the call, which only the platform can read. */
  onCallRing(cusData: unknown): void;
  /** Comes once for every call, even if it never rang. */
  onCallEnd(): void;
}

interface SipModule {
  isBusy: boolean;
  callout(number: string): void;
  registerSip(account: string, password: string, server: string, port: string): Promise<void>;
  setOffLine(): Promise<void>;
  hangUp(): Promise<void>;
  addListener(event: keyof SeatEvents | keyof CallEvents, handler: (told: unknown) => void): { remove(): void };
}

/** The SIP module of the call seat. It is part of the native apps that we ship, not of this repository. */
const sipModule = requireOptionalNativeModule<SipModule>('RNCallvox');

let listening: { remove(): void }[] = [];

/** Rejects if the registration can't start. Its result comes as an event. */
export async function registerSip(...account: Parameters<SipModule['registerSip']>) {
  if (!sipModule) throw new Error('There is no calling module.');
  await sipModule.registerSip(...account);
}

export const setOffLine = async () => sipModule?.setOffLine();

export const hangUp = async () => sipModule?.hangUp();

export const isBusy = () => !!sipModule?.isBusy;

/** These listeners are separate from those of the seat, because a call can go on after the seat has signed out. */
let following: { remove(): void }[] | undefined;

/** Makes a call through the seat and reports its events. */
export function callout(number: string, { onCallRing, onCallEnd }: CallEvents) {
  if (!sipModule) return;
  following ??= [sipModule.addListener('onCallRing', onCallRing), sipModule.addListener('onCallEnd', onCallEnd)];
  sipModule.callout(number);
}

export function removeListener() {
  for (const subscription of listening) subscription.remove();
  listening = [];
}

/** Replaces earlier listeners, so that each event is handled once. */
export function addListener(handlers: SeatEvents) {
  removeListener();
  if (!sipModule) return;
  listening = (Object.keys(handlers) as (keyof SeatEvents)[]).map((event) => sipModule.addListener(event, () => handlers[event]()));
}
