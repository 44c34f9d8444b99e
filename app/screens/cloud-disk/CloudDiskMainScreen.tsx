import { EmptyView } from '../../ui/views/EmptyView';

export function CloudDiskMainScreen() {
  return <EmptyView emptyText="暂时没有内容哦～" />;
}
