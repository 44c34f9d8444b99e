import { observer } from 'mobx-react';
import type { ReactElement } from 'react';
import { DropChoiceMenu } from '../../../ui/filter/DropChoiceMenu';
import { PillTabBar } from '../../../ui/tabs/PillTabBar';
import { SwipeTabs } from '../../../ui/tabs/SwipeTabs';
import type { TabPages } from '../../../ui/tabs/tabBar';
import type { CardTabsStore } from './CardTabsStore';

const renderTabBar = (pages: TabPages) => <PillTabBar {...pages} leftIcon="yiqianyue" rightIcon="weiqianyue" />;

interface CardTabsProps {
  store: CardTabsStore<any>;
  /** A page for each tab. */
  children: ReactElement<{ tabLabel: string }>[];
}

/** Two lists of cards, with the menu that sorts them. */
export const CardTabs = observer(({ store, children }: CardTabsProps) => {
  const { shown, showDropMenuFlag, setShowDropMenuFlag, setCurTypeIndex } = store;
  return (
    <>
      <SwipeTabs renderTabBar={renderTabBar} onChangeTab={setCurTypeIndex}>
        {children}
      </SwipeTabs>
      <DropChoiceMenu
        visible={showDropMenuFlag}
        data={shown.tab.sorts.map(({ label }: { label: string }) => label)}
        selectedIndex={shown.sortIndex}
        onChoose={shown.setSortIndex}
        onClose={() => setShowDropMenuFlag(false)}
      />
    </>
  );
});
