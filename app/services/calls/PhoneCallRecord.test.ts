import { callKey, type PhoneCallRecord } from './PhoneCallRecord';

const [number, time] = ['13900139000', '2026-12-01T08:00:00.000Z'];

test.each<[string, PhoneCallRecord]>([
  ['with a parent', { contactNumber: number, startTime: time }],
  ['about a student', { toPhone: number, createdAt: time }],
  ['of all seats', { calleeNum: number, contactTime: time }],
])('calls %s are told apart by number and time where they have no id', (_, call) => {
  const others = Object.keys(call).map((field) => ({ ...call, [field]: 'another' }));
  expect(new Set([call, { ...call, duration: 9 }, ...others].map(callKey)).size).toBe(3);
});
