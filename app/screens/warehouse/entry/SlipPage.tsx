import { observer } from 'mobx-react';
import type { ReactNode } from 'react';
import { FormPage } from '../../../forms';
import { Loaded } from '../../../ui/views/Loaded';
import { noteRow } from './rows';
import type { SlipStore } from './SlipStore';

/** The form of a slip, as soon as it is known who fills it in. */
export const SlipPage = observer(({ store, renderRows }: { store: SlipStore; renderRows: () => ReactNode }) => (
  <Loaded data={store.userName} load={store.load}>
    {() => (
      <FormPage store={store}>
        {renderRows()}
        {noteRow(7)}
      </FormPage>
    )}
  </Loaded>
));
