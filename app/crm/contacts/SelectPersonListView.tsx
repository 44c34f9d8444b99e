import { observer } from 'mobx-react';
import { useCallback, useState } from 'react';
import type { ResourcePerson } from '../../services/parents/InfoLibApi';
import { ListPage } from '../../ui/paging';
import { CHECK_ITEM_HEIGHT, CheckItem } from '../../ui/rows/CheckItem';
import { EmptyType, EmptyView } from '../../ui/views/EmptyView';
import { type SelectPersonListProps, SelectPersonListStore } from './SelectPersonListStore';

const PersonItem = observer(({ person, store }: { person: ResourcePerson; store: SelectPersonListStore }) => (
  <CheckItem data={person} isChecked={store.isChosen(person)} onPress={() => store.selectSomeone(person)} />
));

const renderEmpty = () => <EmptyView emptyType={EmptyType.EmptyTypeNoRecord} emptyText="没有找到相关结果~" />;

/** The persons of one kind, page by page, to pick one of them. `tabLabel` is its title in a row of tabs. */
export function SelectPersonListView(props: SelectPersonListProps & { tabLabel?: string }) {
  const [store] = useState(() => new SelectPersonListStore(props));
  const renderRow = useCallback((person: ResourcePerson) => <PersonItem person={person} store={store} />, [store]);
  return (
    <ListPage
      store={store}
      search={{ placeholder: '搜索名字' }}
      rowHeight={CHECK_ITEM_HEIGHT}
      renderRow={renderRow}
      renderEmpty={renderEmpty}
    />
  );
}
