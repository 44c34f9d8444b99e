import { connectSandbox } from '../../../../sandbox/inProcess';
import { AuditListStore } from './AuditListStore';

test('a form that two colleagues have shared stands there twice', async () => {
  const { world, signIn } = connectSandbox();
  await signIn(9);
  const [{ candidateList }] = world.school.approvals[1].flowTaskList!;
  for (const colleague of candidateList!.slice(0, 2)) colleague.sharePersonList = [{ userId: 'u0009', userName: '周婷' }];
  const store = new AuditListStore('ShareMe');
  await store.onRefresh();
  const sharers = store.pageData.filter(({ formId }) => formId === 'approval-2').map(({ shareUserName }) => shareUserName);
  expect(sharers.sort()).toEqual(
    candidateList!
      .slice(0, 2)
      .map(({ userName }) => userName)
      .sort(),
  );
});
