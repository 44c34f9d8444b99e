import { EmptyView } from '../../ui/views/EmptyView';

export function ContactsHomeScreen() {
  return <EmptyView emptyText="暂时没有内容哦～" />;
}
