import { answer, callCentre, callSeat, endFromOutside } from '../../callCentre';
import type { TestAction } from '../../testActions';
import type { World } from '../../world';
import { nameOf } from '../names';

const listed = (world: World, userIds: Iterable<string>) =>
  [...new Set(userIds)].map((userId) => ({ label: nameOf({ world }, userId), value: userId }));

const signedIn = (world: World) => [...callCentre(world).seats].map(({ userId }) => userId);

function seatOf(world: World, userId: string) {
  const seat = [...callCentre(world).seats].findLast((one) => one.userId === userId);
  if (!seat) throw new Error('This seat is not signed in');
  return seat;
}

const seat = { name: 'seat', label: 'Seat', options: (world: World) => listed(world, signedIn(world)) };
/** Somebody without a number cannot sign in. */
const anySeat = { ...seat, options: (world: World) => listed(world, [...signedIn(world), ...world.school.personnel.withoutNumber]) };

/** What happens at the other end of a seat's calls, and in the office that gives out its number. */
export const callsActions: TestAction[] = [
  {
    name: 'call-answer',
    title: 'Whoever a seat calls picks up',
    fields: [seat],
    button: 'Pick up',
    run: (world, values) => answer(seatOf(world, values.seat)),
  },
  {
    name: 'call-end',
    title: 'Whoever talks to a seat hangs up, or declines its call',
    fields: [seat],
    button: 'Hang up',
    run: (world, values) => endFromOutside(seatOf(world, values.seat)),
  },
  {
    name: 'call-seat',
    title: 'Somebody calls a seat',
    fields: [seat, { name: 'phone', label: 'From', value: '18600009999' }],
    button: 'Call',
    run: (world, values) => callSeat(world, seatOf(world, values.seat), values.phone),
  },
  {
    name: 'seat-account',
    title: "A seat's account changes",
    fields: [seat],
    button: 'Change',
    run(world, { seat: userId }) {
      const { renewals } = callCentre(world);
      renewals.set(userId, (renewals.get(userId) ?? 0) + 1);
    },
  },
  {
    name: 'seat-number',
    title: 'A seat loses its number, or gets it back',
    fields: [anySeat],
    button: 'Change',
    run(world, { seat: userId }) {
      const { withoutNumber } = world.school.personnel;
      if (withoutNumber.delete(userId)) return 'It has a number again';
      withoutNumber.add(userId);
      return 'It has no number any more';
    },
  },
];
