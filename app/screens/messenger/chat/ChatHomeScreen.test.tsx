import { act, render, screen } from '@testing-library/react';
import { runInAction } from 'mobx';
import { ConversationUtils } from '../../../im/ConversationUtils';
import type { ConversationRow } from '../../../im/store/rows';
import { IMStore } from '../../../stores/IMStore';
import { ChatHomeScreen } from './ChatHomeScreen';

jest.mock('../../../navigation/ScreenFrame', () => ({ Header: () => null }));

const conversation = (id: number, fields: object = {}) =>
  ({
    id: String(id),
    name: `第${id}组`,
    isNamed: true,
    isGroup: true,
    members: [],
    unreadMessagesCount: 0,
    ...fields,
  }) as unknown as ConversationRow;

const show = (rows: ConversationRow[]) => act(() => runInAction(() => (IMStore.conversationList = rows)));

test('a message draws the row that it is in, and no other', () => {
  const rows = [1, 2, 3, 4, 5].map((id) => conversation(id));
  show(rows);
  const drawn = jest.spyOn(ConversationUtils, 'getConvUri').mockReturnValue(undefined);
  const navigation = { addListener: () => () => {} };
  render(<ChatHomeScreen navigation={navigation as never} route={{ key: 'list', name: 'ChatHomeScreen' }} />);
  expect(drawn).toHaveBeenCalledTimes(5);

  show([conversation(4, { unreadMessagesCount: 7 }), ...rows.filter(({ id }) => id !== '4')]);
  expect(drawn).toHaveBeenCalledTimes(6);
  expect(screen.getAllByText(/^第\d组$/).map(({ textContent }) => textContent)).toEqual(['第4组', '第1组', '第2组', '第3组', '第5组']);
});
