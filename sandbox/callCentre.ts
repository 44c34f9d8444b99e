import { looksAfter } from './api/visibility';
import type { Channel } from './channels';
import { storage } from './objectStorage';
import type { PhoneCall } from './school/calls/phoneCalls';
import { withChildren } from './school/membership';
import type { Family } from './school/parents/families';
import { perWorld, type World } from './world';

/** The number that the called people see. */
export const CENTRE_NUMBER = '01088886666';
export const SEAT_PASSWORD = 'seat-password';
const RINGS_AFTER = 300;

/** Somebody of the staff who is signed in. */
interface Seat {
  userId: string;
  orgId: string;
  socket: Parameters<Channel>[0];
  call?: PhoneCall;
  answeredAt?: number;
  /** Ends the wait until a call begins to ring. */
  stopDialling?: () => void;
}

/** Knows the seats, and how each of their calls went. */
export const callCentre = perWorld(() => ({
  seats: new Set<Seat>(),
  accounts: new Map<string, Pick<Seat, 'userId' | 'orgId'>>(),
  /** How often somebody was given a new account. */
  renewals: new Map<string, number>(),
}));

/** The account with which somebody signs in for an organisation. */
export function accountOf(world: World, userId: string, orgId: string) {
  const { accounts, renewals } = callCentre(world);
  const account = ['seat', userId, orgId, renewals.get(userId)].filter(Boolean).join('-');
  accounts.set(account, { userId, orgId });
  return account;
}

function begin(world: World, seat: Seat, callType: PhoneCall['callType'], phone: string) {
  const { phoneCalls, families } = world.school;
  const { userId, orgId } = seat;
  // The app says whom the staff have called. Callers are recognised by their numbers, and only among the parents of this organisation.
  const own = withChildren(world.school, orgId);
  const hasNumber = (family: Family) => family.phone === phone || family.backPhones.some((backup) => backup.phone === phone);
  const caller = callType === 1 && families.find((family) => hasNumber(family) && (own.has(family.orgId) || looksAfter(family, userId)));
  seat.call = {
    id: `seat-call-${phoneCalls.length + 1}`,
    ...{ userId, orgId, callType, phone, seconds: 0, createdAt: new Date().toISOString() },
    ...(caller && { familyId: caller.id }),
  };
  phoneCalls.push(seat.call);
  return seat.call;
}

function end(seat: Seat) {
  const { call, answeredAt } = seat;
  seat.stopDialling?.();
  if (call && answeredAt) Object.assign(call, { seconds: Math.max(1, Math.round((Date.now() - answeredAt) / 1000)), recording: 'kept' });
  seat.call = seat.answeredAt = undefined;
}

/** The person at the other end hangs up, or never picks up. */
export function endFromOutside(seat: Seat) {
  end(seat);
  seat.socket.emit('ended');
}

export function answer(seat: Seat) {
  if (!seat.call) throw new Error('Nobody calls');
  seat.answeredAt = Date.now();
  seat.socket.emit('answered');
}

export function callSeat(world: World, seat: Seat, phone: string) {
  if (seat.call) throw new Error('This seat is busy');
  begin(world, seat, 1, phone);
  seat.socket.emit('incoming', phone);
}

/** One seat, from its sign-in until it has signed out and hung up. */
export const seatChannel: Channel = (socket, { world }) => {
  const { account, password } = socket.handshake.query;
  const { seats, accounts } = callCentre(world);
  const owner = accounts.get(String(account));
  if (!owner || password !== SEAT_PASSWORD) return void socket.disconnect(true);
  const seat: Seat = { ...owner, socket };
  seats.add(seat);
  socket.emit('registered');
  socket.on('call', (phone: string) => {
    const timer = setTimeout(() => socket.emit('ringing', begin(world, seat, 2, phone).id), RINGS_AFTER);
    seat.stopDialling = () => clearTimeout(timer);
  });
  socket.on('answer', () => seat.call && answer(seat));
  socket.on('hang-up', (confirm?: () => void) => {
    end(seat);
    confirm?.();
  });
  socket.on('disconnect', () => {
    end(seat);
    seats.delete(seat);
  });
};

const RATE = 8000;
const [HEADER, SILENCE, LOUDNESS] = [44, 128, 12];

/** Two seconds of a recording: a quiet tone and a pause. */
const bar = Buffer.from(
  Array.from({ length: 2 * RATE }, (_, place) =>
    place < RATE ? SILENCE + LOUDNESS * Math.sin((place * 2 * Math.PI * 440) / RATE) : SILENCE,
  ),
);

function soundOf(seconds: number) {
  const length = seconds * RATE;
  const sound = Buffer.alloc(HEADER + length);
  sound.write('RIFF');
  sound.writeUInt32LE(HEADER - 8 + length, 4);
  sound.write('WAVEfmt ', 8);
  sound.writeUInt32LE(16, 16);
  sound.writeUInt16LE(1, 20);
  sound.writeUInt16LE(1, 22);
  sound.writeUInt32LE(RATE, 24);
  sound.writeUInt32LE(RATE, 28);
  sound.writeUInt16LE(1, 32);
  sound.writeUInt16LE(8, 34);
  sound.write('data', 36);
  sound.writeUInt32LE(length, 40);
  return sound.fill(bar, HEADER);
}

/** The address of a call's recording, for a while. The recording itself is made when somebody listens. */
export function recordingOf(world: World, origin: string, { id, seconds, recording }: PhoneCall) {
  if (!recording) return undefined;
  const { files, linkTo } = storage(world);
  const key = `recordings/${id}.wav`;
  const file = {
    type: 'audio/wav',
    isPrivate: true,
    get content() {
      return soundOf(seconds);
    },
  };
  if (recording === 'kept' && !files.has(key)) files.set(key, file);
  return linkTo(`${origin}/files/${key}`);
}
