import { requireOptionalNativeModule } from 'expo';

/** What the calling module tells of the seat. */
export interface SeatEvents {
  onRegistrationOk(): void;
  onRegistrationProgress(): void;
  onRegistrationFailed(): void;
  onIncomingCallReceived(): void;
}

interface SipModule {
  registerSip(account: string, password: string, server: string, port: string): Promise<void>;
  setOffLine(): Promise<void>;
  hangUp(): Promise<void>;
  addListener(event: keyof SeatEvents, handler: () => void): { remove(): void };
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
