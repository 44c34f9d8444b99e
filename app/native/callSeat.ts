import { type SipEvent, type SipModule, sipModule } from './sipModule';

/** Events of the call seat's registration. */
export interface SeatEvents {
  onRegistrationOk(): void;
  onRegistrationProgress(): void;
  onRegistrationFailed(): void;
  onIncomingCallReceived(): void;
}

/** Events of the seat's calls, in either direction. A call can go on after the seat has signed out. */
export interface CallEvents {
  onIncomingCallReceived(number: unknown): void;
  /** Brings the call centre's data of a call that the user makes, which only the platform can read. */
  onCallRing(cusData: unknown): void;
  onCallAnswered(): void;
  /** Comes once for every call, even if it never rang. */
  onCallEnd(): void;
}

let listening: { remove(): void }[] = [];

/** Rejects if the registration can't start. Its result comes as an event. */
export async function registerSip(...account: Parameters<SipModule['registerSip']>) {
  if (!sipModule?.addListener) throw new Error('There is no calling module that tells how it went.');
  await sipModule.registerSip(...account);
}

export const setOffLine = async () => sipModule?.setOffLine();

export const hangUp = async () => sipModule?.hangUp?.();

export const answer = async () => sipModule?.answer?.();

export const isBusy = () => !!sipModule?.isBusy;

function listenTo<Events extends object>(handlers: Events) {
  const events = Object.keys(handlers) as (SipEvent & keyof Events)[];
  return events.flatMap((event) => sipModule?.addListener?.(event, handlers[event] as (told: unknown) => void) ?? []);
}

const stop = (subscriptions: { remove(): void }[]) => subscriptions.forEach((subscription) => subscription.remove());

/** Makes a call through the seat. Rejects if the module cannot. */
export const callout = async (number: string) => sipModule!.callout!(number);

/** Returns a function that ends it. */
export function followCalls(events: CallEvents) {
  const subscriptions = listenTo(events);
  return () => stop(subscriptions);
}

export function removeListener() {
  stop(listening);
  listening = [];
}

/** Replaces earlier listeners, so that each event is handled once. */
export function addListener(handlers: SeatEvents) {
  removeListener();
  listening = listenTo(handlers);
}
