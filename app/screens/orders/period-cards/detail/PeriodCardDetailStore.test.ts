import { control } from '../../../../../sandbox/control';
import { connectSandbox } from '../../../../../sandbox/inProcess';
import { PeriodCardApi } from '../../api/PeriodCardApi';
import { PeriodCardDetailStore } from './PeriodCardDetailStore';

test('a card whose rules nobody has recorded shows without them', async () => {
  const { world, signIn } = connectSandbox();
  await signIn(11);
  const { data } = await PeriodCardApi.getPeriodCardList({ status: 1, orders: 'residuePeriodDESC' }, 1, 1);
  control(world).failures.push({ path: 'config/snapshot', status: 200, body: null, times: 1 });
  const store = new PeriodCardDetailStore(data[0].id);
  await store.load();
  expect(store.data).toMatchObject({ periodCardDetail: { periodCardName: data[0].periodCardName }, snapShot: {} });
});
