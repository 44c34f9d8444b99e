import { EmptyView } from '../../ui/views/EmptyView';

export function WorkbenchScreen() {
  return <EmptyView emptyText="暂时没有内容哦～" />;
}
