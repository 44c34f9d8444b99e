import { render, screen } from '@testing-library/react';
import { AddressBookApi, type MemberDetail } from '../../../services/contacts/AddressBookApi';
import { MyQRCodeResultScreen } from './MyQRCodeResultScreen';

test('nobody is offered to become a friend of their own, also if their card has a number', async () => {
  globalThis.userInfo = { userId: '42', name: '王静' } as typeof userInfo;
  jest.spyOn(AddressBookApi, 'getMemberDetail').mockResolvedValue({ id: '42', name: '王静' } as MemberDetail);
  const route = { key: '', name: '', params: { payload: { id: 42 } } };
  render(<MyQRCodeResultScreen route={route} navigation={{} as never} />);
  await screen.findByText('发消息');
});
