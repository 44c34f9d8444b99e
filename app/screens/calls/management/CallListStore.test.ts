import { CallRecord } from '../../../services/calls/CallRecord';
import { type CallFilter, CallListStore } from './CallListStore';

const ask = (filter: CallFilter) => {
  const store = new CallListStore();
  store.setSearch(filter);
  return JSON.parse(JSON.stringify((store as unknown as { request(): object }).request()));
};

test.each<[string, CallFilter, object]>([
  ['nothing', {}, { departmentIdList: [] }],
  [
    'people',
    { departmentIdList: [{ id: 'd1', name: '咨询部' }], userId: [], familyId: [{ userId: 'f1', name: '李建军' }] },
    { departmentIdList: ['d1'], familyId: 'f1' },
  ],
  ['an open length', { duration: ['', '120'] }, { departmentIdList: [], lowTime: 0, highTime: 120 }],
  ['a grouped number', { callerNum: '139 0013 9133' }, { departmentIdList: [], callerNum: '13900139133' }],
  ['local times', { dataRang: ['2026-12-01 08:00', ''] }, { departmentIdList: [], startTime: '2026-12-01T00:00:00.000Z' }],
])('the platform is asked for %s in its own words', (_, filter, asked) => {
  expect(ask(filter)).toEqual(asked);
});

test('a call that moves to the next page while the user scrolls stands there once, though calls have no ids', async () => {
  const calls = Array.from({ length: 12 }, (_, index) => ({
    callerNum: '01088886666',
    calleeNum: '13900139000',
    contactTime: `08:${40 - index}`,
  }));
  const fetch = jest.spyOn(CallRecord, 'getCallList');
  fetch.mockImplementation(async (_, page, size) => ({ total: calls.length, data: calls.slice((page - 1) * size, page * size) }));
  const store = new CallListStore();
  await store.initIterator();
  calls.unshift({ callerNum: '01088886666', calleeNum: '13900139000', contactTime: '08:41' });
  await store.onLoading();
  expect(new Set(store.pageData.map(({ contactTime }) => contactTime)).size).toBe(store.pageData.length);
  expect(store.pageData.length).toBeGreaterThanOrEqual(12);
});
