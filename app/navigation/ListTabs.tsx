import { observer } from 'mobx-react';
import type { ComponentProps, ReactNode } from 'react';
import { DropChoiceMenu } from '../ui/filter/DropChoiceMenu';
import { FilterButton } from '../ui/filter/FilterButton';
import type { ListTabsStore } from '../ui/paging';
import { SwipeTabs } from '../ui/tabs/SwipeTabs';
import { AppHeaderButtons, Item } from '../ui/views/AppHeaderButtons';
import { Header } from './ScreenFrame';

interface ListTabsProps extends Pick<ComponentProps<typeof SwipeTabs>, 'renderTabBar' | 'isEager'> {
  store: ListTabsStore;
  title?: string;
  /** Stands before the buttons that sort and filter. */
  button?: ReactNode;
  /** A page for each list. */
  children: ReactNode;
}

/** Lists in tabs. The header's buttons sort and filter the list that is shown, if it can be sorted and filtered. */
export const ListTabs = observer(function ListTabs({ store, title, button, children, ...tabs }: ListTabsProps) {
  const { shown, curTypeIndex, setCurTypeIndex, showDropMenuFlag, setShowDropMenuFlag, openFilter } = store;
  const renderButtons = () => (
    <AppHeaderButtons>
      {button}
      {shown.sorts && <Item title="排序" iconName="Groupfuzhi" onPress={() => setShowDropMenuFlag(true)} />}
      {openFilter && <FilterButton isActive={() => store.shown.hasFilters} onPress={openFilter} />}
    </AppHeaderButtons>
  );
  return (
    <>
      <Header {...(title && { title })} headerRight={renderButtons} />
      <SwipeTabs initialPage={curTypeIndex} onChangeTab={setCurTypeIndex} {...tabs}>
        {children}
      </SwipeTabs>
      {shown.sorts && (
        <DropChoiceMenu
          visible={showDropMenuFlag}
          data={shown.sorts.map(({ label }) => label)}
          selectedIndex={shown.sortIndex!}
          onChoose={shown.setSortIndex!}
          onClose={() => setShowDropMenuFlag(false)}
        />
      )}
    </>
  );
});
