import { Fragment, useReducer, type ReactElement, type ReactNode } from 'react';
import { View } from 'react-native';
import { renderParentTabBar } from '../../../crm/parents/parentTabBar';
import type { AppEvents } from '../../../services/appEvents';
import { GradientTabBar } from '../../../ui/tabs/GradientTabBar';
import { SwipeTabs } from '../../../ui/tabs/SwipeTabs';
import type { TabPages } from '../../../ui/tabs/tabBar';
import { theme } from '../../../ui/theme';
import { OnEvent } from '../../../ui/views/OnEvent';
import { StuHeaderView, type StudentHeader } from './StuHeaderView';

/** Under an order; a card has the other bar. */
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
  /** Something was sent: everything begins anew, on the first page. */
  event: keyof AppEvents;
  isOfCard: boolean;
  /** Pages with a `tabLabel`, or one page alone. */
  children: ReactNode;
}

/** What is done with a student's hours, and what was done with them before. */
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
