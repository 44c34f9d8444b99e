import { act, render } from '@testing-library/react';
import { AddressBookApi } from '../../../services/contacts/AddressBookApi';
import { PrivateImageView } from './PrivateImageView';

const sign = jest.spyOn(AddressBookApi, 'getPrivateImage');

const face = async (uri: string) => {
  const { container, unmount } = await act(async () => render(<PrivateImageView uri={uri} width={75} height={100} />));
  const shown = container.querySelector('img')?.src;
  unmount();
  return shown;
};

test('a face that was scrolled away and back keeps its address; another child’s is asked for', async () => {
  sign.mockImplementation(async (uri) => `http://files/${uri}?token=${sign.mock.calls.length}`);
  expect(await face('a')).toBe('http://files/a?token=1');
  expect(await face('a')).toBe('http://files/a?token=1');
  expect(await face('b')).toBe('http://files/b?token=2');
});
