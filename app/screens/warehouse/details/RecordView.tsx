import { observer } from 'mobx-react';
import { type ComponentProps, useEffect } from 'react';
import { type DetailsRow, DetailsView } from '../../../ui/details/DetailsView';
import { ReloadView } from '../../../ui/views/ReloadView';
import type { RecordStore } from './RecordStore';

interface RecordViewProps<Reply extends object> extends Omit<ComponentProps<typeof DetailsView>, 'detailsData'> {
  store: RecordStore<Reply>;
  /** Also asked for the rows of a record that is still on its way. */
  rowsOf: (record: Partial<Reply>) => DetailsRow[];
}

/** A record of the warehouse, loaded once. */
export const RecordView = observer(function RecordView<Reply extends object>({ store, rowsOf, ...buttons }: RecordViewProps<Reply>) {
  useEffect(() => void store.load(), [store]);
  if (store.hasFailed) return <ReloadView text="数据没有加载出来" onReload={store.load} />;
  return <DetailsView {...buttons} detailsData={rowsOf(store.record)} />;
}) as <Reply extends object>(props: RecordViewProps<Reply>) => React.JSX.Element;
