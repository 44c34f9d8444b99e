import { observer } from 'mobx-react';
import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { CommonPanelTabStore } from './CommonPanelTabStore';
import { ReportChartView } from './ReportChartView';

interface CommonPanelTabViewProps {
  tabLabel: string;
  controlPanelId: string;
  isPageHide: boolean;
  isRefreshData: boolean;
}

/** One report's charts. */
export const CommonPanelTabView = observer(({ controlPanelId, isPageHide, isRefreshData }: CommonPanelTabViewProps) => {
  const [store] = useState(() => new CommonPanelTabStore());
  useEffect(() => void store.load().catch((error) => console.log('[CommonPanelTabView]', error)), [store]);
  return (
    <ReportChartView
      {...store.access}
      controlPanelId={controlPanelId}
      isPageHide={isPageHide}
      isRefreshData={isRefreshData}
      style={styles.charts}
    />
  );
});

const styles = StyleSheet.create({
  charts: { height: '99%' },
});
