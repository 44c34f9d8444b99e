import { requireOptionalNativeModule } from 'expo';

/** What the calling module tells of the seat. */
export interface SeatEvents {
  onRegistrationOk(): void;
  onRegistrationProgress(): void;
  onRegistrationFailed(): void;
  onIncomingCallReceived(): void;
}

/** What it tells of calls that were placed through the seat. */
export interface CallEvents {
  /** With the call centre's own data of the call, which only the platform reads. */
  onCallRing(cusData: unknown): void;
  /** Once for every call, also for one that never rang. */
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

/** The SIP module of the call seat; part of the shells that we ship. */
const sipModule = requireOptionalNativeModule<SipModule>('RNCallvox');

let listening: { remove(): void }[] = [];

/** Rejects when the registration cannot start; how it ends is told to the listeners. */
export async function registerSip(...account: Parameters<SipModule['registerSip']>) {
  if (!sipModule) throw new Error('There is no calling module.');
  await sipModule.registerSip(...account);
}

export const setOffLine = async () => sipModule?.setOffLine();

export const hangUp = async () => sipModule?.hangUp();

export const isBusy = () => !!sipModule?.isBusy;

/** A call can outlast its seat, so these are heard apart from the seat's events. */
let following: { remove(): void }[] | undefined;

/** Places a call through the seat, and tells what becomes of it. */
export function callout(number: string, { onCallRing, onCallEnd }: CallEvents) {
  if (!sipModule) return;
  following ??= [sipModule.addListener('onCallRing', onCallRing), sipModule.addListener('onCallEnd', onCallEnd)];
  sipModule.callout(number);
}

export function removeListener() {
  for (const subscription of listening) subscription.remove();
  listening = [];
}

/** Takes the place of earlier listeners: each event is heard once. */
export function addListener(handlers: SeatEvents) {
  removeListener();
  if (!sipModule) return;
  listening = (Object.keys(handlers) as (keyof SeatEvents)[]).map((event) => sipModule.addListener(event, () => handlers[event]()));
}
