import { connectSandbox } from '../../../../sandbox/inProcess';
import { onAppEvent } from '../../../services/notices/appEvents';
import { ParentVisitStore } from './ParentVisitStore';

const { signIn } = connectSandbox();

test('the lists hear that a visit is gone', async () => {
  await signIn(11);
  const renew = jest.fn();
  const stop = onAppEvent('ParentVisitNoti', renew);
  await new ParentVisitStore('deleted').load();
  stop();
  expect(renew).toHaveBeenCalledTimes(1);
});
