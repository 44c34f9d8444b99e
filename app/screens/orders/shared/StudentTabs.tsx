import { cloneElement, Fragment, type ReactElement, useState } from 'react';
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
  /** Without it the earlier records fill the page. `showRecords` turns to them. */
  renderForm?: (showRecords: () => void) => ReactElement;
  records: ReactElement;
}

/** The frame of the refund and transfer screens: the student, and below them the application and the earlier records. */
export function StudentTabs({ student, event, isOfCard, renderForm, records }: StudentTabsProps) {
  const [round, setRound] = useState(0);
  const [look, setLook] = useState(0);
  const [page, setPage] = useState(0);
  const beginAnew = () => {
    setPage(0);
    setRound((count) => count + 1);
  };
  /** They are built afresh: old ones would say that nothing was sent, also if the new ones do not load. */
  const renewRecords = () => setLook((count) => count + 1);
  const showRecords = () => {
    renewRecords();
    setPage(1);
  };
  const newRecords = cloneElement(records, { key: look });
  return (
    <Fragment>
      <OnEvent name={event} run={beginAnew} />
      <OnEvent name="OrderStatusChanged" run={renewRecords} />
      <StuHeaderView basicInfo={student} />
      {renderForm ? (
        <SwipeTabs key={round} isEager page={page} onChangeTab={setPage} renderTabBar={isOfCard ? renderParentTabBar : renderPlainTabBar}>
          {renderForm(showRecords)}
          {newRecords}
        </SwipeTabs>
      ) : (
        <View key={round} style={{ flex: 1 }}>
          {newRecords}
        </View>
      )}
    </Fragment>
  );
}
