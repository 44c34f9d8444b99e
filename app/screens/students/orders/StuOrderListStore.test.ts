import { MyStudentApi } from '../../../services/students/MyStudentApi';
import { StuOrderListStore } from './StuOrderListStore';

test('a search goes out in both fields, and the last day counts whole', async () => {
  const fetch = jest.spyOn(MyStudentApi, 'getStuOrderList').mockResolvedValue({ total: 0, data: [] });
  const store = new StuOrderListStore('s1', '已支付', [3, 4, 8]);
  store.onSearchChange('数学');
  store.setSearch({ startDate: new Date(2026, 2, 1, 15), endDate: new Date(2026, 2, 3, 9) });
  await store.initIterator();
  const request = { orderBy: 'DESC', id: 's1', name: '数学', stuName: '数学', status: [3, 4, 8] };
  const days = { startDate: new Date(2026, 2, 1).toISOString(), endDate: new Date(2026, 2, 3, 23, 59, 59, 999).toISOString() };
  expect(fetch).toHaveBeenLastCalledWith({ ...request, ...days }, 1, 10);
});
