import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Button } from '../ui/filter/Button';
import { RefreshLargeList } from '../ui/paging';
import { GradientTabBar } from '../ui/tabs/GradientTabBar';
import { OnPageView } from '../ui/tabs/OnPageView';
import { PillTabBar } from '../ui/tabs/PillTabBar';
import { SwipeTabs } from '../ui/tabs/SwipeTabs';

const rows = [{ items: Array.from({ length: 30 }, (_, index) => index + 1) }];

const Page = ({ tabLabel }: { tabLabel: string }) => (
  <RefreshLargeList
    data={rows}
    allLoaded
    heightForIndexPath={() => 50}
    renderIndexPath={({ row }) => (
      <Text style={styles.row}>
        {tabLabel} {row + 1}
      </Text>
    )}
    onRefresh={(list) => setTimeout(() => list.endRefresh?.(), 500)}
  />
);

const few = ['联系人', '群聊', '聊天记录'];
const many = ['家长信息', '学员信息', '标签', '通话记录', '跟进记录', '预约记录', '到访记录', '订单记录'];

/** The tab bars over pages to swipe. */
export const TabsScreen = () => (
  <View style={styles.screen}>
    <SwipeTabs>
      {few.map((title) => (
        <Page key={title} tabLabel={title} />
      ))}
    </SwipeTabs>
    <SwipeTabs
      initialPage={2}
      renderTabBar={(pages) => <GradientTabBar {...pages} activeTextColor="#17AAFF" gradientLineStyle={styles.line} />}
    >
      {many.map((title) => (
        <Page key={title} tabLabel={title} />
      ))}
    </SwipeTabs>
    <SwipeTabs renderTabBar={(pages) => <PillTabBar {...pages} leftIcon="weifenpei" rightIcon="yifenpei" />}>
      <Page tabLabel="未分配" />
      <Page tabLabel="已分配" />
    </SwipeTabs>
  </View>
);

const Question = ({ number }: { number: number }) => {
  const [views, setViews] = useState(0);
  return (
    <>
      <OnPageView run={() => setViews(views + 1)} />
      <Text style={styles.row}>{`第${number}题，看过${views}次`}</Text>
    </>
  );
};

/** Pages without a bar, all built at once and turned by a button as well as by hand. */
export function TurnedScreen() {
  const [page, setPage] = useState(0);
  return (
    <View style={styles.screen}>
      <SwipeTabs isEager renderTabBar={null} page={page} onChangeTab={setPage}>
        {[1, 2, 3].map((number) => (
          <Question key={number} number={number} />
        ))}
      </SwipeTabs>
      <Button title="下一题" wrapperStyle={styles.next} onPress={() => setPage((page + 1) % 3)} />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, gap: 10 },
  row: { height: 50, padding: 15, backgroundColor: '#fff' },
  next: { alignSelf: 'center', marginBottom: 30 },
  line: { height: 3, borderRadius: 1.5 },
});
