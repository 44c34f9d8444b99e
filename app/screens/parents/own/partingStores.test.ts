import { FormObject } from '../../../forms/FormObject';
import { AddressBookApi, type Option } from '../../../services/contacts/AddressBookApi';
import { ParentApi } from '../../../services/parents/ParentApi';
import { GiveUpReasonStore } from './partingStores';

jest.mock('../../../ui/attempt', () => ({
  attempt: (_: string, work: () => Promise<unknown>) => work().then(() => true),
  showSuccess: jest.fn(),
}));

test('nobody is given up before it is known which reasons there are to choose from', async () => {
  let answer = (_: Option[]) => {};
  jest.spyOn(AddressBookApi, 'getParentConst').mockReturnValue(new Promise((resolve) => (answer = resolve)));
  const giveUp = jest.spyOn(ParentApi, 'giveUpParent');
  const store = new GiveUpReasonStore(['f1']);
  const form = new FormObject();
  form.bindField('reason', { rules: store.reasonRules });
  store.onFormRef(form);
  const submission = store.submit();
  answer([{ label: '没有意向', value: '没有意向' }]);
  await submission;
  expect(giveUp).not.toHaveBeenCalled();
  expect(form.getFieldError('reason')).toEqual(['请选择放弃原因']);
});
