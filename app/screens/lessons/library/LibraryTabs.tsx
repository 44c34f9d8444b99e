import { type ReactElement, useState } from 'react';
import { ListTabs } from '../../../navigation/ListTabs';
import type { IconName } from '../../../ui/icons';
import { ListPage } from '../../../ui/paging';
import { EmptyType, EmptyView } from '../../../ui/views/EmptyView';
import type { LibraryKind } from '../handouts/api';
import { handoutLinking, type HandoutTarget, LibraryItemPreviewHandle } from '../handouts/lectureFiles';
import type { LibraryItem } from './api';
import { CARD_HEIGHT, LibraryItemCard } from './LibraryItemCard';
import type { LibraryStore, PersonalLibraryStore } from './LibraryListStore';

interface MaterialListProps {
  tabLabel: string;
  store: (LibraryStore | PersonalLibraryStore)['shown'];
  renderRow: (item: LibraryItem) => ReactElement;
  renderHead?: (store: any) => ReactElement;
}

const MaterialList = ({ store, renderRow, renderHead }: MaterialListProps) => (
  <ListPage
    store={store}
    renderHead={renderHead && (() => renderHead(store))}
    rowHeight={CARD_HEIGHT}
    renderRow={renderRow}
    renderEmpty={() => <EmptyView emptyType={EmptyType.EmptyTypeNoRecord} emptyText="暂时没有信息哦~" />}
  />
);

interface LibraryTabsProps {
  store: LibraryStore | PersonalLibraryStore;
  kind: LibraryKind;
  /** The lesson that an item is looked for; without one the library is only read. */
  target: HandoutTarget;
  colon: string;
  titleIcon: IconName;
  renderHead?: (store: any) => ReactElement;
}

/** The texts and the videos of a library. */
export function LibraryTabs({ store, kind, target, colon, titleIcon, renderHead }: LibraryTabsProps) {
  const [renderRow] = useState(() => {
    const link = target.scheduleId ? handoutLinking(kind, target) : undefined;
    return (item: LibraryItem) => (
      <LibraryItemCard
        item={item}
        colon={colon}
        titleIcon={titleIcon}
        onPress={link && (() => void link(item))}
        onPreview={() => void LibraryItemPreviewHandle(item)}
      />
    );
  });
  return (
    <ListTabs isEager store={store}>
      {store.lists.map((list) => (
        <MaterialList key={list.name} tabLabel={list.name} store={list} renderRow={renderRow} renderHead={renderHead} />
      ))}
    </ListTabs>
  );
}
