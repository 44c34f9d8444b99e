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
