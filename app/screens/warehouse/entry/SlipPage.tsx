import { observer } from 'mobx-react';
import type { ReactNode } from 'react';
import { Loaded } from '../../../ui/views/Loaded';
import { EntryPage } from './EntryPage';
import type { SlipStore } from './SlipStore';

/** The form of a slip, as soon as it is known who fills it in. */
export const SlipPage = observer(({ store, renderRows }: { store: SlipStore; renderRows: () => ReactNode }) => (
  <Loaded data={store.userName} load={store.load}>
    {() => (
      <EntryPage store={store} noteRows={7}>
        {renderRows()}
      </EntryPage>
    )}
  </Loaded>
));
