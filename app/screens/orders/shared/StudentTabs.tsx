import { Fragment, type ReactElement, type ReactNode, useReducer } from 'react';
import { View } from 'react-native';
import { renderParentTabBar } from '../../../crm/parents/parentTabBar';
import type { AppEvents } from '../../../services/notices/appEvents';
import { GradientTabBar } from '../../../ui/tabs/GradientTabBar';
import { SwipeTabs } from '../../../ui/tabs/SwipeTabs';
import type { TabPages } from '../../../ui/tabs/tabBar';
import { theme } from '../../../ui/theme';
import { OnEvent } from '../../../ui/views/OnEvent';
import { type StudentHeader, StuHeaderView } from './StuHeaderView';

/** The tab bar of the screens that belong to an order. Those of a period card have the usual one. */
const renderPlainTabBar = (pages: TabPages) => (
  <GradientTabBar
    {...pages}
    isShowUnderGradient={false}
    activeTextColor={theme.brand_primary}
    underlineStyle={{ bottom: 0, height: 2, backgroundColor: theme.brand_primary }}
  />
);

interface StudentTabsProps {
  student: StudentHeader;
  /** After this event all pages are built afresh, and the first one is shown. */
  event: keyof AppEvents;
  isOfCard: boolean;
  /** A list of pages with a `tabLabel` each, or one page without tabs. */
  children: ReactNode;
}

/** The frame of the refund and transfer screens: the student, and below them the application and the earlier records. */
export function StudentTabs({ student, event, isOfCard, children }: StudentTabsProps) {
  const [round, beginAnew] = useReducer((count: number) => count + 1, 0);
  const isAlone = !Array.isArray(children);
  return (
    <Fragment>
      <OnEvent name={event} run={beginAnew} />
      <StuHeaderView basicInfo={student} />
      {isAlone ? (
        <View key={round} style={{ flex: 1 }}>
          {children}
        </View>
      ) : (
        <SwipeTabs key={round} isEager renderTabBar={isOfCard ? renderParentTabBar : renderPlainTabBar}>
          {children as ReactElement[]}
        </SwipeTabs>
      )}
    </Fragment>
  );
}
