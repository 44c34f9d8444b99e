import { type SipEvent, type SipModule, sipModule } from './sipModule';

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

/** What the in-call panel shows of a call, in either direction. */
export interface PanelEvents {
  onIncomingCallReceived(number: unknown): void;
  onCallAnswered(): void;
  onCallEnd(): void;
}

let listening: { remove(): void }[] = [];

/** Rejects if the registration can't start. Its result comes as an event. */
export async function registerSip(...account: Parameters<SipModule['registerSip']>) {
  if (!sipModule) throw new Error('There is no calling module.');
  await sipModule.registerSip(...account);
}

export const setOffLine = async () => sipModule?.setOffLine();

export const hangUp = async () => sipModule?.hangUp();

export const answer = async () => sipModule?.answer();

export const isBusy = () => !!sipModule?.isBusy;

function listenTo<Events extends object>(handlers: Events) {
  const events = Object.keys(handlers) as (SipEvent & keyof Events)[];
  return sipModule ? events.map((event) => sipModule!.addListener(event, handlers[event] as (told: unknown) => void)) : [];
}

const stop = (subscriptions: { remove(): void }[]) => subscriptions.forEach((subscription) => subscription.remove());

/** These listeners are separate from those of the seat, because a call can go on after the seat has signed out. */
let following: { remove(): void }[] | undefined;

/** Makes a call through the seat and reports its events. */
export function callout(number: string, events: CallEvents) {
  if (!sipModule) return;
  following ??= listenTo(events);
  sipModule.callout(number);
}

/** Returns a function that ends it. */
export function followCalls(events: PanelEvents) {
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
