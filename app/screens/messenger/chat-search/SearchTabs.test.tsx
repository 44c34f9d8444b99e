import { render } from '@testing-library/react';
import type { ContactSearchRecord } from '../../../im/FriendApi';
import type { SearchContactGroupStore } from './SearchContactGroupStore';
import { SearchAllTabView } from './SearchTabs';

const colleague = (id: string, tenantName: string) => ({ id, tenantName, sysName: id, tenantUserName: id }) as ContactSearchRecord;

const view = (...friendList: ContactSearchRecord[]) => {
  const found = { searchString: '李', friendList, groupList: [], chatHistory: [] };
  return <SearchAllTabView tabLabel="" store={found as Partial<SearchContactGroupStore> as SearchContactGroupStore} />;
};

test('a colleague in two institutions goes when another text is searched for', () => {
  globalThis.userInfo = { userId: 'me' } as typeof userInfo;
  const { container, rerender } = render(view(colleague('李明', '甲校'), colleague('李明', '乙校')));
  rerender(view(colleague('李静', '甲校'), colleague('李明', '乙校')));
  expect(container.textContent).not.toMatch(/李明甲校/);
});
