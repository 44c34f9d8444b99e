import { EmptyView } from '../../ui/views/EmptyView';

export function MineHomeScreen() {
  return <EmptyView emptyText="暂时没有内容哦～" />;
}
