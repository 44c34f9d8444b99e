import { RefreshControl } from 'react-native';

interface PullToRefreshProps {
  refreshing: boolean;
  onRefresh: () => void;
}

/** The `refreshControl` of a list: pulling it down reloads the list. */
export function PullToRefresh({ refreshing, ...rest }: PullToRefreshProps) {
  return <RefreshControl {...rest} refreshing={refreshing} title={refreshing ? '正在刷新...' : '下拉刷新'} />;
}
