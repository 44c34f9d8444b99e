import { AddressBookApi, type Option } from '../../../services/contacts/AddressBookApi';
import { ParentApi } from '../../../services/parents/ParentApi';
import { GiveUpReasonStore } from './partingStores';

const constants = jest.spyOn(AddressBookApi, 'getParentConst');
const giveUp = jest.spyOn(ParentApi, 'giveUpParent').mockResolvedValue(undefined as never);

function open() {
  const store = new GiveUpReasonStore(['f1']);
  const { form } = store;
  form.bindField('reason', { rules: store.reasonRules });
  return { store, form };
}

test('nobody is given up before it is known which reasons there are to choose from', async () => {
  let answer = (_: Option[]) => {};
  constants.mockReturnValue(new Promise((resolve) => (answer = resolve)));
  const { store, form } = open();
  const submission = store.submit();
  answer([{ label: '没有意向', value: '没有意向' }]);
  await submission;
  expect(giveUp).not.toHaveBeenCalled();
  expect(form.getFieldError('reason')).toEqual(['请选择放弃原因']);
});

test('whoever leaves while the reasons load gives nobody up', async () => {
  let answer = (_: Option[]) => {};
  constants.mockReturnValue(new Promise((resolve) => (answer = resolve)));
  const { store, form } = open();
  const submission = store.submit();
  form.releaseField('reason');
  answer([]);
  await submission;
  expect(giveUp).not.toHaveBeenCalled();
});

test('reasons that did not load are asked for again, and nobody is given up without them', async () => {
  constants.mockRejectedValue(new Error('offline'));
  const { store, form } = open();
  await store.submit();
  expect([giveUp.mock.calls, form.getFieldError('reason')]).toEqual([[], undefined]);
  constants.mockResolvedValue([{ label: '没有意向', value: '没有意向' }]);
  await store.submit();
  expect(form.getFieldError('reason')).toEqual(['请选择放弃原因']);
  form.enter('reason', ['没有意向']);
  await store.submit();
  expect(giveUp).toHaveBeenCalledWith(['f1'], true, '没有意向', undefined);
});
