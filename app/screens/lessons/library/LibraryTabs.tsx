import { observer } from 'mobx-react';
import { type ReactElement, useState } from 'react';
import { Header } from '../../../navigation/ScreenFrame';
import { FilterButton } from '../../../ui/filter/FilterButton';
import type { IconName } from '../../../ui/icons';
import { ListPage } from '../../../ui/paging';
import { SwipeTabs } from '../../../ui/tabs/SwipeTabs';
import { AppHeaderButtons } from '../../../ui/views/AppHeaderButtons';
import { EmptyType, EmptyView } from '../../../ui/views/EmptyView';
import type { LibraryKind } from '../handouts/api';
import { type HandoutTarget, LibraryItemPreviewHandle, relationModifyHandoutLibrary } from '../handouts/lectureFiles';
import type { LibraryItem } from './api';
import { CARD_HEIGHT, LibraryItemCard } from './LibraryItemCard';
import type { LibraryListStore, PersonalLibraryListStore } from './LibraryListStore';

export const TABS = ['文本讲义', '视频讲义'];

type Store = LibraryListStore | PersonalLibraryListStore;

interface MaterialListProps {
  tabLabel: string;
  store: Store;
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
  stores: Store[];
  kind: LibraryKind;
  /** The lesson that an item is looked for; without one the library is only read. */
  target: HandoutTarget;
  colon: string;
  titleIcon: IconName;
  renderHead?: (store: any) => ReactElement;
  openFilter: (store: any) => void;
}

/** A library in two tabs, each with its own filter, which the header's button opens. */
export const LibraryTabs = observer(({ stores, kind, target, colon, titleIcon, renderHead, openFilter }: LibraryTabsProps) => {
  const [active, setActive] = useState(0);
  const isLinking = !!target.id || !!target.scheduleId;
  const [renderRow] = useState(() => (item: LibraryItem) => (
    <LibraryItemCard
      item={item}
      colon={colon}
      titleIcon={titleIcon}
      onPress={isLinking ? () => void relationModifyHandoutLibrary(kind, item, target) : undefined}
      onPreview={() => void LibraryItemPreviewHandle(item)}
    />
  ));
  const renderButton = () => (
    <AppHeaderButtons>
      <FilterButton isActive={() => stores[active].hasFilters} onPress={() => openFilter(stores[active])} />
    </AppHeaderButtons>
  );
  return (
    <>
      <Header headerRight={renderButton} />
      <SwipeTabs isEager onChangeTab={setActive}>
        {stores.map((store, index) => (
          <MaterialList key={TABS[index]} tabLabel={TABS[index]} store={store} renderRow={renderRow} renderHead={renderHead} />
        ))}
      </SwipeTabs>
    </>
  );
});
