import type { PushPayload } from '../app/native/pushInstallation';
import type { Channel } from './channels';
import { perWorld } from './world';

/** Browsers that take push notices. */
const phones = perWorld(() => new Set<Parameters<Channel>[0]>());

export const pushChannel: Channel = (socket, { world }) => {
  phones(world).add(socket);
  socket.on('disconnect', () => phones(world).delete(socket));
};

const toAll = (event: string) => (world: Parameters<typeof phones>[0], notice: PushPayload) => {
  for (const phone of phones(world)) phone.emit(event, notice);
};

/** Sends a notice to every open app. */
export const sendPush = toAll('notice');

/** The same, and the user taps it at once. */
export const tapPush = toAll('tap');
