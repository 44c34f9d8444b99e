import { observer } from 'mobx-react';
import type { ComponentProps } from 'react';
import { type DetailsRow, DetailsView } from '../../../ui/details/DetailsView';
import type { RecordStore } from '../../../ui/loading/RecordStore';
import { Loaded } from '../../../ui/views/Loaded';

interface RecordViewProps<Reply> extends Omit<ComponentProps<typeof DetailsView>, 'detailsData'> {
  store: RecordStore<Reply>;
  rowsOf: (record: Reply) => DetailsRow[];
}

/** A record of the warehouse, loaded once. No row says "暂无" or 0 before it is known. */
export const RecordView = observer(function RecordView<Reply>({ store, rowsOf, ...buttons }: RecordViewProps<Reply>) {
  return (
    <Loaded data={store.data} load={store.load}>
      {(record) => <DetailsView {...buttons} detailsData={rowsOf(record)} />}
    </Loaded>
  );
}) as <Reply>(props: RecordViewProps<Reply>) => React.JSX.Element;
