import { InfoLibApi } from '../../../../services/parents/InfoLibApi';
import { InfoLibRecordStore } from './InfoLibRecordStore';

test('a range from one day to the same day asks for all of it', async () => {
  const fetch = jest.spyOn(InfoLibApi, 'parentInfoChangeRecordList').mockResolvedValue({ total: 0, data: [] });
  const store = new InfoLibRecordStore();
  const [morning, noon] = [new Date(2026, 10, 27, 9), new Date(2026, 10, 27, 12)];
  store.setSearch({ startDate: noon, endDate: morning });
  await store.initIterator();
  expect(fetch.mock.lastCall![0]).toMatchObject({
    startDate: new Date(2026, 10, 27).toISOString(),
    endDate: new Date(2026, 10, 27, 23, 59, 59, 999).toISOString(),
  });
});
