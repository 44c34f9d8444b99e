import { fireEvent, render, screen } from '@testing-library/react';
import { act } from 'react';
import { AppStore } from '../../../services/AppStore';
import { StuContactsTab } from './StuContactsTab';

test('while a number is being called no parent can be, but somebody else can', () => {
  const [onParentCall, onFamilyMemberCall] = [jest.fn(), jest.fn()];
  const grandfather = { id: 'c1', name: '郭爷爷', phone: '13600136810' };
  const data = { contacts: [{ name: '郭丽萍', phone: '13900139135', backPhones: ['13700137135'] }], otherContacts: [grandfather] };
  const rest = { onEditBtnPress: jest.fn(), onActionBtnPress: jest.fn(), onDelBtnPress: jest.fn() };
  render(<StuContactsTab tabLabel="联系人" data={data} {...{ onParentCall, onFamilyMemberCall, ...rest }} />);
  const tap = (phone: string) => fireEvent.click(screen.getByText(phone));

  tap('13700137135');
  expect(onParentCall).toHaveBeenCalledWith({ name: '郭丽萍', phone: '13700137135' });
  act(() => AppStore.setIsCalling({ key: '13700137135', name: '郭丽萍', studentId: 's1' }));
  tap('13900139135');
  tap('13600136810');
  expect(onParentCall).toHaveBeenCalledTimes(1);
  expect(onFamilyMemberCall).toHaveBeenCalledWith(grandfather);
  act(() => AppStore.clearIsCalling());
});
