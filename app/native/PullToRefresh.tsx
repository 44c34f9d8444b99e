import { RefreshControl } from 'react-native';

interface PullToRefreshProps {
  refreshing: boolean;
  onRefresh: () => void;
}

/** `refreshControl` of a list: pulled down, it loads the list afresh. */
export function PullToRefresh({ refreshing, ...rest }: PullToRefreshProps) {
  return <RefreshControl {...rest} refreshing={refreshing} title={refreshing ? '正在刷新...' : '下拉刷新'} />;
}
