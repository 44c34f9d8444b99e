import { observer } from 'mobx-react';
import { useEffect, type ReactNode } from 'react';
import { ReloadView } from '../../../ui/views/ReloadView';
import { EntryPage } from './EntryPage';
import type { SlipStore } from './SlipStore';

/** The form of a slip, as soon as it is known who fills it in. */
export const SlipPage = observer(function SlipPage({ store, renderRows }: { store: SlipStore; renderRows: () => ReactNode }) {
  useEffect(() => void store.load(), [store]);
  if (store.hasFailed) return <ReloadView text="表单没有加载出来" onReload={store.load} />;
  if (store.userName === undefined) return null;
  return (
    <EntryPage store={store} noteRows={7}>
      {renderRows()}
    </EntryPage>
  );
});
